import { StyleSheet } from 'react-native';

import type { Theme } from '@/theme';

/** Below this height a card has no room to spare. */
const ROOMY_HEIGHT = 640;
/** Below this height, in letters of the designed size, the tags would push the rest off the card. */
const TAGS_HEIGHT = 480;

/** The one style table of a word card and its two faces. */
export const createStyles = (
  { colors, spacing, typography }: Theme,
  cardHeight: number,
  textScale: number,
) => {
  const isRoomy = cardHeight >= ROOMY_HEIGHT;
  const hasTags = cardHeight >= TAGS_HEIGHT * textScale;
  const { fontSize, fontWeight, lineHeight, textStyles } = typography;
  return StyleSheet.create({
    page: { height: cardHeight, paddingBottom: spacing.sm },
    topRow: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: spacing.sm },
    badge: { flex: 1, alignItems: 'flex-end', paddingRight: spacing.md },

    faces: { flex: 1, marginHorizontal: spacing.lg },
    face: {
      ...StyleSheet.absoluteFill,
      overflow: 'hidden',
      borderRadius: spacing.borderRadius.xl,
      backgroundColor: colors.surface,
      backfaceVisibility: 'hidden',
    },
    front: {
      flex: 1,
      alignItems: 'center',
      gap: isRoomy ? spacing.xl : hasTags ? spacing.sm : spacing.xs,
      padding: isRoomy ? spacing.lg : hasTags ? spacing.md : spacing.sm,
      paddingBottom: hasTags ? spacing.md : spacing.sm,
    },
    // Word, sound and meaning stand together in the middle; the rest lies at the lower edge.
    headword: {
      alignSelf: 'stretch',
      alignItems: 'center',
      gap: spacing.xs,
      marginTop: 'auto',
    },
    word: {
      maxWidth: '100%',
      fontSize: isRoomy ? fontSize['5xl'] : fontSize['4xl'],
      lineHeight: (isRoomy ? fontSize['5xl'] : fontSize['4xl']) * lineHeight.snug,
      fontWeight: fontWeight.bold,
      textAlign: 'center',
      color: colors.text.primary,
    },
    phonetics: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      justifyContent: 'center',
      columnGap: spacing.md,
    },
    phonetic: { ...textStyles.body, color: colors.text.secondary },
    accent: { ...textStyles.caption, color: colors.text.tertiary },
    mainMeaning: { alignSelf: 'stretch', gap: spacing.sm, marginBottom: 'auto' },
    meaningCn: {
      fontSize: isRoomy ? fontSize['2xl'] : fontSize.xl,
      lineHeight: (isRoomy ? fontSize['2xl'] : fontSize.xl) * lineHeight.snug,
      fontWeight: fontWeight.semibold,
      textAlign: 'center',
      color: colors.text.primary,
    },
    meaningEn: { ...textStyles.body, textAlign: 'center', color: colors.text.secondary },
    tags: {
      display: hasTags ? 'flex' : 'none',
      flexDirection: 'row',
      flexWrap: 'wrap',
      justifyContent: 'center',
      gap: 6,
    },
    tag: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 5,
      height: 24,
      paddingHorizontal: spacing.sm,
      borderRadius: spacing.borderRadius.sm,
      backgroundColor: colors.card,
    },
    tagDot: { width: 6, height: 6, borderRadius: 3 },
    tagText: { ...textStyles.small, color: colors.text.secondary },
    hint: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
    hintText: { ...textStyles.caption, color: colors.text.tertiary },

    backHeader: { flexDirection: 'row', alignItems: 'center', paddingVertical: spacing.xs },
    backWord: {
      ...textStyles.h3,
      flex: 1,
      fontWeight: fontWeight.bold,
      textAlign: 'center',
      color: colors.text.primary,
    },
    lesson: { width: 48, alignItems: 'center', marginRight: spacing.xs },
    sections: { padding: spacing.md, paddingTop: spacing.xs, gap: spacing.lg },
    section: { gap: spacing.sm },
    sectionTitle: {
      ...textStyles.caption,
      fontWeight: fontWeight.semibold,
      color: colors.primary,
    },
    block: {
      gap: spacing.xs,
      padding: spacing.spacing[3],
      borderRadius: spacing.borderRadius.base,
      backgroundColor: colors.card,
    },
    part: { flexDirection: 'row', gap: spacing.sm },
    partName: {
      ...textStyles.caption,
      lineHeight: textStyles.body.lineHeight,
      color: colors.text.tertiary,
    },
    strong: {
      ...textStyles.body,
      flexShrink: 1,
      fontWeight: fontWeight.semibold,
      color: colors.text.primary,
    },
    pos: { fontWeight: fontWeight.normal, fontStyle: 'italic', color: colors.primary },
    small: { ...textStyles.caption, color: colors.text.secondary },
    example: {
      gap: 2,
      marginTop: spacing.xs,
      paddingTop: spacing.sm,
      borderTopWidth: StyleSheet.hairlineWidth,
      borderTopColor: colors.border.dark,
    },
    exampleEn: { ...textStyles.caption, fontStyle: 'italic', color: colors.text.primary },
    error: { ...textStyles.caption, textAlign: 'center', color: colors.error },

    bottom: { paddingHorizontal: spacing.lg, paddingTop: spacing.md, gap: spacing.sm },
    buttons: { flexDirection: 'row', gap: spacing.spacing[3] },
    half: { flex: 1, flexBasis: 0 },
    button: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: 6,
      minHeight: 52,
      paddingHorizontal: spacing.sm,
      borderRadius: spacing.borderRadius.md,
    },
    knownButton: { borderWidth: 1.5 },
    iconSlot: { width: 20, height: 20 },
    practiceButton: { backgroundColor: colors.action },
    buttonText: {
      flexShrink: 1,
      fontSize: fontSize.base,
      fontWeight: fontWeight.semibold,
      textAlign: 'center',
    },
    practiceText: { color: colors.onDark },
    disabled: { opacity: 0.5 },
    /** Unseen, the hints keep their place for the other button. */
    hints: { gap: spacing.sm },
    unseen: { opacity: 0 },
    otherMark: { ...StyleSheet.absoluteFill, justifyContent: 'center' },
    knownHint: { ...textStyles.small, textAlign: 'center', color: colors.text.tertiary },
    swipeHint: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: spacing.xs,
      minHeight: isRoomy ? 40 : 32,
    },
  });
};

export type WordCardStyles = ReturnType<typeof createStyles>;
