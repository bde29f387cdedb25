/*
 * Draws a pill-shaped button that shows whether it is selected. The selection comes in as a prop,
 * so the parent decides whether one chip or several can be on.
 */
import { StyleSheet } from 'react-native';

import { Tappable } from '@/components/Tappable';
import { Text } from '@/components/text';
import { perTheme, useTheme } from '@/theme';

interface ChipProps {
  label: string;
  isSelected: boolean;
  onPress(): void;
}

/** One of a row of choices. */
export function Chip({ label, isSelected, onPress }: ChipProps) {
  // createStyles is declared further down, which works because it is first called at render, after
  // the module has loaded.
  const styles = createStyles(useTheme().theme);
  return (
    <Tappable
      aria-pressed={isSelected}
      hitSlop={{ top: 6, bottom: 6 }}
      onPress={onPress}
      style={[styles.chip, isSelected && styles.selected]}
    >
      <Text style={[styles.label, isSelected && styles.selectedLabel]}>{label}</Text>
    </Tappable>
  );
}

/**
 * The minimum height of 32 and the hit slop of 6 above and below give a touch height of at least
 * 44. The selected styles come later in the style arrays, so they override the plain colors.
 */
const createStyles = perTheme(({ colors, spacing, typography }) =>
  StyleSheet.create({
    chip: {
      minHeight: 32,
      justifyContent: 'center',
      paddingHorizontal: spacing.spacing[3],
      borderRadius: spacing.borderRadius.full,
      backgroundColor: colors.background.tertiary,
    },
    selected: { backgroundColor: colors.primary },
    label: { fontSize: typography.fontSize.sm, color: colors.text.secondary },
    selectedLabel: { color: colors.text.inverse, fontWeight: typography.fontWeight.semibold },
  }),
);
