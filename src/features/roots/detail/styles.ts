/*
 * Builds the styles of the root detail page from the theme, for the screen, its head and its word
 * rows alike. Names that begin with "lit", and knownWord, are overlays: the components put them
 * after the base style, so they hold just what differs from it.
 */
import { StyleSheet } from 'react-native';

import { getTrackColor, perTheme } from '@/theme';

/**
 * The head has a transparent border of width 2 from the start, so lighting it changes colours
 * without moving the layout. The "15" appended to the warning colour is an alpha byte in hex,
 * about 8%, which requires that colour to be a six-digit hex value. The fill gets its width from
 * RootHead and must keep the height of the track. The meaning may shrink within its half of the
 * row, which leaves room for the badge.
 */
export const createStyles = perTheme(({ colors, spacing, typography }) =>
  StyleSheet.create({
    list: { paddingHorizontal: spacing.md, paddingBottom: spacing.xl },
    head: {
      alignItems: 'center',
      gap: spacing.xs,
      marginTop: spacing.sm,
      padding: spacing.lg,
      borderWidth: 2,
      borderColor: 'transparent',
      borderRadius: spacing.borderRadius.lg,
      backgroundColor: colors.surface,
    },
    litHead: { borderColor: colors.warning, backgroundColor: `${colors.warning}15` },
    root: {
      ...typography.textStyles.h2,
      fontWeight: typography.fontWeight.bold,
      color: colors.primary,
    },
    litRoot: { color: colors.warning },
    rootMeaning: {
      ...typography.textStyles.body,
      textAlign: 'center',
      color: colors.text.secondary,
    },
    track: {
      alignSelf: 'stretch',
      height: 6,
      marginTop: spacing.sm,
      overflow: 'hidden',
      borderRadius: 3,
      backgroundColor: getTrackColor(colors),
    },
    fill: { height: 6, borderRadius: 3, backgroundColor: colors.primary },
    litFill: { backgroundColor: colors.warning },
    count: {
      ...typography.textStyles.small,
      alignSelf: 'flex-end',
      fontVariant: ['tabular-nums'],
      color: colors.text.tertiary,
    },
    heading: {
      ...typography.textStyles.h4,
      marginTop: spacing.lg,
      marginBottom: spacing.xs,
      color: colors.text.primary,
    },
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.sm,
      minHeight: 60,
      borderBottomWidth: 1,
      borderBottomColor: colors.border.light,
    },
    wordColumn: { flex: 1 },
    word: { ...typography.textStyles.bodyMedium, color: colors.text.primary },
    knownWord: { color: colors.primary },
    phonetic: { ...typography.textStyles.small, color: colors.text.tertiary },
    meaningColumn: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'flex-end',
      gap: spacing.sm,
      maxWidth: '50%',
    },
    meaning: { ...typography.textStyles.caption, flexShrink: 1, color: colors.text.secondary },
  }),
);

/**
 * Derived from the factory, so a style added above is known to RootHead and RootWordRow without a
 * second list.
 */
export type RootDetailStyles = ReturnType<typeof createStyles>;
