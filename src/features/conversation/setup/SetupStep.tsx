/*
 * The wizard's steps share this frame: a scrolling screen whose top holds the header and a
 * progress bar, with the content of the step below. `SetupSection` is the building block for that
 * content, a heading with an icon above a group of choices. Neither keeps state; the step number
 * and the way back come from the caller.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon, type IconName } from '@/components/icons/Icon';
import { Screen } from '@/components/Screen';
import { ScreenHeader } from '@/components/ScreenHeader';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import { type Theme, useTheme } from '@/theme';

/**
 * The bar and its text both count against this number, so it has to change along with the steps of
 * the wizard. With 3, a fourth step would ask for a width of 133%, which the track cuts off at its
 * edge, and the text would count past the total.
 */
const TOTAL_STEPS = 3;

interface SetupStepProps {
  title: string;
  /**
   * Counted from 1: step 3 of 3 fills the bar, while 0 would leave it empty.
   */
  step: number;
  /** Of the header alone: the system's back button leaves the wizard. */
  onBack(): void;
  children: ReactNode;
}

/** The page of one step of the wizard. */
export function SetupStep({ title, step, onBack, children }: SetupStepProps) {
  const { theme } = useTheme();
  return (
    <Screen
      scrolls
      contentStyle={{ gap: theme.spacing.lg }}
      top={
        <>
          <ScreenHeader title={title} onBack={onBack} />
          <ProgressIndicator currentStep={step} totalSteps={TOTAL_STEPS} />
        </>
      }
    >
      {children}
    </Screen>
  );
}

/**
 * The fill gets its width as a share of the track, so nothing has to be measured. Step 2 of 3
 * gives 100 * 2 / 3, a width of about 66.7%.
 */
function ProgressIndicator({
  currentStep,
  totalSteps,
}: {
  currentStep: number;
  totalSteps: number;
}) {
  const { theme } = useTheme();
  const { t } = useI18n();
  const styles = createStyles(theme);
  return (
    <View style={styles.progress}>
      <View style={styles.track}>
        <View style={[styles.fill, { width: `${(100 * currentStep) / totalSteps}%` }]} />
      </View>
      <Text style={styles.step}>
        {t('conversation.setup.step', { current: currentStep, total: totalSteps })}
      </Text>
    </View>
  );
}

/** A group of choices under its heading. */
export function SetupSection({
  icon,
  title,
  children,
}: {
  icon: IconName;
  title: string;
  children: ReactNode;
}) {
  const { theme } = useTheme();
  const styles = createStyles(theme);
  return (
    <View style={styles.section}>
      <View style={styles.heading}>
        <Icon name={icon} size={20} color={theme.colors.primary} />
        <Text style={styles.title} role="heading">
          {title}
        </Text>
      </View>
      {children}
    </View>
  );
}

/**
 * Shared by `ProgressIndicator` and `SetupSection`, which each build it from the current theme
 * while rendering. `flexShrink` on the title lets a long heading wrap beside its icon instead of
 * running out of the row.
 */
const createStyles = ({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    progress: { gap: spacing.xs, paddingHorizontal: spacing.lg, paddingBottom: spacing.sm },
    track: { height: 4, borderRadius: 2, overflow: 'hidden', backgroundColor: colors.border.light },
    fill: { height: 4, borderRadius: 2, backgroundColor: colors.primary },
    step: {
      textAlign: 'center',
      fontSize: typography.fontSize.xs,
      color: colors.text.secondary,
    },
    section: { gap: spacing.spacing[3] },
    heading: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
    title: {
      flexShrink: 1,
      fontSize: typography.fontSize.base,
      fontWeight: typography.fontWeight.semibold,
      color: colors.text.primary,
    },
  });
