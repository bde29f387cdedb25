/*
 * Builds the one style sheet shared by the picker's sheet, album list and photo grid. Colours,
 * spacing, type and the screen width come from the theme, and the tile size is worked out from
 * that width.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@/theme';

/**
 * The grid takes its number of columns from here as well, so tile width and row length stay in
 * step.
 */
export const COLUMNS = 4;
const GAP = 1;

export const createStyles = ({ colors, spacing, typography, screen }: Theme) => {
  // Four tiles have three gaps between them: a width of 403 leaves 400, so 100 for each tile.
  const tileSize = (screen.width - GAP * (COLUMNS - 1)) / COLUMNS;
  // The backgrounds of cover and tile show where there is no image yet. The count's flex takes up
  // the rest of an album's row and so pushes the check mark to its end.
  return StyleSheet.create({
    sheet: { flex: 1, backgroundColor: colors.background.primary },
    fill: { flex: 1 },
    header: { flexDirection: 'row', alignItems: 'center', height: 52 },
    side: { width: 52, height: 52, alignItems: 'center', justifyContent: 'center' },
    selector: {
      flex: 1,
      height: 52,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: spacing.xs,
    },
    title: { ...typography.textStyles.h4, flexShrink: 1, color: colors.text.primary },

    backdrop: { flex: 1, backgroundColor: colors.overlay },
    albums: {
      position: 'absolute',
      top: 0,
      left: 0,
      right: 0,
      maxHeight: 550,
      backgroundColor: colors.background.primary,
    },
    album: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.sm,
      paddingHorizontal: spacing.md,
      paddingVertical: spacing.sm,
    },
    cover: {
      width: 50,
      height: 50,
      borderRadius: spacing.borderRadius.sm,
      backgroundColor: colors.background.tertiary,
    },
    albumTitle: {
      ...typography.textStyles.body,
      flexShrink: 1,
      color: colors.text.primary,
    },
    count: { ...typography.textStyles.caption, flex: 1, color: colors.text.secondary },

    loading: { flex: 1, justifyContent: 'center', paddingBottom: spacing.xl },
    spinner: { height: 64 },
    row: { gap: GAP, marginBottom: GAP },
    tile: { width: tileSize, height: tileSize, backgroundColor: colors.background.tertiary },
    action: { alignItems: 'center', justifyContent: 'center', gap: spacing.xs },
    actionText: {
      ...typography.textStyles.small,
      textAlign: 'center',
      color: colors.text.secondary,
    },
    hint: {
      ...typography.textStyles.caption,
      padding: spacing.md,
      textAlign: 'center',
      color: colors.text.secondary,
    },
  });
};

export type PickerStyles = ReturnType<typeof createStyles>;
