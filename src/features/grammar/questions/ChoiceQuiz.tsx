/*
 * Asks a question whose answer is picked from a list, and names the right option after a wrong
 * choice. It keeps no state: the choice comes in as `selectedAnswer` and goes out through
 * `onSelect`, both handed on with the spread props.
 */
import { View } from 'react-native';

import { QuestionFrame } from '@/quiz';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';

import { AnswerCard } from './AnswerCard';
import { ChoiceOptions } from './ChoiceOptions';
import type { GrammarQuizProps } from './quizProps';

export function ChoiceQuiz(props: GrammarQuizProps) {
  const { question, styles } = props;
  const { t } = useI18n();
  return (
    <QuestionFrame task={t('learn.chooseAnswer')} styles={styles}>
      <View style={styles.promptCard}>
        <Text style={styles.sentence}>{question.question}</Text>
      </View>
      <ChoiceOptions {...props} />
      <AnswerCard {...props} rightAnswer={`${t('learn.correct')}: ${question.answer}`} />
    </QuestionFrame>
  );
}
