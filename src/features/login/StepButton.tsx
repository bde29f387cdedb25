/*
 * Draws a button whose colours, spinner and acceptance of taps are governed by three separate
 * props. `isReady` picks the colours, `isBusy` puts a spinner in place of the label, and
 * `disabled` is what is handed on to refuse taps.
 */
import { ActivityIndicator, StyleSheet } from 'react-native';

import { Tappable } from '@/components/Tappable';
import { Text } from '@/components/text';
import type { Theme } from '@/theme';

interface StepButtonProps {
  label: string;
  /** Drawn in colour; a grey button may still take taps. */
  isReady: boolean;
  /**
   * Does not refuse taps by itself: a caller that wants none during the work passes `disabled`
   * too, as PhoneLoginForm does with `isSubmitting`.
   */
  isBusy: boolean;
  disabled: boolean;
  onPress(): void;
  theme: Theme;
}

/** The one main action of a step. */
export function StepButton(props: StepButtonProps) {
  const { label, isReady, isBusy, disabled, onPress, theme } = props;
  const styles = createStyles(theme);
  // The label is also set on the button itself, so a screen reader still has a name for it while
  // the spinner replaces the visible text.
  return (
    <Tappable
      aria-label={label}
      aria-busy={isBusy}
      disabled={disabled}
      onPress={onPress}
      style={[styles.button, !isReady && styles.waiting]}
    >
      {isBusy ? (
        <ActivityIndicator color={theme.colors.onDark} />
      ) : (
        <Text style={[styles.label, !isReady && styles.waitingLabel]}>{label}</Text>
      )}
    </Tappable>
  );
}

/**
 * A minimum height and not a fixed one: the button keeps its 52 points when the spinner replaces
 * the label, yet grows with a label that wraps or is enlarged.
 */
const createStyles = ({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    button: {
      minHeight: 52,
      paddingHorizontal: spacing.md,
      paddingVertical: spacing.sm,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: spacing.borderRadius.md,
      backgroundColor: colors.action,
    },
    waiting: { backgroundColor: colors.gradient.disabled[0] },
    waitingLabel: { color: colors.text.secondary },
    label: {
      fontSize: typography.fontSize.base,
      fontWeight: typography.fontWeight.semibold,
      textAlign: 'center',
      color: colors.onDark,
    },
  });
