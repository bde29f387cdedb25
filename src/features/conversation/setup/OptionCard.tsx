/*
 * Wraps any content in a selectable radio card with a check badge in the corner. The caller holds
 * the selection and makes sure that only one card of a group has it.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { Tappable } from '@/components/Tappable';
import { type Theme, useTheme } from '@/theme';

interface OptionCardProps {
  /**
   * Read out by screen readers, not drawn; the visible text has to be among the children.
   */
  label: string;
  isSelected: boolean;
  onPress(): void;
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** One of several choices, of which one holds. */
export function OptionCard({ label, isSelected, onPress, children, style }: OptionCardProps) {
  const { theme } = useTheme();
  const styles = createStyles(theme);
  return (
    <Tappable
      role="radio"
      aria-label={label}
      aria-checked={isSelected}
      onPress={onPress}
      style={[styles.card, isSelected && styles.selected, style]}
    >
      {children}
      {isSelected ? (
        <View style={styles.badge}>
          <Icon name="check" size={12} color={theme.colors.text.inverse} />
        </View>
      ) : null}
    </Tappable>
  );
}

/**
 * The border is there but transparent until selected, so choosing a card does not shift its
 * content. The caller's style comes last and can override both states. A radius of 9 makes the 18
 * wide badge a circle.
 */
const createStyles = ({ colors, spacing }: Theme) =>
  StyleSheet.create({
    card: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.spacing[3],
      padding: spacing.spacing[3],
      borderWidth: 1.5,
      borderColor: 'transparent',
      borderRadius: spacing.borderRadius.base,
      backgroundColor: colors.surface,
    },
    selected: { borderColor: colors.primary, backgroundColor: `${colors.primary}10` },
    badge: {
      position: 'absolute',
      top: 6,
      right: 6,
      width: 18,
      height: 18,
      borderRadius: 9,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: colors.primary,
    },
  });
