import { createStore } from 'zustand/vanilla';

import type { SharedCell } from '@/audio/createRecording';
import type { UserId } from '@/ids';

import {
  createInterpretationSession,
  type InterpretationSession,
} from './createInterpretationSession';
import { ErrorCode, type InterpretationConfig, type InterpretationState } from './types';

/** Live interpretation, one session at a time. */
export function createInterpretation(durationShared: Pick<SharedCell<number>, 'set'>) {
  let session: InterpretationSession | null = null;
  const store = createStore<InterpretationState>()(() => ({
    isInitializing: false,
    isActive: false,
    isConnected: false,
    error: null,
    segments: [],
  }));

  return {
    store,
    /** Does nothing until the session before has been saved. */
    async start(config: InterpretationConfig, userId: UserId | undefined) {
      if (session) return;
      if (!userId) return store.setState({ error: ErrorCode.NO_ACCESS_TOKEN });
      durationShared.set(0);
      const own = createInterpretationSession(config, userId, {
        onTick: durationShared.set,
        onChange: store.setState,
      });
      session = own;
      void own.finished.then(() => {
        if (session === own) session = null;
      });
      await own.start();
    },
    stop: () => void session?.stop(),
    clearSegments() {
      if (!session) store.setState({ segments: [] });
    },
    /** The view has gone: a session that runs is saved as it is. */
    close: () => session?.close(),
  };
}
