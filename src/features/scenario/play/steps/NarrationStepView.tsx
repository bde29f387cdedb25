/*
 * Shows narration that is itself the switch for its translation.
 */
import { Tappable } from '@/components/Tappable';
import { Text } from '@/components/text';

import type { StepPropsOf } from './stepProps';

export function NarrationStepView({ step, play, styles }: StepPropsOf<'narration'>) {
  // A step that was never toggled has no entry, and `!!` turns that into a plain false for
  // aria-expanded.
  const isTranslated = !!play.showTranslation[step.id];
  return (
    <Tappable
      aria-expanded={isTranslated}
      onPress={() => play.toggleTranslation(step.id)}
      style={styles.narration}
    >
      <Text style={styles.narrationText}>{step.text}</Text>
      {isTranslated ? <Text style={styles.small}>{step.translation}</Text> : null}
    </Tappable>
  );
}
