/*
 * Draws a reading text on the shared prompt card, adjusted for longer reading.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/text';
import { perTheme, type Theme } from '@/theme';

import type { ExerciseStyles } from '../../exerciseStyles';

interface PassageProps {
  text: string;
  styles: ExerciseStyles;
  theme: Theme;
}

/** A few sentences to read before the question. */
export function Passage({ text, styles, theme }: PassageProps) {
  const own = createOwnStyles(theme);
  return (
    <View style={[styles.promptCard, own.card]}>
      <Text style={[styles.promptSubText, own.text]}>{text}</Text>
    </View>
  );
}

/**
 * Both styles come second in their lists and so override the shared ones: the card neither grows
 * nor has a greatest height, and takes the height of its text.
 */
const createOwnStyles = perTheme(({ colors, fontScale }) =>
  StyleSheet.create({
    card: { flexGrow: 0, maxHeight: undefined },
    text: {
      fontSize: fontScale(17),
      lineHeight: fontScale(27),
      textAlign: 'left',
      color: colors.text.primary,
    },
  }),
);
