import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { perTheme, useTheme } from '@/theme';

import { Text } from './text';

interface PracticeHeaderProps {
  title: string;
  text: string;
  /** How far the learner has come: a bar, or some figures. */
  children: ReactNode;
}

/** Stands above all that there is to practise of one kind. */
export function PracticeHeader({ title, text, children }: PracticeHeaderProps) {
  const styles = createStyles(useTheme().theme);
  return (
    <View style={styles.panel}>
      <Text style={styles.title} role="heading">
        {title}
      </Text>
      <Text style={styles.text}>{text}</Text>
      <View style={styles.progress}>{children}</View>
    </View>
  );
}

const createStyles = perTheme(({ colors, spacing, typography }) =>
  StyleSheet.create({
    panel: {
      gap: spacing.xs,
      padding: spacing.md,
      borderRadius: spacing.borderRadius.lg,
      backgroundColor: colors.surface,
    },
    title: {
      ...typography.textStyles.h2,
      fontWeight: typography.fontWeight.bold,
      color: colors.text.primary,
    },
    text: { ...typography.textStyles.caption, color: colors.text.secondary },
    progress: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.spacing[3],
      marginTop: spacing.sm,
    },
  }),
);
