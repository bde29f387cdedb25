/** "en" reads the English sentence out, "ai" explains it. */
export type Track = 'en' | 'ai';

/** A sentence by its places: of the paragraph in the chapter's list, and in the paragraph's list. */
export interface SentencePlace {
  paraIdx: number;
  sentIdx: number;
}

/**
 * Plays a chapter sentence by sentence. It leads and the reader follows: the page of the current sentence is shown and
 * the sentence marked, also while the player is paused. The page on screen never moves the player.
 */
export interface ChapterPlayer {
  /** Null while it is idle, as are the next two. */
  track: Track | null;
  currentParaIdx: number | null;
  currentSentIdx: number | null;
  currentSentCountInPara: number;
  /** The English text of the current sentence. */
  currentHighlightSentence: string | null;
  isLoading: boolean;
  isPlaying: boolean;
  isPaused: boolean;
  canPrev: boolean;
  canNext: boolean;
  playFromSentence(sentence: SentencePlace & { track: Track }): void;
  playPrev(): void;
  playNext(): void;
  pause(): void;
  resume(): void;
  stop(): void;
}

/** The sentence under a long press, and how far down the screen the finger was. */
export interface PressedSentence extends SentencePlace {
  y: number;
}
