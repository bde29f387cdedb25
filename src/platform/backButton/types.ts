export interface BackButton {
  /** The newest listener is asked first; one that returns true has dealt with the press. */
  onPress(listener: () => boolean): () => void;
}
