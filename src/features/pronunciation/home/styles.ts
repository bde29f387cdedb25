/*
 * Holds the measures and themed styles that the pronunciation home shares with its cards. MARGIN
 * and GAP are exported because the screen works out the card width from the numbers that page and
 * grid use here.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@/theme';

export type HomeStyles = ReturnType<typeof createStyles>;

export const MARGIN = 16;
export const GAP = 10;

/**
 * The symbol's size and line height both go through fontScale, so the line grows along with the
 * text. The speaker lies over the card's top right corner, as far in as the card's own padding.
 */
export const createStyles = ({ colors, spacing, typography, fontScale }: Theme) =>
  StyleSheet.create({
    page: { paddingHorizontal: MARGIN, paddingTop: spacing.sm, paddingBottom: 32 },

    figure: { flex: 1, alignItems: 'center' },
    figureValue: { ...typography.textStyles.h3, color: colors.text.primary },
    figureLabel: {
      fontSize: typography.fontSize.xs,
      textAlign: 'center',
      color: colors.text.secondary,
    },

    section: {
      flexDirection: 'row',
      alignItems: 'baseline',
      justifyContent: 'space-between',
      paddingTop: spacing.lg,
      paddingBottom: spacing.spacing[3],
    },
    sectionTitle: { ...typography.textStyles.sectionTitle, color: colors.text.primary },
    sectionCount: { fontSize: typography.fontSize.sm, color: colors.text.tertiary },

    grid: { flexDirection: 'row', flexWrap: 'wrap', gap: GAP },
    card: {
      gap: spacing.xs,
      padding: spacing.spacing[3],
      borderRadius: spacing.borderRadius.md,
      backgroundColor: colors.surface,
    },
    symbol: {
      fontSize: fontScale(26),
      lineHeight: fontScale(36),
      fontWeight: typography.fontWeight.bold,
      color: colors.primary,
    },
    cardText: { fontSize: typography.fontSize.xs, color: colors.text.secondary },
    speaker: { position: 'absolute', top: spacing.spacing[3], right: spacing.spacing[3] },
  });
