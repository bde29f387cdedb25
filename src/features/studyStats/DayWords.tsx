/*
 * Lists the words learned and mastered on one day. The counts decide which of the two queries run,
 * the loader holds both results, and LoaderView passes them to the function that draws the lists.
 * An effect starts the loading, since the loader is driven here through its reload function.
 */
import { useEffect } from 'react';
import { View } from 'react-native';

import type { DailyCounts } from '@/api';
import { useDataLoader } from '@/components/loaders/useDataLoader';
import { LoaderView } from '@/components/states/LoaderView';
import { Text } from '@/components/text';
import type { LocalWord } from '@/database';
import { getLearningWordsByDate } from '@/database/statistics';
import { type PlainTextKey, useI18n } from '@/i18n';
import { parseLocalDate } from '@/localDate';
import { createLog } from '@/log';
import { useUserStore } from '@/session';

import type { StudyStatsStyles } from './styles';

const log = createLog('StudyStats');

interface DayWordsProps {
  date: string;
  counts: DailyCounts | undefined;
  styles: StudyStatsStyles;
}

/** The rest is a number. */
const SHOWN = 16;

export function DayWords({ date, counts, styles }: DayWordsProps) {
  const { t } = useI18n();
  const userId = useUserStore((state) => state.userId);
  // A count of zero or undefined gives an empty list without a query. The dependencies are the two
  // numbers, not the counts object, so a new object with equal numbers changes nothing.
  const loader = useDataLoader(async () => {
    const day = parseLocalDate(date);
    // Only what is known to be there is worth a question to the server.
    const load = (kind: 'word_learned' | 'word_mastered', count: number | undefined) =>
      count ? getLearningWordsByDate(userId, day, kind) : [];
    try {
      // Both queries run side by side; if either fails, neither list is returned.
      const [learned, mastered] = await Promise.all([
        load('word_learned', counts?.learnedCount),
        load('word_mastered', counts?.masteredCount),
      ]);
      return { learned, mastered };
    } catch (error) {
      log.error('Load day detail failed:', error);
      // Thrown on so that the loader learns of the failure; the catch serves only the log.
      throw error;
    }
  }, [userId, date, counts?.learnedCount, counts?.masteredCount]);
  const { reload } = loader;
  // The void makes the effect return undefined, because React would take any other result for a
  // cleanup function.
  useEffect(() => void reload(), [reload]);

  // With 20 words it draws 16 chips and a last one reading "+4 ...".
  const list = (title: PlainTextKey, words: readonly LocalWord[]) => (
    <View style={styles.words}>
      <Text style={styles.wordsTitle} role="heading">
        {t(title)}
      </Text>
      {words.length === 0 ? (
        <Text style={styles.text}>{t('studyStats.noRecords')}</Text>
      ) : (
        <View style={styles.chips}>
          {words.slice(0, SHOWN).map(({ id, word }) => (
            <Text key={id} style={styles.word}>
              {word}
            </Text>
          ))}
          {words.length > SHOWN ? (
            <Text style={styles.word}>{`+${words.length - SHOWN} ...`}</Text>
          ) : null}
        </View>
      )}
    </View>
  );
  return (
    <LoaderView loader={loader} empty={null}>
      {({ learned, mastered }) => (
        <>
          <Text style={styles.text}>
            {t('studyStats.detailSubtitle', { learned: learned.length, mastered: mastered.length })}
          </Text>
          {list('studyStats.newWords', learned)}
          {list('studyStats.masteredWords', mastered)}
        </>
      )}
    </LoaderView>
  );
}
