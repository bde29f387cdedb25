/*
 * Draws a controlled text field for a typed answer: the caller owns the text, passes it in as
 * `value` and gets each edit back through `onChange`. Only the focus is kept here, since it
 * decides nothing but the style. The placeholder doubles as the spoken label, so it has to make
 * sense read aloud.
 */
import { useState } from 'react';

import { TextInput } from '@/components/text';
import type { Theme } from '@/theme';

import type { QuestionStyles } from './questionStyles';

interface AnswerInputProps {
  value: string;
  placeholder: string;
  isLocked: boolean;
  /** Room for a whole sentence. */
  isTall?: boolean;
  onChange(text: string): void;
  /** The keyboard's own "done". */
  onDone(): void;
  styles: QuestionStyles;
  theme: Theme;
}

/** A field for English, which the keyboard must not correct. */
export function AnswerInput({
  value,
  placeholder,
  isLocked,
  isTall,
  onChange,
  onDone,
  styles,
  theme,
}: AnswerInputProps) {
  const [isFocused, setIsFocused] = useState(false);
  return (
    <TextInput
      value={value}
      placeholder={placeholder}
      placeholderTextColor={theme.colors.text.tertiary}
      aria-label={placeholder}
      editable={!isLocked}
      multiline={isTall}
      submitBehavior="blurAndSubmit"
      returnKeyType="done"
      autoCapitalize="none"
      autoCorrect={false}
      autoComplete="off"
      spellCheck={false}
      onChangeText={onChange}
      onSubmitEditing={onDone}
      onFocus={() => setIsFocused(true)}
      onBlur={() => setIsFocused(false)}
      style={[styles.textInput, isTall && TALL, isFocused && styles.textInputFocused]}
    />
  );
}

/**
 * Android centres text vertically in a tall field unless told otherwise, hence
 * `textAlignVertical`.
 */
const TALL = { minHeight: 112, textAlignVertical: 'top' } as const;
