import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';

import { ArticlePicture } from '@/components/pictures/ArticlePicture';
import { CLASSICS } from '@/data/classics';
import { useTheme } from '@/theme';

interface BookCoverProps {
  url: string | null | undefined;
  /** In percent; without it there is no bar. */
  fill?: number;
  style: StyleProp<ViewStyle>;
}

/** A book's cover, along its lower edge a bar that shows how much of it is read. */
export function BookCover({ url, fill, style }: BookCoverProps) {
  const { theme } = useTheme();
  return (
    <View style={[styles.cover, style]}>
      <ArticlePicture url={url} iconSize={32} theme={theme} style={StyleSheet.absoluteFill} />
      {fill === undefined ? null : (
        <View style={styles.track}>
          <View style={[styles.fill, { width: `${fill}%` }]} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  cover: { borderRadius: 4, overflow: 'hidden' },
  track: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: 3,
    backgroundColor: 'rgba(0, 0, 0, 0.25)',
  },
  fill: { height: 3, backgroundColor: CLASSICS.gold },
});
