import { View } from 'react-native';

import { Button } from '@/components/Button';
import { Screen } from '@/components/Screen';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import { getPercentColor, useTheme } from '@/theme';

import type { GrammarPracticeResult } from '../run/result';
import { ResultCounts } from '../run/ResultCounts';
import { createStyles } from '../run/resultStyles';

interface PracticeResultProps {
  result: GrammarPracticeResult;
  isUnsaved: boolean;
  onRetry(): void;
  onDone(): void;
}

export function PracticeResult({ result, isUnsaved, onRetry, onDone }: PracticeResultProps) {
  const { t } = useI18n();
  const { theme } = useTheme();
  const styles = createStyles(theme);
  const color = getPercentColor(result.score, theme.colors);
  return (
    <Screen
      footer={
        <View style={styles.buttons}>
          <Button
            label={t('learn.retry')}
            look="secondary"
            style={styles.button}
            onPress={onRetry}
          />
          <Button label={t('learn.backToGrammar')} style={styles.button} onPress={onDone} />
        </View>
      }
    >
      <View style={styles.column}>
        <View style={[styles.ring, { borderColor: color }]}>
          <Text style={[styles.ringScore, { color }]}>{result.score}</Text>
          <Text style={styles.label}>{t('learn.score')}</Text>
        </View>
        <Text style={styles.title} role="heading">
          {t('learn.practiceResult')}
        </Text>
        <ResultCounts result={result} isUnsaved={isUnsaved} styles={styles} />
      </View>
    </Screen>
  );
}
