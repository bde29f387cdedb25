/*
 * Draws the vocabulary bands as two rows, bars above and names below, from one list computed out
 * of the size and level. Both rows walk that list in the same order with equally wide columns,
 * which keeps each name under its bar.
 */
import { View } from 'react-native';

import { Text } from '@/components/text';

import { listBands } from './bands';
import type { TestStyles } from './styles';

interface BandChartProps {
  size: number;
  /**
   * Has to equal a band's `level` exactly; otherwise no bar is marked as current and the size
   * alone decides between reached and ahead.
   */
  level: string;
  styles: TestStyles;
}

/** All bands side by side, up to the learner's own in colour. */
export function BandChart({ size, level, styles }: BandChartProps) {
  // A band ending at 3500 gets the label "3.5k" and a bar of 3500 / 15000 * 60 = 14; very low
  // bands are raised to 8 so that they stay visible.
  const bands = listBands(size, level);
  return (
    <View>
      <View style={styles.bars}>
        {bands.map((band) => (
          <View key={band.level} style={styles.column}>
            <Text style={[styles.barLabel, band.state === 'current' && styles.current]}>
              {band.label}
            </Text>
            <View style={[styles.bar, styles[BAR_LOOKS[band.state]], { height: band.barHeight }]} />
          </View>
        ))}
      </View>
      <View style={styles.bandNames}>
        {bands.map((band) => {
          const isCurrent = band.state === 'current';
          return (
            <View key={band.level} style={styles.column}>
              <Text style={[styles.bandName, isCurrent && styles.current]}>{band.level}</Text>
              {/* Top to bottom, as there is no room beside it. */}
              <Text
                style={[styles.bandDescription, isCurrent && styles.currentDescription]}
                aria-label={band.description}
              >
                {[...band.description].join('\n')}
              </Text>
            </View>
          );
        })}
      </View>
    </View>
  );
}

/**
 * Turns a band's state into the name of its bar style. `as const` keeps the names literal, so that
 * they can index the style table; a new state needs an entry here and a style to match.
 */
const BAR_LOOKS = { current: 'currentBar', reached: 'reachedBar', ahead: 'aheadBar' } as const;
