import { create } from 'zustand';

interface ReaderState {
  /** The place in the chapter's list of the paragraph that is spoken. */
  activeParaArrayIdx: number | null;
  /** The English text of the sentence that is spoken. */
  highlightSentence: string | null;
  /** Names the word whose card is open. */
  highlightKey: string | null;
}

const START: ReaderState = {
  activeParaArrayIdx: null,
  highlightSentence: null,
  highlightKey: null,
};

/** What is marked on the pages. Each paragraph reads only its own share, so a new sentence redraws one or two. */
export const useClassicsReaderStore = create<ReaderState>()(() => START);

const { getState, setState } = useClassicsReaderStore;

export const classicsReaderActions = {
  setActivePara(activeParaArrayIdx: number | null, highlightSentence: string | null): void {
    const now = getState();
    if (
      now.activeParaArrayIdx !== activeParaArrayIdx ||
      now.highlightSentence !== highlightSentence
    )
      setState({ activeParaArrayIdx, highlightSentence });
  },
  setHighlightKey(highlightKey: string | null): void {
    if (getState().highlightKey !== highlightKey) setState({ highlightKey });
  },
  reset: (): void => setState(START),
};
