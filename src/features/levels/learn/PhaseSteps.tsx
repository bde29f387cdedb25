import { View } from 'react-native';

import { Text } from '@/components/text';
import { useI18n } from '@/i18n';

import type { LearnStyles } from './styles';

const STEPS = [
  'levelLearn.phaseRecognition',
  'levelLearn.phaseUnderstanding',
  'levelLearn.phaseApplication',
] as const;

/** The three parts of a run; `step` is the one under way. */
export function PhaseSteps({ step, styles }: { step: number; styles: LearnStyles }) {
  const { t } = useI18n();
  return (
    <View style={styles.steps}>
      {STEPS.map((label, place) => (
        <View key={label} style={styles.step}>
          <View style={[styles.dot, place <= step && styles.activeDot]} />
          <Text style={[styles.stepLabel, place <= step && styles.activeStepLabel]}>
            {t(label)}
          </Text>
        </View>
      ))}
    </View>
  );
}
