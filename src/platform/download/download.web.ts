/*
 * Lets callers who need the same address share one download. `prefetch` starts it and `fetchBytes`
 * joins it, or starts it if need be. The bytes wait in the map until a `fetchBytes` has received
 * them or the download fails.
 */
import type { Download } from './types';

interface Running {
  bytes: Promise<Uint8Array<ArrayBuffer>>;
  listeners: Set<(share: number) => void>;
}

const running = new Map<string, Running>();

function start(address: string): Running {
  const known = running.get(address);
  if (known) return known;
  const listeners: Running['listeners'] = new Set();
  const bytes = read(address, (share) => listeners.forEach((listener) => listener(share)));
  const started = { bytes, listeners };
  running.set(address, started);
  bytes.catch(() => running.delete(address)); // The next one who needs it tries again.
  return started;
}

async function read(address: string, onProgress: (share: number) => void) {
  const response = await fetch(address);
  if (!response.ok || !response.body) throw new Error(`${address}: ${response.status}`);
  // Without the header this is 0, and no progress is reported.
  const total = Number(response.headers.get('content-length'));
  const chunks: Uint8Array<ArrayBuffer>[] = [];
  let size = 0;
  const reader = response.body.getReader();
  for (let next = await reader.read(); !next.done; next = await reader.read()) {
    chunks.push(next.value);
    size += next.value.length;
    // For a compressed answer the header gives the compressed size while the unpacked bytes are
    // counted, so the share could pass 1.
    if (total) onProgress(Math.min(1, size / total));
  }
  return new Uint8Array(await new Blob(chunks).arrayBuffer());
}

/** The file's bytes, each time fetched only once; `onProgress` hears of the share that has come, 0 to 1. */
export async function fetchBytes(address: string, onProgress?: (share: number) => void) {
  const { bytes, listeners } = start(address);
  if (onProgress) listeners.add(onProgress);
  const result = await bytes;
  running.delete(address);
  return result;
}

/**
 * Nobody waits for the result here; `start` has already attached a handler, so a failure doesn't
 * surface as an unhandled rejection.
 */
export const download: Download = { prefetch: (address) => void start(String(address)) };
