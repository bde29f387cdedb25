/** Makes ids such as "sc_1767225600000_1_k3x9qa", different also within one millisecond. */
export function createRowIds(prefix: string): () => string {
  let counter = 0;
  return () => `${prefix}_${Date.now()}_${++counter}_${Math.random().toString(36).slice(2, 8)}`;
}
