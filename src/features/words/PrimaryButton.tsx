/*
 * Draws a full-colour button whose content is a label with optional icons, or a spinner while work
 * is going on. The busy flag also disables the press, so a second tap can't start the same work
 * again.
 */
import {
  ActivityIndicator,
  Pressable,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text';
import { type Theme, useTheme } from '@/theme';

interface PrimaryButtonProps {
  /**
   * Also given as the accessible name, so the button can still be announced while the spinner
   * stands in for the text. It is cut to one line.
   */
  label: string;
  onPress(): void;
  /** Before the label; the chevron of a step ahead comes after it. */
  icon?: string;
  /**
   * Adds the chevron after the label; it can be combined with `icon`.
   */
  leadsOn?: boolean;
  /** Disabled, with a spinner in place of its content. */
  isBusy?: boolean;
  /**
   * Applied last, so it overrides the button's own look, the pressed state included.
   */
  style?: StyleProp<ViewStyle>;
}

/** The one thing to do next on a screen. */
export function PrimaryButton({
  label,
  onPress,
  icon,
  leadsOn = false,
  isBusy = false,
  style,
}: PrimaryButtonProps) {
  const { theme } = useTheme();
  const styles = createStyles(theme);
  const { inverse } = theme.colors.text;
  return (
    <Pressable
      role="button"
      aria-label={label}
      aria-busy={isBusy}
      disabled={isBusy}
      onPress={onPress}
      style={({ pressed }) => [styles.button, pressed && styles.pressed, style]}
    >
      {isBusy ? (
        <ActivityIndicator size="small" color={inverse} />
      ) : (
        <>
          {icon ? <Icon name={icon} size={22} color={inverse} /> : null}
          <Text style={styles.label} numberOfLines={1}>
            {label}
          </Text>
          {leadsOn ? <Icon name="chevron-right" size={22} color={inverse} /> : null}
        </>
      )}
    </Pressable>
  );
}

/**
 * The minimum height keeps the button from shrinking when the small spinner replaces the label.
 */
const createStyles = ({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    button: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: spacing.xs,
      minHeight: 52,
      paddingHorizontal: spacing.lg,
      borderRadius: spacing.borderRadius.md,
      backgroundColor: colors.primary,
    },
    pressed: { opacity: 0.8 },
    label: {
      fontSize: typography.fontSize.base,
      fontWeight: typography.fontWeight.semibold,
      color: colors.text.inverse,
    },
  });
