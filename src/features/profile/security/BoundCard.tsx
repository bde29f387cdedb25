/*
 * Draws the setting card of a sign-in method that is already bound. It adds the account's picture
 * and a badge with a check mark and the status; the rest of its props go through to SettingCard.
 */
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { IconNames } from '@/components/icons/IconNames';
import { Text } from '@/components/text';
import type { Theme } from '@/theme';

import { SettingCard, type SettingCardProps } from '../SettingCard';

/**
 * The children are taken out because the badge fills that place.
 */
interface BoundCardProps extends Omit<SettingCardProps, 'children' | 'subtitle'> {
  /** The picture of the bound account. */
  avatar?: string | null;
  status: string;
}

/** A way of signing in that the account has. */
export function BoundCard({ avatar, status, ...card }: BoundCardProps) {
  // Read from card without being taken out of it, so SettingCard still gets the theme through the
  // spread.
  const { theme } = card;
  const styles = createStyles(theme);
  return (
    <SettingCard
      {...card}
      before={avatar ? <Image source={avatar} style={styles.avatar} contentFit="cover" /> : null}
    >
      <View style={styles.badge}>
        <Icon name={IconNames.checkCircle} size={14} color={theme.colors.success} />
        <Text style={styles.status}>{status}</Text>
      </View>
    </SettingCard>
  );
}

/**
 * The badge's ground is the success colour with a hex alpha: 18 is 24 of 255, about 9 percent.
 */
const createStyles = ({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    avatar: { width: 28, height: 28, borderRadius: 14 },
    badge: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.xs,
      paddingHorizontal: spacing.sm,
      paddingVertical: spacing.xs,
      borderRadius: spacing.borderRadius.full,
      backgroundColor: `${colors.success}18`,
    },
    status: {
      ...typography.textStyles.small,
      fontWeight: typography.fontWeight.medium,
      color: colors.success,
    },
  });
