export interface StatusBar {
  /** The colour of the signs on it. */
  setStyle(style: 'light' | 'dark'): void;
  setHidden(hidden: boolean): void;
}
