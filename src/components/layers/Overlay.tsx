import { type ReactNode, useLayoutEffect, useState } from 'react';

import { takeLayerId, useLayerStore } from './layerStore';

const { put, remove } = useLayerStore.getState();

/** Decoration over the whole window, such as confetti: it takes neither touches nor the focus. */
export function Overlay({ children }: { children: ReactNode }) {
  const [id] = useState(takeLayerId);
  useLayoutEffect(() => put(id, children, { isModal: false }), [id, children]);
  useLayoutEffect(() => () => remove(id), [id]);
  return null;
}
