import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';

/** Keeps the screen on, and the phone unlocked, until the returned function is called. Never fails. */
export function keepAwake(tag: string): () => void {
  // A browser may refuse, for example when its battery is low.
  const asked = activateKeepAwakeAsync(tag).catch(() => {});
  return () => void asked.then(() => deactivateKeepAwake(tag)).catch(() => {});
}
