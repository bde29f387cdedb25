/*
 * Presents a finished test in three parts: the estimated size with its confidence interval, the
 * learner's band with the way to the next one, and the run's statistics. The size drives the first
 * two, since the level, its description and the next level are all looked up from it. The two
 * buttons at the end leave through the callbacks.
 */
import { ScrollView, View } from 'react-native';

import { Button } from '@/components/Button';
import { RunEnd } from '@/components/RunEnd';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import { type CATResult, formatDuration, getVocabularyLevelInfo } from '@/services/vocabularyTest';
import { useTheme } from '@/theme';

import { BandChart } from './BandChart';
import type { TestStyles } from './styles';

interface VocabTestResultProps {
  result: CATResult;
  onRetry(): void;
  onGoBack(): void;
  styles: TestStyles;
}

/** Above this the estimate says only "more than". */
const LARGEST_SIZE = 20000;

/**
 * The size is capped in the headline alone: 19,999 is printed as a number, while 20,000 and above
 * give the "more than" text. The interval, the next-level hint and the chart go on using the
 * uncapped figures.
 */
export function VocabTestResult({ result, onRetry, onGoBack, styles }: VocabTestResultProps) {
  const { colors } = useTheme().theme;
  const { t } = useI18n();
  const { estimatedVocabulary: size, confidenceInterval } = result;
  // `level` has to reach the chart unchanged, as it picks out the current bar. Without a
  // `nextLevel` the hint is left out; with one that requires 5000 and a size of 4200, the hint
  // says 800 words are missing.
  const { level, detail, nextLevel } = getVocabularyLevelInfo(size);
  // Pairs of value and label in display order. The label is also the React key, so the four labels
  // must differ. Accuracy is a fraction: 0.875 becomes 87.5, is rounded to 88 and shown as "88%".
  const stats = [
    [result.totalQuestions, t('vocabTest.statQuestions')],
    [result.totalCorrect, t('vocabTest.statKnown')],
    [`${Math.round(result.accuracy * 100)}%`, t('vocabTest.statAccuracy')],
    [formatDuration(result.testDuration), t('vocabTest.statDuration')],
  ];
  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.result}>
      <RunEnd
        title={t('vocabTest.yourVocabSize')}
        figure={size >= LARGEST_SIZE ? t('vocabTest.vocabMax') : size.toLocaleString()}
        detail={t('vocabTest.confidenceInterval', {
          lower: confidenceInterval.lower.toLocaleString(),
          upper: confidenceInterval.upper.toLocaleString(),
        })}
      />
      <View style={styles.card}>
        <Text style={styles.detail}>{detail}</Text>
        {nextLevel ? (
          <View style={styles.nextLevel}>
            <Icon name="trending-up" size={16} color={colors.warning} />
            <Text style={styles.nextLevelText}>
              {t('vocabTest.nextLevelHint1')}
              <Text style={styles.emphasis}>{(nextLevel.required - size).toLocaleString()}</Text>
              {t('vocabTest.nextLevelHint2')}
              <Text style={styles.emphasis}>{nextLevel.name}</Text>
            </Text>
          </View>
        ) : null}
        <BandChart size={size} level={level} styles={styles} />
      </View>
      <View style={styles.card}>
        <Text style={styles.statsTitle} role="heading">
          {t('vocabTest.statsTitle')}
        </Text>
        <View style={styles.stats}>
          {stats.map(([value, label]) => (
            <View key={label} style={styles.stat}>
              <Text style={styles.statValue} numberOfLines={1}>
                {value}
              </Text>
              <Text style={styles.statLabel} numberOfLines={1}>
                {label}
              </Text>
            </View>
          ))}
        </View>
      </View>
      <View style={styles.buttons}>
        <Button
          look="secondary"
          icon="refresh"
          label={t('vocabTest.retest')}
          onPress={onRetry}
          style={styles.button}
        />
        <Button label={t('vocabTest.done')} onPress={onGoBack} style={styles.button} />
      </View>
    </ScrollView>
  );
}
