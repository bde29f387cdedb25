/*
 * Draws a search box whose text belongs to the caller: the value comes in as a prop and every
 * change goes back through one callback. Typing and the clear button share that callback, so the
 * caller has a single place to react. Nothing is kept here, and the box shows new text only after
 * the caller passes it back.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { TextInput } from '@/components/text';
import { useI18n } from '@/i18n';
import { type Theme, useTheme } from '@/theme';

import { Tappable } from '../Tappable';

/**
 * The two picked props reach the input through the rest spread, which stands before the fixed
 * props, so it could not override them.
 */
interface SearchFieldProps extends Pick<ComponentProps<typeof TextInput>, 'ref' | 'autoFocus'> {
  text: string;
  /**
   * Also read out as the name of the input, so it should make sense without the icon.
   */
  placeholder: string;
  /**
   * Gets the whole new text, and '' from the clear button, which is there only while the text is
   * not empty.
   */
  onChangeText(text: string): void;
}

/** A field for the beginning of a word. */
export function SearchField({ text, placeholder, onChangeText, ...input }: SearchFieldProps) {
  const { theme } = useTheme();
  const { t } = useI18n();
  const styles = createStyles(theme);
  const { tertiary } = theme.colors.text;
  return (
    <View style={styles.field}>
      <Icon name="search" size={20} color={tertiary} />
      <TextInput
        {...input}
        value={text}
        onChangeText={onChangeText}
        placeholder={placeholder}
        placeholderTextColor={tertiary}
        aria-label={placeholder}
        autoCapitalize="none"
        autoCorrect={false}
        autoComplete="off"
        spellCheck={false}
        returnKeyType="search"
        style={styles.input}
      />
      {text ? (
        <Tappable
          aria-label={t('wordBook.clearSearch')}
          onPress={() => onChangeText('')}
          style={styles.clear}
        >
          <Icon name="close" size={18} color={tertiary} />
        </Tappable>
      ) : null}
    </View>
  );
}

/**
 * The input and the clear button are as high as the field, 44, so the full height can be tapped.
 */
const createStyles = ({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    field: {
      flex: 1,
      flexDirection: 'row',
      alignItems: 'center',
      height: 44,
      paddingLeft: spacing.md,
      borderRadius: spacing.borderRadius.full,
      backgroundColor: colors.surface,
    },
    input: {
      flex: 1,
      minWidth: 0,
      height: 44,
      paddingVertical: 0,
      paddingHorizontal: spacing.sm,
      // A browser draws its own ring whatever the width, unless the style is another one.
      outlineStyle: 'solid',
      outlineWidth: 0,
      fontSize: typography.fontSize.base,
      color: colors.text.primary,
    },
    clear: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  });
