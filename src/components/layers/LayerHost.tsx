import { type ReactNode, useLayoutEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { focus } from '@/platform/focus/focus';

import { type OpenLayer, useLayerStore } from './layerStore';

/** Draws its children and, above them, every open `Layer`. Only the uppermost can be reached. */
export function LayerHost({ children }: { children: ReactNode }) {
  const layers = useLayerStore((state) => state.layers);
  const top = layers.findLastIndex(({ isModal, isSealed }) => isModal && !isSealed);
  return (
    <View style={styles.fill}>
      <View style={styles.fill} {...focus.getCoverProps(top >= 0)}>
        {children}
      </View>
      {layers.map((layer, at) => (
        <DrawnLayer key={layer.id} layer={layer} isCovered={at < top} />
      ))}
    </View>
  );
}

function DrawnLayer({ layer, isCovered }: { layer: OpenLayer; isCovered: boolean }) {
  const view = useRef<View>(null);
  const { content, isModal, label, isSealed } = layer;
  const holdsFocus = isModal && !isSealed;
  useLayoutEffect(() => {
    if (holdsFocus) return focus.enterLayer(view.current);
  }, [holdsFocus]);
  return (
    <View
      ref={view}
      style={StyleSheet.absoluteFill}
      pointerEvents={isModal ? 'auto' : 'none'}
      role={isModal ? 'dialog' : undefined}
      aria-modal={holdsFocus && !isCovered}
      accessibilityViewIsModal={holdsFocus && !isCovered}
      accessibilityLabel={label}
      {...focus.getCoverProps(isCovered)}
    >
      {content}
      {isSealed ? <View style={StyleSheet.absoluteFill} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
