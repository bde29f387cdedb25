import { type ReactNode, useState } from 'react';
import { View } from 'react-native';

import { getOptionMark, OptionRow } from '@/components/quiz';
import { Tappable } from '@/components/Tappable';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';

import { Explanation } from './Explanation';
import type { PracticeViewProps } from './types';

type ChoiceKind = 'fill_blank' | 'read_respond' | 'scene_choice' | 'collocation_choice';

interface ChoicePracticeProps extends PracticeViewProps<ChoiceKind> {
  /** Words side by side instead of a row for each. */
  asChips?: boolean;
  /** What is asked. */
  children: ReactNode;
}

/** Options below a prompt; the first one tapped is the answer. */
export function ChoicePractice({
  question,
  asChips = false,
  children,
  ...rest
}: ChoicePracticeProps) {
  const { isAnswered, isCorrect, onAnswer, styles, theme } = rest;
  const { t } = useI18n();
  const [chosen, setChosen] = useState<string | null>(null);
  const { options, answer, explanation } = question;
  const handleSelect = (option: string) => {
    setChosen(option);
    onAnswer(option === answer);
  };
  const Option = asChips ? Chip : OptionRow;
  return (
    <View style={styles.puzzleContainer}>
      {children}
      <View style={asChips ? styles.wordBankContainer : ROWS}>
        {options.map((option) => (
          <Option
            key={option}
            text={option}
            mark={getOptionMark(option, chosen, answer, isAnswered)}
            isLocked={isAnswered}
            onPress={() => handleSelect(option)}
            styles={styles}
            theme={theme}
          />
        ))}
      </View>
      {isAnswered && explanation ? (
        <Explanation
          isCorrect={isCorrect}
          verdict={
            isCorrect ? t('wordPractice.correct') : t('wordPractice.correctAnswer', { answer })
          }
          lines={[explanation]}
          styles={styles}
          theme={theme}
        />
      ) : null}
    </View>
  );
}

interface ChipProps {
  text: string;
  mark: ReturnType<typeof getOptionMark>;
  isLocked: boolean;
  onPress(): void;
  styles: PracticeViewProps['styles'];
}

function Chip({ text, mark, isLocked, onPress, styles }: ChipProps) {
  return (
    <Tappable
      disabled={isLocked}
      onPress={onPress}
      style={[styles.wordChip, mark && styles[CHIP_LOOKS[mark]]]}
    >
      <Text style={[styles.wordChipText, mark === 'selected' && styles.wordChipTextSelected]}>
        {text}
      </Text>
    </Tappable>
  );
}

const CHIP_LOOKS = {
  selected: 'wordChipSelected',
  correct: 'wordChipCorrect',
  incorrect: 'wordChipIncorrect',
  passed: 'wordChip',
} as const;
const ROWS = { gap: 10 };
