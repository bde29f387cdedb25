import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';

import { Text } from '@/components/text';
import { perTheme, type Theme } from '@/theme';

interface BubbleProps {
  /** Who says it. */
  speaker?: string;
  isLearner: boolean;
  text: string;
  style?: ViewStyle | false;
  /** Below the text. */
  children?: ReactNode;
  theme: Theme;
}

/** A line of a conversation: the learner's on the right, all others on the left. */
export function Bubble({ speaker, isLearner, text, style, children, theme }: BubbleProps) {
  const styles = createStyles(theme);
  return (
    <View style={[styles.bubble, isLearner && styles.learner, style]}>
      {speaker ? <Text style={styles.speaker}>{speaker}</Text> : null}
      <Text style={styles.text}>{text}</Text>
      {children}
    </View>
  );
}

const createStyles = perTheme(({ colors, spacing, typography }) =>
  StyleSheet.create({
    bubble: {
      maxWidth: '80%',
      alignSelf: 'flex-start',
      gap: 2,
      paddingVertical: spacing.sm,
      paddingHorizontal: spacing.spacing[3],
      borderWidth: 2, // its room is there before a line gets one
      borderColor: 'transparent',
      borderRadius: spacing.borderRadius.md,
      backgroundColor: colors.background.secondary,
    },
    learner: { alignSelf: 'flex-end', backgroundColor: `${colors.primary}18` },
    speaker: { ...typography.textStyles.caption, color: colors.text.tertiary },
    text: { ...typography.textStyles.body, color: colors.text.primary },
  }),
);
