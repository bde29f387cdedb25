/*
 * Asks for the word missing from a sentence and shows the chosen one in the blank, where it can
 * still be exchanged until it is judged.
 */
import { View } from 'react-native';

import { QuestionFrame } from '@/quiz';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';

import { AnswerCard } from './AnswerCard';
import type { GrammarQuizProps } from './quizProps';
import { SentenceWithSlot } from './SentenceWithSlot';
import { ChipBank } from './ChipBank';

export function FillBlankQuiz(props: GrammarQuizProps) {
  const { question, selectedAnswer, styles } = props;
  const { t } = useI18n();
  // Split at its blanks, a sentence with exactly one gives two parts. Any other number is shown as
  // it stands, because `SentenceWithSlot` fills one blank and would drop the text after a second.
  const sentence = question.question;
  return (
    <QuestionFrame task={t('learn.fillInBlank')} styles={styles}>
      <View style={styles.promptCard}>
        {sentence.split(/_{3,}/).length === 2 ? (
          <SentenceWithSlot
            sentence={sentence}
            word={selectedAnswer}
            style={styles.sentence}
            styles={styles}
          />
        ) : (
          <Text style={styles.sentence}>{sentence}</Text>
        )}
      </View>
      <ChipBank {...props} />
      <AnswerCard {...props} rightAnswer={`${t('learn.correct')}: ${question.answer}`} />
    </QuestionFrame>
  );
}
