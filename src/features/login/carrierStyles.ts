/*
 * Makes the styles of the main login step from whichever theme the caller passes in.
 * PhoneNumberBlock is given the finished sheet as a prop and derives the type of that prop from
 * this function, so a style renamed here turns up there as a type error.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@/theme';

/**
 * Some values depend on each other. `tickArea` pads the 16-point tick by 14 on either side, which
 * makes a target 44 points wide, and its margin of -14 takes that padding out of the layout again;
 * on the right -6 takes back just 6, leaving 8 points before the text. Change padding and margin
 * together, or the row shifts. The tick's radius of 8 is half its width, which makes it round.
 * Where a preset is spread, as in `logo` and `title`, it stands first so that the entries after it
 * win.
 */
export const createCarrierStyles = ({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    content: { flexGrow: 1, paddingHorizontal: spacing.lg },
    brand: {
      flexGrow: 1,
      alignItems: 'center',
      justifyContent: 'center',
      paddingVertical: spacing.lg,
    },
    logo: {
      marginBottom: spacing.lg,
      borderRadius: 18,
      ...spacing.shadows.xl,
      shadowColor: colors.primary,
      shadowOpacity: 0.25,
    },
    title: {
      ...typography.textStyles.h2,
      fontWeight: '700',
      textAlign: 'center',
      color: colors.text.primary,
    },
    subtitle: {
      ...typography.textStyles.caption,
      marginTop: spacing.xs,
      textAlign: 'center',
      color: colors.text.secondary,
    },
    signedOut: {
      flexDirection: 'row',
      gap: spacing.sm,
      marginBottom: spacing.lg,
      padding: spacing.spacing[3],
      borderRadius: spacing.borderRadius.base,
      backgroundColor: colors.gradient.primarySoft[0],
    },
    signedOutText: { ...typography.textStyles.caption, flex: 1, color: colors.text.primary },
    number: {
      // As high as its tallest content, so that nothing jumps when the carrier answers.
      minHeight: 104,
      marginBottom: spacing.sm,
      alignItems: 'center',
      justifyContent: 'center',
    },
    pending: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
    phone: {
      fontSize: 30,
      lineHeight: 40,
      fontWeight: typography.fontWeight.bold,
      fontVariant: ['tabular-nums'],
      color: colors.text.primary,
    },
    notice: { ...typography.textStyles.bodyMedium, color: colors.text.primary },
    hint: { ...typography.textStyles.small, color: colors.text.tertiary },
    retry: { minHeight: 44, paddingHorizontal: spacing.md, justifyContent: 'center' },
    link: { color: colors.primary },
    buttons: { gap: spacing.spacing[3] },
    outlined: {
      minHeight: 44,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: spacing.sm,
      borderRadius: spacing.borderRadius.full,
      borderWidth: 1,
      borderColor: colors.primary,
    },
    outlinedLabel: {
      fontSize: 15,
      fontWeight: typography.fontWeight.medium,
      color: colors.primary,
    },
    wechat: { borderColor: colors.social.wechat },
    wechatLabel: { color: colors.social.wechat },
    agreement: { flexDirection: 'row', alignItems: 'flex-start', marginTop: spacing.md },
    // Much larger than what is seen of it.
    tickArea: { padding: 14, margin: -14, marginRight: -6 },
    tick: {
      width: 16,
      height: 16,
      marginTop: 2,
      borderRadius: 8,
      borderWidth: 1,
      borderColor: colors.text.secondary,
      alignItems: 'center',
      justifyContent: 'center',
    },
    wanted: { borderWidth: 2, borderColor: colors.error },
    ticked: { borderColor: colors.primary, backgroundColor: colors.primary },
    agreementText: { flex: 1, fontSize: 11, lineHeight: 20, color: colors.text.tertiary },
  });
