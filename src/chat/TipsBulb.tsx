/*
 * Draws a small round button with a light bulb that reports presses to its parent.
 */
import { StyleSheet } from 'react-native';

import { Tappable } from '@/components/Tappable';
import { useI18n } from '@/i18n';
import { useTheme } from '@/theme';

import { Icon } from '@/components/icons/Icon';
import { IconNames } from '@/components/icons/IconNames';

interface TipsBulbProps {
  /**
   * Colours the bulb only; the theme's primary colour stands in when it is missing or empty.
   */
  color?: string;
  onPress?: () => void;
}

/** On the corner of a learner's message that has tips. */
export function TipsBulb({ color, onPress }: TipsBulbProps) {
  const { colors, spacing } = useTheme().theme;
  const { t } = useI18n();
  return (
    <Tappable
      aria-label={t('conversation.feedbackTitle')}
      onPress={onPress}
      hitSlop={12}
      style={[styles.badge, spacing.shadows.sm, { backgroundColor: colors.background.primary }]}
    >
      <Icon name={IconNames.lightbulb} size={12} color={color || colors.primary} />
    </Tappable>
  );
}

/**
 * The absolute position keeps the badge from changing the size of the bubble it overlaps. The
 * badge is 20 wide, and a hitSlop of 12 on both sides brings the touch area to 44.
 */
const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    top: -10,
    right: -2,
    width: 20,
    height: 20,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
