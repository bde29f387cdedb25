import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { Button } from '@/components/Button';
import { Icon } from '@/components/icons/Icon';
import { CODE_LENGTH } from '@/components/phoneCode';
import { Screen } from '@/components/Screen';
import { Tappable } from '@/components/Tappable';
import { Text, TextInput } from '@/components/text';
import { useI18n } from '@/i18n';
import { type Theme, useTheme } from '@/theme';

import { useBindPhone } from './useBindPhone';

/** Adds a phone number to an account that has none. */
export function BindPhoneScreen() {
  const { theme } = useTheme();
  const { t } = useI18n();
  const form = useBindPhone();
  const { countdown, isSending, isBinding, canSendCode, error } = form;
  const { colors } = theme;
  const styles = createStyles(theme);
  return (
    <Screen title={t('accountSecurity.bindPhone.title')} scrolls contentStyle={styles.content}>
      <View style={styles.disc}>
        <Icon name="phone-iphone" size={44} color={colors.primary} />
      </View>
      <Text style={styles.subtitle}>{t('auth.bindPhone.subtitle')}</Text>
      <TextInput
        aria-label={t('auth.login.phoneLabel')}
        placeholder={t('auth.bindPhone.phonePlaceholder')}
        placeholderTextColor={colors.text.tertiary}
        value={form.phone}
        onChangeText={form.setPhone}
        inputMode="tel"
        autoComplete="tel-national"
        maxLength={11}
        style={styles.field}
      />
      <View style={styles.codeRow}>
        <TextInput
          aria-label={t('auth.login.verificationCodeLabel')}
          placeholder={t('auth.bindPhone.codePlaceholder')}
          placeholderTextColor={colors.text.tertiary}
          value={form.code}
          onChangeText={form.setCode}
          inputMode="numeric"
          autoComplete="one-time-code"
          maxLength={CODE_LENGTH}
          style={[styles.field, styles.code]}
        />
        <Tappable
          aria-label={countdown > 0 ? undefined : t('auth.bindPhone.getCode')}
          disabled={!canSendCode}
          onPress={form.handleSendCode}
          style={[styles.send, !canSendCode && styles.inactive]}
        >
          {isSending ? (
            <ActivityIndicator size="small" color={colors.text.inverse} />
          ) : (
            <Text style={styles.sendLabel}>
              {countdown > 0 ? `${countdown}s` : t('auth.bindPhone.getCode')}
            </Text>
          )}
        </Tappable>
      </View>
      {error ? (
        <Text role="alert" style={styles.error}>
          {error}
        </Text>
      ) : null}
      <Button
        label={t('auth.bindPhone.bindButton')}
        isBusy={isBinding}
        onPress={form.handleBind}
        style={styles.bind}
      />
    </Screen>
  );
}

const createStyles = ({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    content: { paddingTop: spacing.xl },
    disc: {
      alignSelf: 'center',
      width: 88,
      height: 88,
      borderRadius: 44,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: `${colors.primary}14`,
    },
    subtitle: {
      ...typography.textStyles.caption,
      marginBottom: spacing.sm,
      textAlign: 'center',
      color: colors.text.secondary,
    },
    field: {
      minHeight: 52,
      paddingHorizontal: spacing.md,
      borderRadius: spacing.borderRadius.md,
      fontSize: typography.fontSize.base,
      color: colors.text.primary,
      backgroundColor: colors.surface,
    },
    codeRow: { flexDirection: 'row', gap: spacing.spacing[3] },
    code: { flex: 1, minWidth: 0 },
    send: {
      minWidth: 100,
      alignItems: 'center',
      justifyContent: 'center',
      paddingHorizontal: spacing.md,
      borderRadius: spacing.borderRadius.md,
      backgroundColor: colors.primary,
    },
    inactive: { backgroundColor: colors.text.disabled },
    sendLabel: {
      fontSize: typography.fontSize.sm,
      fontWeight: typography.fontWeight.semibold,
      fontVariant: ['tabular-nums'],
      color: colors.text.inverse,
    },
    error: { ...typography.textStyles.caption, textAlign: 'center', color: colors.error },
    bind: { marginTop: spacing.sm },
  });
