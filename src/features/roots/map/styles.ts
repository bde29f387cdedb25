/*
 * Builds the styles of the root map from the theme and the screen's size, for the map screen and
 * its cards. The lit styles are laid over the base ones and change colours only.
 */
import { StyleSheet } from 'react-native';

import { getTrackColor, perTheme } from '@/theme';

export const createStyles = perTheme(({ colors, spacing, typography, screen, scale }) => {
  // Shared by the rows, the columns and the card width, which must agree for two cards to fill a
  // row.
  const gap = scale(12);
  // The card width is what remains after both side paddings and one gap, halved. On a screen 390
  // wide, with a padding of 16 and a gap of 12, it is (390 - 32 - 12) / 2 = 173. Being fixed, it
  // also keeps the last card of an odd number from stretching over the row.
  return StyleSheet.create({
    building: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: spacing.md },
    top: { paddingHorizontal: spacing.md, paddingBottom: spacing.sm, gap: spacing.spacing[3] },
    stats: {
      ...typography.textStyles.caption,
      textAlign: 'center',
      color: colors.text.tertiary,
    },
    search: { flexDirection: 'row' },
    grid: { paddingHorizontal: spacing.md, paddingBottom: spacing.xl, gap },
    pair: { gap },
    card: {
      width: (screen.width - 2 * spacing.md - gap) / 2,
      padding: spacing.spacing[3],
      borderWidth: 2,
      borderColor: 'transparent',
      borderRadius: spacing.borderRadius.md,
      backgroundColor: colors.surface,
    },
    litCard: { borderColor: colors.warning, backgroundColor: `${colors.warning}15` },
    star: { position: 'absolute', top: 8, right: 8 },
    root: { ...typography.textStyles.h4, fontWeight: '700', color: colors.text.primary },
    litRoot: { color: colors.warning },
    meaning: { ...typography.textStyles.small, color: colors.text.tertiary },
    track: {
      height: 4,
      marginTop: spacing.sm,
      overflow: 'hidden',
      borderRadius: 2,
      backgroundColor: getTrackColor(colors),
    },
    fill: { height: 4, borderRadius: 2, backgroundColor: colors.primary },
    litFill: { backgroundColor: colors.warning },
    count: {
      ...typography.textStyles.small,
      marginTop: 4,
      textAlign: 'right',
      fontVariant: ['tabular-nums'],
      color: colors.text.tertiary,
    },
  });
});

export type RootMapStyles = ReturnType<typeof createStyles>;
