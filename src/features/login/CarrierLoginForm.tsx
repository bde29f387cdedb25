import { ActivityIndicator, ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Tappable } from '@/components/Tappable';
import { Logo } from '@/components/brand/Logo';
import CommunityIcon from '@/components/icons/CommunityIcon';
import { Text } from '@/components/text';
import type { PlainTextKey, Translate } from '@/i18n';
import type { CarrierPreLogin } from '@/services/carrierNumber';
import type { SignOutReason } from '@/session';
import type { Theme } from '@/theme';

import { AgreementLine } from './AgreementLine';
import { createCarrierStyles } from './carrierStyles';
import { StepButton } from './StepButton';
import { PhoneNumberBlock } from './PhoneNumberBlock';

const SIGNED_OUT: Record<SignOutReason, PlainTextKey> = {
  expired: 'auth.login.signedOut.expired',
  unreachable: 'auth.login.signedOut.unreachable',
};

interface CarrierLoginFormProps {
  theme: Theme;
  t: Translate;
  agreed: boolean;
  agreementRequests: number;
  /** Whether this device can tell its own number at all. */
  isCarrierSupported: boolean;
  signOutReason: SignOutReason | null;
  preLogin: CarrierPreLogin | null;
  isPreLoginLoading: boolean;
  preLoginFailed: boolean;
  isCarrierLoading: boolean;
  isWechatLoading: boolean;
  onCarrierLogin(): void;
  onWechatLogin(): void;
  onRetryPreLogin(): void;
  onNavToPhoneLogin(): void;
  onToggleAgreed(): void;
  onViewUserAgreement(): void;
  onViewPrivacyPolicy(): void;
}

/** The first step: every way in, the quickest on top. */
export function CarrierLoginForm(props: CarrierLoginFormProps) {
  const { theme, t, preLogin, isPreLoginLoading, isCarrierLoading, isWechatLoading } = props;
  const insets = useSafeAreaInsets();
  const styles = createCarrierStyles(theme);
  const isFallback = props.preLoginFailed && !isPreLoginLoading;
  const isPhoneFirst = isFallback || !props.isCarrierSupported;
  const isOneClickReady = !!preLogin && !isPreLoginLoading && !isCarrierLoading;
  return (
    <ScrollView
      alwaysBounceVertical={false}
      contentContainerStyle={[
        styles.content,
        { paddingTop: insets.top, paddingBottom: insets.bottom + theme.spacing.md },
      ]}
    >
      <View style={styles.brand}>
        <View style={styles.logo}>
          <Logo size={84} />
        </View>
        <Text style={styles.title} role="heading">
          {t('auth.login.carrier.title')}
        </Text>
        <Text style={styles.subtitle}>{t('auth.login.carrier.subtitle')}</Text>
      </View>
      {props.signOutReason ? (
        <View style={styles.signedOut} role="alert">
          <CommunityIcon name="information-outline" size={20} color={theme.colors.primary} />
          <Text style={styles.signedOutText}>{t(SIGNED_OUT[props.signOutReason])}</Text>
        </View>
      ) : null}
      {props.isCarrierSupported ? (
        <View style={styles.number}>
          <PhoneNumberBlock
            t={t}
            styles={styles}
            theme={theme}
            preLogin={preLogin}
            isLoading={isPreLoginLoading}
            isFallback={isFallback}
            onRetry={props.onRetryPreLogin}
          />
        </View>
      ) : null}
      <View style={styles.buttons}>
        {isPhoneFirst ? (
          <StepButton
            theme={theme}
            label={t('auth.login.entry.phone')}
            isReady
            isBusy={false}
            disabled={false}
            onPress={props.onNavToPhoneLogin}
          />
        ) : (
          <StepButton
            theme={theme}
            label={t('auth.login.carrier.oneClickLogin')}
            isReady={isOneClickReady}
            isBusy={isCarrierLoading}
            disabled={!isOneClickReady}
            onPress={props.onCarrierLogin}
          />
        )}
        <Tappable
          aria-label={t('auth.login.carrier.wechatLogin')}
          aria-busy={isWechatLoading}
          disabled={isWechatLoading}
          onPress={props.onWechatLogin}
          style={[styles.outlined, styles.wechat]}
        >
          {isWechatLoading ? (
            <ActivityIndicator color={theme.colors.social.wechat} />
          ) : (
            <>
              <CommunityIcon name="wechat" size={20} color={theme.colors.social.wechat} />
              <Text style={[styles.outlinedLabel, styles.wechatLabel]}>
                {t('auth.login.carrier.wechatLogin')}
              </Text>
            </>
          )}
        </Tappable>
        {isPhoneFirst ? null : (
          <Tappable onPress={props.onNavToPhoneLogin} style={styles.outlined}>
            <CommunityIcon name="cellphone-message" size={20} color={theme.colors.primary} />
            <Text style={styles.outlinedLabel}>{t('auth.login.entry.phone')}</Text>
          </Tappable>
        )}
      </View>
      <AgreementLine
        t={t}
        theme={theme}
        styles={styles}
        agreed={props.agreed}
        requests={props.agreementRequests}
        preLogin={isFallback ? null : preLogin}
        onToggle={props.onToggleAgreed}
        onViewUserAgreement={props.onViewUserAgreement}
        onViewPrivacyPolicy={props.onViewPrivacyPolicy}
      />
    </ScrollView>
  );
}
