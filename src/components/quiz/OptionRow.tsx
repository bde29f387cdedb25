/*
 * Draws one answer of a choice question and decides how it is marked. `getOptionMark` turns the
 * state of the question into a mark, and `OptionRow` looks that mark up in two tables, one for the
 * style of the row and one for the verdict with its icon, colour and spoken name.
 */
import { Pressable } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import type { Theme } from '@/theme';

import type { QuestionStyles } from './questionStyles';

export type OptionMark = 'selected' | 'correct' | 'incorrect';

interface OptionRowProps {
  text: string;
  mark?: OptionMark;
  isLocked: boolean;
  onPress(): void;
  styles: QuestionStyles;
  theme: Theme;
}

/** One answer to choose; once the question is answered it shows whether it was right. */
export function OptionRow({ text, mark, isLocked, onPress, styles, theme }: OptionRowProps) {
  const { t } = useI18n();
  // Before the answer is known a row can only be "selected", which has no verdict and so no icon.
  const verdict = mark && mark !== 'selected' ? VERDICTS[mark] : null;
  return (
    <Pressable
      role="button"
      aria-label={verdict ? `${text}, ${t(verdict.name)}` : text}
      disabled={isLocked}
      onPress={onPress}
      style={({ pressed }) => [
        styles.optionButton,
        mark && styles[LOOKS[mark]],
        pressed && PRESSED,
      ]}
    >
      <Text style={styles.optionText}>{text}</Text>
      {verdict ? (
        <Icon
          name={verdict.icon}
          size={20}
          color={theme.colors[verdict.color]}
          style={styles.optionIcon}
        />
      ) : null}
    </Pressable>
  );
}

/** How an option is marked once `answer` is known to be right. */
export function getOptionMark(
  option: string,
  chosen: string | null,
  answer: string,
  isAnswered: boolean,
): OptionMark | undefined {
  // With answer "a" and choice "b", an answered question gives "a" correct, "b" incorrect and "c"
  // no mark; before that only "b" is marked, as selected.
  if (!isAnswered) return option === chosen ? 'selected' : undefined;
  if (option === answer) return 'correct';
  return option === chosen ? 'incorrect' : undefined;
}

const PRESSED = { opacity: 0.7 };
const LOOKS = {
  selected: 'optionSelected',
  correct: 'optionCorrect',
  incorrect: 'optionIncorrect',
} as const;
/**
 * `name` is a translation key, read out after the option's text.
 */
const VERDICTS = {
  correct: { icon: 'check-circle', color: 'success', name: 'exercise.correct' },
  incorrect: { icon: 'cancel', color: 'error', name: 'exercise.incorrect' },
} as const;
