import { useEffect, useEffectEvent, useState } from 'react';

import type { PronunciationResult } from '@/api';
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

/** The server may leave it out. */
const getScore = ({ pronunciationScore = 0 }: PronunciationResult) => pronunciationScore;

interface SpokenTextOptions {
  /** What the learner is to say. */
  text: string;
  kind: Partial<AssessmentOptions>;
}

interface SpokenScoreOptions extends SpokenTextOptions {
  onScore(score: number): void;
}

/** Records the learner reading a text aloud and tells how well it went. */
export function useSpokenScore({ text, kind, onScore }: SpokenScoreOptions) {
  const { start, stop, reset, ...state } = usePronunciationAssessment();
  const { isInitializing, isRecording, isAssessing, result, error } = state;
  const { t } = useI18n();
  const [hasTried, setHasTried] = useState(false);
  const hasFailed = hasTried && !isInitializing && !isRecording && !isAssessing && !result;
  const tellScore = useEffectEvent(onScore);
  useEffect(() => {
    if (result) tellScore(getScore(result));
  }, [result]);
  return {
    isInitializing,
    isRecording,
    isAssessing,
    result,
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

interface SpokenAnswerOptions extends SpokenTextOptions {
  /** The score from which the answer is right. */
  passMark: number;
  onAnswer(isCorrect: boolean): void;
}

/** Records the learner and answers the question with the first score. */
export function useSpokenAnswer({ passMark, onAnswer, ...options }: SpokenAnswerOptions) {
  const isPass = (score: number) => score >= passMark;
  const spoken = useSpokenScore({ ...options, onScore: (score) => onAnswer(isPass(score)) });
  const { result } = spoken;
  /** `isCorrect` is null without a score. */
  return { ...spoken, isCorrect: result ? isPass(getScore(result)) : null };
}

export type SpokenAnswer = ReturnType<typeof useSpokenAnswer>;
