import { createStore } from 'zustand/vanilla';

export type WordsState =
  /** `progress` is the share of the dictionary that has been downloaded, 0 to 1; null until it is known. */
  { status: 'preparing'; progress: number | null } | { status: 'ready' } | { status: 'failed' };

const PREPARING: WordsState = { status: 'preparing', progress: null };

/** Whether there are words on this device. A newer dictionary takes the old one's place without a pause. */
export const wordsState = createStore<WordsState>(() => PREPARING);

export const setWordsState = (state: WordsState) => wordsState.setState(state, true);
