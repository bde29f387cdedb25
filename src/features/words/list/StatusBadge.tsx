import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/text';

/** A word in its colour on a breath of the same colour; `color` is "#" and six digits. */
export const StatusBadge = ({ text, color }: { text: string; color: string }) => (
  <View style={[styles.badge, { backgroundColor: `${color}20` }]}>
    <Text style={[styles.text, { color }]} numberOfLines={1}>
      {text}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  badge: { paddingHorizontal: 8, paddingVertical: 3, borderRadius: 8 },
  text: { fontSize: 12, lineHeight: 16, fontWeight: '500' },
});
