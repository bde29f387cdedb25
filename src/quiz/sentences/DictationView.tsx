/*
 * Plays a sentence and judges, word by word, what the learner writes down. The question's words
 * feed useSentenceInput, whose state SentenceAnswer shows as a bank or a keyboard. One submit
 * function serves both the keyboard's done action and submitRef: it compares the text with the
 * sentence, keeps the comparison for the verdict and passes the outcome to onAnswer. The verdict
 * then waits for the isAnswered prop.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { Tappable } from '@/components/Tappable';
import { Text } from '@/components/text';
import { SYSTEM_VOICE } from '@/data/conversationOptions';
import { useI18n } from '@/i18n';
import { shuffleArray } from '@/shuffleArray';

import { type ComparedWord, compareWords } from './judgeSentence';
import { QuestionFrame } from '../QuestionFrame';
import { SentenceAnswer } from './SentenceAnswer';
import { SkipQuestion } from '../SkipQuestion';
import { SpeakerButton } from '../SpeakerButton';
import { SpeakerStage } from '../SpeakerStage';
import { useQuestionSpeech } from '../useQuestionSpeech';
import { useSentenceInput } from './useSentenceInput';
import { useSubmit } from '../useSubmit';
import { Verdict } from '../Verdict';
import type { CheckedViewProps } from '../viewProps';

export function DictationView({
  question,
  isAnswered,
  onAnswer,
  styles,
  theme,
  submitRef,
  onSubmitReady,
}: CheckedViewProps<'dictation'>) {
  const { t } = useI18n();
  const { id, sentence, sentenceCn } = question;
  // They may come in the order of the answer.
  const [words] = useState(() => shuffleArray(question.words ?? []));
  // The normal and the slow playback speak the same sentence under different ids, `dictation_` and
  // `dictation_slow_`, so the two can be told apart.
  const speechId = `dictation_${id}`;
  const tts = useQuestionSpeech(speechId, sentence);
  const input = useSentenceInput(words, onSubmitReady);
  // Stays empty until a submit gets through. A question skipped because speech failed therefore
  // has nothing compared, and the length check below gives a null verdict; `every` alone would be
  // true for an empty list.
  const [compared, setCompared] = useState<readonly ComparedWord[]>([]);
  const isRight = ({ isCorrect }: ComparedWord) => isCorrect;
  const submit = () => {
    // Blank text is no answer, and a second submit after the first must not report again.
    if (isAnswered || !input.text.trim()) return;
    // Words are matched by place, not searched for. "The cat sleeping on the sofa" against "The
    // cat is sleeping on the sofa." gets 2 of 7: once "is" is left out, each later word stands one
    // place too early.
    const comparison = compareWords(input.text, sentence);
    setCompared(comparison);
    onAnswer(comparison.every(isRight));
  };
  useSubmit(submitRef, submit);
  return (
    <QuestionFrame task={t('exercise.dictation.prompt')} styles={styles}>
      <SpeakerStage>
        <SpeakerButton tts={tts} id={speechId} text={sentence} styles={styles} theme={theme} />
        <Tappable
          aria-label={t('listening.speed')}
          onPress={() => void tts.speak(`dictation_slow_${id}`, sentence, SYSTEM_VOICE.EN)}
          style={[styles.ttsSlowButton]}
        >
          <Icon name="slow-motion-video" size={20} color={theme.colors.text.secondary} />
        </Tappable>
      </SpeakerStage>
      {tts.error && !isAnswered ? (
        <SkipQuestion reason={tts.error} onAnswer={onAnswer} theme={theme} />
      ) : null}
      <SentenceAnswer
        input={input}
        kind="dictation"
        isLocked={isAnswered}
        onDone={submit}
        styles={styles}
        theme={theme}
      />
      <Verdict
        isCorrect={isAnswered && compared.length > 0 ? compared.every(isRight) : null}
        title={t('exercise.dictation.wordsCorrect', {
          correct: compared.filter(isRight).length,
          total: compared.length,
        })}
      >
        <View style={styles.wordCompare}>
          {compared.map(({ word, isCorrect }, at) => (
            <Text key={at} style={isCorrect ? styles.wordCorrect : styles.wordWrong}>
              {word}
            </Text>
          ))}
        </View>
        <Text style={[styles.promptSubText, BELOW_WORDS]}>{sentenceCn}</Text>
      </Verdict>
    </QuestionFrame>
  );
}

/**
 * Defined after the component, which works because it is read while rendering, when the module has
 * finished loading.
 */
const BELOW_WORDS = { marginTop: 12, textAlign: 'left' } as const;
