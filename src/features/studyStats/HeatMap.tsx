/*
 * Draws a year of days as coloured squares, with month names above and a legend below, in a row
 * that scrolls sideways. The grid brings finished SVG paths, one for each level, so the squares
 * are no views of their own. A press on the surface is turned into grid coordinates, and findDay
 * turns those into a date for onDay.
 */
import { memo, useRef } from 'react';
import { type GestureResponderEvent, ScrollView, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import { Tappable } from '@/components/Tappable';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import { getLocalDateString } from '@/localDate';
import { useTheme } from '@/theme';

import type { StudyStatsStyles } from './styles';
import { STEP, type YearGrid } from './yearGrid';

interface HeatMapProps {
  grid: YearGrid;
  onDay(date: string): void;
  styles: StudyStatsStyles;
}

/**
 * Seven rows of 16 make 112, the same height within which findDay accepts a y.
 */
const HEIGHT = 7 * STEP;
/**
 * One object for all renders; being empty, it adds no look to the pressed surface.
 */
const NO_STYLE = {};

/** A year at a glance. The whole of it is one surface, which knows the day under the finger. */
export const HeatMap = memo(function HeatMap({ grid, onDay, styles }: HeatMapProps) {
  const { t } = useI18n();
  // A path finds its colour by index, so the theme needs one for each level of the grid.
  const { levels } = useTheme().theme.colors.statsHeatmap;
  const surface = useRef<View>(null);
  const months = t('profile.statsMonthsShort');

  function handlePress({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) {
    // Measured at each press, because scrolling moves the surface on the page. With left at -300,
    // a pageX of 20 becomes 320, which is column 20.
    surface.current?.measure((_x, _y, _width, _height, left, top) => {
      // A key has no place.
      const day = pageX ? grid.findDay(pageX - left, pageY - top) : getLocalDateString();
      // Squares after the last of December give null and open nothing.
      if (day) onDay(day);
    });
  }

  return (
    <View style={styles.map}>
      <ScrollView horizontal showsHorizontalScrollIndicator={false}>
        <View style={{ width: grid.width }}>
          <View style={styles.months}>
            {grid.monthOffsets.map((left, month) => (
              <Text key={month} style={[styles.month, styles.monthLabel, { left }]}>
                {months[month]}
              </Text>
            ))}
          </View>
          <Tappable
            ref={surface}
            aria-label={t('studyStats.heatmapDesc')}
            onPress={handlePress}
            pressedStyle={NO_STYLE}
          >
            <Svg width={grid.width} height={HEIGHT}>
              {grid.paths.map((path, level) => (
                <Path key={level} d={path} fill={levels[level]} />
              ))}
            </Svg>
          </Tappable>
        </View>
      </ScrollView>
      <View style={styles.legend}>
        <Text style={styles.month}>{t('profile.statsLess')}</Text>
        {levels.map((backgroundColor) => (
          <View key={backgroundColor} style={[styles.dot, { backgroundColor }]} />
        ))}
        <Text style={styles.month}>{t('profile.statsMore')}</Text>
      </View>
    </View>
  );
});
