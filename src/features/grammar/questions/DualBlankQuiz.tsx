/*
 * Lets the learner fill one blank in each of two sentences from a shared bank of words. Tapping a
 * card makes it active, tapping a word places it there, and once both are filled the pair goes to
 * `onSelect` as one text, which `checkAnswer` splits again at the bar. Placed words are kept here
 * because `selectedAnswer` is told whole pairs alone.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { QuestionFrame } from '@/quiz';
import { Tappable } from '@/components/Tappable';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';

import { AnswerCard } from './AnswerCard';
import { findUsedChips } from './findUsedChips';
import type { GrammarQuizProps } from './quizProps';
import { SentenceWithSlot } from './SentenceWithSlot';
import { WordChip } from './WordChip';

/** Two sentences that look alike, and words of which each takes another one. */
export function DualBlankQuiz(props: GrammarQuizProps) {
  const { question, isAnswered, onSelect, onTouch, styles } = props;
  const { t } = useI18n();
  const [active, setActive] = useState(0);
  const [words, setWords] = useState<readonly [string | null, string | null]>([null, null]);
  const { sentence1 = '', sentence2 = '', options = [], answer, answer2 } = question;
  const used = findUsedChips(
    options,
    words.filter((word) => word !== null),
  );

  function place(word: string) {
    // Keeps the other sentence's word and overwrites this one's, so a replaced word becomes free
    // in the bank again.
    const [first, second] = active === 0 ? [word, words[1]] : [words[0], word];
    setWords([first, second]);
    // Leads to the first blank while that is empty, else to the second: `do` placed in the first
    // moves on to the second, and `does` there sends `do|does`. To change the first word
    // afterwards, its card has to be tapped.
    setActive(first === null ? 0 : 1);
    onTouch();
    if (first !== null && second !== null) onSelect(`${first}|${second}`);
  }

  function lookOf(index: number) {
    if (!isAnswered) return index === active && styles.activeSlot;
    // Each card is judged by itself: if `do` and `does` are right, `do` and `did` colour the first
    // as correct and the second as incorrect.
    return words[index] === [answer, answer2][index] ? styles.correctBox : styles.incorrectBox;
  }

  return (
    <QuestionFrame task={t('learn.fillBothBlanks')} styles={styles}>
      {question.question ? <Text style={styles.translation}>{question.question}</Text> : null}
      <View style={styles.sentenceCards}>
        {[sentence1, sentence2].map((sentence, index) => (
          <Tappable
            key={index}
            disabled={isAnswered}
            aria-pressed={!isAnswered && index === active}
            onPress={() => setActive(index)}
            style={[styles.sentenceCard, lookOf(index)]}
          >
            <Text style={styles.sentenceNumber}>{index + 1}</Text>
            <SentenceWithSlot
              sentence={sentence}
              word={words[index] ?? null}
              style={styles.sentenceInCard}
              styles={styles}
            />
          </Tappable>
        ))}
      </View>
      <View style={styles.wordBankContainer}>
        {options.map((word, index) => (
          <WordChip
            key={index}
            text={word}
            isUsed={!isAnswered && used[index]}
            isLocked={isAnswered}
            onPress={() => place(word)}
            styles={styles}
          />
        ))}
      </View>
      <AnswerCard {...props} rightAnswer={`1: ${answer}  |  2: ${answer2}`} />
    </QuestionFrame>
  );
}
