/*
 * Shows the score and the counts of a finished practice run, with buttons to try again or to
 * leave. It holds no state: the result comes ready made, and both buttons call handlers of the
 * caller.
 */
import { View } from 'react-native';

import { Button } from '@/components/Button';
import { RunEnd } from '@/components/RunEnd';
import { Screen } from '@/components/Screen';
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
  // The score goes to getPercentColor as it is, so it has to be a percentage. A perfect run is one
  // without wrong answers, whatever its score.
  return (
    <Screen
      scrolls
      contentStyle={styles.page}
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
      <RunEnd
        title={t('learn.practiceResult')}
        figure={String(result.score)}
        figureColor={getPercentColor(result.score, theme.colors)}
        detail={t('learn.score')}
        isPerfect={result.incorrectCount === 0}
      />
      <ResultCounts result={result} isUnsaved={isUnsaved} />
    </Screen>
  );
}
