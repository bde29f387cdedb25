/*
 * Lets the learner pair words from two columns: a tap on the left chooses, a tap on the right
 * tries a match. Both columns show the same pairs, so a match is simply two equal ids. A wrong try
 * is kept in `wrong` until a timer or the next fitting tap clears it, and `onAnswer` hears only of
 * the finished puzzle, always with true.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { Tappable } from '@/components/Tappable';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import { shuffleArray } from '@/shuffleArray';

import { QuestionFrame } from '../QuestionFrame';
import type { QuestionStyles } from '../questionStyles';
import type { QuestionViewProps } from '../viewProps';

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
  // Shuffled in the initializer so that the right column keeps its order through later renders.
  const [chinese] = useState(() => shuffleArray(pairs));
  const [chosen, setChosen] = useState<string | null>(null);
  const [matched, setMatched] = useState<readonly string[]>([]);
  const [wrong, setWrong] = useState<{ left: string; right: string } | null>(null);

  useEffect(() => {
    if (!wrong) return;
    // The choice stays alive during the flash, so another tap on the right still counts for the
    // same left word.
    const timer = setTimeout(() => {
      setWrong(null);
      setChosen(null);
    }, FLASH_MS);
    // Each new `wrong` object, and null as well, cancels the timer before it, so an old flash
    // can't wipe out a newer choice.
    return () => clearTimeout(timer);
  }, [wrong]);

  const handleLeftSelect = (id: string) => {
    setChosen(id);
    setWrong(null);
  };
  const handleRightSelect = (id: string) => {
    if (chosen === null) return;
    // Both ids are kept because the flash marks one item in each column.
    if (id !== chosen) return setWrong({ left: chosen, right: id });
    setWrong(null);
    setChosen(null);
    setMatched([...matched, id]);
    // `matched` is still the list from before this tap, hence the + 1: with four pairs the last
    // match finds three in it, and 3 + 1 equals 4.
    if (matched.length + 1 === pairs.length) onAnswer(true);
  };
  // The order matters: during a flash the left word is both wrong and chosen, and has to look
  // wrong.
  const getLook = (id: string, isWrong: boolean, isChosen: boolean): Look | null => {
    if (matched.includes(id)) return 'pairItemMatched';
    if (isWrong) return 'pairItemWrong';
    return isChosen ? 'pairItemSelected' : null;
  };

  return (
    <QuestionFrame task={t('exercise.matchingPairs.prompt')} styles={styles}>
      <View style={styles.pairsContainer}>
        <View style={styles.pairsColumn}>
          {pairs.map(({ id, english }) => (
            <PairItem
              key={id}
              text={english}
              look={getLook(id, id === wrong?.left, id === chosen)}
              isLocked={isAnswered || matched.includes(id)}
              onPress={() => handleLeftSelect(id)}
              styles={styles}
            />
          ))}
        </View>
        <View style={styles.pairsColumn}>
          {chinese.map(({ id, chinese: text }) => (
            <PairItem
              key={id}
              text={text}
              look={getLook(id, id === wrong?.right, false)}
              isLocked={isAnswered || chosen === null || matched.includes(id)}
              onPress={() => handleRightSelect(id)}
              styles={styles}
            />
          ))}
        </View>
      </View>
    </QuestionFrame>
  );
}

type Look = 'pairItemMatched' | 'pairItemWrong' | 'pairItemSelected';

interface PairItemProps {
  text: string;
  look: Look | null;
  isLocked: boolean;
  onPress(): void;
  styles: QuestionStyles;
}

const PairItem = ({ text, look, isLocked, onPress, styles }: PairItemProps) => (
  <Tappable
    aria-pressed={look === 'pairItemSelected'}
    disabled={isLocked}
    onPress={onPress}
    style={[styles.pairItem, look && styles[look]]}
  >
    <Text style={styles.pairItemText} numberOfLines={3}>
      {text}
    </Text>
  </Tappable>
);
