import { join, SAMPLE_RATE } from './samples';
import { findVoice } from './voiceActivity';

const STEP = SAMPLE_RATE; // one second of new sound

export interface Preview {
  add(part: Int16Array): void;
  /** Begins anew with what comes next. */
  clear(): void;
  end(): void;
}

/** Reads a growing recording again whenever enough has been added, one reading at a time. */
export function createPreview(
  read: (sound: Int16Array, signal: AbortSignal) => Promise<string>,
  show: (text: string) => void,
): Preview {
  let stretch = new AbortController();
  let parts: Int16Array[] = [];
  let fresh = 0;
  let isReading = false;

  async function readOn() {
    const { signal } = stretch;
    if (isReading || signal.aborted || fresh < STEP) return;
    fresh = 0;
    isReading = true;
    const sound = join(parts);
    const isVoice = findVoice(sound).voicedMs > 0; // silence isn't worth a second of work
    const text = isVoice ? await read(sound, signal).catch(() => '') : ''; // the result tells failures
    isReading = false;
    if (text && !signal.aborted) show(text);
    void readOn();
  }

  return {
    add(part) {
      parts.push(part);
      fresh += part.length;
      void readOn();
    },
    clear() {
      stretch.abort();
      stretch = new AbortController();
      parts = [];
      fresh = 0;
    },
    end() {
      stretch.abort();
      parts = [];
    },
  };
}
