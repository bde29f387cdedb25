import { StyleSheet, View } from 'react-native';

import { ProgressBar, type QuestionSession } from '@/quiz';
import { Icon, type IconName } from '@/components/icons/Icon';
import { Screen } from '@/components/Screen';
import { LoadingView } from '@/components/states/LoadingView';
import { Tappable } from '@/components/Tappable';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import { type Theme, useTheme } from '@/theme';

import { PracticeQuestionRenderer } from './PracticeQuestionRenderer';
import type { PracticeQuestion } from './types';

interface PracticeRunProps {
  session: Omit<QuestionSession, 'currentQuestion'> & { currentQuestion?: PracticeQuestion };
}

/** The questions of a review, between which the learner steps back and forth. */
export function PracticeRun({ session }: PracticeRunProps) {
  const { t } = useI18n();
  const { theme } = useTheme();
  const styles = createStyles(theme);
  const { currentQuestion, currentIndex, totalCount, combo } = session;
  if (!currentQuestion) return <LoadingView />;
  const current = currentIndex + 1;
  return (
    <Screen
      title={t('wordPractice.progressTitle', { current, total: totalCount })}
      top={
        <View style={styles.top}>
          <ProgressBar progress={current / totalCount} height={3} />
          <Text style={styles.combo}>{combo > 1 ? `🔥 x${combo}` : ''}</Text>
        </View>
      }
      footer={
        <View style={styles.steps}>
          <StepButton
            label={t('wordPractice.prevQuestion')}
            before="chevron-left"
            isEnabled={session.hasPrev}
            onPress={session.goPrev}
          />
          <StepButton
            label={t('wordPractice.nextQuestion')}
            after="chevron-right"
            isFilled
            isEnabled={session.canGoNext}
            onPress={session.goNext}
          />
        </View>
      }
    >
      <View style={styles.question}>
        <PracticeQuestionRenderer
          key={currentIndex}
          question={currentQuestion}
          isAnswered={session.phase === 'feedback'}
          isCorrect={session.isCorrect}
          onAnswer={session.onAnswer}
        />
      </View>
    </Screen>
  );
}

interface StepButtonProps {
  label: string;
  before?: IconName;
  after?: IconName;
  isFilled?: boolean;
  isEnabled: boolean;
  onPress(): void;
}

function StepButton({
  label,
  before,
  after,
  isFilled = false,
  isEnabled,
  onPress,
}: StepButtonProps) {
  const { theme } = useTheme();
  const styles = createStyles(theme);
  const { primary, text, border } = theme.colors;
  const color = !isEnabled ? text.disabled : isFilled ? text.inverse : primary;
  return (
    <Tappable
      disabled={!isEnabled}
      onPress={onPress}
      style={[
        styles.step,
        { borderColor: isEnabled ? primary : border.light },
        isEnabled && isFilled && { backgroundColor: primary },
      ]}
    >
      {before ? <Icon name={before} size={22} color={color} /> : null}
      <Text style={[styles.stepText, { color }]}>{label}</Text>
      {after ? <Icon name={after} size={22} color={color} /> : null}
    </Tappable>
  );
}

const createStyles = ({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    top: { paddingHorizontal: spacing.lg },
    combo: {
      minHeight: 24,
      paddingTop: 2,
      ...typography.textStyles.caption,
      fontWeight: typography.fontWeight.bold,
      textAlign: 'right',
      color: colors.warning,
    },
    question: { flex: 1, paddingHorizontal: spacing.lg },
    steps: { flexDirection: 'row', gap: spacing.spacing[3] },
    step: {
      flex: 1,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: spacing.xs,
      minHeight: 50,
      borderWidth: 2,
      borderRadius: spacing.borderRadius.md,
    },
    stepText: {
      fontSize: typography.fontSize.base,
      fontWeight: typography.fontWeight.semibold,
    },
  });
