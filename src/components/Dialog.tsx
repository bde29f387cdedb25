import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { type Theme, useTheme } from '@/theme';

import { Icon, type IconName } from './icons/Icon';
import { Card, type CardProps } from './overlays/Card';
import { Text } from './text';

interface DialogProps extends CardProps {
  /** A pictogram above the title. */
  icon?: IconName;
  iconColor?: string;
  title: string;
  /** Scrolls when it is long. */
  message?: string;
  children?: ReactNode;
  /** One or two `DialogButton`s; they stand side by side and share the width. */
  buttons?: ReactNode;
}

/**
 * A card in the middle, over everything. For a plain question use `confirm` from `@/stores/confirmStore`.
 * Its content may use no context of the screen around it.
 */
export function Dialog({
  icon,
  iconColor,
  title,
  message,
  children,
  buttons,
  style,
  ...card
}: DialogProps) {
  const { theme } = useTheme();
  const styles = createStyles(theme);
  return (
    <Card {...card} accessibilityLabel={title} style={[styles.card, style]}>
      {icon ? (
        <View style={styles.disc}>
          <Icon name={icon} size={32} color={iconColor ?? theme.colors.primary} />
        </View>
      ) : null}
      <Text style={styles.title} role="heading">
        {title}
      </Text>
      {message ? (
        <ScrollView style={styles.messageArea}>
          <Text style={styles.message}>{message}</Text>
        </ScrollView>
      ) : null}
      {children}
      {buttons ? <View style={styles.buttons}>{buttons}</View> : null}
    </Card>
  );
}

const createStyles = ({ colors, spacing, typography, fontScale }: Theme) =>
  StyleSheet.create({
    card: { gap: spacing.md },
    disc: {
      alignSelf: 'center',
      width: 64,
      height: 64,
      borderRadius: 32,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: colors.background.secondary,
    },
    title: {
      textAlign: 'center',
      fontSize: typography.fontSize.base,
      fontWeight: typography.fontWeight.semibold,
      color: colors.text.primary,
    },
    messageArea: { flexGrow: 0, flexShrink: 1 },
    message: {
      textAlign: 'center',
      fontSize: typography.fontSize.sm,
      lineHeight: fontScale(20),
      color: colors.text.secondary,
    },
    buttons: { flexDirection: 'row', justifyContent: 'center', gap: spacing.spacing[3] },
  });
