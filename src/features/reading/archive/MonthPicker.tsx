/*
 * Shows a sheet in which the learner narrows the archive to one month or back to all of them. The
 * years come from the months the caller passes in, newest first, and each year shows a full grid
 * of twelve, with months lacking an entry disabled. The sheet holds no selection of its own: a tap
 * reports the month through onSelect and then closes it.
 */
import { View } from 'react-native';

import type { ArticleMonth } from '@/api/reading';
import { Icon } from '@/components/icons/Icon';
import { Sheet } from '@/components/Sheet';
import { Tappable } from '@/components/Tappable';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import { getLocalDateString } from '@/localDate';
import type { Theme } from '@/theme';
import { twoDigits } from '@/twoDigits';

import { getMonthName, parseMonth } from './monthNames';
import type { ArchiveStyles } from './styles';

/**
 * 1 to 12, not 0 to 11, as the numbers go straight into the year-month text and into getMonthName.
 */
const MONTHS = Array.from({ length: 12 }, (_, index) => index + 1);

interface MonthPickerProps {
  isOpen: boolean;
  onClose(): void;
  monthsData: readonly ArticleMonth[];
  /** Year-month; empty for all of them. */
  selectedMonth: string;
  onSelect(month: string): void;
  styles: ArchiveStyles;
  theme: Theme;
}

/** The months in which articles came out, a block a year. */
export function MonthPicker({
  isOpen,
  onClose,
  monthsData,
  selectedMonth,
  onSelect,
  styles,
  theme,
}: MonthPickerProps) {
  const { t, effectiveLanguage } = useI18n();
  // The Set leaves one entry per year however many months it has. The result is a new array, so
  // sorting it in place below doesn't touch monthsData.
  const years = [...new Set(monthsData.map(({ month }) => parseMonth(month).year))];
  // Cuts "2026-03-01" to "2026-03", the form the cells are compared in.
  const currentMonth = getLocalDateString().slice(0, 7);
  // Both the months and the "all time" row go through here; the latter passes an empty text.
  const choose = (month: string) => {
    onSelect(month);
    onClose();
  };
  return (
    <Sheet isOpen={isOpen} onClose={onClose} title={t('reading.selectDate')}>
      <Tappable style={styles.allTime} onPress={() => choose('')}>
        <Text style={styles.allTimeText}>{t('reading.allTime')}</Text>
        {selectedMonth ? null : <Icon name="check" size={20} color={theme.colors.primary} />}
      </Tappable>
      {years
        .sort((a, b) => b - a)
        .map((year) => (
          <View key={year}>
            <Text style={styles.year}>{year}</Text>
            <View style={styles.months}>
              {MONTHS.map((number) => {
                // The padding matters: 3 must become "2026-03", since the look-up and both
                // comparisons are by exact text.
                const month = `${year}-${twoDigits(number)}`;
                // Undefined when the month has no entry, which disables the cell. A count of 0
                // would leave it tappable, only without the line for the number.
                const count = monthsData.find((entry) => entry.month === month)?.count;
                const isSelected = month === selectedMonth;
                return (
                  <View key={month} style={styles.monthCell}>
                    <Tappable
                      disabled={count === undefined}
                      aria-pressed={isSelected}
                      onPress={() => choose(month)}
                      style={[
                        styles.monthButton,
                        month === currentMonth && styles.currentMonth,
                        isSelected && styles.selectedMonth,
                        count === undefined && styles.emptyMonth,
                      ]}
                    >
                      <Text style={[styles.monthName, isSelected && styles.onSelected]}>
                        {getMonthName(number, effectiveLanguage)}
                      </Text>
                      {count ? (
                        <Text style={[styles.monthCount, isSelected && styles.onSelected]}>
                          {t('reading.articleCount', { count })}
                        </Text>
                      ) : null}
                    </Tappable>
                  </View>
                );
              })}
            </View>
          </View>
        ))}
    </Sheet>
  );
}
