/*
 * Draws placeholder bars in a card while an explanation loads.
 */
import { View } from 'react-native';

import type { DetailStyles } from './styles';

/**
 * Null makes a gap as high as a bar, which parts the bars into two paragraphs.
 */
const WIDTHS = ['100%', '80%', '100%', '60%', null, '100%', '80%', '100%'] as const;

/** Stands where the explanation will be. */
export const SkeletonContent = ({ styles }: { styles: DetailStyles }) => (
  <View style={styles.card} aria-busy>
    {WIDTHS.map((width, index) => (
      <View key={index} style={width ? [styles.bone, { width }] : styles.boneGap} />
    ))}
  </View>
);
