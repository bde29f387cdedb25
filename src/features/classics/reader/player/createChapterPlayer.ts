import { createStore } from 'zustand/vanilla';

import type { ClassicsChapter } from '@/api/classics';

import type { SentencePlace, Track } from '../chapterPlayer';
import { createSentencePlayer } from './createSentencePlayer';
import { findNextSentence, findPreviousSentence } from './sentenceSteps';

export interface PlayedSentence extends SentencePlace {
  track: Track;
}

export interface ChapterPlayerState {
  /** Null while it is idle. */
  sentence: PlayedSentence | null;
  phase: 'loading' | 'playing' | 'paused';
}

const IDLE: ChapterPlayerState = { sentence: null, phase: 'loading' };

/** Plays a chapter sentence by sentence, from any of them to the chapter's end. */
export function createChapterPlayer(slug: string, chapter: ClassicsChapter) {
  const store = createStore<ChapterPlayerState>()(() => IDLE);
  const speaker = createSentencePlayer();

  const requestOf = (sentence: PlayedSentence) => ({
    ...sentence,
    slug,
    chapterNumber: chapter.chapterNumber,
  });
  const step = (find: typeof findNextSentence) => {
    const { sentence } = store.getState();
    const place = sentence && find(chapter.paragraphs, sentence);
    return place && { ...place, track: sentence.track };
  };

  function play(sentence: PlayedSentence) {
    store.setState({ sentence, phase: 'loading' });
    speaker.play(requestOf(sentence), {
      onSound() {
        store.setState({ phase: 'playing' });
        const next = step(findNextSentence);
        if (next) speaker.prepare(requestOf(next));
      },
      onEnd: playNext,
      onFail: stop,
    });
  }

  function playNext() {
    const next = step(findNextSentence);
    if (next) play(next);
    else stop();
  }

  function stop() {
    speaker.stop();
    store.setState(IDLE);
  }

  return {
    store,
    /** The server may send the chapter anew while it is open. */
    setChapter(next: ClassicsChapter) {
      chapter = next;
    },
    play,
    playNext,
    playPrev() {
      const previous = step(findPreviousSentence);
      if (previous) play(previous);
    },
    /** A sentence that isn't heard yet can't be paused, only stopped. */
    pause() {
      if (store.getState().phase !== 'playing') return;
      speaker.pause();
      store.setState({ phase: 'paused' });
    },
    resume() {
      if (store.getState().phase !== 'paused') return;
      store.setState({ phase: 'playing' });
      speaker.resume();
    },
    stop,
    /** Like `stop`, and gives everything back to the device. */
    close() {
      stop();
      speaker.close();
    },
  };
}
