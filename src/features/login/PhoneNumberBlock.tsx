/*
 * Shows how the search for the phone's number stands, as one of four outcomes tested in a fixed
 * order: loading, failed with a link to retry, nothing, or the number with its carrier. It holds
 * no state; the caller supplies the flags and the result, and a tap on the link goes back through
 * `onRetry`.
 */
import { ActivityIndicator, View } from 'react-native';

import { Tappable } from '@/components/Tappable';
import { Text } from '@/components/text';
import type { Translate } from '@/i18n';
import { type CarrierPreLogin, getCarrierDisplayName } from '@/services/carrierNumber';
import type { Theme } from '@/theme';

import type { createCarrierStyles } from './carrierStyles';
import { formatMaskedPhone } from './formatMaskedPhone';

interface PhoneNumberBlockProps {
  t: Translate;
  theme: Theme;
  styles: ReturnType<typeof createCarrierStyles>;
  preLogin: CarrierPreLogin | null;
  isLoading: boolean;
  isFallback: boolean;
  onRetry(): void;
}

/** The phone's own number, or how far the search for it has come. */
export function PhoneNumberBlock(props: PhoneNumberBlockProps) {
  const { t, theme, styles, preLogin, isLoading, isFallback, onRetry } = props;
  // Has to come first: findNumber raises the loading flag without clearing an earlier `preLogin`,
  // so testing the result before it would leave the old number on show during a new search.
  if (isLoading) {
    return (
      <View style={styles.pending} aria-live="polite">
        <ActivityIndicator size="small" color={theme.colors.primary} />
        <Text style={styles.hint}>{t('auth.login.carrier.preLoginPending')}</Text>
      </View>
    );
  }
  if (isFallback) {
    return (
      <>
        <Text style={styles.notice}>{t('auth.login.carrier.fallbackTitle')}</Text>
        <Tappable onPress={onRetry} style={styles.retry}>
          <Text style={styles.link}>{t('auth.login.carrier.fallbackRetry')}</Text>
        </Tappable>
      </>
    );
  }
  // Neither searching, failed nor found, as on a platform without carrier support, where start()
  // begins no search.
  if (!preLogin) return null;
  // The carrier may answer without a masked number; the text then says just that the number is
  // ready. An 11-character one such as 138****5678 is drawn as 138 **** 5678.
  const { maskedPhone, carrier } = preLogin;
  return (
    <>
      <Text style={maskedPhone ? styles.phone : styles.notice}>
        {maskedPhone ? formatMaskedPhone(maskedPhone) : t('auth.login.carrier.numberReady')}
      </Text>
      <Text style={styles.hint}>
        {t('auth.login.carrier.providedBy', { carrier: getCarrierDisplayName(carrier) ?? '' })}
      </Text>
    </>
  );
}
