/*
 * Shows a sentence with its translation for the learner to read aloud, without playing it first.
 * RecordControl drives the recording through the state from useSpokenAnswer, which reports to
 * onAnswer as soon as a score arrives.
 */
import { View } from 'react-native';

import { Text } from '@/components/text';
import { useI18n } from '@/i18n';

import { QuestionFrame } from '../QuestionFrame';
import { RecordControl } from './RecordControl';
import { SENTENCE, useSpokenAnswer } from './useSpokenAnswer';
import type { QuestionViewProps } from '../viewProps';

export function ReadAloudView({
  question,
  isAnswered,
  onAnswer,
  styles,
  theme,
}: QuestionViewProps<'read_aloud'>) {
  const { t } = useI18n();
  const { sentence, sentenceCn } = question;
  // Passes from 60 up, as when repeating a sentence. The onAnswer handed to RecordControl below is
  // for skipping after a failure.
  const spoken = useSpokenAnswer({ text: sentence, kind: SENTENCE, passMark: 60, onAnswer });
  return (
    <QuestionFrame task={t('exercise.readAloud.prompt')} styles={styles}>
      <View style={styles.promptCard}>
        <Text style={[styles.promptText, { fontSize: theme.fontScale(20) }]}>{sentence}</Text>
        <Text style={styles.promptSubText}>{sentenceCn}</Text>
      </View>
      <RecordControl
        spoken={spoken}
        isAnswered={isAnswered}
        idleText={t('exercise.readAloud.tapToRead')}
        recordingText={t('exercise.readAloud.recording')}
        onAnswer={onAnswer}
        styles={styles}
        theme={theme}
      />
    </QuestionFrame>
  );
}
