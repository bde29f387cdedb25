import { StyleSheet, View } from 'react-native';

import { type Theme, useTheme } from '@/theme';

import { Tappable } from './Tappable';
import { Text } from './text';

interface PickerHeaderProps {
  title: string;
  cancelLabel: string;
  confirmLabel: string;
  /** Of the confirmation, in place of the theme's own. */
  color?: string;
  onCancel(): void;
  onConfirm(): void;
}

/** The first row of a sheet whose choice counts only once it is confirmed. */
export function PickerHeader({ title, color, onCancel, onConfirm, ...labels }: PickerHeaderProps) {
  const { theme } = useTheme();
  const styles = createStyles(theme);
  return (
    <View style={styles.header}>
      <Tappable onPress={onCancel} style={styles.action}>
        <Text style={styles.cancel}>{labels.cancelLabel}</Text>
      </Tappable>
      <Text style={styles.title} role="heading">
        {title}
      </Text>
      <Tappable onPress={onConfirm} style={[styles.action, styles.confirm]}>
        <Text style={[styles.confirmText, { color: color ?? theme.colors.primary }]}>
          {labels.confirmLabel}
        </Text>
      </Tappable>
    </View>
  );
}

const createStyles = ({ colors, typography }: Theme) =>
  StyleSheet.create({
    header: { flexDirection: 'row', alignItems: 'center' },
    action: { minWidth: 64, minHeight: 48, justifyContent: 'center' },
    confirm: { alignItems: 'flex-end' },
    cancel: { fontSize: typography.fontSize.base, color: colors.text.secondary },
    confirmText: {
      fontSize: typography.fontSize.base,
      fontWeight: typography.fontWeight.semibold,
    },
    title: {
      flex: 1,
      textAlign: 'center',
      fontSize: typography.fontSize.base,
      fontWeight: typography.fontWeight.semibold,
      fontVariant: ['tabular-nums'],
      color: colors.text.primary,
    },
  });
