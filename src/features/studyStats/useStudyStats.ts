import { useState } from 'react';

import { useFocusLoader } from '@/components/loaders/useFocusLoader';
import { getDailyStatsRange } from '@/database/statistics';
import { getLocalDateString, parseLocalDate } from '@/localDate';
import { useCurrentUser, useUserStore } from '@/session';

import { buildYearGrid } from './yearGrid';

const yearOf = (day: string) => Number(day.slice(0, 4));

/** From the year in which the learner came, or of the first day known, until now; the newest first. */
function listYears(createdAt: string | undefined, firstDay: string | undefined): number[] {
  const current = yearOf(getLocalDateString());
  const time = createdAt ? Date.parse(createdAt) : NaN;
  const known = createdAt ? (Number.isNaN(time) ? '' : getLocalDateString(time)) : (firstDay ?? '');
  const first = Math.min(yearOf(known) || current, current);
  return Array.from({ length: current - first + 1 }, (_, index) => current - index);
}

/** One year of learning, as this device knows it. */
export function useStudyStats() {
  const user = useCurrentUser();
  const userId = useUserStore((state) => state.userId);
  // What another device learned may still be on its way.
  const revision = useUserStore((state) => state.progressRevision);
  const [chosenYear, setSelectedYear] = useState<number | null>(null);
  const [selectedDate, setSelectedDate] = useState<string | null>(null);
  const year = chosenYear ?? yearOf(getLocalDateString());
  const loader = useFocusLoader(async () => {
    const [first, last] = [`${year}-01-01`, `${year}-12-31`].map(parseLocalDate);
    const days = await getDailyStatsRange(userId, first!, last!);
    return { days, grid: buildYearGrid(year, days) };
  }, [userId, year, revision]);
  const days = loader.data?.days ?? [];
  return {
    loader,
    selectedYear: year,
    setSelectedYear,
    availableYears: listYears(user?.createdAt, days[0]?.date),
    selectedDate,
    selectedCounts: days.find(({ date }) => date === selectedDate),
    openDayDetail: setSelectedDate,
    closeDayDetail: () => setSelectedDate(null),
  };
}
