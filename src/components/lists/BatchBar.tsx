import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/text';
import { type Theme, useTheme } from '@/theme';

import { Tappable } from '../Tappable';

interface BatchBarProps {
  count: string;
  label: string;
  color: string;
  isDisabled: boolean;
  onPress(): void;
}

/** At the lower edge while words are being chosen: how many are, and what can be done with them. */
export function BatchBar({ count, label, color, isDisabled, onPress }: BatchBarProps) {
  const { theme } = useTheme();
  const styles = createStyles(theme);
  return (
    <View style={styles.bar}>
      <Text style={styles.count}>{count}</Text>
      <Tappable
        disabled={isDisabled}
        onPress={onPress}
        style={[styles.button, { backgroundColor: color }, isDisabled && styles.disabled]}
      >
        <Text style={styles.label}>{label}</Text>
      </Tappable>
    </View>
  );
}

const createStyles = ({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    bar: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      paddingVertical: spacing.sm,
      paddingHorizontal: spacing.lg,
      borderTopWidth: StyleSheet.hairlineWidth,
      borderTopColor: colors.border.light,
    },
    count: { fontSize: typography.fontSize.sm, color: colors.text.secondary },
    button: {
      minHeight: 44,
      paddingHorizontal: spacing.lg,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: spacing.borderRadius.base,
    },
    disabled: { opacity: 0.4 },
    label: {
      fontSize: typography.fontSize.sm,
      fontWeight: typography.fontWeight.semibold,
      color: colors.text.inverse,
    },
  });
