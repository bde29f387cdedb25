import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeInDown } from 'react-native-reanimated';

import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import { perTheme, useTheme } from '@/theme';

export interface VerdictProps {
  /** Null until there is an answer. */
  isCorrect: boolean | null;
  /** In place of "Correct" or "Incorrect". */
  title?: string | undefined;
  /** The right answer, shown after a wrong one. */
  answer?: string | undefined;
  /** In place of "Correct answer". */
  answerLabel?: string | undefined;
  /** Why, or what else there is to learn. */
  explanation?: string | undefined;
  /** Anything else about the answer, such as a comparison of words. */
  children?: ReactNode;
}

/**
 * Ends every question: was it right, and what would have been. Draw it from the start, below the answers: it
 * keeps its place free, so that nothing moves when it comes, and only what appears in a place that was there
 * before is read out.
 */
export function Verdict({
  isCorrect,
  title,
  answer,
  answerLabel,
  explanation,
  children,
}: VerdictProps) {
  const { t } = useI18n();
  const { theme } = useTheme();
  const styles = createStyles(theme);
  const { text, soft, line } = isCorrect ? theme.colors.right : theme.colors.wrong;
  return (
    <View role="status" aria-live="polite" style={styles.place}>
      {isCorrect === null ? null : (
        <Animated.View
          entering={FadeInDown.duration(180)}
          style={[styles.panel, { backgroundColor: soft }]}
        >
          <Icon name={isCorrect ? 'check-circle' : 'cancel'} size={28} color={line} />
          <View style={styles.texts}>
            <Text style={[styles.title, { color: text }]}>
              {title ?? t(isCorrect ? 'exercise.correct' : 'exercise.incorrect')}
            </Text>
            {!isCorrect && answer ? (
              <Text style={[styles.answer, { color: text }]}>
                {`${answerLabel ?? t('exercise.correctAnswer')}: ${answer}`}
              </Text>
            ) : null}
            {explanation ? <Text style={styles.explanation}>{explanation}</Text> : null}
            {children}
          </View>
        </Animated.View>
      )}
    </View>
  );
}

/** The height that is kept free below the answers; in a short window they need most of it themselves. */
const PLACE = 112;
const SHORT_PLACE = 60;
const SHORT_WINDOW = 700;

const createStyles = perTheme(({ colors, spacing, typography, screen }) =>
  StyleSheet.create({
    place: {
      minHeight: screen.height < SHORT_WINDOW ? SHORT_PLACE : PLACE,
      justifyContent: 'flex-end',
    },
    panel: {
      flexDirection: 'row',
      gap: spacing.spacing[3],
      padding: spacing.md,
      borderRadius: spacing.borderRadius.lg,
    },
    texts: { flex: 1, gap: spacing.xs },
    title: { ...typography.textStyles.h3, fontWeight: '700' },
    answer: typography.textStyles.body,
    explanation: { ...typography.textStyles.body, color: colors.text.primary },
  }),
);
