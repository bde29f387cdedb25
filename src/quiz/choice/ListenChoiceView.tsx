/*
 * Plays a text aloud and asks which option fits it. The options come from OptionList, where a tap
 * answers at once.
 */
import { useI18n } from '@/i18n';

import { OptionList } from './OptionList';
import { QuestionFrame } from '../QuestionFrame';
import { SkipQuestion } from '../SkipQuestion';
import { SpeakerButton } from '../SpeakerButton';
import { SpeakerStage } from '../SpeakerStage';
import { useQuestionSpeech } from '../useQuestionSpeech';
import type { QuestionViewProps } from '../viewProps';

export function ListenChoiceView({ question, ...answering }: QuestionViewProps<'listen_choice'>) {
  const { t } = useI18n();
  const { id, audio, options, answer } = question;
  const { isAnswered, onAnswer, styles, theme } = answering;
  // The hook and the button get the same id, made from the question's own, so that both mean the
  // same speech.
  const speechId = `listen_${id}`;
  const tts = useQuestionSpeech(speechId, audio);
  // Skipping is offered only while speech has failed and no answer is given.
  return (
    <QuestionFrame task={t('exercise.listenChoice.prompt')} styles={styles}>
      <SpeakerStage>
        <SpeakerButton tts={tts} id={speechId} text={audio} styles={styles} theme={theme} />
      </SpeakerStage>
      {tts.error && !isAnswered ? (
        <SkipQuestion reason={tts.error} onAnswer={onAnswer} theme={theme} />
      ) : null}
      <OptionList options={options} answer={answer} {...answering} />
    </QuestionFrame>
  );
}
