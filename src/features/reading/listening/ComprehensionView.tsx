/*
 * Shows the quiz on a heard text: a play button, the questions with their options, and below them
 * either the submit button or the result. The state lives in the practice hook, and this view only
 * reads it and passes presses back. Once the results show, the options are locked and marked.
 */
import { View } from 'react-native';

import { Button } from '@/components/Button';
import { createStyles as createQuestionStyles, getOptionMark, letterOf, OptionRow } from '@/quiz';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';

import type { ModeViewProps } from './DictationView';
import { PlayButton } from './PlayButton';
import { ResultView } from './ResultView';

/** The whole text is heard, then asked about. */
export function ComprehensionView({ practice, styles, theme }: ModeViewProps) {
  const { t, effectiveLanguage } = useI18n();
  const { questions, quiz } = practice;
  const { selectedAnswers, showQuizResults } = quiz;
  // A second style sheet, from the quiz module, because OptionRow is styled by that one and not by
  // the listening styles.
  const optionStyles = createQuestionStyles(theme);
  const look = { styles, theme };
  return (
    <>
      <PlayButton
        hint={t('listening.tapToPlayAll')}
        isPlaying={practice.tts.isPlaying}
        onPress={practice.playAll}
        {...look}
      />
      {questions.map(({ question, questionZh, options, answer }, number) => {
        // The state holds places, but marks are worked out from option texts. A choice of 2 gives
        // options[2]; with no choice yet, options[-1] is undefined and becomes null.
        const chosen = options[selectedAnswers[number] ?? -1] ?? null;
        return (
          <View key={question} style={styles.question}>
            <Text style={styles.questionText}>
              {`Q${number + 1}  ${effectiveLanguage === 'zh-CN' ? questionZh : question}`}
            </Text>
            {options.map((option, place) => (
              <OptionRow
                key={option}
                text={`${letterOf(place)}. ${option}`}
                mark={getOptionMark(option, chosen, options[answer]!, showQuizResults)}
                isLocked={showQuizResults}
                onPress={() => quiz.selectAnswer(number, place)}
                styles={optionStyles}
                theme={theme}
              />
            ))}
          </View>
        );
      })}
      {showQuizResults ? (
        <ResultView
          title={t('listening.quizDone')}
          text={t('listening.quizResult', { correct: quiz.correctCount, total: questions.length })}
          onBack={practice.goBack}
          styles={styles}
        />
      ) : (
        <Button
          label={t('listening.submitQuiz')}
          isDisabled={!quiz.isComplete}
          onPress={quiz.submitQuiz}
        />
      )}
    </>
  );
}
