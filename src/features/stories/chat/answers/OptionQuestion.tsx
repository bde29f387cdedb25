/*
 * Lets the learner pick one option, check it, and see which was right. Choice and listening
 * questions share the same panel and differ only in the icon and the explanation passed to it. The
 * pick lives here until the button hands it to the practice; from then on answerStep locks the
 * rows and turns the marks into a verdict.
 */
import { useState } from 'react';
import { View } from 'react-native';

import type { StoryOption } from '@/api/stories';
import { Button } from '@/components/Button';
import { Icon, type IconName } from '@/components/icons/Icon';
import { Text } from '@/components/text';
import { createStyles as createQuestionStyles, OptionRow, type OptionMark } from '@/quiz';
import { useTheme } from '@/theme';

import type { QuestionOf } from '../storyItems';
import type { PanelProps } from './panelProps';
import { createStyles } from './styles';

/** An answer to choose. */
export const ChoiceQuestion = (props: PanelProps<QuestionOf<'choice'>>) => (
  <OptionQuestion explanation={props.question.explanation} {...props} />
);

/** The same about what was just heard. */
export const ListeningQuestion = (props: PanelProps<QuestionOf<'listening'>>) => (
  <OptionQuestion icon="headset" {...props} />
);

interface OptionQuestionProps extends PanelProps<QuestionOf<'choice' | 'listening'>> {
  icon?: IconName;
  /** Shown once there is an answer. */
  explanation?: string;
}

function OptionQuestion({
  question,
  answerStep,
  practice,
  icon,
  explanation,
}: OptionQuestionProps) {
  // The option object itself is kept, not its text, so two options with equal text are still told
  // apart.
  const [chosen, setChosen] = useState<StoryOption | null>(null);
  const { theme } = useTheme();
  const styles = createStyles(theme);
  const optionStyles = createQuestionStyles(theme);
  // Any step other than open counts as answered, which locks the rows at once.
  const isAnswered = answerStep !== 'open';
  // With Mia correct and Zoe chosen, Zoe is first 'selected' and the others have no mark. After
  // the check Mia is 'correct', Zoe 'incorrect' and a third option 'passed'.
  const markOf = (option: StoryOption): OptionMark | undefined => {
    if (!isAnswered) return option === chosen ? 'selected' : undefined;
    // This comes before the test for the chosen one, so the right option is marked as correct
    // whether it was picked or not.
    if (option.correct) return 'correct';
    return option === chosen ? 'incorrect' : 'passed';
  };
  return (
    <View style={styles.panel}>
      <View style={styles.prompt}>
        {icon ? <Icon name={icon} size={22} color={theme.colors.primary} /> : null}
        <Text style={styles.promptText}>{question.prompt}</Text>
      </View>
      {question.options.map((option, i) => (
        <OptionRow
          key={i}
          text={option.text}
          mark={markOf(option)}
          isLocked={isAnswered}
          onPress={() => setChosen(option)}
          styles={optionStyles}
          theme={theme}
        />
      ))}
      <View style={styles.last}>
        {isAnswered ? (
          explanation && <Text style={styles.explanation}>{explanation}</Text>
        ) : (
          <Button
            label="Check"
            isDisabled={!chosen}
            onPress={() => chosen && practice.handleOptionSubmit(question, chosen)}
          />
        )}
      </View>
    </View>
  );
}
