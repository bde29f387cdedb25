import { Pressable, ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import CommunityIcon from '@/components/icons/CommunityIcon';
import { useBackPress } from '@/components/layers/useBackPress';
import { Text, TextInput } from '@/components/text';
import type { Translate } from '@/i18n';
import type { Theme } from '@/theme';

import { GradientButton } from './GradientButton';
import { createMultiLoginStyles } from './phoneStyles';
import { usePhoneLoginPanel } from './usePhoneLoginPanel';

interface PhoneLoginFormProps {
  theme: Theme;
  t: Translate;
  agreed: boolean;
  onRequireAgreement(): void;
  onBack(): void;
}

/** The second step: a phone number and the code that was sent to it. */
export function PhoneLoginForm(props: PhoneLoginFormProps) {
  const { theme, t, agreed, onRequireAgreement, onBack } = props;
  const panel = usePhoneLoginPanel({ agreed, onRequireAgreement });
  useBackPress(onBack);
  const { canSendCode, countdown, isSending, isSubmitting } = panel;
  const insets = useSafeAreaInsets();
  const styles = createMultiLoginStyles(theme);
  const sendLabel = () => {
    if (countdown > 0) return t('auth.login.phone.countdown', { seconds: countdown });
    return t(isSending ? 'auth.login.sending' : 'auth.login.getCode');
  };
  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={{ paddingTop: insets.top + theme.spacing.sm }}
    >
      <View style={styles.header}>
        <Pressable
          role="button"
          aria-label={t('common.back')}
          onPress={onBack}
          style={({ pressed }) => [styles.back, pressed && styles.pressed]}
        >
          <CommunityIcon name="chevron-left" size={28} color={theme.colors.text.primary} />
        </Pressable>
        <Text style={styles.title} role="heading">
          {t('auth.login.phone.title')}
        </Text>
      </View>
      <View style={styles.form}>
        <TextInput
          aria-label={t('auth.login.phoneLabel')}
          placeholder={t('auth.login.phonePlaceholder')}
          placeholderTextColor={theme.colors.text.tertiary}
          value={panel.phone}
          onChangeText={panel.setPhone}
          inputMode="tel"
          // Without the country's prefix: the field has room for the number alone.
          autoComplete="tel-national"
          maxLength={11}
          style={styles.field}
        />
        <View style={styles.codeRow}>
          <TextInput
            aria-label={t('auth.login.verificationCodeLabel')}
            placeholder={t('auth.login.verificationCodePlaceholder')}
            placeholderTextColor={theme.colors.text.tertiary}
            value={panel.code}
            onChangeText={panel.setCode}
            inputMode="numeric"
            autoComplete="one-time-code"
            maxLength={6}
            style={[styles.field, styles.code]}
          />
          <Pressable
            role="button"
            disabled={!canSendCode}
            onPress={panel.handleSendCode}
            style={({ pressed }) => [styles.send, pressed && styles.pressed]}
          >
            <Text style={[styles.sendLabel, !canSendCode && styles.inactive]}>{sendLabel()}</Text>
          </Pressable>
        </View>
        <View style={styles.submit}>
          <GradientButton
            theme={theme}
            label={t('auth.login.phone.submit')}
            isReady={panel.canSubmit}
            isBusy={isSubmitting}
            disabled={isSubmitting}
            onPress={panel.handleSubmit}
          />
        </View>
      </View>
    </ScrollView>
  );
}
