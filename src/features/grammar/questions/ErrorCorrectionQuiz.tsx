/*
 * Shows a sentence with its faulty part marked, and below it the options to replace that part.
 * Once judged, the corrected sentence stands above the verdict after right and wrong choices
 * alike, and `AnswerCard` gets no `rightAnswer` to repeat it.
 */
import { View } from 'react-native';

import { QuestionFrame } from '@/quiz';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';

import { AnswerCard } from './AnswerCard';
import { ChoiceOptions } from './ChoiceOptions';
import type { GrammarQuizProps } from './quizProps';

/** A sentence with its error underlined, and what may stand there instead. */
export function ErrorCorrectionQuiz(props: GrammarQuizProps) {
  const { question, isAnswered, styles } = props;
  const { t } = useI18n();
  const { question: sentence, errorPart = '', correctVersion } = question;
  // An empty part is ruled out first, because `indexOf` finds an empty text at 0. At -1 the
  // sentence is shown unmarked; otherwise its first occurrence of the part is marked.
  const at = errorPart ? sentence.indexOf(errorPart) : -1;
  return (
    <QuestionFrame task={t('learn.selectCorrection')} styles={styles}>
      <View style={styles.promptCard}>
        {at < 0 ? (
          <Text style={styles.sentence}>{sentence}</Text>
        ) : (
          <Text style={styles.sentence}>
            {sentence.slice(0, at)}
            <Text style={styles.errorPart}>{errorPart}</Text>
            {sentence.slice(at + errorPart.length)}
          </Text>
        )}
      </View>
      <ChoiceOptions {...props} />
      {isAnswered && correctVersion ? (
        <Text style={styles.rightAnswer}>{correctVersion}</Text>
      ) : null}
      <AnswerCard {...props} />
    </QuestionFrame>
  );
}
