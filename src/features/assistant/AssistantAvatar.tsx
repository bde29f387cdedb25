/*
 * Draws the assistant's round mark, hidden from screen readers because it is only decoration.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/text';
import { useTheme } from '@/theme';

export function AssistantAvatar({ size }: { size: number }) {
  const { scale, colors } = useTheme().theme;
  // Radius and letters follow the scaled width, so the proportions hold at each size: a width of
  // 40 gives a radius of 20 and letters of 16.
  const width = scale(size);
  return (
    <View
      aria-hidden
      style={[
        styles.circle,
        { width, height: width, borderRadius: width / 2, backgroundColor: colors.primary },
      ]}
    >
      <Text style={[styles.text, { fontSize: 0.4 * width, color: colors.text.inverse }]}>AI</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  circle: { alignItems: 'center', justifyContent: 'center' },
  text: { fontWeight: '700' },
});
