/*
 * Draws the signed-out screen as one frame whose content follows the `step` held by
 * useCarrierLogin: the main form, the phone form or one of two legal documents. State and handlers
 * come from that one hook, and the component adds a guard that holds certain actions back until
 * the agreement is ticked. Loading the module has effects of its own, before any render: it starts
 * both icon fonts and prefetches both documents. While the WeChat overlay flag is set, a layer
 * with a spinner is drawn in addition to the current step.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { Suspense } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { Layer } from '@/components/layers/Layer';
import { ArrivingScreen } from '@/components/states/ArrivingView';
import { PrivacyPolicyScreen, UserAgreementScreen } from '@/features/legal';
import { ALWAYS_LIGHT, lightTheme, type Theme, ThemeProvider } from '@/theme';

import { CarrierLoginForm } from './CarrierLoginForm';
import { PhoneLoginForm } from './PhoneLoginForm';
import { useCarrierLogin } from './useCarrierLogin';

// This file is fetched while the splash shows: time enough for what may be needed when the connection has
// gone, the pictograms of this screen and of its messages and both documents.
MaterialCommunityIcons.loadFont().catch(() => {}); // The pictograms ask for it again.
// A failed load is swallowed here too, since nobody waits for this promise and its rejection would
// be reported as unhandled.
MaterialIcons.loadFont().catch(() => {});
PrivacyPolicyScreen.prefetch();
UserAgreementScreen.prefetch();

/** What somebody without a session sees. Always light, whatever theme the application has. */
export default function LoginScreen() {
  const login = useCarrierLogin();
  const { t, step, agreed, setStep } = login;
  // Built from lightTheme itself: this component stands above the ThemeProvider that it renders,
  // so a theme read from context here would not be the light one set below.
  const styles = createStyles(lightTheme);
  // Wraps an action so that the tap runs it only if `agreed` was true in the render that made the
  // handler. Otherwise the tap counts as a request for agreement and the action is dropped, so the
  // user has to tap again after ticking the box.
  const ifAgreed = (action: () => void) => () => (agreed ? action() : login.requireAgreement());
  return (
    <ThemeProvider control={ALWAYS_LIGHT}>
      <View style={styles.screen}>
        {step === 'main' ? (
          <CarrierLoginForm
            {...login}
            theme={lightTheme}
            onCarrierLogin={ifAgreed(() => void login.handleCarrierLogin())}
            onWechatLogin={() => void login.handleWechatLogin()}
            onRetryPreLogin={() => void login.retryPreLogin()}
            onNavToPhoneLogin={ifAgreed(() => setStep('phoneLogin'))}
            onToggleAgreed={login.toggleAgreed}
            onViewUserAgreement={login.handleViewUserAgreement}
            onViewPrivacyPolicy={login.handleViewPrivacyPolicy}
          />
        ) : null}
        {step === 'phoneLogin' ? (
          <PhoneLoginForm
            theme={lightTheme}
            t={t}
            agreed={agreed}
            onRequireAgreement={login.requireAgreement}
            onBack={() => setStep('main')}
          />
        ) : null}
        <Suspense fallback={<ArrivingScreen onBack={login.backFromOverlay} />}>
          {step === 'userAgreement' ? <UserAgreementScreen onBack={login.backFromOverlay} /> : null}
          {step === 'privacyPolicy' ? <PrivacyPolicyScreen onBack={login.backFromOverlay} /> : null}
        </Suspense>
        {login.isWechatOverlayVisible ? (
          <Layer accessibilityLabel={t('auth.login.wechat.title')}>
            <View style={styles.overlay}>
              <ActivityIndicator size="large" color={lightTheme.colors.primary} />
            </View>
          </Layer>
        ) : null}
      </View>
    </ThemeProvider>
  );
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: colors.background.primary },
    overlay: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: colors.background.primary,
    },
  });
