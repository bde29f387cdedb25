import { useEffect, useState } from 'react';
import { type SharedValue, useSharedValue } from 'react-native-reanimated';
import { useStore } from 'zustand';

import {
  createRecording,
  type RecordingActions,
  type RecordingOptions,
  type RecordingState,
} from './createRecording';

export interface Recording extends RecordingState, Omit<RecordingActions, 'start'> {
  start(): Promise<void>;
  currentText: string;
  /** Milliseconds since the recording began, ten times a second. */
  durationShared: SharedValue<number>;
  /** The levels of the newest chunks, from 0 to 1, the oldest first; empty without recognition. */
  volumeHistoryShared: SharedValue<number[]>;
}

/** A view's own recording of the learner's voice; it ends when the view goes. */
export function useRecording(options: RecordingOptions = {}): Recording {
  const durationShared = useSharedValue(0);
  const volumeHistoryShared = useSharedValue<number[]>([]);
  const [recording] = useState(() => createRecording({ durationShared, volumeHistoryShared }));
  useEffect(() => recording.open(), [recording]);
  const state = useStore(recording.store);
  return {
    ...state,
    start: () => state.start(options),
    currentText: state.recognizingText || state.recognizedText,
    durationShared,
    volumeHistoryShared,
  };
}
