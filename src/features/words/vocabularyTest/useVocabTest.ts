/*
 * Ties one run of the test, which lives in its own store, to a React screen. The run calls
 * hideWord and showWord to move the card, while the hook subscribes to the store and turns its
 * state into plain values, null where the present state has none.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useStore } from 'zustand';

import type { AppNavigation } from '@/navigation/types';
import { getProgress } from '@/services/vocabularyTest';
import { useVocabularyTest } from '@/session';

import { createVocabTest } from './createVocabTest';

const FADE = { duration: 150 };
/** Words answered rightly leave to the left, the others to the right. */
const SLIDE = 30;

/** The vocabulary test of one opened screen, with the movement of its word card. */
export function useVocabTest() {
  const navigation = useNavigation<AppNavigation>();
  const { vocabularyTest, saveVocabularyTestResult } = useVocabularyTest();
  const fadeAnim = useSharedValue(1);
  const slideAnim = useSharedValue(0);
  // The initialiser runs on the first render only, so the store and the handlers stay the same
  // objects from render to render.
  const [run] = useState(() =>
    createVocabTest({
      save: saveVocabularyTestResult,
      hideWord: (isCorrect) =>
        new Promise<void>((resolve) => {
          slideAnim.set(withTiming(isCorrect ? -SLIDE : SLIDE, FADE));
          // The animation's callback runs on the UI thread, so the promise is resolved by way of
          // scheduleOnRN. An interrupted fade resolves it too, as the callback does not ask
          // whether it finished.
          fadeAnim.set(withTiming(0, FADE, () => scheduleOnRN(resolve)));
        }),
      showWord() {
        // Set without timing: the card jumps back to the middle and then fades in there.
        slideAnim.set(0);
        fadeAnim.set(withTiming(1, FADE));
      },
    }),
  );
  useEffect(() => run.close, [run]);

  const { test, isLoading } = useStore(run.store);
  const session = test.state === 'intro' ? null : test.session;
  const selectedOption = test.state === 'testing' ? test.selectedOption : null;
  return {
    testState: test.state,
    session,
    currentQuestion: test.state === 'testing' ? test.question : null,
    result: test.state === 'result' ? test.result : null,
    isLoading,
    selectedOption,
    showFeedback: selectedOption !== null,
    vocabularyTest,
    progress: session && getProgress(session),
    fadeAnim,
    slideAnim,
    handleStartTest: run.start,
    handleAnswer: run.answer,
    handleRetry: run.retry,
    handleGoBack: () => navigation.goBack(),
  };
}
