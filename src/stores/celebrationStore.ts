/*
 * Holds at most one celebration for display: `celebrate.levelUp` reaches the store through
 * `getState()`, so it works outside React too, and a newer celebration replaces the one showing
 * instead of queueing behind it.
 */
import { create } from 'zustand';

export interface Celebration {
  type: 'levelUp';
  level: number;
  subtitle?: string;
}

interface CelebrationState {
  current: Celebration | null;
  show(celebration: Celebration): void;
  dismiss(): void;
}

export const useCelebrationStore = create<CelebrationState>()((set) => ({
  current: null,
  show: (celebration) => set({ current: celebration }),
  dismiss: () => set({ current: null }),
}));

export const celebrate = {
  levelUp: (level: number, options?: { subtitle?: string }): void =>
    useCelebrationStore.getState().show({ type: 'levelUp', level, subtitle: options?.subtitle }),
};
