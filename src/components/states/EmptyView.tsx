/*
 * Fills the room of a view that has nothing to show, with the bird, a title and, where given, a
 * message and an action. `LoaderView` spreads its `empty` setting into these props, so their names
 * have to match those of `EmptyState`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/text';
import { useTheme } from '@/theme';

import { BirdWithSign } from '../brand/BirdWithSign';
import type { IconName } from '../icons/Icon';

interface EmptyViewProps {
  icon: IconName;
  iconColor?: string;
  title: string;
  /**
   * Left out or an empty string, it takes up no room.
   */
  message?: string;
  /** What can be done about it. */
  action?: ReactNode;
}

export function EmptyView({ icon, iconColor, title, message, action }: EmptyViewProps) {
  const { colors } = useTheme().theme;
  return (
    <View style={styles.column}>
      <BirdWithSign mood="waiting" icon={icon} iconColor={iconColor} />
      <Text style={[styles.title, { color: colors.text.primary }]}>{title}</Text>
      {message ? (
        <Text style={[styles.message, { color: colors.text.secondary }]}>{message}</Text>
      ) : null}
      {action ? <View style={styles.action}>{action}</View> : null}
    </View>
  );
}

/**
 * Holds only what is the same in every theme; colours are added while rendering.
 */
const styles = StyleSheet.create({
  column: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 32, gap: 8 },
  title: { fontSize: 18, fontWeight: '600', marginTop: 8, textAlign: 'center' },
  message: { fontSize: 14, lineHeight: 20, textAlign: 'center' },
  action: { marginTop: 16 },
});
