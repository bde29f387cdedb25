/*
 * Draws seven bars whose heights are relative to the busiest day of the week, with the count above
 * each day that has one.
 */
import { View } from 'react-native';

import { Text } from '@/components/text';
import { type PlainTextKey, useI18n } from '@/i18n';

import type { PathStyles } from './styles';

/**
 * The position in this list is the index into activity, so the order must stay Monday to Sunday.
 */
const DAYS: readonly PlainTextKey[] = [
  'learningPath.dayMon',
  'learningPath.dayTue',
  'learningPath.dayWed',
  'learningPath.dayThu',
  'learningPath.dayFri',
  'learningPath.daySat',
  'learningPath.daySun',
];
const HIGHEST = 60;
/**
 * Keeps a day with nothing done visible as a short stub.
 */
const LOWEST = 4;

/** How much was done on each day of the week, Monday first. */
export function WeekBars({
  activity,
  styles,
}: {
  activity: readonly number[];
  styles: PathStyles;
}) {
  const { t } = useI18n();
  // The 1 keeps the divisor above zero when the list is empty or holds only zeros.
  const most = Math.max(1, ...activity);
  return (
    <View style={styles.section}>
      <Text style={styles.sectionTitle} role="heading">
        {t('learningPath.weeklyActivity')}
      </Text>
      <View style={[styles.card, styles.week]}>
        {DAYS.map((day, index) => {
          // A list shorter than seven counts its missing days as 0.
          const count = activity[index] ?? 0;
          // With 5, 20 and 0 the most is 20, and the heights become 15, 60 and 4.
          const height = Math.max((count / most) * HIGHEST, LOWEST);
          return (
            <View key={day} style={styles.day}>
              <View style={styles.dayBar}>
                {count > 0 ? <Text style={styles.dayCount}>{count}</Text> : null}
                <View
                  style={[styles.bar, count > 0 ? styles.activeBar : styles.emptyBar, { height }]}
                />
              </View>
              <Text style={styles.dayLabel}>{t(day)}</Text>
            </View>
          );
        })}
      </View>
    </View>
  );
}
