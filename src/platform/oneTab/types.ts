/** A browser lets one tab at a time have the learner's data; a phone always has them. */
export interface OneTab {
  /** Unknown for at most a second after the start. */
  place(): 'unknown' | 'here' | 'elsewhere';
  onChange(listener: () => void): () => void;
  /** Takes them from the tab that has them. */
  useHere(): void;
}
