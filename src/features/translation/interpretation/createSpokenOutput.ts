import { createPcmQueue } from '@/platform/audio/pcmQueue';
import type { PcmQueue, Samples } from '@/platform/audio/types';

/** So much is there before a sentence begins, or it would break off at the next pause of the network. */
const BLOCKS_AHEAD = 3;

export interface SpokenOutput {
  push(block: Samples): void;
  /** What there is of a short sentence is heard now. */
  endSentence(): void;
  /** Silent at once, and from now on. */
  close(): void;
}

/** The translation in the learner's ear, while it is being spoken. */
export function createSpokenOutput(): SpokenOutput {
  let isOver = false;
  let waiting: Samples[] = [];
  let queue: PcmQueue | null = null;

  function play() {
    if (waiting.length === 0) return;
    queue ??= createPcmQueue();
    waiting.forEach(queue.enqueue);
    waiting = [];
  }

  return {
    push(block) {
      if (isOver) return;
      waiting.push(block);
      if (waiting.length >= BLOCKS_AHEAD || (queue && queue.pendingMs() > 0)) play();
    },
    endSentence: play,
    close() {
      isOver = true;
      waiting = [];
      queue?.stop();
      void queue?.close().catch(() => {}); // It is silent, which is all that matters now.
      queue = null;
    },
  };
}
