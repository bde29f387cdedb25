import { ActivityIndicator, Pressable, ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Logo } from '@/components/brand/Logo';
import CommunityIcon from '@/components/icons/CommunityIcon';
import { Text } from '@/components/text';
import type { Translate } from '@/i18n';
import type { CarrierPreLogin } from '@/services/carrierNumber';
import type { Theme } from '@/theme';

import { AgreementLine } from './AgreementLine';
import { createCarrierStyles } from './carrierStyles';
import { GradientButton } from './GradientButton';
import { PhoneNumberBlock } from './PhoneNumberBlock';

export interface CarrierLoginFormProps {
  theme: Theme;
  t: Translate;
  agreed: boolean;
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
      <View style={styles.buttons}>
        {isFallback ? null : (
          <GradientButton
            theme={theme}
            label={t('auth.login.carrier.oneClickLogin')}
            isReady={isOneClickReady}
            isBusy={isCarrierLoading}
            disabled={!isOneClickReady}
            onPress={props.onCarrierLogin}
          />
        )}
        <Pressable
          role="button"
          aria-label={t('auth.login.carrier.wechatLogin')}
          aria-busy={isWechatLoading}
          disabled={isWechatLoading}
          onPress={props.onWechatLogin}
          style={({ pressed }) => [styles.outlined, styles.wechat, pressed && styles.pressed]}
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
        </Pressable>
        <Pressable
          role="button"
          onPress={props.onNavToPhoneLogin}
          style={({ pressed }) => [styles.outlined, pressed && styles.pressed]}
        >
          <CommunityIcon name="cellphone-message" size={20} color={theme.colors.primary} />
          <Text style={styles.outlinedLabel}>{t('auth.login.entry.phone')}</Text>
        </Pressable>
      </View>
      <AgreementLine
        t={t}
        theme={theme}
        styles={styles}
        agreed={props.agreed}
        preLogin={isFallback ? null : preLogin}
        onToggle={props.onToggleAgreed}
        onViewUserAgreement={props.onViewUserAgreement}
        onViewPrivacyPolicy={props.onViewPrivacyPolicy}
      />
    </ScrollView>
  );
}
