export interface Download {
  /** Begins to fetch a file that is soon needed. */
  prefetch(address: number | string): void;
}
