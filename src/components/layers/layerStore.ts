import type { ReactNode } from 'react';
import { create } from 'zustand';

interface LayerOptions {
  /** Whatever lies below can't be reached while it is open. */
  isModal: boolean;
  /** Read out when it opens. */
  label?: string | undefined;
}

export interface OpenLayer extends LayerOptions {
  id: number;
  content: ReactNode;
  /** It is on its way out: touches end above it. */
  isSealed: boolean;
}

interface LayerState {
  /** In the order in which they opened: the last one lies on top. */
  layers: OpenLayer[];
  put(id: number, content: ReactNode, options: LayerOptions): void;
  seal(id: number): void;
  remove(id: number): void;
}

let lastId = 0;
export const takeLayerId = (): number => (lastId += 1);

/** What is drawn above the screens, wherever in the tree it was declared. */
export const useLayerStore = create<LayerState>()((set, get) => ({
  layers: [],
  put(id, content, options) {
    const { layers } = get();
    const layer = { id, content, ...options, isSealed: false };
    const isOpen = layers.some((other) => other.id === id);
    set({
      layers: isOpen
        ? layers.map((other) => (other.id === id ? layer : other))
        : [...layers, layer],
    });
  },
  seal(id) {
    const { layers } = get();
    if (layers.some((layer) => layer.id === id && !layer.isSealed))
      set({
        layers: layers.map((layer) => (layer.id === id ? { ...layer, isSealed: true } : layer)),
      });
  },
  remove: (id) => set(({ layers }) => ({ layers: layers.filter((layer) => layer.id !== id) })),
}));
