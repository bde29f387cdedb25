import { type ReactNode, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { backButton } from '@/platform/backButton/backButton';

import { useLayerStore } from './layerStore';

let lastId = 0;

interface LayerProps {
  children: ReactNode;
  /** What the system's back button does; without it the button does nothing while the layer is open. */
  onBack?: () => void;
  /** Read out when the layer opens. */
  accessibilityLabel?: string;
}

/**
 * A full-window layer above the screens, the tabs and all older layers, open while it is mounted.
 * It takes all touches. Its content stands outside the screen: it may use the theme, the texts and
 * the root navigation, but no context of the screen that declares it.
 */
export function Layer({ children, onBack, accessibilityLabel }: LayerProps) {
  const [id] = useState(() => (lastId += 1));
  const { put, remove } = useLayerStore.getState();
  useLayoutEffect(() => {
    put(
      id,
      <View
        style={StyleSheet.absoluteFill}
        role="dialog"
        aria-modal
        accessibilityViewIsModal
        accessibilityLabel={accessibilityLabel}
      >
        {children}
      </View>,
    );
  });
  useLayoutEffect(() => () => remove(id), [id, remove]);
  useBackPress(onBack);
  return null;
}

function useBackPress(onBack: (() => void) | undefined) {
  const latest = useRef(onBack);
  useLayoutEffect(() => {
    latest.current = onBack;
  });
  useEffect(
    () =>
      backButton.onPress(() => {
        latest.current?.();
        return true;
      }),
    [],
  );
}
