import type { ReactNode } from 'react';

import { AnswerFeedback } from '@/quiz';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';

import type { GrammarQuizProps } from './quizProps';

type AnswerCardProps = Pick<
  GrammarQuizProps,
  'question' | 'isAnswered' | 'isCorrect' | 'styles' | 'theme'
> & {
  /** Stands above the explanation after a wrong answer. */
  rightAnswer?: string;
  /** Stands there whatever the answer was. */
  children?: ReactNode;
};

/** Ends every question once it is answered: whether that was right, and why. */
export function AnswerCard({
  question,
  isAnswered,
  isCorrect,
  rightAnswer,
  styles,
  theme,
  children,
}: AnswerCardProps) {
  const { t } = useI18n();
  if (!isAnswered) return null;
  return (
    <AnswerFeedback
      isCorrect={isCorrect}
      verdict={t(isCorrect ? 'learn.correct' : 'learn.incorrect')}
      styles={styles}
      theme={theme}
    >
      {rightAnswer && !isCorrect ? <Text style={styles.rightAnswer}>{rightAnswer}</Text> : null}
      {children}
      <Text style={styles.feedbackAnswer}>{question.explanation}</Text>
    </AnswerFeedback>
  );
}
