/*
 * Shows the outcome of a finished lesson: score, stars and counts, with three ways on in the
 * footer. Each button only calls the handler given by the caller, so what restarting, practising
 * and leaving mean is decided there.
 */
import { View } from 'react-native';

import { Button } from '@/components/Button';
import { RunEnd } from '@/components/RunEnd';
import { Screen } from '@/components/Screen';
import { Stars } from '@/components/Stars';
import { useI18n } from '@/i18n';
import { useTheme } from '@/theme';

import { createStyles } from '../run/resultStyles';
import type { GrammarLessonResult } from '../run/result';
import { ResultCounts } from '../run/ResultCounts';

interface ResultViewProps {
  result: GrammarLessonResult;
  /**
   * Also true when the point has no id, in which case no report is sent; it goes on to
   * ResultCounts as it is.
   */
  isUnsaved: boolean;
  onRetry(): void;
  onPractice(): void;
  onDone(): void;
}

/** The end of a lesson. */
export function ResultView({ result, isUnsaved, onRetry, onPractice, onDone }: ResultViewProps) {
  const { t } = useI18n();
  const { theme } = useTheme();
  const styles = createStyles(theme);
  // Perfection is read from the wrong answers and not from the score, so a single wrong answer
  // denies it whatever the figure says.
  return (
    <Screen
      scrolls
      contentStyle={styles.page}
      footer={
        <View style={styles.footer}>
          <Button
            label={t('learn.grammarPractice')}
            look="quiet"
            icon="quiz"
            onPress={onPractice}
          />
          <View style={styles.buttons}>
            <Button
              label={t('learn.restartLesson')}
              look="secondary"
              style={styles.button}
              onPress={onRetry}
            />
            <Button label={t('learn.backToGrammar')} style={styles.button} onPress={onDone} />
          </View>
        </View>
      }
    >
      <RunEnd
        title={t('learn.lessonComplete')}
        figure={String(result.score)}
        detail={t('learn.score')}
        isPerfect={result.incorrectCount === 0}
      >
        <Stars rating={result.starRating} size={36} theme={theme} />
      </RunEnd>
      <ResultCounts result={result} isUnsaved={isUnsaved} />
    </Screen>
  );
}
