/*
 * Turns the theme into the style sheet of a login form, from header row to submit control. Nothing
 * is cached here: two calls give two sheets.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@/theme';

export const createMultiLoginStyles = ({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    header: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: spacing.sm },
    back: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
    title: { ...typography.textStyles.h3, color: colors.text.primary },
    form: { padding: spacing.lg, gap: spacing.md },
    submit: { marginTop: spacing.sm },
  });
