/*
 * Sets a speaker's name and the words side by side. The caller supplies the words as children and
 * may restyle their bubble, since `style` comes after the bubble's own style and wins over it.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Text } from '@/components/text';
import { perTheme, type Theme } from '@/theme';

interface ScriptLineProps {
  speaker: string;
  /** Of the bubble. */
  style?: StyleProp<ViewStyle>;
  /** What is said. */
  children: ReactNode;
  theme: Theme;
}

/** A line as plays write it: the name first, then the words. */
export function ScriptLine({ speaker, style, children, theme }: ScriptLineProps) {
  const styles = createStyles(theme);
  return (
    <View style={styles.line}>
      <Text style={styles.speaker}>{`${speaker}:`}</Text>
      <View style={[styles.bubble, style]}>{children}</View>
    </View>
  );
}

/**
 * The fixed name width makes the bubbles of consecutive lines start at the same place, whatever
 * the length of the names; `flex: 1` gives the bubble the rest of the row.
 */
const createStyles = perTheme(({ colors, spacing, typography }) =>
  StyleSheet.create({
    line: { flexDirection: 'row', alignItems: 'baseline', gap: spacing.sm },
    speaker: {
      width: 92,
      fontSize: typography.fontSize.xs,
      fontWeight: typography.fontWeight.bold,
      color: colors.primary,
    },
    bubble: {
      flex: 1,
      paddingVertical: spacing.sm,
      paddingHorizontal: spacing.spacing[3],
      borderRadius: spacing.borderRadius.md,
      backgroundColor: colors.background.secondary,
    },
  }),
);
