/*
 * Takes the learner from hearing a sentence to repeating it. While the phase is "listen" the text
 * is faint and the record button is held back; once speech has been silent for a moment the phase
 * turns to "repeat" and RecordControl appears. From there useSpokenAnswer scores the recording and
 * answers the question.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { Text } from '@/components/text';
import { useI18n } from '@/i18n';

import { QuestionFrame } from '../QuestionFrame';
import { RecordControl } from './RecordControl';
import { SpeakerButton } from '../SpeakerButton';
import { useQuestionSpeech } from '../useQuestionSpeech';
import { SENTENCE, useSpokenAnswer } from './useSpokenAnswer';
import type { QuestionViewProps } from '../viewProps';

const PAUSE_MS = 500;

export function ListenRepeatView({
  question,
  isAnswered,
  onAnswer,
  styles,
  theme,
}: QuestionViewProps<'listen_repeat'>) {
  const { t } = useI18n();
  const { id, sentence, sentenceCn } = question;
  const speechId = `lr_${id}`;
  const tts = useQuestionSpeech(speechId, sentence);
  // A score of 60 or more is right. The hook calls onAnswer itself when the score arrives, so this
  // view needs no submit step.
  const spoken = useSpokenAnswer({ text: sentence, kind: SENTENCE, passMark: 60, onAnswer });
  const [phase, setPhase] = useState<'listen' | 'repeat'>('listen');
  // Loading doesn't count as silence; otherwise a slow download could end the listening phase
  // before the sentence is heard.
  const isSilent = !tts.isLoading && !tts.isPlaying;
  // Also moves on when speech never starts or fails, since that is silence too. The phase is never
  // set back, so playing the sentence again doesn't hide the record button.
  useEffect(() => {
    if (phase !== 'listen' || !isSilent) return;
    const timer = setTimeout(() => setPhase('repeat'), PAUSE_MS);
    // Speech that starts within the pause changes isSilent, and this cancels the pending move; the
    // wait begins anew at the next silence.
    return () => clearTimeout(timer);
  }, [phase, isSilent]);
  const isListening = phase === 'listen';
  return (
    <QuestionFrame
      task={t(
        isListening ? 'exercise.listenRepeat.promptListen' : 'exercise.listenRepeat.promptRepeat',
      )}
      styles={styles}
    >
      <SpeakerButton tts={tts} id={speechId} text={sentence} styles={styles} theme={theme} />
      <View style={styles.promptCard}>
        <Text style={[styles.promptText, { fontSize: theme.fontScale(20) }, isListening && FAINT]}>
          {sentence}
        </Text>
        <Text style={styles.promptSubText}>{sentenceCn}</Text>
      </View>
      {isListening && !isAnswered ? null : (
        <RecordControl
          spoken={spoken}
          isAnswered={isAnswered}
          idleText={t('exercise.listenRepeat.tapToRepeat')}
          recordingText={t('exercise.listenRepeat.recording')}
          onStart={tts.stop}
          onAnswer={onAnswer}
          styles={styles}
          theme={theme}
        />
      )}
    </QuestionFrame>
  );
}

const FAINT = { opacity: 0.5 };
