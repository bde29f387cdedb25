/*
 * Draws a labelled text input that keeps no state: the text comes in through value and each edit
 * goes out through onChange, so the parent decides what is shown. The row beneath is left out
 * unless there is an error or the length is asked for.
 */
import { View } from 'react-native';

import { Text, TextInput } from '@/components/text';
import { type PlainTextKey, useI18n } from '@/i18n';
import type { Theme } from '@/theme';

import type { FormStyles } from './formStyles';

interface TextFieldProps {
  label: string;
  placeholder: string;
  value: string;
  /**
   * Shown beside value.length, which counts UTF-16 units, so with a limit of 20 a single 😀 reads
   * 2/20.
   */
  maxLength: number;
  /** Tells how much of the room is taken. */
  showsLength?: boolean;
  /**
   * A catalogue key, translated while rendering; setting it also colours the lower border and
   * gives the message the alert role.
   */
  error?: PlainTextKey;
  isDisabled: boolean;
  onChange(value: string): void;
  theme: Theme;
  styles: FormStyles;
}

/** One line of text with its name above and what is wrong with it below. */
export function TextField({
  label,
  value,
  maxLength,
  error,
  theme,
  styles,
  ...props
}: TextFieldProps) {
  const { t } = useI18n();
  // The error text is rendered even when it is empty, because its flex: 1 keeps the counter at the
  // far end of the row.
  return (
    <View style={styles.field}>
      <Text style={styles.label}>{label}</Text>
      <TextInput
        aria-label={label}
        placeholder={props.placeholder}
        placeholderTextColor={theme.colors.text.tertiary}
        value={value}
        onChangeText={props.onChange}
        maxLength={maxLength}
        editable={!props.isDisabled}
        returnKeyType="done"
        style={[styles.input, error && styles.wrong]}
      />
      {error || props.showsLength ? (
        <View style={styles.notes}>
          <Text role={error && 'alert'} style={styles.error}>
            {error && t(error)}
          </Text>
          {props.showsLength ? (
            <Text style={styles.length}>{`${value.length}/${maxLength}`}</Text>
          ) : null}
        </View>
      ) : null}
    </View>
  );
}
