/*
 * A spinner with a short text, shown while an answer is being judged; its role of status lets
 * screen readers announce it.
 */
import { ActivityIndicator, View } from 'react-native';

import { Text } from '@/components/text';
import { useTheme } from '@/theme';

import { createStyles } from './styles';

export function Evaluating({ size = 'small' }: { size?: 'small' | 'large' }) {
  const { theme } = useTheme();
  const styles = createStyles(theme);
  return (
    <View style={styles.evaluating} role="status">
      <ActivityIndicator size={size} color={theme.colors.primary} />
      <Text style={styles.hint}>Evaluating...</Text>
    </View>
  );
}
