import { AsyncLocalStorage, AsyncResource } from 'node:async_hooks';

/** What runs for a device, now and whenever it goes on later, reads that device's clock. */
export const deviceClock = new AsyncLocalStorage<{ readonly clockAheadMs: number }>();

interface Timer {
  at: number;
  everyMs: number | null;
  run: () => void;
}

export interface VirtualClock {
  now(): number;
  /** Runs what falls due on the way, one timer after the other; `settle` ends what each of them started. */
  advance(ms: number, settle: () => Promise<void>): Promise<void>;
  /** Gives the real time back. */
  remove(): void;
}

/** Lets weeks pass in seconds: `Date.now` and the timers of this process belong to the test. */
export function installVirtualClock(start: number): VirtualClock {
  const real = {
    now: Date.now,
    setTimeout: globalThis.setTimeout,
    setInterval: globalThis.setInterval,
    clearTimeout: globalThis.clearTimeout,
    clearInterval: globalThis.clearInterval,
  };
  const timers = new Map<number, Timer>();
  let time = start;
  let lastId = 0;

  const add = (run: () => void, ms: number, everyMs: number | null) => {
    timers.set(++lastId, { at: time + ms, everyMs, run: AsyncResource.bind(run) });
    return lastId;
  };
  const clear = (id: number) => void timers.delete(id);

  Date.now = () => time + (deviceClock.getStore()?.clockAheadMs ?? 0);
  Object.assign(globalThis, {
    setTimeout: (run: () => void, ms = 0) => add(run, ms, null),
    setInterval: (run: () => void, ms = 0) => add(run, ms, ms),
    clearTimeout: clear,
    clearInterval: clear,
  });

  const takeNext = (until: number): Timer | null => {
    let next: [number, Timer] | null = null;
    for (const entry of timers) if (!next || entry[1].at < next[1].at) next = entry;
    if (!next || next[1].at > until) return null;
    const [id, timer] = next;
    if (timer.everyMs === null) timers.delete(id);
    else timers.set(id, { ...timer, at: timer.at + timer.everyMs });
    return timer;
  };

  return {
    now: () => time,
    async advance(ms, settle) {
      const until = time + ms;
      for (let timer = takeNext(until); timer; timer = takeNext(until)) {
        time = timer.at;
        timer.run();
        await settle();
      }
      time = until;
    },
    remove() {
      const { now, ...functions } = real;
      Date.now = now;
      Object.assign(globalThis, functions);
    },
  };
}
