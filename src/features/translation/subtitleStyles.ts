/*
 * Builds the themed styles of a subtitle list, in which a dot stands beside each text. The styles
 * are layered: `spoken`, `translation` and `translationDot` hold just a weight or a colour, so
 * they need `source` or `dot` beneath them for size and spacing.
 */
import { StyleSheet } from 'react-native';

import { perTheme, toTextShade } from '@/theme';

/**
 * The dot is 6 high and begins 9 down, so its centre is at 12, half the line height of 24 before
 * scaling. Change these numbers together.
 */
export const createSubtitleStyles = perTheme(({ mode, colors, spacing, typography, fontScale }) =>
  StyleSheet.create({
    fill: { flex: 1 },
    content: { paddingHorizontal: spacing.sm, paddingBottom: spacing.md },
    // A few subtitles begin at the top.
    upsideDown: { flexGrow: 1, justifyContent: 'flex-end', padding: spacing.sm },
    segment: {
      gap: spacing.xs,
      padding: spacing.sm,
      borderRadius: spacing.borderRadius.base,
    },
    unfinished: { backgroundColor: colors.tint },
    row: { flexDirection: 'row', gap: spacing.sm },
    dot: {
      width: 6,
      height: 6,
      marginTop: fontScale(9),
      borderRadius: 3,
      backgroundColor: colors.text.tertiary,
    },
    translationDot: { backgroundColor: colors.primary },
    source: {
      flex: 1,
      fontSize: typography.fontSize.base,
      lineHeight: fontScale(24),
      color: colors.text.primary,
    },
    spoken: { fontWeight: typography.fontWeight.medium },
    translation: { color: toTextShade(colors.primary, mode) },
  }),
);
