/*
 * Offers two ways to enter one sentence and shows the one that is chosen. It keeps no state of its
 * own: the mode, the chosen words and the typed text live in the `input` object of the parent's
 * useSentenceInput, so changing mode swaps the control without losing either entry. Without a bank
 * of words the switch is hidden and the keyboard is what remains.
 */
import { View } from 'react-native';

import { Tappable } from '@/components/Tappable';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import type { Theme } from '@/theme';

import { AnswerInput } from '../AnswerInput';
import type { QuestionStyles } from '../questionStyles';
import type { SentenceInput } from './useSentenceInput';
import { WordBank } from './WordBank';

interface SentenceAnswerProps {
  input: SentenceInput;
  /**
   * Selects the texts: it becomes the middle part of the translation keys.
   */
  kind: 'dictation' | 'translation';
  isLocked: boolean;
  /**
   * Reaches the keyboard input alone; an answer from the word bank is submitted from outside this
   * component.
   */
  onDone(): void;
  styles: QuestionStyles;
  theme: Theme;
}

/**
 * Each mode with the last part of its label's key. With kind "dictation" the first becomes
 * `exercise.dictation.modeWordbank`, so a new mode needs a label under both kinds.
 */
const MODES = [
  ['wordbank', 'modeWordbank'],
  ['keyboard', 'modeKeyboard'],
] as const;

/** Where a sentence is answered: by word bank or keyboard, as the learner likes. */
export function SentenceAnswer({
  input,
  kind,
  isLocked,
  onDone,
  styles,
  theme,
}: SentenceAnswerProps) {
  const { t } = useI18n();
  return (
    <>
      {input.hasBank ? (
        <View style={styles.modeSwitch} role="tablist">
          {MODES.map(([mode, label]) => {
            const isActive = mode === input.mode;
            return (
              <Tappable
                key={mode}
                role="tab"
                aria-selected={isActive}
                onPress={() => input.switchTo(mode)}
                style={[styles.modeSwitchButton, isActive && styles.modeSwitchButtonActive]}
              >
                <Text style={[styles.modeSwitchText, isActive && styles.modeSwitchTextActive]}>
                  {t(`exercise.${kind}.${label}`)}
                </Text>
              </Tappable>
            );
          })}
        </View>
      ) : null}
      {input.mode === 'wordbank' ? (
        <WordBank
          input={input}
          placeholder={t(`exercise.${kind}.placeholder`)}
          isLocked={isLocked}
          styles={styles}
          theme={theme}
        />
      ) : (
        <AnswerInput
          value={input.typed}
          placeholder={t(`exercise.${kind}.keyboardPlaceholder`)}
          isLocked={isLocked}
          isTall
          onChange={input.type}
          onDone={onDone}
          styles={styles}
          theme={theme}
        />
      )}
    </>
  );
}
