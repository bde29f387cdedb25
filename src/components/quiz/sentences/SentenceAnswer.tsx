/*
 * Shows one of two ways to enter a sentence, with tabs to change between them where there is a
 * word bank. All state lives in `input`, which comes from `useSentenceInput`; this component only
 * picks what to draw by `input.mode` and passes taps and typing back. Both ways work on the same
 * `input`, so what was entered in one is still there after a visit to the other.
 */
import { View } from 'react-native';

import { Tappable } from '@/components/Tappable';
import { Text } from '@/components/text';
import type { Theme } from '@/theme';

import { AnswerInput } from '../AnswerInput';
import type { QuestionStyles } from '../questionStyles';
import type { InputMode, SentenceInput } from './useSentenceInput';
import { WordBank } from './WordBank';

interface SentenceAnswerProps {
  input: SentenceInput;
  /**
   * The names of the two modes label the tabs; the placeholders belong to the word bank and the
   * keyboard field, in that order.
   */
  texts: Record<InputMode | 'placeholder' | 'keyboardPlaceholder', string>;
  isLocked: boolean;
  /**
   * Reaches the keyboard field only; the word bank has no such signal.
   */
  onDone(): void;
  styles: QuestionStyles;
  theme: Theme;
}

/**
 * Also the order of the tabs from left to right.
 */
const MODES = ['wordbank', 'keyboard'] as const;

/** Where a sentence is answered: by word bank or keyboard, as the learner likes. */
export function SentenceAnswer({
  input,
  texts,
  isLocked,
  onDone,
  styles,
  theme,
}: SentenceAnswerProps) {
  return (
    <>
      {input.hasBank ? (
        <View style={styles.modeSwitch} role="tablist">
          {MODES.map((mode) => {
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
                  {texts[mode]}
                </Text>
              </Tappable>
            );
          })}
        </View>
      ) : null}
      {input.mode === 'wordbank' ? (
        <WordBank
          input={input}
          placeholder={texts.placeholder}
          isLocked={isLocked}
          styles={styles}
          theme={theme}
        />
      ) : (
        <AnswerInput
          value={input.typed}
          placeholder={texts.keyboardPlaceholder}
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
