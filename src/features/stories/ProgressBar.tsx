/*
 * Draws a thin bar whose filled part is `share` of the track, in the colour given. The track takes
 * the free width of its row, so it needs a parent that lays out with flex.
 */
import { StyleSheet, View } from 'react-native';

import { perTheme, useTheme } from '@/theme';

const LEAST_SHARE = 0.02;

/** Empty, it still shows where it begins. */
export function ProgressBar({ share, color }: { share: number; color: string }) {
  const styles = createStyles(useTheme().theme);
  // Keeps the width between 2% and 100%: a share of 0 gives 2%, 0.5 gives 50%, and 1.4 gives 100%.
  const width = `${100 * Math.min(1, Math.max(LEAST_SHARE, share))}%` as const;
  return (
    <View style={styles.track} aria-hidden>
      <View style={[styles.bar, { width, backgroundColor: color }]} />
    </View>
  );
}

const createStyles = perTheme(({ colors }) =>
  StyleSheet.create({
    track: {
      flex: 1,
      height: 6,
      overflow: 'hidden',
      borderRadius: 3,
      backgroundColor: colors.border.medium,
    },
    bar: { height: 6, borderRadius: 3 },
  }),
);
