import { useEffect, useEffectEvent, useState } from 'react';

import { type AssessmentOptions, usePronunciationAssessment } from '@/audio';
import { useI18n } from '@/i18n';

export const WORD: Partial<AssessmentOptions> = {
  ...{ language: 'en-US', granularity: 'phoneme', maxDuration: 10_000 },
  ...{ enableProsody: false, enableMiscue: false },
};
export const SENTENCE: Partial<AssessmentOptions> = {
  ...{ language: 'en-US', granularity: 'word', maxDuration: 15_000 },
  ...{ enableProsody: true, enableMiscue: true },
};

interface SpokenAnswerOptions {
  /** What the learner is to say. */
  text: string;
  kind: Partial<AssessmentOptions>;
  /** The score from which the answer is right. */
  passMark: number;
  onAnswer(isCorrect: boolean): void;
}

/** Records the learner and answers the question with the first score. */
export function useSpokenAnswer({ text, kind, passMark, onAnswer }: SpokenAnswerOptions) {
  const { start, stop, reset, ...state } = usePronunciationAssessment();
  const { isInitializing, isRecording, isAssessing, result, error } = state;
  const { t } = useI18n();
  const [hasTried, setHasTried] = useState(false);
  const hasFailed = hasTried && !isInitializing && !isRecording && !isAssessing && !result;
  const isPass = (score = 0) => score >= passMark; // the server may leave it out
  const answer = useEffectEvent((score?: number) => onAnswer(isPass(score)));
  useEffect(() => {
    if (result) answer(result.pronunciationScore);
  }, [result]);
  return {
    isInitializing,
    isRecording,
    isAssessing,
    result,
    /** Null without a score. */
    isCorrect: result ? isPass(result.pronunciationScore) : null,
    /** Why the last attempt gave no score; without a connection nobody says so. */
    failure: hasFailed ? (error ?? t('common.networkError')) : null,
    handleToggleRecord() {
      const ignore = () => {}; // the state tells what went wrong
      if (isRecording || isAssessing) return void stop().catch(ignore);
      reset();
      setHasTried(true);
      start({ referenceText: text, ...kind }).catch(ignore);
    },
  };
}

export type SpokenAnswer = ReturnType<typeof useSpokenAnswer>;
