/*
 * Shows the end of a reading run: a heading, a card with the results, and two buttons that hand
 * control back to the caller. The values arrive finished as props and are only turned into text
 * here; no state is kept. The rows are first gathered in a list and then drawn in one loop, so a
 * row is left out by not entering it in the list.
 */
import { ScrollView, View } from 'react-native';

import { Button } from '@/components/Button';
import { RunEnd } from '@/components/RunEnd';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import type { Theme } from '@/theme';

import type { ReadingStyles } from './styles';

const GOOD_SCORE = 80;

interface CompletionStepProps {
  /** In percent; none where no questions were answered. */
  quizScore: number | undefined;
  /** In seconds. */
  readTime: number;
  vocabCount: number;
  onGoHome(): void;
  onGoArticles(): void;
  styles: ReadingStyles;
  theme: Theme;
}

export function CompletionStep({
  quizScore,
  readTime,
  vocabCount,
  onGoHome,
  onGoArticles,
  styles,
  theme,
}: CompletionStepProps) {
  const { t } = useI18n();
  const { success, warning } = theme.colors;
  // The check for undefined lets a score of 0 count as a real result: 0 and 79 take the warning
  // colour, 80 the success colour.
  const isGood = quizScore !== undefined && quizScore >= GOOD_SCORE;
  // At least one minute is shown: 20 seconds round to 0 and become 1, while 90 seconds round to 2.
  const minutes = Math.max(1, Math.round(readTime / 60));
  // The labels serve as list keys below, so no two rows may share one.
  const rows = [
    {
      label: t('intensiveReading.readingTime'),
      value: `${minutes} ${t('intensiveReading.minutes')}`,
    },
    ...(quizScore === undefined
      ? []
      : [
          {
            label: t('intensiveReading.quizScore'),
            value: `${quizScore}%`,
            color: isGood ? success : warning,
          },
        ]),
    {
      label: t('intensiveReading.newVocab'),
      value: `${vocabCount} ${t('intensiveReading.words')}`,
    },
  ];
  return (
    <ScrollView contentContainerStyle={styles.summary}>
      <RunEnd
        title={t('intensiveReading.completed')}
        detail={t('intensiveReading.completedDesc')}
        isPerfect={quizScore === 100}
      />
      <View style={styles.summaryCard}>
        {rows.map(({ label, value, color }, place) => (
          <View key={label} style={[styles.summaryRow, place > 0 && styles.ruledRow]}>
            <Text style={styles.summaryLabel}>{label}</Text>
            <Text style={[styles.summaryValue, color ? { color } : null]}>{value}</Text>
          </View>
        ))}
      </View>
      <Button label={t('intensiveReading.backHome')} style={styles.wide} onPress={onGoHome} />
      <Button look="quiet" label={t('intensiveReading.moreArticles')} onPress={onGoArticles} />
    </ScrollView>
  );
}
