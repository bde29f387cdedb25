import type { ReactNode } from 'react';
import { create } from 'zustand';

interface LayerState {
  /** In the order in which they opened: the last one lies on top. */
  layers: { id: number; content: ReactNode }[];
  put(id: number, content: ReactNode): void;
  remove(id: number): void;
}

/** What is drawn above the screens, wherever in the tree it was declared. */
export const useLayerStore = create<LayerState>()((set) => ({
  layers: [],
  put: (id, content) =>
    set(({ layers }) => ({
      layers: layers.some((layer) => layer.id === id)
        ? layers.map((layer) => (layer.id === id ? { id, content } : layer))
        : [...layers, { id, content }],
    })),
  remove: (id) => set(({ layers }) => ({ layers: layers.filter((layer) => layer.id !== id) })),
}));
