import { type ReactNode, useRef, useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';

import { Layer } from '@/components/layers/Layer';

export interface PagePoint {
  pageX: number;
  pageY: number;
}

interface PointedLayerProps {
  /** Where the finger was. */
  point: PagePoint;
  /** From the point to the top left corner of the box. */
  offset: { x: number; y: number };
  boxStyle?: StyleProp<ViewStyle>;
  onClose(): void;
  children: ReactNode;
}

const MARGIN = 8;

/** A small box beside a point that was touched; a tap anywhere else closes it and does nothing more. */
export function PointedLayer({ point, offset, boxStyle, onClose, children }: PointedLayerProps) {
  const backdrop = useRef<View>(null);
  // In a wide browser window the layer doesn't begin at the window's edge.
  const [room, setRoom] = useState<{ x: number; y: number; width: number } | null>(null);
  const [boxWidth, setBoxWidth] = useState(0);
  const measure = () =>
    backdrop.current?.measureInWindow((x, y, width) => setRoom({ x, y, width }));
  const left = room ? point.pageX - room.x + offset.x : 0;
  const top = room ? point.pageY - room.y + offset.y : 0;
  const rightmost = (room?.width ?? 0) - boxWidth - MARGIN;
  return (
    <Layer onBack={onClose}>
      <Animated.View entering={FadeIn.duration(150)} style={StyleSheet.absoluteFill}>
        <View ref={backdrop} onLayout={measure} style={StyleSheet.absoluteFill}>
          <Pressable aria-hidden onPress={onClose} style={StyleSheet.absoluteFill} />
        </View>
        <View
          onLayout={({ nativeEvent }) => setBoxWidth(nativeEvent.layout.width)}
          style={[
            styles.box,
            boxStyle,
            { left: Math.max(MARGIN, Math.min(left, rightmost)), top: Math.max(MARGIN, top) },
            room && boxWidth > 0 ? null : styles.unplaced,
          ]}
        >
          {children}
        </View>
      </Animated.View>
    </Layer>
  );
}

const styles = StyleSheet.create({
  box: { position: 'absolute' },
  unplaced: { opacity: 0 },
});
