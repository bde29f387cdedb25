/*
 * Shows a picture behind a square frame and lets one finger push it along its longer side. The
 * offset lives in shared values owned by the caller: the drag writes them and the animated style
 * reads them, so a move needs no render. While the finger is down the picture follows freely; when
 * the gesture ends, limitOffset gives the nearest place that fills the box and a spring takes it
 * there.
 */
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector, GestureHandlerRootView } from 'react-native-gesture-handler';
import Animated, {
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
} from 'react-native-reanimated';

import { type Theme, useTheme } from '@/theme';

import { fitToBox, isLandscape, limitOffset, type Offset, type Size } from './cropGeometry';
import { StoredImage } from './StoredImage';

/** Without swinging past its place: whoever is done at once gets the same square. */
const SPRING = { damping: 22, stiffness: 220, overshootClamping: true };
/**
 * These names are also keys of the style sheet below, so the two must change together.
 */
const CORNERS = ['topLeft', 'topRight', 'bottomLeft', 'bottomRight'] as const;
const THIRDS = ['33.33%', '66.67%'] as const;

interface CropAreaProps {
  picture: Size & { uri: string };
  /**
   * In the same unit as x and y. Whoever cuts the picture with getCropSquare has to pass this same
   * side, or the cut differs from what the box showed.
   */
  boxSide: number;
  /** How far the picture's middle is from that of the box. */
  x: SharedValue<number>;
  y: SharedValue<number>;
}

/** A picture behind a square box, along which it can be pushed. */
export function CropArea({ picture, boxSide, x, y }: CropAreaProps) {
  const { theme } = useTheme();
  const styles = createStyles(theme, boxSide);
  // A picture of 800 by 600 in a box of 340 is shown at 453.33 by 340, which leaves 56.67 to push
  // it either way.
  const shown = fitToBox(picture, boxSide);
  // A square picture counts as upright: it follows the finger up and down, but has no room to stay
  // there and springs back to 0.
  const isSideways = isLandscape(picture);
  const start = useSharedValue<Offset>({ x: 0, y: 0 });
  const place = useAnimatedStyle(() => ({
    transform: [{ translateX: x.get() }, { translateY: y.get() }],
  }));
  const drag = Gesture.Pan()
    .maxPointers(1)
    .minDistance(0)
    .onBegin(() => {
      // The translation counts from the start of the gesture, so the place at that moment is kept
      // and added to; adding to the current value would count earlier movement again.
      start.set({ x: x.get(), y: y.get() });
    })
    .onUpdate(({ translationX, translationY }) => {
      if (isSideways) x.set(start.get().x + translationX);
      else y.set(start.get().y + translationY);
    })
    .onFinalize(() => {
      // Finalizing also covers a cancelled gesture, so the picture isn't left with a part of the
      // box empty.
      const at = { x: x.get(), y: y.get() };
      const wanted = limitOffset(at, shown, boxSide);
      // An axis already within its limits gets no animation.
      if (wanted.x !== at.x) x.set(withSpring(wanted.x, SPRING));
      if (wanted.y !== at.y) y.set(withSpring(wanted.y, SPRING));
    });
  return (
    <GestureHandlerRootView style={styles.area}>
      <GestureDetector gesture={drag}>
        <Animated.View style={[shown, place]}>
          {/* A browser would take a drag that begins on an image for itself. */}
          <View style={StyleSheet.absoluteFill} pointerEvents="none">
            <StoredImage uri={picture.uri} style={StyleSheet.absoluteFill} />
          </View>
        </Animated.View>
      </GestureDetector>
      <View style={styles.frame} pointerEvents="none">
        <View style={styles.mask} />
        <View style={styles.box}>
          {THIRDS.map((at) => (
            <View key={`row ${at}`} style={[styles.line, styles.row, { top: at }]} />
          ))}
          {THIRDS.map((at) => (
            <View key={`column ${at}`} style={[styles.line, styles.column, { left: at }]} />
          ))}
          {CORNERS.map((corner) => (
            <View key={corner} style={[styles.corner, styles[corner]]} />
          ))}
        </View>
        <View style={styles.mask} />
      </View>
    </GestureHandlerRootView>
  );
}

const createStyles = ({ colors }: Theme, boxSide: number) =>
  StyleSheet.create({
    area: { flex: 1, alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
    frame: { ...StyleSheet.absoluteFill, alignItems: 'center' },
    mask: { flex: 1, alignSelf: 'stretch', backgroundColor: colors.overlay },
    box: { width: boxSide, height: boxSide, borderWidth: 2, borderColor: '#FFFFFF' },
    line: { position: 'absolute', backgroundColor: 'rgba(255, 255, 255, 0.3)' },
    row: { left: 0, right: 0, height: 1 },
    column: { top: 0, bottom: 0, width: 1 },
    corner: { position: 'absolute', width: 22, height: 22, borderColor: '#FFFFFF' },
    topLeft: { top: -4, left: -4, borderTopWidth: 4, borderLeftWidth: 4 },
    topRight: { top: -4, right: -4, borderTopWidth: 4, borderRightWidth: 4 },
    bottomLeft: { bottom: -4, left: -4, borderBottomWidth: 4, borderLeftWidth: 4 },
    bottomRight: { bottom: -4, right: -4, borderBottomWidth: 4, borderRightWidth: 4 },
  });
