import { StyleSheet, View } from 'react-native';

import { useI18n } from '@/i18n';
import type { Theme } from '@/theme';

import { Button } from './Button';
import { CODE_LENGTH, PHONE_LENGTH } from './phoneCode';
import { TextInput } from './text';

interface PhoneCodeFieldsProps {
  phone: string;
  setPhone(phone: string): void;
  phonePlaceholder: string;
  code: string;
  setCode(code: string): void;
  canSendCode: boolean;
  isSending: boolean;
  /** Of the button that sends the code. */
  sendLabel: string;
  onSendCode(): void;
  theme: Theme;
}

/** A phone number, and the code that is sent to it. */
export function PhoneCodeFields({ theme, ...form }: PhoneCodeFieldsProps) {
  const { t } = useI18n();
  const styles = createStyles(theme);
  const placeholderTextColor = theme.colors.text.tertiary;
  return (
    <>
      <TextInput
        aria-label={t('auth.login.phoneLabel')}
        placeholder={form.phonePlaceholder}
        placeholderTextColor={placeholderTextColor}
        value={form.phone}
        onChangeText={form.setPhone}
        inputMode="tel"
        // Without the country's prefix: the field has room for the number alone.
        autoComplete="tel-national"
        maxLength={PHONE_LENGTH}
        style={styles.field}
      />
      <View style={styles.codeRow}>
        <TextInput
          aria-label={t('auth.login.verificationCodeLabel')}
          placeholder={t('auth.login.verificationCodePlaceholder')}
          placeholderTextColor={placeholderTextColor}
          value={form.code}
          onChangeText={form.setCode}
          inputMode="numeric"
          autoComplete="one-time-code"
          maxLength={CODE_LENGTH}
          style={[styles.field, styles.code]}
        />
        <Button
          look="quiet"
          size="small"
          label={form.sendLabel}
          isBusy={form.isSending}
          isDisabled={!form.canSendCode}
          onPress={form.onSendCode}
          style={styles.send}
        />
      </View>
    </>
  );
}

const createStyles = ({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    field: {
      minHeight: 52,
      paddingHorizontal: spacing.md,
      borderRadius: spacing.borderRadius.md,
      fontSize: typography.fontSize.base,
      color: colors.text.primary,
      backgroundColor: colors.surface,
      outlineColor: colors.primary, // of the ring that browsers draw around the focused field
    },
    codeRow: { flexDirection: 'row', gap: spacing.sm },
    code: { flex: 1, minWidth: 0 },
    send: { minWidth: 110, maxWidth: '45%' },
  });
