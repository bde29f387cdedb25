import { useEffect, useEffectEvent, useState } from 'react';

import { alignSpokenToReference, usePronunciationAssessment } from '@/audio';
import { useI18n } from '@/i18n';

import type { StoryPractice } from '../createStoryPractice';
import type { QuestionOf } from '../storyItems';
import { useListening } from './useListening';

export const MAX_READING_MS = 10_000;

/** The learner reads the sentence aloud, as often as it takes to get a score. */
export function useReadAloud(question: QuestionOf<'pronunciation'>, practice: StoryPractice) {
  const { t } = useI18n();
  const { start, stop, reset, ...state } = usePronunciationAssessment();
  const { isInitializing, isRecording, isAssessing, result, error, recordingUri } = state;
  const { sentence } = question;
  const [hasTried, setHasTried] = useState(false);
  /** One that ends by itself, when its time is up, isn't worth hearing again. */
  const [isStoppedByHand, setIsStoppedByHand] = useState(false);
  useListening(practice, isInitializing || isRecording);

  useEffect(() => {
    if (recordingUri) practice.keepRecording(recordingUri);
  }, [recordingUri, practice]);

  const words = result && alignSpokenToReference(sentence, result.words);
  const score = result?.pronunciationScore ?? 0;
  const submit = useEffectEvent(() => {
    const voiceUri = (isStoppedByHand && recordingUri) || undefined;
    practice.handlePronunciationSubmit(question, { score, words: words! }, voiceUri);
  });
  useEffect(() => {
    if (result) submit();
  }, [result]);

  const hasFailed = hasTried && !isInitializing && !isRecording && !isAssessing && !result;
  const ignore = () => {}; // the state tells what went wrong
  return {
    isInitializing,
    isRecording,
    isAssessing,
    /** Of the sentence's words, once there is a score. */
    words,
    score,
    /** Why the last attempt gave no score; without a connection nobody says so. */
    failure: hasFailed ? (error ?? t('common.networkError')) : null,
    handleToggleRecord() {
      if (isAssessing || result) return;
      setIsStoppedByHand(isRecording);
      if (isRecording) return void stop().catch(ignore);
      reset();
      setHasTried(true);
      start({
        ...{ referenceText: sentence, language: 'en-US', granularity: 'word' },
        ...{ enableProsody: true, enableMiscue: true, maxDuration: MAX_READING_MS },
      }).catch(ignore);
    },
  };
}
