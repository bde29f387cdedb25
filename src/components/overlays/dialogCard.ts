import { StyleSheet } from 'react-native';

import type { Theme } from '@/theme';

/** What the cards of all dialogs look like. The line sets them off from a dark screen, where no shadow shows. */
export const dialogCard = ({ colors, spacing }: Theme) => ({
  padding: spacing.lg,
  borderRadius: spacing.borderRadius.lg,
  borderWidth: StyleSheet.hairlineWidth,
  borderColor: colors.border.light,
  backgroundColor: colors.card,
  ...spacing.shadows.md,
});
