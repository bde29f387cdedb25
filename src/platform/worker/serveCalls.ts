import type { Answer, Request, WorkerCalls } from './callWorker';

/** Carries out the page's calls one after the other, in the order in which they were made. */
export function serveCalls(calls: WorkerCalls) {
  const answer = (message: Answer) => self.postMessage(message);
  let last: Promise<unknown> = Promise.resolve();
  self.onmessage = ({ data: [id, name, ...args] }: MessageEvent<Request>) => {
    last = last
      .then(() => calls[name]!(...(args as never[])))
      .then(
        (result) => answer([id, null, result]),
        (error: unknown) => answer([id, error instanceof Error ? error.message : String(error)]),
      );
  };
}
