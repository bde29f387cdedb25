/*
 * Draws the current question with its options, the verdict and one button at the foot. The choice,
 * the question index and the checked flag live in the quiz object from the reading hook; this
 * component only shows them and calls back. The order is select, check, next: until the check the
 * button checks, afterwards it moves on.
 */
import { View } from 'react-native';

import type { ReadingQuizQuestion } from '@/api/reading';
import { Button } from '@/components/Button';
import {
  AnswerOptionAnimation,
  createStyles as createQuestionStyles,
  getOptionMark,
  OptionRow,
  QuestionScroll,
  Verdict,
} from '@/quiz';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import type { Theme } from '@/theme';

import type { ReadingStyles } from './styles';
import type { IntensiveReading } from './useIntensiveReading';

interface QuizStepProps {
  /**
   * Options and answer are compared as plain text: the answer must equal one option exactly, and
   * the options must differ from each other, since each text is also its list key.
   */
  question: ReadingQuizQuestion;
  totalCount: number;
  quiz: IntensiveReading['quiz'];
  styles: ReadingStyles;
  theme: Theme;
}

/** One question on the article after the other. */
export function QuizStep({ question, totalCount, quiz, styles, theme }: QuizStepProps) {
  const { t } = useI18n();
  const optionStyles = createQuestionStyles(theme);
  const { currentQuizIndex, selectedAnswer, isAnswerChecked } = quiz;
  // The index counts from 0: with 5 questions the first shows "1 / 5", and index 4 is the last.
  const isLast = currentQuizIndex === totalCount - 1;
  // The question id as key mounts a new QuestionScroll for each question, so no state of the last
  // one carries over. Verdict gets null until the check, so choosing an option gives nothing away.
  // On the last question the button still calls nextQuestion; only its label changes.
  return (
    <>
      <Text style={styles.position}>{`${currentQuizIndex + 1} / ${totalCount}`}</Text>
      <View style={styles.quiz}>
        <QuestionScroll key={question.id} isAnswered={isAnswerChecked} styles={optionStyles}>
          <View style={styles.quizQuestion}>
            <Text style={styles.question} role="heading">
              {question.question}
            </Text>
            <Text style={styles.questionZh}>{question.questionZh}</Text>
            {question.options.map((option) => (
              <AnswerOptionAnimation
                key={option}
                isRevealed={isAnswerChecked}
                isCorrectAnswer={option === question.answer}
                isSelected={option === selectedAnswer}
              >
                <OptionRow
                  text={option}
                  mark={getOptionMark(option, selectedAnswer, question.answer, isAnswerChecked)}
                  isLocked={isAnswerChecked}
                  onPress={() => quiz.selectAnswer(option)}
                  styles={optionStyles}
                  theme={theme}
                />
              </AnswerOptionAnimation>
            ))}
            <Verdict
              isCorrect={isAnswerChecked ? selectedAnswer === question.answer : null}
              answer={question.answer}
              explanation={question.explanation}
            />
          </View>
        </QuestionScroll>
      </View>
      <View style={styles.bottomBar}>
        {isAnswerChecked ? (
          <Button
            label={t(isLast ? 'intensiveReading.viewResult' : 'intensiveReading.nextQuestion')}
            isBusy={quiz.isSubmitting}
            onPress={quiz.nextQuestion}
          />
        ) : (
          <Button
            label={t('intensiveReading.checkAnswer')}
            isDisabled={selectedAnswer === null}
            onPress={quiz.checkAnswer}
          />
        )}
      </View>
    </>
  );
}
