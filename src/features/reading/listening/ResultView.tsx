import { View } from 'react-native';

import { Button } from '@/components/Button';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import type { Theme } from '@/theme';

import type { ListeningStyles } from './styles';

interface ResultViewProps {
  title: string;
  text: string;
  onBack(): void;
  styles: ListeningStyles;
  theme: Theme;
}

export function ResultView({ title, text, onBack, styles, theme }: ResultViewProps) {
  const { t } = useI18n();
  return (
    <View style={styles.result} role="status">
      <Icon name="check-circle" size={56} color={theme.colors.success} />
      <Text style={styles.resultTitle}>{title}</Text>
      <Text style={styles.caption}>{text}</Text>
      <Button label={t('listening.back')} style={styles.wide} onPress={onBack} />
    </View>
  );
}
