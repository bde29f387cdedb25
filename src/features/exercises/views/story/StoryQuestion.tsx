/*
 * Draws one question of a story and judges the option that is pressed. It holds no state: the
 * choice comes in as chosen and goes out through onChoose, and useStory keeps it. Once chosen is
 * set, the rows are locked, the marks appear and an explanation is shown for those kinds of
 * question that have one.
 */
import { View } from 'react-native';

import { Text } from '@/components/text';
import { getOptionMark, OptionRow } from '@/quiz';
import type { Theme } from '@/theme';

import type { StoryExerciseElement } from '../../bank/exerciseOnlyTypes';
import type { ExerciseStyles } from '../../exerciseStyles';
import { createStyles } from './styles';
import { getChoices } from './useStory';

interface StoryQuestionProps {
  element: StoryExerciseElement;
  chosen: string | null;
  /**
   * The verdict is reached here, by comparing the option with the answer of getChoices.
   */
  onChoose(option: string, isRight: boolean): void;
  styles: ExerciseStyles;
  theme: Theme;
}

/** A question inside a story; its first answer stays. */
export function StoryQuestion({ element, chosen, onChoose, styles, theme }: StoryQuestionProps) {
  const own = createStyles(theme);
  // The options also serve as React keys, so they must differ within a question.
  const { options, answer } = getChoices(element);
  const isAnswered = chosen !== null;
  const { primary, right, wrong } = theme.colors;
  // Colours the bar at the left edge: primary while open, then right or wrong.
  const color = !isAnswered ? primary : chosen === answer ? right.line : wrong.line;
  const isJudgement = element.exerciseType === 'true_false';
  return (
    <View style={[own.question, { borderLeftColor: color }]}>
      <Text style={own.questionText}>{element.question}</Text>
      <View style={isJudgement ? own.judgements : own.options}>
        {options.map((option) => (
          <View key={option} style={isJudgement && own.judgement}>
            <OptionRow
              text={option}
              mark={getOptionMark(option, chosen, answer, isAnswered)}
              isLocked={isAnswered}
              onPress={() => onChoose(option, option === answer)}
              styles={styles}
              theme={theme}
            />
          </View>
        ))}
      </View>
      {isAnswered && 'explanation' in element ? (
        <Text style={own.translation}>{element.explanation}</Text>
      ) : null}
    </View>
  );
}
