/*
 * Asks whether a sentence is right and offers two verdicts, told to `onSelect` as the fixed values
 * `correct` and `incorrect`. The mark that `getOptionMark` gives each verdict picks both its box
 * style and its icon colour. After judging, the card below confirms a right sentence or gives the
 * corrected one.
 */
import { View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { getOptionMark, type OptionMark } from '@/quiz';
import { Tappable } from '@/components/Tappable';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';

import { AnswerCard } from './AnswerCard';
import type { GrammarQuizProps } from './quizProps';

/**
 * The values are compared as text with `question.answer`, so renaming one would make its verdict
 * count as wrong. The labels are translation keys and play no part in judging.
 */
const VERDICTS = [
  { value: 'correct', icon: 'check-circle', label: 'learn.judgeCorrect' },
  { value: 'incorrect', icon: 'cancel', label: 'learn.judgeIncorrect' },
] as const;

const LOOKS = {
  selected: 'optionSelected',
  correct: 'optionCorrect',
  incorrect: 'optionIncorrect',
  passed: 'optionPassed',
} as const;

/** A sentence that is right or wrong; the first tap decides. */
export function ErrorJudgmentQuiz(props: GrammarQuizProps) {
  const { question, selectedAnswer, isAnswered, onSelect, styles, theme } = props;
  const { t } = useI18n();
  const { primary, success, text } = theme.colors;
  // A verdict that is unmarked or passed falls through to the secondary text colour.
  const iconColor = (mark: OptionMark | undefined) => {
    if (mark === 'correct') return success;
    return mark === 'selected' || mark === 'incorrect' ? primary : text.secondary;
  };
  const { answer = '', errorPart, correctVersion } = question;
  // Tells what the sentence is, not how the learner did; that is `isCorrect`. Someone who taps
  // `incorrect` on a right sentence still reads that it is right.
  const isRight = answer === 'correct';
  return (
    <View style={styles.puzzleContainer}>
      <View style={styles.promptCard}>
        <Text style={styles.sentence}>{question.question}</Text>
      </View>
      <View style={styles.verdicts}>
        {VERDICTS.map(({ value, icon, label }) => {
          const mark = getOptionMark(value, selectedAnswer, answer, isAnswered);
          return (
            <Tappable
              key={value}
              disabled={isAnswered}
              onPress={() => onSelect(value)}
              style={[styles.verdict, mark && styles[LOOKS[mark]]]}
            >
              <Icon name={icon} size={32} color={iconColor(mark)} />
              <Text style={styles.verdictText}>{t(label)}</Text>
            </Tappable>
          );
        })}
      </View>
      <AnswerCard {...props}>
        {isRight ? (
          <Text style={styles.feedbackAnswer}>{t('learn.sentenceCorrect')}</Text>
        ) : errorPart ? (
          <Text style={styles.rightAnswer}>
            {`${t('learn.correctSentence')}: ${correctVersion}`}
          </Text>
        ) : null}
      </AnswerCard>
    </View>
  );
}
