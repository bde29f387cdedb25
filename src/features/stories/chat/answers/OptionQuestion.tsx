import { useState } from 'react';
import { View } from 'react-native';

import type { StoryOption } from '@/api/stories';
import { Button } from '@/components/Button';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text';
import { createStyles as createQuestionStyles, OptionRow, type OptionMark } from '@/quiz';
import { useTheme } from '@/theme';

import type { QuestionOf } from '../storyItems';
import type { PanelProps } from './panelProps';
import { createStyles } from './styles';

/** An answer to choose, about what was read or about what was heard. */
export function OptionQuestion({
  question,
  answerStep,
  practice,
}: PanelProps<QuestionOf<'choice' | 'listening'>>) {
  const [chosen, setChosen] = useState<StoryOption | null>(null);
  const { theme } = useTheme();
  const styles = createStyles(theme);
  const optionStyles = createQuestionStyles(theme);
  const isAnswered = answerStep !== 'open';
  const markOf = (option: StoryOption): OptionMark | undefined => {
    if (!isAnswered) return option === chosen ? 'selected' : undefined;
    if (option.correct) return 'correct';
    return option === chosen ? 'incorrect' : 'passed';
  };
  return (
    <View style={styles.panel}>
      <View style={styles.prompt}>
        {question.question_type === 'listening' ? (
          <Icon name="headset" size={22} color={theme.colors.primary} />
        ) : null}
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
          'explanation' in question && (
            <Text style={styles.explanation}>{question.explanation}</Text>
          )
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
