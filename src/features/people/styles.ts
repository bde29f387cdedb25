/*
 * Holds the theme-dependent styles for the tabs and the search bar, which need nothing from the
 * theme but its spacing.
 */
import { StyleSheet } from 'react-native';

import { perTheme } from '@/theme';

export const createStyles = perTheme(({ spacing }) =>
  StyleSheet.create({
    tabs: { paddingHorizontal: spacing.md, paddingBottom: spacing.sm },
    searchBar: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.xs,
      paddingLeft: spacing.md,
      paddingRight: spacing.xs,
      paddingVertical: spacing.sm,
    },
  }),
);
