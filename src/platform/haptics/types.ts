/** Never fails and never waits. */
export interface Haptics {
  impact(strength: 'light' | 'medium' | 'heavy'): void;
  notify(kind: 'success' | 'warning'): void;
}
