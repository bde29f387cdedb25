import { ActivityIndicator, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { getLettersOn, type Theme, toTextShade, useTheme, useThemeMode } from '@/theme';

import { Icon, type IconName } from './icons/Icon';
import { Tappable } from './Tappable';
import { Text } from './text';

export interface ButtonProps {
  label: string;
  onPress(): void;
  /**
   * `primary`: the one thing to do next. `secondary`: another choice beside it. `quiet`: a text without a box.
   * `danger`: something that can't be undone.
   */
  look?: 'primary' | 'secondary' | 'quiet' | 'danger';
  /** `small` for buttons in dialogs, rows and cards. */
  size?: 'large' | 'small';
  /** Before the label. */
  icon?: IconName;
  /** Adds the chevron of a step ahead after the label. */
  leadsOn?: boolean;
  /** Can't be pressed and shows a spinner in place of its content. */
  isBusy?: boolean;
  /** Can be pressed while it is busy, to call off what it waits for. */
  isStoppable?: boolean;
  isDisabled?: boolean;
  /** In place of the theme's primary colour, such as a word library's. */
  color?: string;
  /** Only for its place: margins, `flex`, `alignSelf`. */
  style?: StyleProp<ViewStyle>;
}

export function Button({
  label,
  onPress,
  look = 'primary',
  size = 'large',
  icon,
  leadsOn = false,
  isBusy = false,
  isStoppable = false,
  isDisabled = false,
  color,
  style,
}: ButtonProps) {
  const { theme } = useTheme();
  const styles = createStyles(theme);
  const { primary, action, error, text } = theme.colors;
  const mode = useThemeMode();
  const isFilled = look === 'primary' || look === 'danger';
  const hue = look === 'danger' ? error : (color ?? primary);
  const fill = hue === primary ? action : hue;
  const content = isFilled
    ? getLettersOn(fill, theme.colors)
    : look === 'quiet'
      ? toTextShade(hue, mode)
      : text.secondary;
  const iconSize = size === 'large' ? 22 : 18;
  return (
    <Tappable
      aria-label={label}
      aria-busy={isBusy}
      disabled={(isBusy && !isStoppable) || isDisabled}
      onPress={onPress}
      style={[
        styles.button,
        size === 'large' ? styles.large : styles.small,
        isFilled && { backgroundColor: fill },
        look === 'secondary' && styles.secondary,
        isDisabled && styles.disabled,
        style,
      ]}
    >
      {isBusy ? (
        <ActivityIndicator size="small" color={content} />
      ) : (
        <>
          {icon ? <Icon name={icon} size={iconSize} color={content} /> : null}
          <Text
            numberOfLines={2}
            style={[styles.label, size === 'small' && styles.smallLabel, { color: content }]}
          >
            {label}
          </Text>
          {leadsOn ? <Icon name="chevron-right" size={iconSize} color={content} /> : null}
        </>
      )}
    </Tappable>
  );
}

const createStyles = ({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    button: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: 6,
      paddingVertical: spacing.xs,
    },
    large: {
      minHeight: 52,
      paddingHorizontal: spacing.lg,
      borderRadius: spacing.borderRadius.md,
    },
    small: {
      minHeight: 44,
      paddingHorizontal: spacing.spacing[3],
      borderRadius: spacing.borderRadius.base,
    },
    secondary: {
      borderWidth: 1,
      borderColor: colors.border.light,
      backgroundColor: colors.background.secondary,
    },
    disabled: { opacity: 0.4 },
    label: {
      flexShrink: 1,
      textAlign: 'center',
      fontSize: typography.fontSize.base,
      fontWeight: typography.fontWeight.semibold,
    },
    smallLabel: { fontSize: typography.fontSize.sm },
  });
