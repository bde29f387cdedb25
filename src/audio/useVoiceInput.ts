/*
 * Joins a recording, a hold gesture and the keyboard's state for one view. The gesture's `input`
 * is made once and outlives renders, so each render hands it the newest recording and callback,
 * while its store tells the view what the overlay shows.
 */
import { useEffect, useLayoutEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { useStore } from 'zustand';

import { createHoldHandlers } from './createHoldHandlers';
import { createVoiceInput, type VoiceMessage } from './createVoiceInput';
import { useRecording } from './useRecording';

export interface VoiceInputOptions {
  onVoiceMessageSend?(message: VoiceMessage): void;
  userId?: string;
}

/** Hold to talk: `micPanHandlers` go on the microphone button, the rest to the recording overlay. */
export function useVoiceInput({ onVoiceMessageSend, userId }: VoiceInputOptions) {
  const recording = useRecording({ enableASR: true, userId });
  const [{ input, micPanHandlers }] = useState(createGesture);
  // Has no dependency list on purpose: after every render `input` gets the current `recording` and
  // callback, where it would otherwise go on using those of an earlier render.
  useLayoutEffect(() => input.setHost({ ...recording, onVoiceMessageSend }));
  useEffect(() => {
    const subscriptions = [
      Keyboard.addListener('keyboardDidShow', () => input.setKeyboardVisible(true)),
      Keyboard.addListener('keyboardDidHide', () => input.setKeyboardVisible(false)),
    ];
    return () => subscriptions.forEach((subscription) => subscription.remove());
  }, [input]);
  return {
    ...useStore(input.store),
    recording,
    micPanHandlers,
    onVoiceModalExitComplete: input.overlayGone,
  };
}

function createGesture() {
  const input = createVoiceInput();
  // Reads the store at each call, so a keyboard that opens after the handlers were made still
  // counts.
  const claims = () => !input.store.getState().isKeyboardVisible;
  return { input, micPanHandlers: createHoldHandlers(input, claims) };
}
