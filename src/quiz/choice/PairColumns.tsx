/*
 * Draws two columns of tappable items and turns taps into steps for the matchPairs reducer. The
 * parent owns the state; here it is only read, to derive each item's look and lock and the text to
 * announce. The right column stays locked until something on the left is chosen.
 */
import { memo, useDeferredValue, useState } from 'react';
import { View } from 'react-native';

import { Announcement } from '@/components/Announcement';
import { Tappable } from '@/components/Tappable';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import type { MatchingPair } from '@/services/quiz';
import { shuffleArray } from '@/shuffleArray';

import type { QuestionStyles } from '../questionStyles';
import type { Matching, MatchingStep } from './matchPairs';

interface PairColumnsProps {
  /** Other pairs need a new key. */
  pairs: readonly MatchingPair[];
  matching: Matching;
  isLocked: boolean;
  onTake(step: MatchingStep): void;
  styles: QuestionStyles;
}

/** English in order on the left, Chinese in any on the right. */
export function PairColumns({ pairs, matching, isLocked, onTake, styles }: PairColumnsProps) {
  const { t } = useI18n();
  // Shuffled once, on mount. Shuffling during each render would make the items jump after every
  // tap.
  const [chinese] = useState(() => shuffleArray(pairs));
  // The items are drawn after the tap, which slow phones feel less.
  const { chosen, matched, wrong } = useDeferredValue(matching);
  // The order of the tests matters. If "a" is chosen and "b" is tapped on the right, "a" is both
  // chosen and wrong, and has to look wrong. The right column passes no chosenId, so its items
  // never look selected.
  const getLook = (id: string, wrongId?: string, chosenId?: string | null): Look | null => {
    if (matched.includes(id)) return 'pairItemMatched';
    if (id === wrongId) return 'pairItemWrong';
    return id === chosenId ? 'pairItemSelected' : null;
  };
  // Before the first match at(-1) gives undefined, no pair is found and the text stays empty.
  const last = pairs.find(({ id }) => id === matched.at(-1));
  const lastMatch = last ? `${last.english}, ${last.chinese}: ${t('exercise.correct')}` : '';
  // The locks come from the deferred state and may lag behind a tap. That does no harm, since
  // matchPairs returns its state unchanged for an id already matched.
  return (
    <>
      <View style={styles.pairsContainer}>
        <View style={styles.pairsColumn}>
          {pairs.map(({ id, english }) => (
            <PairItem
              key={id}
              id={id}
              side="left"
              text={english}
              look={getLook(id, wrong?.left, chosen)}
              isLocked={isLocked || matched.includes(id)}
              onTake={onTake}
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
              isLocked={isLocked || chosen === null || matched.includes(id)}
              onTake={onTake}
              styles={styles}
            />
          ))}
        </View>
      </View>
      <Announcement text={wrong ? t('exercise.incorrect') : isLocked ? '' : lastMatch} />
    </>
  );
}

/**
 * Names of entries in QuestionStyles, so a look serves directly as the key of its style.
 */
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

/**
 * The memo works because the props are strings, booleans, the reducer's stable dispatch and a
 * shared styles object. A tap then redraws only the items whose look or lock changed.
 */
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
