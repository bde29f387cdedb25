import type { ReactNode } from 'react';

import { Verdict } from '@/quiz';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';

import type { GrammarQuizProps } from './quizProps';

type AnswerCardProps = Pick<
  GrammarQuizProps,
  'question' | 'isAnswered' | 'isCorrect' | 'styles'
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
  children,
}: AnswerCardProps) {
  const { t } = useI18n();
  return (
    <Verdict
      isCorrect={isAnswered ? isCorrect : null}
      title={t(isCorrect ? 'learn.correct' : 'learn.incorrect')}
      explanation={question.explanation}
    >
      {rightAnswer && !isCorrect ? <Text style={styles.rightAnswer}>{rightAnswer}</Text> : null}
      {children}
    </Verdict>
  );
}
