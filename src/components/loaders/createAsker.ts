import { createLatest } from '@/latest';

/** An answer that comes sooner needs no sign of waiting: it would only flicker. */
const SLOW_MS = 250;

/** Asks questions of which only the newest counts; `onSlow` tells when its answer keeps one waiting. */
export function createAsker(onSlow: (isSlow: boolean) => void) {
  const latest = createLatest();
  let timer: ReturnType<typeof setTimeout> | undefined;

  function stopWaiting() {
    clearTimeout(timer);
    timer = undefined;
    onSlow(false);
  }

  return {
    /** `show` gets the answer, unless something newer was asked meanwhile. Fails as the question does. */
    async ask<Answer>(question: () => Promise<Answer>, show: (answer: Answer) => void) {
      const mine = latest.begin();
      timer ??= setTimeout(() => onSlow(true), SLOW_MS);
      try {
        const answer = await question();
        if (latest.isCurrent(mine)) show(answer);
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
