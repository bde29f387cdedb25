/*
 * Ties one interpreter to the life of a component: made at the first render, closed at unmount,
 * with its store spread into the result so that changes render the view anew.
 */
import { useEffect, useState } from 'react';
import { useSharedValue } from 'react-native-reanimated';
import { useStore } from 'zustand';

import { useCurrentUser } from '@/session';

import { createInterpretation } from './createInterpretation';
import type { InterpretationConfig } from './types';

/** A view's own interpreter; a session that still runs when the view goes is saved. */
export function useSimultaneousInterpretation() {
  const durationShared = useSharedValue(0);
  // Made in the body instead, each render would lose the running session.
  const [interpretation] = useState(() => createInterpretation(durationShared));
  useEffect(() => interpretation.close, [interpretation]);
  const userId = useCurrentUser()?.id;
  return {
    ...useStore(interpretation.store),
    durationShared,
    start: (config: InterpretationConfig) => void interpretation.start(config, userId),
    stop: interpretation.stop,
    clearSegments: interpretation.clearSegments,
  };
}
