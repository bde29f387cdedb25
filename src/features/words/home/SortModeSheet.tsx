import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Icon } from '@/components/icons/Icon';
import { Layer } from '@/components/layers/Layer';
import { useCardMotion } from '@/components/overlays/useCardMotion';
import { Text } from '@/components/text';
import type { LearnSortMode } from '@/database';
import { type PlainTextKey, useI18n } from '@/i18n';
import { type Theme, useTheme } from '@/theme';

import { PrimaryButton } from '../PrimaryButton';

interface SortModeSheetProps {
  learnSortMode: LearnSortMode;
  /** Stored at once, whether or not the learner then starts. */
  onChoose(mode: LearnSortMode): void;
  onStart(): void;
  /** The sheet has left: take it away. */
  onClosed(): void;
}

const MODES: readonly {
  mode: LearnSortMode;
  icon: string;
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
export function SortModeSheet({ learnSortMode, onChoose, onStart, onClosed }: SortModeSheetProps) {
  const { theme } = useTheme();
  const { t } = useI18n();
  const insets = useSafeAreaInsets();
  const styles = createStyles(theme);
  const { overlayStyle, enter, leave } = useCardMotion({ from: 1, leaveTo: 1 });
  const [isLeaving, setIsLeaving] = useState(false);
  useEffect(() => {
    enter();
    // The entrance is played once, when the sheet appears.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);
  const close = () => {
    if (isLeaving) return;
    setIsLeaving(true);
    leave(onClosed);
  };
  const start = () => {
    if (isLeaving) return;
    close();
    onStart();
  };
  return (
    <Layer onBack={close} accessibilityLabel={t('wordHome.sortModalTitle')}>
      <Animated.View style={[styles.overlay, overlayStyle]}>
        <Pressable aria-hidden tabIndex={-1} style={StyleSheet.absoluteFill} onPress={close} />
        {/* Lets touches beside the rows and the button through to the backdrop. */}
        <View
          pointerEvents="box-none"
          style={[styles.sheet, { paddingBottom: theme.spacing.lg + insets.bottom }]}
        >
          <View pointerEvents="none">
            <View style={styles.handle} />
            <Text style={styles.title} role="heading">
              {t('wordHome.sortModalTitle')}
            </Text>
          </View>
          {MODES.map(({ mode, icon, label, text }) => {
            const isChosen = mode === learnSortMode;
            const { primary, text: colors } = theme.colors;
            return (
              <Pressable
                key={mode}
                role="radio"
                aria-checked={isChosen}
                onPress={() => onChoose(mode)}
                style={({ pressed }) => [
                  styles.mode,
                  isChosen && styles.chosenMode,
                  pressed && styles.pressed,
                ]}
              >
                <Icon name={icon} size={24} color={isChosen ? primary : colors.secondary} />
                <View style={styles.texts}>
                  <Text style={[styles.label, isChosen && styles.chosenLabel]}>{t(label)}</Text>
                  <Text style={styles.text}>{t(text)}</Text>
                </View>
                {isChosen ? <Icon name="check" size={22} color={primary} /> : null}
              </Pressable>
            );
          })}
          <PrimaryButton label={t('wordHome.startLearning')} onPress={start} style={styles.start} />
        </View>
      </Animated.View>
    </Layer>
  );
}

const createStyles = ({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    overlay: { flex: 1, justifyContent: 'flex-end', backgroundColor: colors.overlay },
    sheet: {
      gap: spacing.sm,
      paddingHorizontal: spacing.lg,
      paddingTop: spacing.sm,
      borderTopLeftRadius: spacing.borderRadius.xl,
      borderTopRightRadius: spacing.borderRadius.xl,
      backgroundColor: colors.background.primary,
    },
    handle: {
      alignSelf: 'center',
      width: 36,
      height: 4,
      borderRadius: 2,
      backgroundColor: colors.border.medium,
    },
    title: {
      ...typography.textStyles.sectionTitle,
      marginVertical: spacing.md,
      textAlign: 'center',
      color: colors.text.primary,
    },
    mode: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.spacing[3],
      minHeight: 64,
      paddingHorizontal: spacing.md,
      borderRadius: spacing.borderRadius.md,
    },
    chosenMode: { backgroundColor: `${colors.primary}1A` },
    pressed: { opacity: 0.7 },
    texts: { flex: 1, gap: 2 },
    label: {
      fontSize: typography.fontSize.base,
      fontWeight: typography.fontWeight.semibold,
      color: colors.text.primary,
    },
    chosenLabel: { color: colors.primary },
    text: { fontSize: typography.fontSize.xs, color: colors.text.secondary },
    start: { marginTop: spacing.sm },
  });
