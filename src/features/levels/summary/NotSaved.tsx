import { View } from 'react-native';

import { Button } from '@/components/Button';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';

import type { SummaryStyles } from './styles';

/** In place of what was earned, until it is stored. */
export function NotSaved({ onRetry, styles }: { onRetry(): void; styles: SummaryStyles }) {
  const { t } = useI18n();
  return (
    <View style={styles.notSaved} role="alert">
      <Text style={styles.notSavedText}>{t('words.resultNotSaved')}</Text>
      <Button label={t('common.retry')} icon="refresh" size="small" onPress={onRetry} />
    </View>
  );
}
