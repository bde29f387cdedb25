import { startTransition } from 'react';

import { createLatest } from '@/latest';

/** An answer that comes sooner needs no sign of waiting: it would only flicker. */
const SLOW_MS = 250;

/**
 * Asks questions of which only the newest counts; `onSlow` tells when its answer keeps one waiting. Answers are
 * drawn in small steps, so that typing goes on meanwhile.
 */
export function createAsker(onSlow: (isSlow: boolean) => void) {
  const latest = createLatest();
  let timer: ReturnType<typeof setTimeout> | undefined;

  function stopWaiting() {
    clearTimeout(timer);
    timer = undefined;
    startTransition(() => onSlow(false));
  }

  return {
    /** `show` gets the answer, unless something newer was asked meanwhile. Fails as the question does. */
    async ask<Answer>(question: () => Promise<Answer>, show: (answer: Answer) => void) {
      const mine = latest.begin();
      timer ??= setTimeout(() => onSlow(true), SLOW_MS);
      try {
        const answer = await question();
        if (latest.isCurrent(mine)) startTransition(() => show(answer));
      } finally {
        if (latest.isCurrent(mine)) stopWaiting();
      }
    },
    /** Nobody waits for the answer any more. */
    cancel() {
      latest.cancel();
      stopWaiting();
    },
  };
}
