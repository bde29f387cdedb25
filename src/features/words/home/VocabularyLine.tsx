import { StyleSheet, View } from 'react-native';

import { ListRow, RowPanel } from '@/components/ListRow';
import { Tappable } from '@/components/Tappable';
import { Text } from '@/components/text';
import type { VocabTestRecord } from '@/database';
import { useI18n } from '@/i18n';
import { perTheme, useTheme } from '@/theme';

interface VocabularyLineProps {
  vocabularyTest: VocabTestRecord | null;
  onPress(): void;
}

/** The learner's tested vocabulary size, or an invitation to find it out. */
export function VocabularyLine({ vocabularyTest, onPress }: VocabularyLineProps) {
  const { t } = useI18n();
  if (vocabularyTest) return <Result test={vocabularyTest} onPress={onPress} />;
  return (
    <RowPanel>
      <ListRow
        icon="bar-chart"
        title={t('words.vocabCard.testTitle')}
        text={t('words.vocabCard.testDesc')}
        value={t('words.vocabCard.startTest')}
        onPress={onPress}
      />
    </RowPanel>
  );
}

function Result({ test, onPress }: { test: VocabTestRecord; onPress(): void }) {
  const { t } = useI18n();
  const styles = createStyles(useTheme().theme);
  const { estimatedVocabulary, confidenceLower, confidenceUpper } = test;
  // A result from the server may lack a number.
  const hasInterval = confidenceLower != null && confidenceUpper != null;
  const level = [test.level, test.levelDescription].filter(Boolean).join(' ');
  return (
    <Tappable onPress={onPress} style={styles.line}>
      <View style={styles.row}>
        <View style={styles.row}>
          <Text style={styles.title}>{t('words.vocabCard.myVocabulary')}</Text>
          {level ? <Text style={styles.level}>{level}</Text> : null}
        </View>
        <Text style={styles.unit}>
          {`${t('words.vocabCard.approx')} `}
          <Text style={styles.size}>{estimatedVocabulary?.toLocaleString()}</Text>
          {` ${t('words.vocabCard.wordsUnit')}`}
        </Text>
      </View>
      {hasInterval ? (
        <Text style={styles.interval}>
          {`${t('words.vocabCard.confidenceInterval')} ${confidenceLower.toLocaleString()} ~ ${confidenceUpper.toLocaleString()}`}
        </Text>
      ) : null}
    </Tappable>
  );
}

const createStyles = perTheme(({ colors, spacing, typography }) =>
  StyleSheet.create({
    line: {
      justifyContent: 'center',
      minHeight: 56,
      paddingVertical: spacing.sm,
      paddingHorizontal: spacing.md,
      borderRadius: spacing.borderRadius.lg,
      backgroundColor: colors.surface,
    },
    // With large letters the figure goes below the title.
    row: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      alignItems: 'center',
      justifyContent: 'space-between',
      columnGap: spacing.sm,
    },
    title: {
      fontSize: typography.fontSize.base,
      fontWeight: typography.fontWeight.semibold,
      color: colors.text.primary,
    },
    level: {
      ...typography.textStyles.small,
      overflow: 'hidden',
      paddingHorizontal: spacing.sm,
      paddingVertical: 2,
      borderRadius: spacing.borderRadius.full,
      backgroundColor: colors.tint,
      color: colors.primary,
    },
    interval: { ...typography.textStyles.small, color: colors.text.secondary },
    unit: { ...typography.textStyles.caption, color: colors.text.secondary },
    size: {
      fontSize: typography.fontSize.xl,
      fontWeight: typography.fontWeight.bold,
      fontVariant: ['tabular-nums'],
      color: colors.text.primary,
    },
  }),
);
