import { Pressable, StyleSheet, View } from 'react-native';

import { Button } from '@/components/Button';
import { Icon, type IconName } from '@/components/icons/Icon';
import { Sheet } from '@/components/Sheet';
import { Tappable } from '@/components/Tappable';
import { Text } from '@/components/text';
import type { LearnSortMode } from '@/database';
import { type PlainTextKey, useI18n } from '@/i18n';
import { type Theme, useTheme } from '@/theme';

interface SortModeSheetProps {
  isOpen: boolean;
  learnSortMode: LearnSortMode;
  /** Stored at once, whether or not the learner then starts. */
  onChoose(mode: LearnSortMode): void;
  onStart(): void;
  onClose(): void;
}

const MODES: readonly {
  mode: LearnSortMode;
  icon: IconName;
  label: PlainTextKey;
  text: PlainTextKey;
}[] = [
  {
    mode: 'smart',
    icon: 'auto-awesome',
    label: 'wordHome.sortSmart',
    text: 'wordHome.sortSmartDesc',
  },
  {
    mode: 'random',
    icon: 'shuffle',
    label: 'wordHome.sortRandom',
    text: 'wordHome.sortRandomDesc',
  },
  {
    mode: 'alphabetical',
    icon: 'sort-by-alpha',
    label: 'wordHome.sortAlpha',
    text: 'wordHome.sortAlphaDesc',
  },
];

/** Asks in which order new words shall come. */
export function SortModeSheet({
  isOpen,
  learnSortMode,
  onChoose,
  onStart,
  onClose,
}: SortModeSheetProps) {
  const { theme } = useTheme();
  const { t } = useI18n();
  const styles = createStyles(theme);
  const { primary, text: colors } = theme.colors;
  const start = () => {
    onClose();
    onStart();
  };
  return (
    <Sheet
      isOpen={isOpen}
      onClose={onClose}
      title={t('wordHome.sortModalTitle')}
      footer={<Button label={t('wordHome.startLearning')} onPress={start} />}
    >
      <View style={styles.modes}>
        {/* A tap between the rows is one beside them. */}
        <Pressable aria-hidden tabIndex={-1} style={StyleSheet.absoluteFill} onPress={onClose} />
        {MODES.map(({ mode, icon, label, text }) => {
          const isChosen = mode === learnSortMode;
          return (
            <Tappable
              key={mode}
              role="radio"
              aria-checked={isChosen}
              onPress={() => onChoose(mode)}
              style={[styles.mode, isChosen && styles.chosenMode]}
            >
              <Icon name={icon} size={24} color={isChosen ? primary : colors.secondary} />
              <View style={styles.texts}>
                <Text style={[styles.label, isChosen && styles.chosenLabel]}>{t(label)}</Text>
                <Text style={styles.text}>{t(text)}</Text>
              </View>
              {isChosen ? <Icon name="check" size={22} color={primary} /> : null}
            </Tappable>
          );
        })}
      </View>
    </Sheet>
  );
}

const createStyles = ({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    modes: { gap: spacing.sm },
    mode: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.spacing[3],
      minHeight: 64,
      paddingHorizontal: spacing.md,
      borderRadius: spacing.borderRadius.md,
    },
    chosenMode: { backgroundColor: `${colors.primary}1A` },
    texts: { flex: 1, gap: 2 },
    label: {
      fontSize: typography.fontSize.base,
      fontWeight: typography.fontWeight.semibold,
      color: colors.text.primary,
    },
    chosenLabel: { color: colors.primary },
    text: { fontSize: typography.fontSize.xs, color: colors.text.secondary },
  });
