import { createLog } from './log';

const log = createLog('safe');

export const wait = (ms: number): Promise<void> =>
  new Promise((resolve) => setTimeout(resolve, ms));

/** Shares one run of the operation among all who call while it is under way. */
export function singleflight<T>(operation: () => Promise<T>): () => Promise<T> {
  let flight: Promise<T> | null = null;
  return () => {
    flight ??= (async () => operation())().finally(() => {
      flight = null;
    });
    return flight;
  };
}

/** Runs operations one at a time, in the order they were handed in. None may wait for a later one. */
export function createQueue(): <T>(operation: () => Promise<T>) => Promise<T> {
  let tail: Promise<unknown> = Promise.resolve();
  return (operation) => {
    const result = tail.then(operation);
    tail = result.catch(() => {}); // A failure is its caller's; the queue goes on.
    return result;
  };
}

/** Runs a step whose failure must not stop the steps after it. */
export async function safe(label: string, step: () => unknown): Promise<void> {
  try {
    await step();
  } catch (error) {
    log.error(`${label}:`, error);
  }
}
