import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import type { Theme } from '@/theme';

import type { QuestionStyles } from './questionStyles';

interface AnswerFeedbackProps {
  isCorrect: boolean;
  /** The verdict in words; "Correct" or "Incorrect" when not given. */
  verdict?: string;
  /** The right answer, shown after a wrong one. */
  answer?: string;
  styles: QuestionStyles;
  theme: Theme;
  /** What else there is to say about the answer. */
  children?: ReactNode;
}

/** Tells under an answer whether it was right, and what would have been. */
export function AnswerFeedback({
  isCorrect,
  verdict,
  answer,
  styles,
  theme,
  children,
}: AnswerFeedbackProps) {
  const { t } = useI18n();
  const { success, error } = theme.colors;
  return (
    <View
      role="status"
      style={[
        styles.feedbackBar,
        isCorrect ? styles.feedbackBarCorrect : styles.feedbackBarIncorrect,
      ]}
    >
      <View style={layout.verdict}>
        <Icon
          name={isCorrect ? 'check-circle' : 'cancel'}
          size={18}
          color={isCorrect ? success : error}
        />
        <Text
          style={[
            styles.feedbackText,
            isCorrect ? styles.feedbackCorrectText : styles.feedbackIncorrectText,
          ]}
        >
          {verdict ?? t(isCorrect ? 'exercise.correct' : 'exercise.incorrect')}
        </Text>
      </View>
      {!isCorrect && answer !== undefined ? (
        <Text style={styles.feedbackAnswer}>{`${t('exercise.correctAnswer')}: ${answer}`}</Text>
      ) : null}
      {children}
    </View>
  );
}

const layout = StyleSheet.create({
  verdict: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
