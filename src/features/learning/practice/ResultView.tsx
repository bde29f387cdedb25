import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/Button';
import { Screen } from '@/components/Screen';
import { Text } from '@/components/text';
import type { LocalWord } from '@/database';
import { useI18n } from '@/i18n';
import { type Theme, useTheme } from '@/theme';

import type { PracticeResult } from './usePractice';

type ListedWord = Pick<LocalWord, 'id' | 'word' | 'meaningCn'>;

interface ResultViewProps {
  practiceResult: PracticeResult;
  masteredWords: readonly ListedWord[];
  wrongWords: readonly ListedWord[];
  onRetry(): void;
  onBack(): void;
}

/** How a review went, and which words come again. */
export function ResultView({ practiceResult, onRetry, onBack, ...words }: ResultViewProps) {
  const { t } = useI18n();
  const { theme } = useTheme();
  const styles = createStyles(theme);
  const { correctCount: correct, totalCount: total } = practiceResult;
  const { success, error } = theme.colors;
  const sections = [
    { title: 'wordPractice.masteredSection', color: success, list: words.masteredWords },
    { title: 'wordPractice.wrongSection', color: error, list: words.wrongWords },
  ] as const;
  return (
    <Screen
      title={t('wordPractice.resultTitle')}
      onBack={onBack}
      scrolls
      contentStyle={styles.page}
      footer={
        <View style={styles.buttons}>
          <Button
            look="secondary"
            label={t('wordPractice.retry')}
            onPress={onRetry}
            style={styles.button}
          />
          <Button label={t('wordPractice.back')} onPress={onBack} style={styles.button} />
        </View>
      }
    >
      <Text style={styles.emoji}>💪</Text>
      <Text style={styles.title} role="heading">{`${t('wordPractice.resultTitle')}!`}</Text>
      <Text style={styles.rate}>{`${total > 0 ? Math.round((correct / total) * 100) : 0}%`}</Text>
      <Text style={styles.detail}>{t('wordPractice.correctDetail', { correct, total })}</Text>
      {sections.map(({ title, color, list }) =>
        list.length > 0 ? (
          <View key={title} style={[styles.section, { backgroundColor: `${color}08` }]}>
            <Text style={[styles.sectionTitle, { color }]}>{t(title, { count: list.length })}</Text>
            {list.map(({ id, word, meaningCn }) => (
              <Text key={id} style={styles.word}>
                {word}
                <Text style={styles.meaning}>{`  ${meaningCn}`}</Text>
              </Text>
            ))}
          </View>
        ) : null,
      )}
    </Screen>
  );
}

const createStyles = ({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    page: { alignItems: 'center', gap: spacing.sm },
    emoji: { fontSize: 64, lineHeight: 80 },
    title: { ...typography.textStyles.h2, color: colors.text.primary },
    rate: {
      fontSize: typography.fontSize['3xl'],
      lineHeight: typography.fontSize['3xl'] * typography.lineHeight.snug,
      fontWeight: typography.fontWeight.bold,
      color: colors.primary,
    },
    detail: { ...typography.textStyles.body, color: colors.text.secondary },
    section: {
      alignSelf: 'stretch',
      gap: spacing.sm,
      marginTop: spacing.sm,
      padding: spacing.md,
      borderRadius: spacing.borderRadius.md,
    },
    sectionTitle: {
      ...typography.textStyles.body,
      fontWeight: typography.fontWeight.semibold,
    },
    word: { ...typography.textStyles.body, color: colors.text.primary },
    meaning: { ...typography.textStyles.caption, color: colors.text.secondary },
    buttons: { flexDirection: 'row', gap: spacing.spacing[3] },
    button: { flex: 1 },
  });
