import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useLayerStore } from './layerStore';

/** Draws its children and, above them, every open `Layer`. */
export function LayerHost({ children }: { children: ReactNode }) {
  const layers = useLayerStore((state) => state.layers);
  return (
    <View style={styles.fill}>
      {children}
      {layers.map(({ id, content, isSealed }) => (
        <View key={id} style={StyleSheet.absoluteFill} pointerEvents="box-none">
          {content}
          {isSealed ? <View style={StyleSheet.absoluteFill} /> : null}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
