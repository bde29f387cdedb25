/*
 * Runs in the worker thread: each message names a method of `engine`, whose result or error goes
 * back under the same id.
 */
import { parentPort } from 'node:worker_threads';

import { engine } from './engine';
import type { Answer, Call } from './engineThread';

parentPort!.on('message', ({ id, name, args }: Call) => {
  const work = engine[name] as (...given: unknown[]) => Promise<unknown>;
  work(...args).then(
    (result) => parentPort!.postMessage({ id, result } satisfies Answer),
    (error: unknown) => parentPort!.postMessage({ id, error: String(error) } satisfies Answer),
  );
});
