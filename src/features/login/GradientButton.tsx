import { LinearGradient } from 'expo-linear-gradient';
import { ActivityIndicator, StyleSheet } from 'react-native';

import { Tappable } from '@/components/Tappable';
import { Text } from '@/components/text';
import type { Theme } from '@/theme';

interface GradientButtonProps {
  label: string;
  /** Drawn in colour; a grey button may still take taps. */
  isReady: boolean;
  isBusy: boolean;
  disabled: boolean;
  onPress(): void;
  theme: Theme;
}

/** The one main action of a step. */
export function GradientButton(props: GradientButtonProps) {
  const { label, isReady, isBusy, disabled, onPress, theme } = props;
  const { primary, disabled: grey } = theme.colors.gradient;
  const styles = createStyles(theme);
  return (
    <Tappable
      aria-label={label}
      aria-busy={isBusy}
      disabled={disabled}
      onPress={onPress}
      style={[isReady && styles.raised]}
    >
      <LinearGradient
        colors={isReady ? primary : grey}
        start={{ x: 0, y: 0.5 }}
        end={{ x: 1, y: 0.5 }}
        style={styles.fill}
      >
        {isBusy ? (
          <ActivityIndicator color={theme.colors.text.inverse} />
        ) : (
          <Text style={styles.label}>{label}</Text>
        )}
      </LinearGradient>
    </Tappable>
  );
}

const createStyles = ({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    raised: {
      borderRadius: spacing.borderRadius.full,
      ...spacing.shadows.lg,
      shadowColor: colors.primary,
      shadowOpacity: 0.22,
    },
    fill: {
      minHeight: 52,
      paddingHorizontal: spacing.md,
      paddingVertical: spacing.sm,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: spacing.borderRadius.full,
    },
    label: {
      fontSize: typography.fontSize.base,
      fontWeight: typography.fontWeight.semibold,
      textAlign: 'center',
      color: colors.text.inverse,
    },
  });
