/*
 * Plays rounds of pairs against the clock and then shows the points and the number of finished
 * rounds. Taps go from PairColumns to match.take, and the new state comes back through the store;
 * MatchClock ends the match when the time is up. Either way isFinished turns true, the result is
 * drawn, and the verdict is reported to the parent once that has happened.
 */
import { useDeferredValue, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'zustand';

import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import { PairColumns } from '@/quiz';
import { perTheme } from '@/theme';

import type { ExerciseViewProps } from '../exerciseViewProps';
import { createTimedMatch } from './createTimedMatch';
import { MatchClock } from './MatchClock';

/** Rounds of pairs against the clock. */
export function TimedMatchView({
  question: { rounds },
  isAnswered,
  onAnswer,
  styles,
  theme,
}: ExerciseViewProps<'timed_match'>) {
  const { t } = useI18n();
  const own = createStyles(theme);
  // Created in the state initialiser so that renders share one match. Its clock starts with its
  // creation, so a match made anew on each render would never run down.
  const [match] = useState(() => createTimedMatch(rounds));
  const { round, matching, score, ...state } = useStore(match.store);
  // Slow phones feel it when the last pair, the result and the buttons below are drawn in one go.
  const isFinished = useDeferredValue(state.isFinished);
  // Stops the timers of the match when the view goes away, as they would otherwise still change
  // its store.
  useEffect(() => match.close, [match]);
  // Sees the latest isAnswered and onAnswer without being a dependency, so a new callback from the
  // parent doesn't start the timer below again.
  const report = useEffectEvent(() => {
    if (!isAnswered) onAnswer(match.hasPassed());
  });
  useEffect(() => {
    if (!isFinished) return;
    // Reported from a timer, not in the effect itself, so the parent's own redraw comes as a
    // separate step after the result. Leaving before it fires cancels the report.
    const timer = setTimeout(report);
    return () => clearTimeout(timer);
  }, [isFinished]);
  // An answer from outside also ends the game here, which stops the clock's ticks. While the
  // deferred value lags behind the store, the pairs are still drawn, but take ignores taps by
  // then.
  const isOver = isFinished || isAnswered;
  return (
    <View style={styles.puzzleContainer}>
      <MatchClock match={match} isRunning={!isOver} theme={theme} />
      <Text role="heading" style={own.round}>
        {t('exercise.timedMatch.round', { current: round + 1, total: rounds.length })}
      </Text>
      {isOver ? (
        <View role="status" style={own.result}>
          <Icon name="emoji-events" size={56} color={theme.colors.reward.icon} />
          <Text style={own.score}>{score}</Text>
          <Text style={own.round}>{t('exercise.timedMatch.totalScore')}</Text>
          <Text style={own.round}>
            {t('exercise.timedMatch.completedRounds', { count: match.countRoundsDone() })}
          </Text>
        </View>
      ) : (
        <PairColumns
          key={round}
          pairs={rounds[round]!.pairs}
          matching={matching}
          isLocked={false}
          onTake={match.take}
          styles={styles}
        />
      )}
    </View>
  );
}

const createStyles = perTheme(({ colors, spacing, typography }) =>
  StyleSheet.create({
    round: { ...typography.textStyles.body, textAlign: 'center', color: colors.text.secondary },
    result: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: spacing.xs },
    score: {
      fontSize: typography.fontSize['5xl'],
      lineHeight: typography.fontSize['5xl'] * typography.lineHeight.tight,
      fontWeight: typography.fontWeight.bold,
      fontVariant: ['tabular-nums'],
      color: colors.text.primary,
    },
  }),
);
