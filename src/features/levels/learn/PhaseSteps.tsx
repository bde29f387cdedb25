import { View } from 'react-native';

import { ProgressBar } from '@/quiz';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';

import type { LearnStyles } from './styles';

const STEPS = [
  'levelLearn.phaseRecognition',
  'levelLearn.phaseUnderstanding',
  'levelLearn.phaseApplication',
] as const;

interface PhaseStepsProps {
  /** The part under way. */
  step: number;
  /** How far it has come, 0 to 1. */
  progress: number;
  /** The same in words. */
  count: string;
  styles: LearnStyles;
}

/** The three parts of a run as one bar. */
export function PhaseSteps({ step, progress, count, styles }: PhaseStepsProps) {
  const { t } = useI18n();
  return (
    <View style={styles.steps}>
      {STEPS.map((label, place) => (
        <View key={label} style={styles.step}>
          <ProgressBar progress={place === step ? progress : Number(place < step)} height={6} />
          <View style={styles.stepTexts}>
            <Text style={[styles.stepLabel, place === step && styles.activeStepLabel]}>
              {t(label)}
            </Text>
            {place === step ? <Text style={styles.count}>{count}</Text> : null}
          </View>
        </View>
      ))}
    </View>
  );
}
