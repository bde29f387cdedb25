/*
 * Draws a tinted box with the verdict on an answer and an optional hint.
 */
import { View } from 'react-native';

import { Text } from '@/components/text';
import type { Theme } from '@/theme';

import type { PracticeStyles } from '../styles';

/**
 * An empty hint is treated like a missing one and takes up no line.
 */
export interface VerdictText {
  title: string;
  hint?: string;
}

interface VerdictProps extends VerdictText {
  isCorrect: boolean;
  styles: PracticeStyles;
  theme: Theme;
}

/** Whether the answer to a listening drill was right, and what was heard. */
export function Verdict({ isCorrect, title, hint, styles, theme }: VerdictProps) {
  // Must be a six-digit hex color, since the background appends 15 as alpha, about 8 percent
  // opacity.
  const color = isCorrect ? theme.colors.success : theme.colors.warning;
  return (
    <View role="status" style={[styles.verdict, { backgroundColor: `${color}15` }]}>
      <Text style={[styles.verdictTitle, { color }]}>{title}</Text>
      {hint ? <Text style={styles.text}>{hint}</Text> : null}
    </View>
  );
}
