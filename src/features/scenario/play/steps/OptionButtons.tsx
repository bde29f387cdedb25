/*
 * Draws the options for both choice and listening steps. The stored result decides how the rows
 * are marked and locked, and a tap is passed to whichever handler the parent gave.
 */
import { View } from 'react-native';

import { createStyles, getOptionMark, OptionRow } from '@/quiz';

import type { ScenarioOption } from '../../data';
import type { StepProps } from './stepProps';

/**
 * Asks only for the fields the two kinds of question share, so either step fits.
 */
interface OptionButtonsProps extends Pick<
  StepProps<{ id: string; options: readonly ScenarioOption[]; correctOptionId: string }>,
  'step' | 'play' | 'theme'
> {
  onSelect(stepId: string, selectedOptionId: string, correctOptionId: string): void;
}

/** The first one tapped is the answer. */
export function OptionButtons({ step, play, theme, onSelect }: OptionButtonsProps) {
  const styles = createStyles(theme);
  const result = play.stepResults[step.id];
  // Null until there is an answer; from then on every row is locked, which keeps the first answer.
  const chosen = result && 'selectedOptionId' in result ? result.selectedOptionId : null;
  return (
    <View style={LIST}>
      {step.options.map(({ id, text }) => (
        <OptionRow
          key={id}
          text={text}
          mark={getOptionMark(id, chosen, step.correctOptionId, chosen !== null)}
          isLocked={chosen !== null}
          onPress={() => onSelect(step.id, id, step.correctOptionId)}
          styles={styles}
          theme={theme}
        />
      ))}
    </View>
  );
}

const LIST = { gap: 10 };
