import { createStore } from 'zustand/vanilla';

import { i18n } from '@/i18n';
import { createLatest } from '@/latest';
import { createLog } from '@/log';
import {
  calculateResult,
  type CATQuestion,
  type CATResult,
  type CATSession,
  getNextQuestion,
  initVocabTestSession,
  recordResponse,
} from '@/services/vocabularyTest';
import { toast } from '@/stores/toastStore';

const log = createLog('VocabularyTest');

const FEEDBACK_MS = 600;

type Test =
  | { state: 'intro' }
  | {
      state: 'testing';
      session: CATSession;
      question: CATQuestion;
      /** The answer whose feedback shows: an option's letter or "SKIP". */
      selectedOption: string | null;
    }
  | { state: 'result'; session: CATSession; result: CATResult };

interface VocabTestHost {
  /** Resolves when the answered word is out of sight. */
  hideWord(isCorrect: boolean): Promise<void>;
  showWord(): void;
  save(result: CATResult): Promise<void>;
}

const INTRO: Test = { state: 'intro' };

/** One vocabulary test after the other, question by question. Only a finished one is saved. */
export function createVocabTest({ hideWord, showWord, save }: VocabTestHost) {
  const store = createStore(() => ({ test: INTRO, isLoading: false }));
  const steps = createLatest();
  let questionShownAt = 0;

  function ask(session: CATSession, question: CATQuestion) {
    questionShownAt = Date.now();
    store.setState({ test: { state: 'testing', session, question, selectedOption: null } });
    showWord();
  }

  function finish(session: CATSession) {
    const result = calculateResult(session);
    store.setState({ test: { state: 'result', session, result } });
    save(result).catch((error: unknown) => {
      log.error('Failed to save the result:', error);
      toast.bottom.error(i18n.t('common.somethingWentWrong'));
    });
  }

  async function goOn(answered: CATSession, step: object) {
    try {
      // The answer is recorded and a failure changes nothing, so asking once more is safe.
      const next = await getNextQuestion(answered).catch(() => getNextQuestion(answered));
      if (!steps.isCurrent(step)) return;
      // The engine changes its session in place; what is drawn from it must see a new one.
      const session = { ...answered };
      if (next) ask(session, next);
      else finish(session);
    } catch (error) {
      log.error('Failed to get the next question:', error);
      if (!steps.isCurrent(step)) return;
      store.setState({ test: INTRO });
      toast.bottom.error(i18n.t('common.somethingWentWrong'));
    }
  }

  return {
    store,
    async start() {
      const step = steps.begin();
      store.setState({ isLoading: true });
      try {
        const session = await initVocabTestSession();
        const question = await getNextQuestion(session);
        if (!question) throw new Error('no question');
        if (steps.isCurrent(step)) ask(session, question);
      } catch (error) {
        log.error('Failed to start test:', error);
        if (steps.isCurrent(step)) toast.bottom.error(i18n.t('common.somethingWentWrong'));
      }
      store.setState({ isLoading: false });
    },
    /** Every question takes one answer: an option's letter, or "SKIP" for an unknown word. */
    async answer(optionId: string) {
      const { test } = store.getState();
      if (test.state !== 'testing' || test.selectedOption !== null) return;
      const responseTime = Date.now() - questionShownAt;
      const { session, question } = test;
      const step = steps.begin();
      store.setState({ test: { ...test, selectedOption: optionId } });
      await new Promise((resolve) => setTimeout(resolve, FEEDBACK_MS));
      if (!steps.isCurrent(step)) return;
      await hideWord(optionId === question.correctOptionId);
      if (!steps.isCurrent(step)) return;
      recordResponse(session, question.id, optionId, responseTime);
      await goOn(session, step);
    },
    retry: () => store.setState({ test: INTRO }),
    /** The screen is gone: the running test is dropped. */
    close: () => steps.cancel(),
  };
}
