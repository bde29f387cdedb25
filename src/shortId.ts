const TIME_RANGE = 10_000_000;

/** A compact id: the key's 32-bit FNV-1a hash and the end of the time, both in base 36. */
export function generateShortId(key: string, time: number): string {
  let hash = 2166136261;
  for (let i = 0; i < key.length; i++) {
    hash = Math.imul(hash ^ key.charCodeAt(i), 16777619);
  }
  return `${(hash >>> 0).toString(36)}_${(time % TIME_RANGE).toString(36)}`;
}
