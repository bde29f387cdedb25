import { StyleSheet } from 'react-native';

import { Text } from '@/components/text';

/** A word in its colour on a breath of the same colour; `color` is "#" and six digits. */
export const StatusBadge = ({ text, color }: { text: string; color: string }) => (
  <Text style={[styles.badge, { color, backgroundColor: `${color}20` }]} numberOfLines={1}>
    {text}
  </Text>
);

const styles = StyleSheet.create({
  badge: {
    flexShrink: 0,
    paddingHorizontal: 8,
    paddingVertical: 3,
    overflow: 'hidden',
    borderRadius: 8,
    fontSize: 12,
    lineHeight: 16,
    fontWeight: '500',
  },
});
