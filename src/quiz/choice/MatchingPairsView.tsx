import { memo, useDeferredValue, useEffect, useEffectEvent, useReducer, useState } from 'react';
import { View } from 'react-native';

import { Announcement } from '@/components/Announcement';
import { Tappable } from '@/components/Tappable';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import { shuffleArray } from '@/shuffleArray';

import { QuestionFrame } from '../QuestionFrame';
import type { QuestionStyles } from '../questionStyles';
import { Verdict } from '../Verdict';
import type { QuestionViewProps } from '../viewProps';
import { matchPairs, type MatchingStep, UNMATCHED } from './matchPairs';

const FLASH_MS = 800;

/** English on the left, Chinese on the right; wrong matches cost time only. */
export function MatchingPairsView({
  question,
  isAnswered,
  onAnswer,
  styles,
}: QuestionViewProps<'matching_pairs'>) {
  const { t } = useI18n();
  const { pairs } = question;
  const [chinese] = useState(() => shuffleArray(pairs));
  const [matching, take] = useReducer(matchPairs, UNMATCHED);
  // The items are drawn after the tap, which slow phones feel less.
  const { chosen, matched, wrong } = useDeferredValue(matching);

  useEffect(() => {
    if (!matching.wrong) return;
    const timer = setTimeout(() => take('endFlash'), FLASH_MS);
    return () => clearTimeout(timer);
  }, [matching.wrong]);

  const isDone = matched.length === pairs.length;
  const answer = useEffectEvent(() => {
    if (!isAnswered) onAnswer(true);
  });
  useEffect(() => {
    if (isDone) answer();
  }, [isDone]);

  const getLook = (id: string, wrongId?: string, chosenId?: string | null): Look | null => {
    if (matched.includes(id)) return 'pairItemMatched';
    if (id === wrongId) return 'pairItemWrong';
    return id === chosenId ? 'pairItemSelected' : null;
  };
  const last = pairs.find(({ id }) => id === matched.at(-1));
  const lastMatch = last ? `${last.english}, ${last.chinese}: ${t('exercise.correct')}` : '';
  return (
    <QuestionFrame task={t('exercise.matchingPairs.prompt')} styles={styles}>
      <View style={styles.pairsContainer}>
        <View style={styles.pairsColumn}>
          {pairs.map(({ id, english }) => (
            <PairItem
              key={id}
              id={id}
              side="left"
              text={english}
              look={getLook(id, wrong?.left, chosen)}
              isLocked={isAnswered || matched.includes(id)}
              onTake={take}
              styles={styles}
            />
          ))}
        </View>
        <View style={styles.pairsColumn}>
          {chinese.map(({ id, chinese: text }) => (
            <PairItem
              key={id}
              id={id}
              side="right"
              text={text}
              look={getLook(id, wrong?.right)}
              isLocked={isAnswered || chosen === null || matched.includes(id)}
              onTake={take}
              styles={styles}
            />
          ))}
        </View>
      </View>
      <Announcement text={wrong ? t('exercise.incorrect') : isAnswered ? '' : lastMatch} />
      <Verdict isCorrect={isAnswered ? true : null} />
    </QuestionFrame>
  );
}

type Look = 'pairItemMatched' | 'pairItemWrong' | 'pairItemSelected';

interface PairItemProps {
  id: string;
  side: 'left' | 'right';
  text: string;
  look: Look | null;
  isLocked: boolean;
  onTake(step: MatchingStep): void;
  styles: QuestionStyles;
}

const PairItem = memo(function PairItem({
  id,
  side,
  text,
  look,
  isLocked,
  onTake,
  styles,
}: PairItemProps) {
  return (
    <Tappable
      aria-pressed={look === 'pairItemSelected'}
      disabled={isLocked}
      onPress={() => onTake({ side, id })}
      style={[styles.pairItem, look && styles[look]]}
    >
      <Text style={styles.pairItemText} numberOfLines={3}>
        {text}
      </Text>
    </Tappable>
  );
});
