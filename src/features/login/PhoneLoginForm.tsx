/*
 * Draws the form for signing in with a phone number and a code. The state of the fields, the
 * countdown and both requests come from usePhoneLoginPanel, whose result is spread into the fields
 * and also drives the submit button. The agreement flag and the way to ask for it are handed to
 * that hook, and the form makes no check of its own before it sends or submits.
 */
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Tappable } from '@/components/Tappable';
import CommunityIcon from '@/components/icons/CommunityIcon';
import { useBackPress } from '@/components/layers/useBackPress';
import { PhoneCodeFields } from '@/components/PhoneCodeFields';
import { Text } from '@/components/text';
import type { Translate } from '@/i18n';
import type { Theme } from '@/theme';

import { StepButton } from './StepButton';
import { createMultiLoginStyles } from './phoneStyles';
import { usePhoneLoginPanel } from './usePhoneLoginPanel';

interface PhoneLoginFormProps {
  theme: Theme;
  t: Translate;
  /**
   * Goes to the panel hook alone; nothing drawn here changes with it.
   */
  agreed: boolean;
  onRequireAgreement(): void;
  onBack(): void;
}

/** The second step: a phone number and the code that was sent to it. */
export function PhoneLoginForm(props: PhoneLoginFormProps) {
  const { theme, t, agreed, onRequireAgreement, onBack } = props;
  const panel = usePhoneLoginPanel({ agreed, onRequireAgreement });
  // The same callback serves the arrow in the header, so both ways back lead to the same step.
  useBackPress(onBack);
  // `isSubmitting` both shows the spinner and disables the submit button, so a second tap cannot
  // submit twice. `canSubmit` merely colours it: a tap on the grey button still reaches
  // handleSubmit.
  const { countdown, isSending, isSubmitting } = panel;
  const insets = useSafeAreaInsets();
  const styles = createMultiLoginStyles(theme);
  // A running countdown wins over a request in progress: with `countdown` 42 and `isSending` true
  // the label still counts 42 seconds. At 0 `isSending` decides between the other two texts.
  const sendLabel = () => {
    if (countdown > 0) return t('auth.login.phone.countdown', { seconds: countdown });
    return t(isSending ? 'auth.login.sending' : 'auth.login.getCode');
  };
  // With 'handled', a tap on a button while the keyboard is open reaches the button at once; by
  // default the first tap would only close the keyboard. The top inset keeps the header clear of
  // the status bar.
  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={{ paddingTop: insets.top + theme.spacing.sm }}
    >
      <View style={styles.header}>
        <Tappable aria-label={t('common.back')} onPress={onBack} style={styles.back}>
          <CommunityIcon name="chevron-left" size={28} color={theme.colors.text.primary} />
        </Tappable>
        <Text style={styles.title} role="heading">
          {t('auth.login.phone.title')}
        </Text>
      </View>
      <View style={styles.form}>
        <PhoneCodeFields
          {...panel}
          isSending={false} // The label says so.
          phonePlaceholder={t('auth.login.phonePlaceholder')}
          sendLabel={sendLabel()}
          onSendCode={panel.handleSendCode}
          theme={theme}
        />
        <View style={styles.submit}>
          <StepButton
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
