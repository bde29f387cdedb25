import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/Button';
import { RunEnd } from '@/components/RunEnd';
import { Screen } from '@/components/Screen';
import type { LocalWord } from '@/database';
import { useI18n } from '@/i18n';
import { perTheme, useTheme } from '@/theme';
import { WordPanel } from '@/wordViews/WordPanel';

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
export function ResultView({
  practiceResult,
  masteredWords,
  wrongWords,
  onRetry,
  onBack,
}: ResultViewProps) {
  const { t } = useI18n();
  const { theme } = useTheme();
  const styles = createStyles(theme);
  const { correctCount: correct, totalCount: total } = practiceResult;
  const { right, wrong } = theme.colors;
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
      <RunEnd
        title={`${t('wordPractice.resultTitle')}!`}
        figure={`${total > 0 ? Math.round((correct / total) * 100) : 0}%`}
        detail={t('wordPractice.correctDetail', { correct, total })}
        isPerfect={total > 0 && correct === total}
      />
      <WordPanel
        title={t('wordPractice.masteredSection', { count: masteredWords.length })}
        titleColor={right.text}
        words={masteredWords}
      />
      <WordPanel
        title={t('wordPractice.wrongSection', { count: wrongWords.length })}
        titleColor={wrong.text}
        words={wrongWords}
      />
    </Screen>
  );
}

const createStyles = perTheme(({ spacing }) =>
  StyleSheet.create({
    page: { paddingTop: 0, gap: spacing.lg },
    buttons: { flexDirection: 'row', gap: spacing.spacing[3] },
    button: { flex: 1 },
  }),
);
