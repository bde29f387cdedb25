import { SAMPLE_RATE } from './types';

let shared: AudioContext | undefined;

/** The page's one context, for every queue and recording: a browser allows only a few. */
export function getAudioContext(): AudioContext {
  if (shared) return shared;
  const context = new AudioContext({ sampleRate: SAMPLE_RATE });
  shared = context;
  // A page is silent until the user touches it, and some browsers silence it again later.
  onEveryTap(() => {
    if (context.state !== 'running') void context.resume();
  });
  return context;
}

/** Resolves at the next tap or key: from then on the page may play. */
export const nextTap = () =>
  new Promise<void>((resolve) => {
    const stop = onEveryTap(() => {
      stop();
      resolve();
    });
  });

function onEveryTap(listener: () => void) {
  const events = ['pointerup', 'keydown'] as const;
  for (const event of events) document.addEventListener(event, listener, true);
  return () => {
    for (const event of events) document.removeEventListener(event, listener, true);
  };
}
