import { type ReactNode, useLayoutEffect, useState } from 'react';

import { takeLayerId, useLayerStore } from './layerStore';
import { useBackPress } from './useBackPress';

const { put, remove, seal } = useLayerStore.getState();

interface LayerProps {
  children: ReactNode;
  /** What the system's back button does; without it the button does nothing while the layer is open. */
  onBack?: () => void;
  /** Read out when the layer opens. */
  accessibilityLabel?: string;
  /** Keeps what was drawn last, and lets no touch reach it: for the time in which it leaves. */
  isLeaving?: boolean;
}

/**
 * A full-window layer above the screens, the tabs and all older layers, open while it is mounted.
 * It takes all touches. Its content stands outside the screen: it may use the theme, the texts and
 * the root navigation, but no context of the screen that declares it.
 */
export function Layer({ children, onBack, accessibilityLabel, isLeaving = false }: LayerProps) {
  const [id] = useState(takeLayerId);
  useLayoutEffect(() => {
    if (isLeaving) return seal(id);
    put(id, children, { isModal: true, label: accessibilityLabel });
  }, [id, isLeaving, accessibilityLabel, children]);
  useLayoutEffect(() => () => remove(id), [id]);
  useBackPress(() => {
    if (!isLeaving) onBack?.();
  });
  return null;
}
