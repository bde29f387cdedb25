/*
 * Runs a review as a chain of phases: loading, wordSelect, practicing, result, with empty for no
 * words or a failure. The loaded candidates become a selection, the selection becomes a run of
 * words and questions, and the question session works through that run. When the session
 * completes, the outcome of each word is stored before the result phase begins. Selection and run
 * are kept apart from the phase, so a failure while preparing leaves the chosen words in place for
 * another try.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import {
  feedbackEnterQuiz,
  preloadQuizSounds,
  type SessionResult,
  useQuestionSession,
} from '@/quiz';
import { getDifficultReviewCandidates, getReviewCandidates, type LocalWord } from '@/database';
import type { WordId } from '@/ids';
import { createLog } from '@/log';
import type { AppScreens } from '@/navigation/screens';
import { useUserStore } from '@/session';

import { prepareQuestions } from './prepareQuestions';
import { replaceWord, select, type Selection } from './selection';
import type { PracticeQuestion } from './types';

const log = createLog('Practice');

const CANDIDATE_LIMIT = 1000;

/** The outcome of a review, with what has become of its words. */
export interface PracticeResult extends SessionResult {
  masteredCount: number;
  difficultCount: number;
}

interface Run {
  words: readonly LocalWord[];
  questions: readonly PracticeQuestion[];
}

type Phase =
  | { phase: 'loading' }
  /** Nothing to review, unless something went wrong on the way. */
  | { phase: 'empty'; hasFailed: boolean }
  | { phase: 'wordSelect' }
  | { phase: 'practicing' }
  | { phase: 'result'; practiceResult: PracticeResult };

const LOADING: Phase = { phase: 'loading' };
const NOTHING: Selection = { candidates: [], selected: [] };
const NO_RUN: Run = { words: [], questions: [] };

/** A review from the choice of its words to the marks that they get. */
export function usePractice() {
  const navigation = useNavigation();
  const { tag, source } = useRoute<RouteProp<AppScreens, 'Practice'>>().params ?? {};
  const userId = useUserStore((state) => state.userId);
  const progressRevision = useUserStore((state) => state.progressRevision);
  const masterWord = useUserStore((state) => state.masterWord);
  const recordWrongAnswer = useUserStore((state) => state.recordWrongAnswer);
  const [state, setState] = useState<Phase>(LOADING);
  const [selection, setSelection] = useState(NOTHING);
  const [run, setRun] = useState(NO_RUN);
  const { candidates, selected } = selection;

  function loadCandidates() {
    const load = source === 'difficult' ? getDifficultReviewCandidates : getReviewCandidates;
    load(userId, CANDIDATE_LIMIT, tag).then(
      (found) => {
        setSelection(select(found));
        setState(found.length > 0 ? { phase: 'wordSelect' } : { phase: 'empty', hasFailed: false });
      },
      (error: unknown) => {
        log.error('加载候选词失败:', error);
        setState({ phase: 'empty', hasFailed: true });
      },
    );
  }
  // As an effect event it reads the current user, tag and source without being a dependency, so
  // the effect below loads once on mount.
  const open = useEffectEvent(loadCandidates);
  useEffect(() => open(), []);
  // What was learned on another device may still be on its way.
  const lookAgain = useEffectEvent(() => {
    // On mount the phase is still loading, so this does nothing then. Later revisions reload an
    // empty list but leave a choice, a running practice or a failure alone.
    if (state.phase === 'empty' && !state.hasFailed) loadCandidates();
  });
  useEffect(() => lookAgain(), [progressRevision]);

  async function handleStartReview() {
    if (selected.length === 0) return;
    feedbackEnterQuiz();
    preloadQuizSounds();
    setState(LOADING);
    try {
      // The run is set before the phase changes, so the practicing phase has its questions. If
      // preparing throws, neither is set and the old run stays.
      setRun(await prepareQuestions(selected));
      setState({ phase: 'practicing' });
    } catch (error) {
      log.error('加载详情/生成题目失败:', error);
      setState({ phase: 'empty', hasFailed: true });
    }
  }

  async function handleComplete(result: SessionResult) {
    // The counts start at zero and grow with each successful write, so they tell what was stored,
    // not what was answered.
    const practiceResult = { ...result, masteredCount: 0, difficultCount: 0 };
    for (const { id } of run.words) {
      const isWrong = result.wrongWordIds.includes(id);
      // The try stands inside the loop so that one word that can't be stored doesn't keep the
      // others from being tried.
      try {
        await (isWrong ? recordWrongAnswer(id) : masterWord(id));
        practiceResult[isWrong ? 'difficultCount' : 'masteredCount'] += 1;
      } catch (error) {
        log.error('更新结果失败:', error);
      }
    }
    // Reached after the last write has settled; until then the phase remains practicing.
    setState({ phase: 'result', practiceResult });
  }
  const session = useQuestionSession({
    questions: run.questions,
    onComplete: (result) => void handleComplete(result),
    autoAdvance: false,
  });

  function handleRetry() {
    setState(LOADING);
    setSelection(NOTHING);
    setRun(NO_RUN);
    loadCandidates();
  }

  const practiceResult = state.phase === 'result' ? state.practiceResult : null;
  // Sorts by the answers, not by what was stored. With 10 words, 3 of them wrong, and one failed
  // write among the right ones, getMasteredWords gives 7 while masteredCount is 6.
  const getWords = (areWrong: boolean) =>
    practiceResult
      ? run.words.filter(({ id }) => practiceResult.wrongWordIds.includes(id) === areWrong)
      : [];

  return {
    phase: state.phase,
    hasFailed: state.phase === 'empty' && state.hasFailed,
    selectedCandidates: selected,
    canSwap: candidates.length > selected.length,
    // Swapping changes the selection alone; questions are prepared from it when the review starts.
    handleRemoveWord: (wordId: WordId) => setSelection(replaceWord(selection, wordId)),
    handleStartReview,
    session,
    practiceResult,
    getWrongWords: () => getWords(true),
    getMasteredWords: () => getWords(false),
    handleRetry,
    /** After a failure: once more what was wanted. */
    handleTryAgain: () => (selected.length > 0 ? void handleStartReview() : handleRetry()),
    handleGoBack: () => navigation.goBack(),
  };
}

export type Practice = ReturnType<typeof usePractice>;
