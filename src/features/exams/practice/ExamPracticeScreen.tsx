/*
 * Shows one attempt at an exam as an introduction, a running test or a report, whichever phase
 * useExamPractice holds. The outer component only counts attempts; the inner one owns the state of
 * the current attempt.
 */
import { useState } from 'react';

import { TapPause } from '@/components/overlays/TapPause';
import { useTheme } from '@/theme';

import { ExamIntro } from './ExamIntro';
import { ExamReport } from './ExamReport';
import { ExamRunView } from './ExamRunView';
import { createStyles } from './styles';
import { useExamPractice } from './useExamPractice';

/** Every attempt begins with a new paper. */
export function ExamPracticeScreen() {
  const [attempt, setAttempt] = useState(1);
  // The new key makes React unmount the old attempt and mount another, so its phase is the
  // introduction again and its run is closed.
  return <ExamAttempt key={attempt} onRetry={() => setAttempt(attempt + 1)} />;
}

function ExamAttempt({ onRetry }: { onRetry(): void }) {
  const practice = useExamPractice();
  const { paper, state, goBack } = practice;
  const styles = createStyles(useTheme().theme);
  return (
    <>
      {state.phase === 'intro' ? (
        <ExamIntro paper={paper} onStart={practice.startExam} onBack={goBack} styles={styles} />
      ) : state.phase === 'testing' ? (
        <ExamRunView
          run={state.run}
          onQuit={practice.handleQuit}
          onBack={practice.handleBack}
          styles={styles}
        />
      ) : (
        <ExamReport {...state} onRetry={onRetry} onBack={goBack} styles={styles} />
      )}
      <TapPause shown={paper.data ? state.phase : 'loading'} />
    </>
  );
}
