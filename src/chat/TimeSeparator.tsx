/*
 * Shows a time label, already formatted by the caller, as a small centred pill.
 */
import { StyleSheet } from 'react-native';

import { Text } from '@/components/text';
import { perTheme, useTheme } from '@/theme';

export function TimeSeparator({ timeText }: { timeText: string }) {
  const { theme } = useTheme();
  return <Text style={createStyles(theme).pill}>{timeText}</Text>;
}

/**
 * The pill needs overflow 'hidden' because iOS doesn't otherwise clip a text's background to its
 * rounded corners.
 */
const createStyles = perTheme(({ colors, spacing, typography }) =>
  StyleSheet.create({
    pill: {
      alignSelf: 'center',
      marginVertical: spacing.sm,
      paddingVertical: 2,
      paddingHorizontal: spacing.sm,
      borderRadius: spacing.borderRadius.sm,
      overflow: 'hidden',
      fontSize: typography.fontSize.xs,
      color: colors.text.tertiary,
      backgroundColor: colors.background.tertiary,
    },
  }),
);
