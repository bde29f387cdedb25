export interface AppearanceSource {
  /** "light" when the system reports none. */
  colorScheme(): 'light' | 'dark';
  onChange(listener: (scheme: 'light' | 'dark') => void): () => void;
}
