/*
 * Carries an attempt from the introduction through the run to the report. The paper is loaded
 * first, startExam builds a run from it, and the run's end stores the result and records it in the
 * session. Leaving goes through goBack, either at once or after a confirmation.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { apiClient } from '@/api/apiClient';
import type { ExamPaper } from '@/api/exams';
import { useFocusLoader } from '@/components/loaders/useFocusLoader';
import { useI18n } from '@/i18n';
import { createLog } from '@/log';
import type { AppScreens } from '@/navigation/screens';
import { everySecond } from '@/quiz';
import { useRequiredSession } from '@/session';
import { afterPush } from '@/session/afterPush';
import { confirm } from '@/stores/confirmStore';

import { createExamRun, type ExamResult, type ExamRun } from './createExamRun';

const log = createLog('Exam');

/**
 * The run exists only while testing, and the paper and its result only afterwards, so a check of
 * the phase is enough to reach them.
 */
type Phase =
  | { phase: 'intro' }
  | { phase: 'testing'; run: ExamRun }
  | { phase: 'result'; exam: ExamPaper; result: ExamResult };

/** Null when there are no questions for this exam. Which paper comes depends on those already handed in. */
async function loadPaper(examTypeId: string): Promise<ExamPaper | null> {
  // A failure is logged and thrown on, so the loader can tell it from an exam without questions,
  // which gives null.
  try {
    const { success, data } = await afterPush(() => apiClient.generateExam(examTypeId));
    return success && data && data.questions.length > 0 ? data : null;
  } catch (error) {
    log.error('加载考试失败:', error);
    throw error;
  }
}

/** One attempt at an exam: its introduction, the questions, the report. */
export function useExamPractice() {
  const { t } = useI18n();
  const navigation = useNavigation();
  const session = useRequiredSession();
  const { params } = useRoute<RouteProp<AppScreens, 'ExamPractice'>>();
  const examTypeId = String(params.examTypeId);
  const paper = useFocusLoader(() => loadPaper(examTypeId), [examTypeId]);
  const [state, setState] = useState<Phase>({ phase: 'intro' });
  const run = state.phase === 'testing' ? state.run : null;
  // The cleanup closes the run when the phase changes or the screen unmounts. Without it the
  // timers would go on, and a run left just after its last answer would still report a result.
  useEffect(() => run?.close, [run]);

  // The report appears before the result is recorded, so a slow or failed recording doesn't hold
  // it up; a failure is only logged.
  async function finish(exam: ExamPaper, result: ExamResult) {
    setState({ phase: 'result', exam, result });
    // The time until the clock stopped is left out of the record; duration, which ends at the last
    // answer, goes in with the score and the counts.
    const { timeElapsed: _, answers, ...figures } = result;
    try {
      await session.record('exam_finished', { examTypeId, ...figures, answers: { ...answers } });
    } catch (error) {
      log.error('提交成绩失败:', error);
    }
  }

  const goBack = () => navigation.goBack();
  const handleQuit = () =>
    confirm({
      title: t('exam.quitTitle'),
      message: t('exam.quitMessage'),
      confirmText: t('common.confirm'),
      cancelText: t('common.cancel'),
      destructive: true,
      onConfirm: goBack,
    });

  return {
    paper,
    state,
    startExam(exam: ExamPaper) {
      // The callback holds on to this paper, so the report fits the questions that were asked even
      // if the loader brings another one meanwhile.
      const started = createExamRun(exam, everySecond, (result) => void finish(exam, result));
      setState({ phase: 'testing', run: started });
    },
    goBack,
    handleQuit,
    /** The system's back button asks only when answers would be lost. */
    handleBack() {
      // Reads the store at the moment of the press, so this hook needn't be drawn again with each
      // tick. One answer is enough to ask.
      const isBegun = run && Object.keys(run.store.getState().answers).length > 0;
      (isBegun ? handleQuit : goBack)();
    },
  };
}
