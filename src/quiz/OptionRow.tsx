import { type TextStyle, View } from 'react-native';

import { Icon, type IconName } from '@/components/icons/Icon';
import { Tappable } from '@/components/Tappable';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import type { Theme } from '@/theme';

import type { QuestionStyles } from './questionStyles';

/** "passed" is an option that was neither chosen nor right. */
export type OptionMark = 'selected' | 'correct' | 'incorrect' | 'passed';

type Look = 'Selected' | 'Correct' | 'Incorrect' | 'Passed';

/** Looks that a table leaves out stay as before the answer. */
export type OptionStyles = Pick<QuestionStyles, 'optionButton' | 'optionText'> &
  Partial<
    Record<
      `option${Look}` | `option${Look}Text` | 'optionLetter' | 'optionLetterText' | 'optionIcon',
      TextStyle
    >
  >;

interface OptionRowProps {
  text: string;
  /** Stands before the text. */
  letter?: string;
  mark?: OptionMark;
  wrongIcon?: IconName;
  isLocked: boolean;
  onPress(): void;
  styles: OptionStyles;
  theme: Theme;
}

/** One answer to choose; once the question is answered it shows whether it was right. */
export function OptionRow({
  text,
  letter,
  mark,
  wrongIcon = 'cancel',
  isLocked,
  onPress,
  styles,
  theme,
}: OptionRowProps) {
  const { t } = useI18n();
  const { success, error } = theme.colors;
  const verdict =
    mark === 'correct'
      ? { icon: 'check-circle' as const, color: success, name: t('exercise.correct') }
      : mark === 'incorrect'
        ? { icon: wrongIcon, color: error, name: t('exercise.incorrect') }
        : null;
  const look = mark && LOOKS[mark];
  return (
    <Tappable
      aria-label={[letter, text, verdict?.name].filter(Boolean).join(', ')}
      disabled={isLocked}
      onPress={onPress}
      style={[styles.optionButton, look && styles[`option${look}`]]}
    >
      {letter ? (
        <View style={styles.optionLetter}>
          <Text style={[styles.optionLetterText, verdict && { color: verdict.color }]}>
            {letter}
          </Text>
        </View>
      ) : null}
      <Text
        style={[styles.optionText, look && styles[`option${look}Text`]]}
        numberOfLines={letter ? 2 : undefined}
      >
        {text}
      </Text>
      {verdict ? (
        <Icon name={verdict.icon} size={20} color={verdict.color} style={styles.optionIcon} />
      ) : null}
    </Tappable>
  );
}

const LOOKS: Record<OptionMark, Look> = {
  selected: 'Selected',
  correct: 'Correct',
  incorrect: 'Incorrect',
  passed: 'Passed',
};

/** "A" for the first option, at place 0. */
export const letterOf = (place: number): string => String.fromCharCode('A'.charCodeAt(0) + place);

/** How an option is marked; all options of a question are different. */
export function getOptionMark(
  option: string,
  chosen: string | null,
  answer: string,
  isAnswered: boolean,
): OptionMark | undefined {
  if (!isAnswered) return option === chosen ? 'selected' : undefined;
  if (option === answer) return 'correct';
  return option === chosen ? 'incorrect' : 'passed';
}
