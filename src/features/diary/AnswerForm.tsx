/*
 * Draws the field for today's answer with its length and the submit button. It holds no state: the
 * draft and the busy flag come from the caller, so the draft outlives this form.
 */
import { View } from 'react-native';

import { Button } from '@/components/Button';
import { Text, TextInput } from '@/components/text';
import { useI18n } from '@/i18n';
import { useTheme } from '@/theme';

import type { Styles } from './styles';

interface AnswerFormProps {
  /**
   * The draft as typed. The count includes outer spaces while the button ignores them: three
   * spaces count as 3, yet submitting stays disabled.
   */
  text: string;
  onChangeText(text: string): void;
  /**
   * Marks only the button as busy; the field can still be edited.
   */
  isSubmitting: boolean;
  onSubmit(): void;
  styles: Styles;
}

export function AnswerForm({
  text,
  onChangeText,
  isSubmitting,
  onSubmit,
  styles,
}: AnswerFormProps) {
  const { t } = useI18n();
  const { colors } = useTheme().theme;
  return (
    <View style={styles.form}>
      <Text style={styles.hint}>{t('diary.inputHint')}</Text>
      <TextInput
        value={text}
        onChangeText={onChangeText}
        multiline
        placeholder={t('diary.inputPlaceholder')}
        placeholderTextColor={colors.text.tertiary}
        aria-label={t('diary.yourAnswer')}
        style={styles.input}
      />
      <Text style={styles.count}>{`${text.length} ${t('diary.characters')}`}</Text>
      <Button
        label={t('diary.submit')}
        isDisabled={text.trim() === ''}
        isBusy={isSubmitting}
        onPress={onSubmit}
      />
    </View>
  );
}
