/*
 * Closes either mode with a title, a result and a way back.
 */
import { View } from 'react-native';

import { Button } from '@/components/Button';
import { RunEnd } from '@/components/RunEnd';
import { useI18n } from '@/i18n';

import type { ListeningStyles } from './styles';

interface ResultViewProps {
  title: string;
  text: string;
  /**
   * Both modes pass the practice's goBack, which also stops the sound before leaving.
   */
  onBack(): void;
  styles: ListeningStyles;
}

export function ResultView({ title, text, onBack, styles }: ResultViewProps) {
  const { t } = useI18n();
  return (
    <View style={styles.result} role="status">
      <RunEnd title={title} detail={text} />
      <Button label={t('listening.back')} style={styles.wide} onPress={onBack} />
    </View>
  );
}
