/*
 * Shows the seconds left, the points and a bar that shrinks with the time. The points come from
 * the match's store, the time from asking the match once a second while isRunning holds. Asking is
 * more than reading: at zero it ends the match, which changes the store and lets the parent set
 * isRunning to false.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'zustand';

import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text';
import { ProgressBar } from '@/quiz';
import { perTheme, type Theme, type ThemeColors } from '@/theme';

import { type TimedMatch, TOTAL_S } from './createTimedMatch';

/**
 * The limits belong to the lower step: 31 is still success, 30 and 11 are warning, 10 is error.
 */
const getTimeColor = (left: number, { success, warning, error }: ThemeColors) =>
  left > 30 ? success : left > 10 ? warning : error;

interface MatchClockProps {
  match: TimedMatch;
  isRunning: boolean;
  theme: Theme;
}

/** The time left and the points; it ticks alone, so that the pairs needn't be drawn again. */
export function MatchClock({ match, isRunning, theme }: MatchClockProps) {
  const score = useStore(match.store, (state) => state.score);
  // Starts from the full time without asking the match, so the first true reading comes with the
  // first tick.
  const [left, setLeft] = useState(TOTAL_S);
  useEffect(() => {
    if (!isRunning) return;
    // These ticks are what ends a match whose time runs out; without them nothing here would call
    // readSecondsLeft. A late tick does no harm, as the match counts from its start time instead
    // of counting ticks.
    const timer = setInterval(() => setLeft(match.readSecondsLeft()), 1000);
    return () => clearInterval(timer);
  }, [match, isRunning]);
  const styles = createStyles(theme);
  const color = getTimeColor(left, theme.colors);
  return (
    <View style={styles.clock}>
      <View style={styles.figures}>
        <Icon name="timer" size={22} color={color} />
        <Text role="timer" style={[styles.figure, styles.time, { color }]}>{`${left}s`}</Text>
        <Icon name="star" size={22} color={theme.colors.warning} />
        <Text style={styles.figure}>{score}</Text>
      </View>
      <ProgressBar progress={left / TOTAL_S} height={4} color={color} />
    </View>
  );
}

const createStyles = perTheme(({ colors, spacing, typography }) =>
  StyleSheet.create({
    clock: { gap: spacing.sm },
    figures: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
    figure: {
      fontSize: typography.fontSize.xl,
      fontWeight: typography.fontWeight.bold,
      fontVariant: ['tabular-nums'],
      color: colors.text.primary,
    },
    time: { flex: 1 },
  }),
);
