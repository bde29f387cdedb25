export interface SharedCode {
  /** Resolves when the code that all features share is there; before that none can be imported. */
  load(): Promise<void>;
}
