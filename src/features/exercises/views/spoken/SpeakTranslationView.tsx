/*
 * Asks the learner to say a Chinese sentence in English and, once the exercise is answered, shows
 * the outcome. The useSpokenAnswer hook holds the attempt: RecordControl works on it before the
 * answer, and PronunciationScore and Verdict read it afterwards. The expected English is what the
 * hook is given to compare with, and it stays off the screen until isAnswered turns true.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import {
  PronunciationScore,
  QuestionFrame,
  RecordControl,
  SENTENCE,
  useSpokenAnswer,
  Verdict,
} from '@/quiz';
import type { Theme } from '@/theme';

import type { ExerciseViewProps } from '../exerciseViewProps';

export function SpeakTranslationView({
  question,
  isAnswered,
  onAnswer,
  styles,
  theme,
}: ExerciseViewProps<'speak_translation'>) {
  const { t } = useI18n();
  const { sentenceCn, expectedEnglish } = question;
  // Called here and not inside the recording branch, so that the result is still there when
  // RecordControl gives way to the score.
  const spoken = useSpokenAnswer({ text: expectedEnglish, kind: SENTENCE, passMark: 60, onAnswer });
  const own = createOwnStyles(theme);
  // Built once for two places, of which only one is drawn: inside the score when there is a
  // result, or alone when the exercise was answered without one.
  const reference = (
    <View style={own.reference}>
      <Text style={own.label}>{t('exercise.speakTranslation.referenceAnswer')}</Text>
      <Text style={own.text}>{expectedEnglish}</Text>
    </View>
  );
  return (
    <QuestionFrame task={t('exercise.speakTranslation.prompt')} styles={styles}>
      <View style={styles.promptCard}>
        <Text style={styles.promptText}>{sentenceCn}</Text>
      </View>
      {isAnswered ? (
        <>
          {spoken.result ? (
            <PronunciationScore result={spoken.result} styles={styles} theme={theme}>
              {reference}
            </PronunciationScore>
          ) : (
            reference
          )}
          <Verdict isCorrect={spoken.isCorrect} />
        </>
      ) : (
        <RecordControl
          spoken={spoken}
          isAnswered={false}
          idleText={t('exercise.speakTranslation.tapToSpeak')}
          recordingText={t('exercise.speakTranslation.recording')}
          onAnswer={onAnswer}
          styles={styles}
          theme={theme}
        />
      )}
    </QuestionFrame>
  );
}

const createOwnStyles = ({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    reference: {
      gap: spacing.xs,
      padding: spacing.md,
      borderRadius: spacing.borderRadius.md,
      backgroundColor: colors.background.secondary,
    },
    label: {
      fontSize: typography.fontSize.sm,
      fontWeight: typography.fontWeight.bold,
      color: colors.text.secondary,
    },
    text: { fontSize: typography.fontSize.lg, color: colors.text.primary },
  });
