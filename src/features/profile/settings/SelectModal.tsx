/*
 * Shows a sheet with a title, a close button and a list of options, the chosen one ticked. It
 * keeps no choice of its own: the caller passes selectedValue and learns of a tap through
 * onSelect, followed at once by onClose. Whether the sheet is open is the caller's state too, so
 * onClose has to lower visible.
 */
import { StyleSheet, View } from 'react-native';

import { HeaderButton } from '@/components/HeaderButton';
import { Icon } from '@/components/icons/Icon';
import { Sheet } from '@/components/Sheet';
import { Tappable } from '@/components/Tappable';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import type { Theme } from '@/theme';

/**
 * One row of the list. Its value is also the React key, so two options of one list must not share
 * it.
 */
export interface SelectOption<Value> {
  value: Value;
  label: string;
  /**
   * Left out or empty, it draws no second line.
   */
  description?: string;
}

interface SelectModalProps<Value> {
  visible: boolean;
  title: string;
  options: readonly SelectOption<Value>[];
  /**
   * If it matches no option, no row is ticked.
   */
  selectedValue: Value;
  onSelect(value: Value): void;
  /**
   * Called by the close button and the sheet itself, and after each choice.
   */
  onClose(): void;
  theme: Theme;
}

/** Offers a few choices, one of which holds. */
export function SelectModal<Value extends string>(props: SelectModalProps<Value>) {
  const { visible, title, options, selectedValue, onSelect, onClose, theme } = props;
  const { t } = useI18n();
  const { colors } = theme;
  const styles = createStyles(theme);
  return (
    <Sheet isOpen={visible} onClose={onClose} accessibilityLabel={title} scrolls={false}>
      <View style={styles.head}>
        <Text style={styles.title} role="heading">
          {title}
        </Text>
        <HeaderButton
          icon="close"
          label={t('common.close')}
          color={colors.text.secondary}
          onPress={onClose}
        />
      </View>
      <View style={styles.options}>
        {options.map(({ value, label, description }) => {
          const isSelected = value === selectedValue;
          return (
            <Tappable
              key={value}
              role="radio"
              aria-checked={isSelected}
              aria-label={label}
              onPress={() => {
                // The choice is handed over before the sheet is closed. A tap on the option that
                // is already ticked does both as well, so onSelect must bear an unchanged value.
                onSelect(value);
                onClose();
              }}
              style={styles.option}
            >
              <View style={styles.texts}>
                <Text style={[styles.label, isSelected && styles.selected]}>{label}</Text>
                {description ? <Text style={styles.description}>{description}</Text> : null}
              </View>
              {isSelected ? <Icon name="check" size={24} color={colors.primary} /> : null}
            </Tappable>
          );
        })}
      </View>
    </Sheet>
  );
}

/**
 * The texts take up the free width, which keeps the tick at the right edge. Rows are at least 64
 * high, with or without a description.
 */
const createStyles = ({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    head: { flexDirection: 'row', alignItems: 'center', paddingLeft: spacing.lg, paddingRight: 10 },
    title: { ...typography.textStyles.sectionTitle, flex: 1, color: colors.text.primary },
    options: { paddingBottom: spacing.sm },
    option: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.md,
      minHeight: 64,
      marginHorizontal: spacing.lg,
      paddingVertical: spacing.spacing[3],
      borderTopWidth: StyleSheet.hairlineWidth,
      borderTopColor: colors.border.medium,
    },
    texts: { flex: 1, gap: 2 },
    label: { fontSize: typography.fontSize.base, color: colors.text.primary },
    selected: { fontWeight: typography.fontWeight.semibold, color: colors.primary },
    description: { ...typography.textStyles.small, color: colors.text.secondary },
  });
