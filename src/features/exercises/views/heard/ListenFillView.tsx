/*
 * Speaks a sentence and asks for the word missing from its written form. If the speech fails
 * before an answer is given, a way to skip appears above the choices, which stay usable. The
 * translation serves as explanation.
 */
import { useI18n } from '@/i18n';
import { BlankChoice, QuestionFrame, SkipQuestion, SpeakerButton, useQuestionSpeech } from '@/quiz';

import type { ExerciseViewProps } from '../exerciseViewProps';

export function ListenFillView({ question, ...answering }: ExerciseViewProps<'listen_fill'>) {
  const { t } = useI18n();
  const { id, sentence, sentenceCn, blankSentence, options, answer } = question;
  const { isAnswered, onAnswer, styles, theme } = answering;
  // The hook and the button must get the same id and text, as both refer to this one speech.
  const speechId = `lf_${id}`;
  const tts = useQuestionSpeech(speechId, sentence);
  return (
    <QuestionFrame task={t('exercise.listenFill.prompt')} styles={styles}>
      <SpeakerButton tts={tts} id={speechId} text={sentence} styles={styles} theme={theme} />
      {tts.error && !isAnswered ? (
        <SkipQuestion reason={tts.error} onAnswer={onAnswer} theme={theme} />
      ) : null}
      <BlankChoice
        sentence={blankSentence}
        options={options}
        answer={answer}
        explanation={sentenceCn}
        {...answering}
      />
    </QuestionFrame>
  );
}
