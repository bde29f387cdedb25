/*
 * Offers the methods of `engine` as calls to one worker thread. Each call keeps its promise in
 * `waiting` under a new id and posts the id, the name and the arguments. The answer that carries
 * this id settles the promise, so answers may come in any order.
 */
import { join } from 'node:path';
import { Worker } from 'node:worker_threads';

import type { engine } from './engine';

type Engine = typeof engine;
export interface Call {
  id: number;
  name: keyof Engine;
  args: unknown[];
}
export type Answer = { id: number; result: unknown } | { id: number; error: string };

interface Waiting {
  resolve(result: unknown): void;
  reject(error: Error): void;
}

// A thread knows nothing of TypeScript until told.
const START = "require('tsx/cjs'); require(require('node:worker_threads').workerData);";

let thread: Worker | undefined;
let lastId = 0;
const waiting = new Map<number, Waiting>();

function start(): Worker {
  const worker = new Worker(START, { eval: true, workerData: join(__dirname, 'engine.worker.ts') });
  worker.on('message', (answer: Answer) => {
    const call = waiting.get(answer.id);
    waiting.delete(answer.id);
    if ('error' in answer) call?.reject(new Error(answer.error));
    else call?.resolve(answer.result);
    if (waiting.size === 0) worker.unref(); // an idle voice must not keep the process alive
  });
  worker.on('error', (error) => {
    // After an uncaught error the worker is gone and will answer nothing more: whoever waits is
    // told, and the next call starts a new thread.
    for (const call of waiting.values()) call.reject(error);
    waiting.clear();
    thread = undefined;
  });
  return worker;
}

const call =
  (name: keyof Engine) =>
  (...args: unknown[]) =>
    new Promise<unknown>((resolve, reject) => {
      thread ??= start();
      // Takes back the `unref` of an idle worker, so that the process lives until this call is
      // answered.
      thread.ref();
      const id = ++lastId;
      waiting.set(id, { resolve, reject });
      thread.postMessage({ id, name, args } satisfies Call);
    });

/** The speech engine, away from the thread that answers requests; started with the first call. */
export const engineThread = {
  speak: call('speak'),
  speakPhones: call('speakPhones'),
  speakBritish: call('speakBritish'),
  encodeMp3: call('encodeMp3'),
  transcribe: call('transcribe'),
} as Engine;
