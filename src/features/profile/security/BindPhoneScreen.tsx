/*
 * Lays out the form for binding a phone number and leaves its rules to useBindPhone. The hook's
 * whole result is spread into PhoneCodeFields, while the screen reads the countdown, the error and
 * the busy flag for its own parts. Sending and binding both report trouble through one error text,
 * drawn between the fields and the button.
 */
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/Button';
import { Icon } from '@/components/icons/Icon';
import { PhoneCodeFields } from '@/components/PhoneCodeFields';
import { Screen } from '@/components/Screen';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import { type Theme, useTheme } from '@/theme';

import { useBindPhone } from './useBindPhone';

/** Adds a phone number to an account that has none. */
export function BindPhoneScreen() {
  const { theme } = useTheme();
  const { t } = useI18n();
  const form = useBindPhone();
  // While the countdown is above zero it takes the place of the send label: 42 reads as "42s".
  const { countdown, isBinding, error } = form;
  const { colors } = theme;
  const styles = createStyles(theme);
  return (
    <Screen title={t('accountSecurity.bindPhone.title')} scrolls contentStyle={styles.content}>
      <View style={styles.disc}>
        <Icon name="phone-iphone" size={44} color={colors.primary} />
      </View>
      <Text style={styles.subtitle}>{t('auth.bindPhone.subtitle')}</Text>
      <PhoneCodeFields
        {...form}
        phonePlaceholder={t('auth.bindPhone.phonePlaceholder')}
        sendLabel={countdown > 0 ? `${countdown}s` : t('auth.bindPhone.getCode')}
        onSendCode={form.handleSendCode}
        theme={theme}
      />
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

/**
 * The disc's radius is half its side, 44 of 88, which makes it a circle. Its colour gets an alpha
 * in hex at the end: 14 is 20 of 255, about 8 percent, so colors.primary has to be a six-digit hex
 * colour.
 */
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
    error: { ...typography.textStyles.caption, textAlign: 'center', color: colors.error },
    bind: { marginTop: spacing.sm },
  });
