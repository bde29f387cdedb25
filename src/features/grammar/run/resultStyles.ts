import { StyleSheet } from 'react-native';

import { perTheme } from '@/theme';

/** How a finished lesson and a finished practice look. */
export const createStyles = perTheme(({ colors, spacing, typography }) =>
  StyleSheet.create({
    page: { paddingTop: spacing.lg, gap: spacing.lg },
    notSaved: {
      ...typography.textStyles.caption,
      textAlign: 'center',
      color: colors.text.secondary,
    },
    footer: { gap: spacing.sm },
    buttons: { flexDirection: 'row', gap: spacing.spacing[3] },
    button: { flex: 1 },
  }),
);
