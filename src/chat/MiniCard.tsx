/*
 * Shows a learned word and how long ago it was learned in a small box near the touched point. It
 * ends through `onDismiss` in two ways, by a tap outside the box or by a timer.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';

import { Text } from '@/components/text';
import { perTheme, useTheme } from '@/theme';

import type { LearnedWordRef } from './learnedWords';
import { type PagePoint, PointedLayer } from './PointedLayer';

const SHOWN_MS = 3000;

interface MiniCardProps {
  word: LearnedWordRef;
  point: PagePoint;
  onDismiss(): void;
}

/** Says for a moment when a word was learned. */
export function MiniCard({ word, point, onDismiss }: MiniCardProps) {
  const { theme } = useTheme();
  const styles = createStyles(theme);
  // Lets the timer call the newest `onDismiss` without depending on it. `HighlightedText` passes a
  // new function at each render, which as a dependency would start the wait over.
  const close = useEffectEvent(onDismiss);
  useEffect(() => {
    const timer = setTimeout(() => close(), SHOWN_MS);
    // A card closed by a tap must take its timer along, or the late call could close the next
    // card.
    return () => clearTimeout(timer);
  }, []);
  // The offset puts the box's corner 24 to the left of the finger and 76 above it, so that the
  // finger doesn't hide the words; near an edge `PointedLayer` shifts it.
  return (
    <PointedLayer
      point={point}
      offset={{ x: -24, y: -76 }}
      boxStyle={styles.card}
      onClose={onDismiss}
    >
      <Text style={styles.word}>{word.word}</Text>
      <Text style={styles.hint}>{getHint(word.learnedDaysAgo)}</Text>
    </PointedLayer>
  );
}

/**
 * An unknown day must be told apart from 0, which is today: undefined gives '已学过', 0 gives '今天学过'
 * and 3 gives '3 天前学过'.
 */
function getHint(daysAgo: number | undefined): string {
  if (daysAgo === undefined) return '已学过';
  return daysAgo === 0 ? '今天学过' : `${daysAgo} 天前学过`;
}

const createStyles = perTheme(({ colors, spacing, typography }) =>
  StyleSheet.create({
    card: {
      minWidth: 80,
      paddingVertical: spacing.xs,
      paddingHorizontal: spacing.spacing[3],
      borderLeftWidth: 3,
      borderLeftColor: colors.primary,
      borderRadius: spacing.borderRadius.sm,
      backgroundColor: colors.card,
      ...spacing.shadows.lg,
    },
    word: {
      fontSize: typography.fontSize.base,
      fontWeight: typography.fontWeight.semibold,
      color: colors.primary,
    },
    hint: { fontSize: typography.fontSize.xs, color: colors.text.secondary },
  }),
);
