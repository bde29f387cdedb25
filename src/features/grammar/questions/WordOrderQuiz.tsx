/*
 * Lets the learner build a sentence by tapping words of a bank. Adding and removing both go
 * through `change`, which stores the new list, reports the touch and hands the list to `onChange`.
 * There the caller decides what counts as an answer: `SentenceReorderQuiz` waits for all words,
 * `WordAssemblyQuiz` tells each step.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { QuestionFrame } from '@/quiz';
import { Tappable } from '@/components/Tappable';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';

import { AnswerCard } from './AnswerCard';
import { findUsedChips } from './findUsedChips';
import type { GrammarQuizProps } from './quizProps';
import { WordChip } from './WordChip';

interface WordOrderQuizProps extends GrammarQuizProps {
  /** What there is to do. */
  task: string;
  /**
   * May hold equal words. Its order should stay the same between renders, or the chips would move
   * while the learner is tapping.
   */
  bank: readonly string[];
  /** The learner has laid or taken away a word. */
  onChange(placed: readonly string[]): void;
}

/** Words to tap into a sentence; a tap on one in the sentence takes it out again. */
export function WordOrderQuiz({ task, bank, onChange, ...props }: WordOrderQuizProps) {
  const { question, isAnswered, isCorrect, onTouch, styles, theme } = props;
  const [placed, setPlaced] = useState<readonly string[]>([]);
  // Derived from `placed`, so a removed word frees its chip by itself. With `the, cat, the` in the
  // bank and one `the` placed, the second can still be tapped.
  const used = findUsedChips(bank, placed);

  // Passes `next` on directly, because `placed` holds the old list until the next render. Removal
  // goes by position, so of two equal words the tapped one leaves the sentence.
  function change(next: readonly string[]) {
    setPlaced(next);
    onTouch();
    onChange(next);
  }

  return (
    <QuestionFrame task={task} styles={styles}>
      <Text style={styles.translation}>{question.chineseTranslation || question.question}</Text>
      {question.structureHint ? (
        <StructureHint text={question.structureHint} styles={styles} theme={theme} />
      ) : null}
      <View
        style={[
          styles.answerSlot,
          placed.length > 0 && styles.answerSlotFilled,
          isAnswered && (isCorrect ? styles.correctBorder : styles.incorrectBorder),
        ]}
      >
        {placed.length === 0 ? <Text style={styles.placeholder}>{task}</Text> : null}
        {placed.map((word, index) => (
          <Tappable
            key={index}
            disabled={isAnswered}
            onPress={() => change(placed.filter((_, place) => place !== index))}
            style={styles.answerWord}
          >
            <Text style={styles.answerWordText}>{word}</Text>
          </Tappable>
        ))}
      </View>
      <View style={styles.wordBankContainer}>
        {bank.map((word, index) => (
          <WordChip
            key={index}
            text={word}
            isUsed={used[index]}
            isLocked={isAnswered}
            onPress={() => change([...placed, word])}
            styles={styles}
          />
        ))}
      </View>
      <AnswerCard {...props} rightAnswer={question.answer} />
    </QuestionFrame>
  );
}

/**
 * Keeps the hint behind a button until the learner asks for it; once revealed it can't be hidden
 * again.
 */
function StructureHint({
  text,
  styles,
  theme,
}: { text: string } & Pick<GrammarQuizProps, 'styles' | 'theme'>) {
  const { t } = useI18n();
  // Starts over with each question and attempt, since `QuestionView` then mounts its view anew.
  const [isRevealed, setIsRevealed] = useState(false);
  if (isRevealed) return <Text style={styles.hint}>{text}</Text>;
  return (
    <Tappable onPress={() => setIsRevealed(true)} style={styles.hintButton}>
      <Icon name="lightbulb" size={18} color={theme.colors.warning} />
      <Text style={styles.hintButtonText}>{t('learn.structureHint')}</Text>
    </Tappable>
  );
}
