import type { BookProgressReport } from '@/api/classics';
import type { AppState } from '@/platform/appState/types';

import { NOWHERE, type SavedPosition } from './savedPosition';

const SAVE_EVERY_MS = 15_000;
const MOST_SECONDS = 3600;

interface ReadingLogOptions {
  chapterNumber: number;
  appState: AppState;
  /** Fails when the report didn't arrive. */
  send(report: BookProgressReport): Promise<unknown>;
}

/** Tells the server where a chapter is being read and for how long, from `start` to `stop`. */
export function createReadingLog({ chapterNumber, appState, send }: ReadingLogOptions) {
  let position = NOWHERE;
  /** Until it is known where the chapter was left, a report would overwrite just that. */
  let maySave = false;
  let unsentSeconds = 0;
  let countsFrom: number | null = null;
  let onTheirWay = 0;
  let end = () => {};

  function stopClock() {
    if (countsFrom !== null) unsentSeconds += Math.floor((Date.now() - countsFrom) / 1000);
    countsFrom = null;
  }

  function save() {
    if (!maySave) return;
    const isReading = countsFrom !== null;
    stopClock();
    if (isReading) countsFrom = Date.now();
    const addedSeconds = Math.min(MOST_SECONDS, unsentSeconds);
    unsentSeconds = 0;
    onTheirWay++;
    send({ chapterNumber, ...position, addedSeconds }).then(
      () => onTheirWay--,
      () => {
        onTheirWay--;
        unsentSeconds += addedSeconds;
      },
    );
  }

  return {
    save,
    setPosition(next: SavedPosition) {
      position = next;
    },
    /** The server has said where the chapter was left, or that it wasn't begun. */
    allowSaves() {
      maySave = true;
    },
    start() {
      countsFrom = Date.now();
      const timer = setInterval(() => {
        // What waits for a connection would only be followed by more of the same.
        if (countsFrom !== null && onTheirWay === 0) save();
      }, SAVE_EVERY_MS);
      const stopWatching = appState.onChange((state) => {
        if (state === 'active') countsFrom = Date.now();
        else if (countsFrom !== null) {
          stopClock();
          save();
        }
      });
      end = () => {
        clearInterval(timer);
        stopWatching();
      };
    },
    stop() {
      end();
      save();
    },
  };
}
