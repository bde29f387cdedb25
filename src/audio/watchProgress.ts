import type { FilePlayer } from '@/platform/audio/types';

const CHECK_MS = 1000;
/** As many checks in a row without any progress are a failure; a long sound is none. */
const STILL_CHECKS = 5;

/**
 * Tells when a sound that should be heard doesn't go on; call what it gives when nobody waits for it any more.
 * Counted in checks, not read from the clock: while the application sleeps, nothing moves.
 */
export function watchProgress({ status }: FilePlayer, onStill: () => void): () => void {
  let { position } = status();
  let still = 0;
  const check = setInterval(() => {
    const before = position;
    ({ position } = status());
    still = position === before ? still + 1 : 0;
    if (still === STILL_CHECKS) onStill();
  }, CHECK_MS);
  return () => clearInterval(check);
}
