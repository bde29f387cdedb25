import { StyleSheet, View } from 'react-native';

import { Tappable } from '@/components/Tappable';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import type { Theme } from '@/theme';

interface SkipQuestionProps {
  /** Why the question can't be answered as it should. */
  reason: string;
  onAnswer(isCorrect: boolean): void;
  theme: Theme;
}

/** The way on when sound or microphone fail; a skipped question counts as a wrong answer. */
export function SkipQuestion({ reason, onAnswer, theme }: SkipQuestionProps) {
  const { t } = useI18n();
  const styles = createStyles(theme);
  return (
    <View style={styles.column} role="alert">
      <Text style={styles.reason}>{reason}</Text>
      <Tappable onPress={() => onAnswer(false)} style={[styles.skip]}>
        <Text style={styles.label}>{t('scenario.skip')}</Text>
      </Tappable>
    </View>
  );
}

const createStyles = ({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    column: { alignItems: 'center', gap: spacing.xs },
    reason: { ...typography.textStyles.caption, textAlign: 'center', color: colors.error },
    skip: { minHeight: 48, justifyContent: 'center', paddingHorizontal: spacing.lg },
    label: {
      fontSize: typography.fontSize.base,
      fontWeight: typography.fontWeight.semibold,
      color: colors.text.secondary,
    },
  });
