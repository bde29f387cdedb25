import { StyleSheet, View } from 'react-native';

import type { Theme } from '@/theme';

import { Icon } from './icons/Icon';

interface StarsProps {
  /** 0 to 5. */
  rating: number;
  size: number;
  theme: Theme;
}

const PLACES = [1, 2, 3, 4, 5];

export const Stars = ({ rating, size, theme: { colors } }: StarsProps) => (
  <View style={styles.row} role="img" aria-label={`${rating}/5`}>
    {PLACES.map((place) => (
      <Icon
        key={place}
        name={place <= rating ? 'star' : 'star-border'}
        size={size}
        color={place <= rating ? colors.warning : colors.border.dark}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row' } });
