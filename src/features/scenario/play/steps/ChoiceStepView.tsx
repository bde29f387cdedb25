/*
 * Asks a question with options and explains the outcome. The answer is not kept here:
 * OptionButtons reports it through play, and the stored result comes back to set the verdict and
 * its texts.
 */
import { View } from 'react-native';

import { Text } from '@/components/text';
import { Verdict } from '@/quiz';

import { OptionButtons } from './OptionButtons';
import type { StepPropsOf } from './stepProps';

export function ChoiceStepView({ step, play, styles, theme }: StepPropsOf<'choice'>) {
  const result = play.stepResults[step.id];
  // Null means not answered yet and has to stay distinct from false, because both select the
  // incorrect texts below.
  const isCorrect = result && 'correct' in result ? result.correct : null;
  const { correct, correctTranslation, incorrect, incorrectTranslation } = step.feedback;
  return (
    <View style={styles.question}>
      <Text style={styles.prompt}>{step.prompt}</Text>
      <Text style={styles.small}>{step.promptTranslation}</Text>
      <OptionButtons step={step} play={play} theme={theme} onSelect={play.handleChoiceSelect} />
      <Verdict isCorrect={isCorrect} explanation={isCorrect ? correct : incorrect}>
        <Text style={styles.small}>{isCorrect ? correctTranslation : incorrectTranslation}</Text>
      </Verdict>
    </View>
  );
}
