import type { OneTab } from './types';

const LOCK = 'app-tab';
/** A page that is loaded anew has to wait until its old self has ended. */
const PATIENCE_MS = 1000;

let place: ReturnType<OneTab['place']> = 'unknown';
let isStarted = false;
const listeners = new Set<() => void>();

function setPlace(next: typeof place) {
  place = next;
  listeners.forEach((listener) => listener());
}

function hold(options: LockOptions) {
  const untilTheTabCloses = () => {
    setPlace('here');
    return new Promise<void>(() => {});
  };
  // Another tab took it. Loaded anew, this one lets go of everything and says where the application is.
  navigator.locks.request(LOCK, options, untilTheTabCloses).catch(() => window.location.reload());
}

function start() {
  if (isStarted) return;
  isStarted = true;
  hold({});
  setTimeout(() => {
    if (place === 'unknown') setPlace('elsewhere');
  }, PATIENCE_MS);
}

export const oneTab: OneTab = {
  place: () => place,
  onChange(listener) {
    listeners.add(listener);
    start();
    return () => void listeners.delete(listener);
  },
  useHere: () => hold({ steal: true }),
};
