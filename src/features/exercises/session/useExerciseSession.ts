import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useLayoutEffect, useState } from 'react';
import { useStore } from 'zustand';

import type { AppScreens } from '@/navigation/screens';
import { preloadQuizSounds } from '@/quiz';

import { createExerciseSession } from './createExerciseSession';

export function useExerciseSession() {
  const navigation = useNavigation();
  // Whoever opens a screen by its name may forget the kind.
  const { params } = useRoute<RouteProp<Partial<AppScreens>, 'ExerciseSession'>>();
  const exerciseType = params?.exerciseType ?? '';
  const [session] = useState(() => createExerciseSession(exerciseType));
  const state = useStore(session.store);
  useEffect(preloadQuizSounds, []);
  // Before anything is painted: most kinds have their first question at once.
  useLayoutEffect(() => session.start(), [session]);
  return {
    exerciseType,
    ...state,
    submitRef: session.submitRef,
    onSubmitReady: session.onSubmitReady,
    handleAnswer: session.answer,
    handleNext: session.goNext,
    handleExplain: () => void session.explain(),
    handleClose: navigation.goBack,
  };
}

export type ExerciseSession = ReturnType<typeof useExerciseSession>;
