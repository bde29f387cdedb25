import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { Text } from '@/components/text';
import { type Theme, useTheme } from '@/theme';

interface DialogButtonProps {
  label: string;
  onPress(): void;
  look?: 'primary' | 'plain' | 'destructive';
  icon?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

export function DialogButton({ label, onPress, look = 'primary', icon, style }: DialogButtonProps) {
  const { theme } = useTheme();
  const styles = createStyles(theme);
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({ pressed }) => [styles.button, styles[look], pressed && styles.pressed, style]}
    >
      {icon}
      <Text style={[styles.label, look === 'plain' && styles.plainLabel]}>{label}</Text>
    </Pressable>
  );
}

const createStyles = ({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    button: {
      flexDirection: 'row',
      gap: 6,
      minHeight: 44,
      paddingVertical: spacing.xs,
      paddingHorizontal: spacing.spacing[3],
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: spacing.borderRadius.base,
    },
    primary: { backgroundColor: colors.primary },
    destructive: { backgroundColor: colors.error },
    plain: {
      backgroundColor: colors.background.secondary,
      borderWidth: 1,
      borderColor: colors.border.light,
    },
    pressed: { opacity: 0.7 },
    label: {
      flexShrink: 1,
      textAlign: 'center',
      fontSize: typography.fontSize.sm,
      fontWeight: typography.fontWeight.semibold,
      color: colors.text.inverse,
    },
    plainLabel: { color: colors.text.secondary },
  });
