import { useEffect } from 'react';
import { View } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withSequence,
  withTiming,
} from 'react-native-reanimated';

import { Tappable } from '@/components/Tappable';
import CommunityIcon from '@/components/icons/CommunityIcon';
import { Text } from '@/components/text';
import type { Translate } from '@/i18n';
import { links } from '@/platform/links/links';
import type { CarrierPreLogin } from '@/services/carrierNumber';
import type { Theme } from '@/theme';

import type { createCarrierStyles } from './carrierStyles';

interface AgreementLineProps {
  t: Translate;
  theme: Theme;
  styles: ReturnType<typeof createCarrierStyles>;
  agreed: boolean;
  /** How often it was missing when somebody wanted to go on: each time the line shakes. */
  requests: number;
  /** Its carrier has an agreement of its own. */
  preLogin: CarrierPreLogin | null;
  onToggle(): void;
  onViewUserAgreement(): void;
  onViewPrivacyPolicy(): void;
}

/** What whoever signs in agrees to. */
export function AgreementLine(props: AgreementLineProps) {
  const { t, theme, styles, agreed, preLogin } = props;
  const link = (title: string, onPress: () => void) => (
    <Text role="link" style={styles.link} onPress={onPress}>{`《${title}》`}</Text>
  );
  const userAgreement = t('auth.login.agreement.userAgreement');
  const privacyPolicy = t('auth.login.agreement.privacyPolicy');
  const separator = t('auth.login.carrier.agreementSeparator');
  const shake = useShake(props.requests);
  return (
    <Animated.View style={[styles.agreement, shake]}>
      <Tappable
        role="checkbox"
        aria-checked={agreed}
        aria-label={`${t('auth.login.carrier.agreementPrefix')} ${userAgreement}${separator}${privacyPolicy}`}
        onPress={props.onToggle}
        style={styles.tickArea}
      >
        <View style={[styles.tick, props.requests > 0 && styles.wanted, agreed && styles.ticked]}>
          {agreed ? (
            <CommunityIcon name="check" size={12} color={theme.colors.text.inverse} />
          ) : null}
        </View>
      </Tappable>
      <Text style={styles.agreementText}>
        {t('auth.login.carrier.agreementPrefix')}
        {link(userAgreement, props.onViewUserAgreement)}
        {separator}
        {link(privacyPolicy, props.onViewPrivacyPolicy)}
        {preLogin ? t('auth.login.carrier.agreementAnd') : null}
        {preLogin
          ? link(preLogin.protocolName, () => void links.open(preLogin.protocolUrl).catch(() => {}))
          : null}
      </Text>
    </Animated.View>
  );
}

const SHAKES = [-8, 8, -5, 5, 0];

function useShake(times: number) {
  const offset = useSharedValue(0);
  useEffect(() => {
    if (times > 0)
      offset.set(withSequence(...SHAKES.map((to) => withTiming(to, { duration: 70 }))));
  }, [times, offset]);
  return useAnimatedStyle(() => ({ transform: [{ translateX: offset.get() }] }));
}
