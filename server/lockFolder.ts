import { mkdirSync, readFileSync, rmSync, statSync, utimesSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

const RENEWED_MS = 5000;
const STALE_MS = 3 * RENEWED_MS;

/** Keeps other servers off a folder until the function that it gives is called; null when one is there already. */
export function lockFolder(folder: string): (() => void) | null {
  mkdirSync(folder, { recursive: true, mode: 0o700 });
  const path = join(folder, 'lock');
  if (isHeld(path)) return null;
  rmSync(path, { force: true });
  try {
    writeFileSync(path, String(process.pid), { flag: 'wx' });
  } catch {
    return null; // another one was faster
  }
  const timer = setInterval(() => {
    try {
      utimesSync(path, new Date(), new Date());
    } catch {
      // Somebody has cleared the folder; the next save makes it anew.
    }
  }, RENEWED_MS);
  return () => {
    clearInterval(timer);
    rmSync(path, { force: true });
  };
}

/** A server that was killed leaves its lock behind, and its process number may belong to another program by now. */
function isHeld(path: string): boolean {
  try {
    process.kill(Number(readFileSync(path, 'utf8')), 0);
    return Date.now() - statSync(path).mtimeMs < STALE_MS;
  } catch {
    return false;
  }
}
