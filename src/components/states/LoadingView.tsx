import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { useI18n } from '@/i18n';
import { useTheme } from '@/theme';

interface LoadingViewProps {
  size?: 'large' | 'small';
  color?: string;
}

export function LoadingView({ size = 'large', color }: LoadingViewProps) {
  const { theme } = useTheme();
  const { t } = useI18n();
  return (
    <View style={styles.center}>
      <ActivityIndicator
        size={size}
        color={color ?? theme.colors.primary}
        accessibilityLabel={t('common.loading')}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  center: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
