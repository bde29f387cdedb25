let tail: Promise<unknown> = Promise.resolve();

/**
 * Runs write tasks one at a time, in the order they were handed in.
 * A task that hands in another one and waits for it waits for ever: inside a task, use the connection itself.
 */
export function runSerialWrite<T>(task: () => Promise<T>): Promise<T> {
  const result = tail.then(task);
  tail = result.catch(() => {}); // a failure is its caller's, the queue goes on
  return result;
}
