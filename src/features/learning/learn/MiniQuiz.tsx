/*
 * Draws the running question of a mini quiz and passes answers, retries and leaving on to its
 * caller. It keeps no quiz state of its own: the phase, index and attempt all come from
 * useMiniQuiz. The attempt is the question's key, so a retry or a step to the next question mounts
 * it anew and drops whatever the last try left in it.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/Button';
import { HeaderCount } from '@/components/HeaderCount';
import { ProgressBar, QuestionRenderer } from '@/quiz';
import { Screen } from '@/components/Screen';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import { type Theme, useTheme } from '@/theme';

import type { MiniQuizState } from './useMiniQuiz';

/**
 * The callbacks report what happened; the next state arrives through quiz.
 */
interface MiniQuizProps {
  quiz: MiniQuizState;
  onAnswer(isCorrect: boolean): void;
  onRetry(): void;
  onLeave(): void;
}

/** The questions about one word, between the cards. */
export function MiniQuiz({ quiz, onAnswer, onRetry, onLeave }: MiniQuizProps) {
  const { t } = useI18n();
  const { theme } = useTheme();
  const styles = createStyles(theme);
  const { questions, index, attempt, phase, isCorrect } = quiz;
  // Counted from one for the header and the bar: with two questions, index 0 gives "1/2" and a
  // half-filled bar, index 1 gives "2/2" and a full one.
  const step = index + 1;
  // A right answer also enters feedback, but it goes on by itself and needs no button. A wrong
  // word puzzle never gets here, since useMiniQuiz leaves it in the answering phase.
  const hasFailed = phase === 'feedback' && !isCorrect;
  return (
    <Screen
      title={t('words.miniQuiz')}
      right={<HeaderCount text={`${step}/${questions.length}`} />}
      onBack={onLeave}
      top={
        <View style={styles.bar}>
          <ProgressBar progress={step / questions.length} height={4} />
        </View>
      }
      footer={
        hasFailed ? (
          <View style={styles.failed}>
            <Text style={styles.failedText} role="status">
              {t('words.wrongRetry')}
            </Text>
            <Button label={t('common.retry')} icon="refresh" onPress={onRetry} />
          </View>
        ) : null
      }
    >
      <View style={styles.question}>
        <Question
          key={attempt}
          question={questions[index]!}
          isAnswered={phase === 'feedback'}
          onAnswer={onAnswer}
        />
      </View>
    </Screen>
  );
}

/**
 * Taken from the renderer's own props, so the types can't drift apart.
 */
type QuestionProps = Pick<
  Parameters<typeof QuestionRenderer>[0],
  'question' | 'isAnswered' | 'onAnswer'
>;

/** Both kinds of question asked here are answered without a check button of the screen. */
function Question(props: QuestionProps) {
  // The renderer is given a ref and a ready callback, but nothing here reads either of them.
  const submitRef = useRef(null);
  return <QuestionRenderer {...props} submitRef={submitRef} onSubmitReady={NOTHING} />;
}

/**
 * Kept outside the component so that its identity is the same on every render.
 */
const NOTHING = () => {};

const createStyles = ({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    bar: { paddingHorizontal: spacing.lg, paddingBottom: spacing.md },
    question: { flex: 1, paddingHorizontal: spacing.lg },
    failed: { flexDirection: 'row', alignItems: 'center', gap: spacing.md },
    failedText: {
      ...typography.textStyles.bodyMedium,
      flex: 1,
      color: colors.error,
    },
  });
