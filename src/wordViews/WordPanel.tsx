/*
 * Draws a heading, a panel with one row for each word and, below it, whatever controls the caller
 * passes in. The styles come from the current theme, and the caller's title colour is laid over
 * them.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/text';
import type { LocalWord } from '@/database';
import { perTheme, useTheme } from '@/theme';

interface WordPanelProps {
  title: string;
  /** Where the title says whether the words were known. */
  titleColor?: string;
  /**
   * The word serves as the key of its row, so it has to be unique within the list.
   */
  words: readonly Pick<LocalWord, 'word' | 'meaningCn'>[];
  /** What can be done with them. */
  children?: ReactNode;
}

/** Some words with their meanings, at the end of a run; nothing when there are none. */
export function WordPanel({ title, titleColor, words, children }: WordPanelProps) {
  // The theme hook has to run before the early return, since React needs the same hooks in each
  // render, whether there are words or not.
  const styles = createStyles(useTheme().theme);
  // The title and the children vanish along with the rows.
  if (words.length === 0) return null;
  return (
    <View style={styles.section}>
      <Text role="heading" style={[styles.heading, titleColor ? { color: titleColor } : null]}>
        {title}
      </Text>
      <View style={styles.panel}>
        {words.map(({ word, meaningCn }) => (
          <View key={word} style={styles.row}>
            <Text style={styles.word}>{word}</Text>
            <Text style={styles.meaning} numberOfLines={2}>
              {meaningCn}
            </Text>
          </View>
        ))}
      </View>
      {children}
    </View>
  );
}

/**
 * In the word's style the weight follows the spread text style and so replaces its 400 with 600.
 * The meaning takes the width that the word leaves over.
 */
const createStyles = perTheme(({ colors, spacing, typography }) =>
  StyleSheet.create({
    section: { alignSelf: 'stretch', gap: spacing.sm },
    heading: { ...typography.textStyles.sectionTitle, color: colors.text.primary },
    panel: {
      paddingHorizontal: spacing.md,
      borderRadius: spacing.borderRadius.lg,
      backgroundColor: colors.surface,
    },
    row: { flexDirection: 'row', alignItems: 'center', gap: spacing.md, minHeight: 48 },
    word: {
      ...typography.textStyles.body,
      fontWeight: typography.fontWeight.semibold,
      color: colors.text.primary,
    },
    meaning: {
      ...typography.textStyles.caption,
      flex: 1,
      textAlign: 'right',
      color: colors.text.secondary,
    },
  }),
);
