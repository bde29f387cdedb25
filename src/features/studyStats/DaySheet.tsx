/*
 * Shows one day's statistics in a sheet that is open while a date is given. The date and counts
 * are copied into state, so DayWords keeps its content after the date turns null.
 */
import { useState } from 'react';
import { View } from 'react-native';

import type { DailyCounts } from '@/api';
import { Sheet } from '@/components/Sheet';
import { formatDateDisplay } from '@/localDate';

import { DayWords } from './DayWords';
import type { StudyStatsStyles } from './styles';

interface DaySheetProps {
  /** Null closes it. */
  date: string | null;
  counts: DailyCounts | undefined;
  onClose(): void;
  styles: StudyStatsStyles;
}

/** What was learned on a day. */
export function DaySheet({ date, counts, onClose, styles }: DaySheetProps) {
  // It keeps its day while it leaves.
  const [shown, setShown] = useState({ date, counts });
  // Set during render, so React renders again before the old day is painted. Afterwards both
  // values match, which ends the repetition.
  if (date !== null && (date !== shown.date || counts !== shown.counts)) setShown({ date, counts });
  return (
    <Sheet
      isOpen={date !== null}
      onClose={onClose}
      title={shown.date === null ? '' : formatDateDisplay(shown.date)}
    >
      <View style={styles.day}>
        {shown.date === null ? null : (
          <DayWords key={shown.date} date={shown.date} counts={shown.counts} styles={styles} />
        )}
      </View>
    </Sheet>
  );
}
