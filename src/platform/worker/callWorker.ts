export type WorkerCalls = Record<string, (...args: never[]) => unknown>;
export type CallWorker<Calls extends WorkerCalls> = <Name extends keyof Calls>(
  name: Name,
  ...args: Parameters<Calls[Name]>
) => Promise<Awaited<ReturnType<Calls[Name]>>>;
export type Request = [id: number, name: string, ...args: unknown[]];
export type Answer = [id: number, error: string | null, result?: unknown];

/**
 * Calls functions of a worker that answers with `serveCalls`; the worker starts with the first call.
 * Bytes are copied, or with `handOver` given away for good, which is far faster.
 */
export function createCallWorker<Calls extends WorkerCalls>(
  start: () => Worker,
  { handOver = false } = {},
): CallWorker<Calls> {
  let worker: Worker | undefined;
  let lastId = 0;
  const waiting = new Map<number, (error: string | null, result: unknown) => void>();

  function startWorker() {
    const started = start();
    started.onmessage = ({ data: [id, error, result] }: MessageEvent<Answer>) => {
      waiting.get(id)?.(error, result);
      waiting.delete(id);
    };
    // The script could not be loaded: nobody would ever answer.
    started.onerror = (event) => {
      const settlers = [...waiting.values()];
      waiting.clear();
      worker = undefined;
      settlers.forEach((settle) =>
        settle(event.message || 'the worker could not be started', null),
      );
    };
    return started;
  }

  return (name, ...args) =>
    new Promise((resolve, reject) => {
      worker ??= startWorker();
      const id = ++lastId;
      waiting.set(id, (error, result) =>
        error === null ? resolve(result as never) : reject(new Error(error)),
      );
      const bytes = handOver ? args.filter((arg: unknown) => arg instanceof Uint8Array) : [];
      worker.postMessage(
        [id, name, ...args],
        bytes.map(({ buffer }) => buffer),
      );
    });
}
