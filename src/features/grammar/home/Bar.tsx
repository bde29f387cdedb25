/*
 * Draws a horizontal progress bar as two nested views: the track rounds and clips, so the fill
 * needs no radius of its own and cannot show beyond it.
 */
import { StyleSheet, View } from 'react-native';

interface BarProps {
  percent: number;
  height: number;
  color: string;
  trackColor: string;
}

/** How much of something is learned; the number stands beside it. */
export const Bar = ({ percent, height, color, trackColor }: BarProps) => (
  <View
    style={[styles.track, { height, borderRadius: height / 2, backgroundColor: trackColor }]}
    aria-hidden
  >
    <View style={[styles.fill, { width: `${percent}%`, backgroundColor: color }]} />
  </View>
);

const styles = StyleSheet.create({
  track: { flex: 1, overflow: 'hidden' },
  fill: { height: '100%' },
});
