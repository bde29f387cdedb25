import { StyleSheet } from 'react-native';

import { Text } from '@/components/text';
import { type Theme, useTheme } from '@/theme';

/** How many words a list has, at the right edge of its header. */
export function HeaderCount({ text }: { text: string }) {
  const { theme } = useTheme();
  return <Text style={createStyles(theme).count}>{text}</Text>;
}

const createStyles = ({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    count: {
      alignSelf: 'center',
      marginHorizontal: spacing.sm,
      fontSize: typography.fontSize.sm,
      fontVariant: ['tabular-nums'],
      color: colors.text.tertiary,
    },
  });
