import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { getTrackColor, perTheme, useTheme } from '@/theme';

import { Tappable } from './Tappable';
import { Text } from './text';

interface ChipProps {
  label: string;
  /** Before the label, no higher than 24. */
  picture?: ReactNode;
  isSelected: boolean;
  isDisabled?: boolean;
  onPress(): void;
}

/** One of a row of choices. */
export function Chip({ label, picture, isSelected, isDisabled = false, onPress }: ChipProps) {
  const styles = createStyles(useTheme().theme);
  return (
    <Tappable
      aria-pressed={isSelected}
      disabled={isDisabled}
      hitSlop={{ top: 6, bottom: 6 }}
      onPress={onPress}
      style={[styles.chip, isSelected && styles.selected, isDisabled && styles.disabled]}
    >
      {picture}
      <Text style={[styles.label, isSelected && styles.selectedLabel]}>{label}</Text>
    </Tappable>
  );
}

const createStyles = perTheme(({ colors, spacing, typography }) =>
  StyleSheet.create({
    chip: {
      minHeight: 32,
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.xs,
      paddingHorizontal: spacing.spacing[3],
      borderRadius: spacing.borderRadius.full,
      backgroundColor: getTrackColor(colors),
    },
    selected: { backgroundColor: colors.primary },
    disabled: { opacity: 0.5 },
    label: { fontSize: typography.fontSize.sm, color: colors.text.secondary },
    selectedLabel: { color: colors.text.inverse, fontWeight: typography.fontWeight.semibold },
  }),
);
