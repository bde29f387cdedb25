/*
 * Puts together the statistics screen: a heading, a chip for each year, the heat map and the sheet
 * for a single day. All state lives in useStudyStats. A chip sets the year, which loads another
 * grid; a press on the map sets the date, which opens the sheet, and closing it sets the date back
 * to null.
 */
import { View } from 'react-native';

import { Chip } from '@/components/Chip';
import { Screen } from '@/components/Screen';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import { useTheme } from '@/theme';

import { DaySheet } from './DaySheet';
import { HeatMap } from './HeatMap';
import { createStyles } from './styles';
import { useStudyStats } from './useStudyStats';

export function StudyStatsScreen() {
  const { t } = useI18n();
  const styles = createStyles(useTheme().theme);
  // openDayDetail is a state setter and so stays the same function. HeatMap, being memoized, can
  // thus skip the render that opens the sheet, provided grid and styles are unchanged too.
  const { loader, selectedYear, setSelectedYear, availableYears, ...view } = useStudyStats();
  return (
    <>
      <Screen title={t('profile.studyStats')} loader={loader} empty={null} scrolls>
        {({ grid }) => (
          <>
            <View style={styles.head}>
              <Text style={styles.title} role="heading">
                {t('studyStats.heatmapTitle')}
              </Text>
              <Text style={styles.text}>{t('studyStats.heatmapDesc')}</Text>
            </View>
            <View style={styles.years}>
              {availableYears.map((year) => (
                <Chip
                  key={year}
                  label={String(year)}
                  isSelected={year === selectedYear}
                  onPress={() => setSelectedYear(year)}
                />
              ))}
            </View>
            <HeatMap grid={grid} onDay={view.openDayDetail} styles={styles} />
          </>
        )}
      </Screen>
      <DaySheet
        date={view.selectedDate}
        counts={view.selectedCounts}
        onClose={view.closeDayDetail}
        styles={styles}
      />
    </>
  );
}
