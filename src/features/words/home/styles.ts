import { StyleSheet } from 'react-native';

import { getTrackColor, type Theme } from '@/theme';

/** The one style table of the word home; its parts get it handed. */
export const createStyles = ({ colors, spacing, typography, fontScale }: Theme) =>
  StyleSheet.create({
    screen: { flex: 1 },
    page: { paddingHorizontal: spacing.lg, paddingTop: spacing.xs, paddingBottom: 32, gap: 12 },
    row: { flexDirection: 'row', alignItems: 'center', gap: spacing.spacing[3] },
    texts: { flex: 1, gap: 3 },
    wide: { alignSelf: 'stretch' },

    search: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.sm,
      minHeight: 46,
      paddingHorizontal: spacing.md,
      borderRadius: spacing.borderRadius.full,
      backgroundColor: colors.surface,
    },
    searchText: { fontSize: typography.fontSize.sm, color: colors.text.tertiary },

    sectionTitle: {
      ...typography.textStyles.sectionTitle,
      marginTop: spacing.spacing[3],
      color: colors.text.primary,
    },
    closeTitle: { marginTop: 0 },
    // The bird on the card below reaches up to its right.
    besideBird: { marginTop: spacing.lg, marginRight: 96 },
    card: {
      padding: spacing.md,
      borderRadius: spacing.borderRadius.lg,
      backgroundColor: colors.surface,
    },
    cardTitle: { ...typography.textStyles.sectionTitle, color: colors.text.primary },
    name: {
      fontSize: typography.fontSize.base,
      fontWeight: typography.fontWeight.semibold,
      color: colors.text.primary,
    },
    hint: { fontSize: typography.fontSize.xs, color: colors.text.secondary },
    linkText: {
      fontSize: typography.fontSize.sm,
      fontWeight: typography.fontWeight.semibold,
      color: colors.primary,
    },

    testCard: { alignItems: 'center', paddingVertical: spacing.lg },
    emoji: { fontSize: typography.fontSize['5xl'], color: colors.text.primary },
    testTitle: {
      ...typography.textStyles.h2,
      marginTop: spacing.sm,
      textAlign: 'center',
      color: colors.text.primary,
    },
    testText: {
      ...typography.textStyles.caption,
      marginTop: spacing.sm,
      textAlign: 'center',
      color: colors.text.secondary,
    },
    features: { marginVertical: spacing.lg, gap: spacing.sm },
    feature: { fontSize: fontScale(13), lineHeight: fontScale(19), color: colors.text.secondary },

    recommendations: { marginTop: spacing.md, gap: spacing.sm },
    recommendation: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.spacing[3],
      padding: spacing.spacing[3],
      borderWidth: 1,
      borderColor: 'transparent',
      borderRadius: spacing.borderRadius.md,
      backgroundColor: colors.card,
    },
    bestRecommendation: { borderColor: colors.primary, backgroundColor: `${colors.primary}14` },
    suitable: { fontSize: typography.fontSize.xs, color: colors.primary },
    allLibraries: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      minHeight: 44,
      marginTop: spacing.sm,
      marginBottom: -spacing.sm,
    },

    libraryHeader: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.spacing[3],
      paddingRight: 56, // The place of the swap button.
    },
    libraryName: {
      flex: 1,
      fontSize: typography.fontSize.base,
      fontWeight: typography.fontWeight.bold,
      color: colors.text.primary,
    },
    swap: {
      position: 'absolute',
      top: spacing.md,
      right: spacing.md,
      width: 44,
      height: 44,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: spacing.borderRadius.full,
      backgroundColor: colors.background.tertiary,
    },
    columns: { flexDirection: 'row', alignItems: 'center', marginTop: spacing.sm },
    mastery: { flex: 1, alignItems: 'center' },
    share: {
      fontSize: typography.fontSize['4xl'],
      fontWeight: typography.fontWeight.bold,
      color: colors.text.primary,
    },
    percent: { fontSize: typography.fontSize.lg, color: colors.text.secondary },
    counts: {
      flex: 1,
      gap: 2,
      paddingLeft: spacing.md,
      borderLeftWidth: 1,
      borderLeftColor: colors.border.medium,
    },
    countRow: {
      flexDirection: 'row',
      alignItems: 'baseline',
      justifyContent: 'space-between',
      gap: spacing.sm,
    },
    count: {
      fontSize: typography.fontSize.base,
      fontWeight: typography.fontWeight.semibold,
      fontVariant: ['tabular-nums'],
    },
    bar: {
      flexDirection: 'row',
      height: 6,
      marginTop: spacing.spacing[3],
      overflow: 'hidden',
      borderRadius: 3,
      backgroundColor: getTrackColor(colors),
    },

    tools: { flexDirection: 'row', gap: 12 },
    tool: {
      width: '31%',
      alignItems: 'center',
      gap: spacing.xs,
      paddingVertical: spacing.md,
      paddingHorizontal: spacing.xs,
      borderRadius: spacing.borderRadius.lg,
      backgroundColor: colors.surface,
    },
    toolLabel: {
      fontSize: typography.fontSize.xs,
      fontWeight: typography.fontWeight.medium,
      color: colors.text.primary,
    },
    toolCount: {
      fontSize: typography.fontSize.xs,
      fontWeight: typography.fontWeight.semibold,
      color: colors.text.tertiary,
    },
  });
