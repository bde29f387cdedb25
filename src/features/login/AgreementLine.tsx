import { Pressable, View } from 'react-native';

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
  return (
    <View style={styles.agreement}>
      <Pressable
        role="checkbox"
        aria-checked={agreed}
        aria-label={`${t('auth.login.carrier.agreementPrefix')} ${userAgreement}${separator}${privacyPolicy}`}
        onPress={props.onToggle}
        style={styles.tickArea}
      >
        <View style={[styles.tick, agreed && styles.ticked]}>
          {agreed ? (
            <CommunityIcon name="check" size={12} color={theme.colors.text.inverse} />
          ) : null}
        </View>
      </Pressable>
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
    </View>
  );
}
