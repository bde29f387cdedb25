/*
 * Draws a run in progress: a bar with the close button, the clock and the count, then the progress
 * and the current question. The run's store drives it, and a chosen option goes straight back to
 * the run, which moves on by itself.
 */
import { View } from 'react-native';
import { useStore } from 'zustand';

import { HeaderButton } from '@/components/HeaderButton';
import { Screen } from '@/components/Screen';
import { Text } from '@/components/text';
import { formatClock } from '@/formatClock';
import { useI18n } from '@/i18n';
import { ProgressBar } from '@/quiz';

import type { ExamRun } from './createExamRun';
import { ExamQuestionView } from './ExamQuestionView';
import type { ExamStyles } from './styles';

interface ExamRunViewProps {
  run: ExamRun;
  onQuit(): void;
  onBack(): void;
  styles: ExamStyles;
}

export function ExamRunView({ run, onQuit, onBack, styles }: ExamRunViewProps) {
  const { t } = useI18n();
  // This subscribes to the whole state, so the view is drawn again on each tick of the clock as
  // well as after an answer.
  const { currentIndex, selectedOption, timeElapsed } = useStore(run.store);
  // The index starts at 0, so the first of 20 questions shows 1/20. The run ends instead of
  // stepping past the last question, so the lookup below finds one.
  const { questions } = run;
  return (
    <Screen onBack={onBack}>
      <View style={styles.top}>
        <View style={styles.side}>
          <HeaderButton icon="close" label={t('common.close')} onPress={onQuit} />
        </View>
        <Text style={styles.clock}>{formatClock(timeElapsed)}</Text>
        <Text style={styles.count}>{`${currentIndex + 1}/${questions.length}`}</Text>
      </View>
      <View style={styles.run}>
        <ProgressBar progress={(currentIndex + 1) / questions.length} height={4} />
        <ExamQuestionView
          key={currentIndex}
          question={questions[currentIndex]!}
          selectedOption={selectedOption}
          onSelect={run.answer}
          styles={styles}
        />
      </View>
    </Screen>
  );
}
