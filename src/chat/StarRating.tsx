/*
 * Turns a score into a row of star icons, each full, half or empty, in steps of half a star.
 */
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { IconNames } from '@/components/icons/IconNames';

const STARS = 5;

interface StarRatingProps {
  /** 0 to 10: two for each star. */
  score: number;
  size?: number;
  color?: string;
  spacing?: number;
}

export function StarRating({ score, size = 14, color, spacing = 1 }: StarRatingProps) {
  const glyphAt = (place: number) => {
    // What is left for this star: a score of 7 makes 3.5, so place 2 has 1.5 (full), place 3 has
    // 0.5 (half), place 4 has -0.5 (empty).
    const rest = score / 2 - place;
    if (rest >= 1) return IconNames.star;
    return rest >= 0.5 ? 'star-half' : IconNames.starBorder;
  };
  return (
    <View style={[styles.row, { gap: spacing }]}>
      {Array.from({ length: STARS }, (_, place) => (
        <Icon key={place} name={glyphAt(place)} size={size} color={color} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row' } });
