/*
 * Centres a spinner in the room it is given, with an optional message below.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import { useTheme } from '@/theme';

interface LoadingViewProps {
  size?: 'large' | 'small';
  /**
   * Falls back to the theme's primary colour.
   */
  color?: string;
  /** Under the spinner, where the wait needs a word. */
  message?: string;
}

export function LoadingView({ size = 'large', color, message }: LoadingViewProps) {
  const { theme } = useTheme();
  // Names the spinner for screen readers, which would otherwise have nothing to read where no
  // message is given.
  const { t } = useI18n();
  return (
    <View style={styles.center}>
      <ActivityIndicator
        size={size}
        color={color ?? theme.colors.primary}
        accessibilityLabel={t('common.loading')}
      />
      {message ? (
        <Text style={[styles.message, { color: theme.colors.text.secondary }]}>{message}</Text>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  center: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  message: { marginTop: 16, fontSize: 14 },
});
