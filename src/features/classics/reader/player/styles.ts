/*
 * Holds the styles shared by the sentence bubble and the player's bar, built from a theme.
 */
import { StyleSheet } from 'react-native';

import { CLASSICS } from '@/data/classics';
import { perTheme } from '@/theme';

/**
 * `ink` has to be a six-digit hex colour, because the bubble's shadow appends two digits of
 * opacity to it: hex 26 is 38 of 255, about 15 %.
 */
const { paper, ink, inkMuted, inkFaint, divider, serif } = CLASSICS;

/**
 * Only spacing, corner radius and font sizes follow the theme. Colours and the serif font come
 * from `CLASSICS`, the same in every theme.
 */
export const createStyles = perTheme(({ spacing, typography: { fontSize } }) =>
  StyleSheet.create({
    player: {
      paddingHorizontal: spacing.md,
      paddingBottom: spacing.xs,
      borderTopWidth: StyleSheet.hairlineWidth,
      borderTopColor: divider,
      backgroundColor: paper,
    },
    row: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
    status: { flex: 1, fontFamily: serif, fontSize: fontSize.sm, color: inkMuted },
    control: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
    pressed: { opacity: 0.6 },
    disabled: { opacity: 0.4 },
    preview: { flex: 1, fontFamily: serif, fontSize: fontSize.sm, color: inkFaint },
    bubble: {
      position: 'absolute',
      right: 12,
      flexDirection: 'row',
      minHeight: 44,
      paddingHorizontal: spacing.xs,
      borderWidth: StyleSheet.hairlineWidth,
      borderColor: divider,
      borderRadius: spacing.borderRadius.md,
      backgroundColor: paper,
      boxShadow: `0 2px 10px ${ink}26`,
    },
    action: {
      minWidth: 56,
      minHeight: 52,
      alignItems: 'center',
      justifyContent: 'center',
      gap: 2,
    },
    actionLabel: { fontSize: fontSize.xs, color: inkMuted },
  }),
);
