/*
 * Shows the word again after both questions were answered rightly, with its phonetic spelling if
 * there is one and its meaning. It records nothing: useMiniQuiz reports the word as passed when it
 * sets the phase to complete, which is also what brings this view up.
 */
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/Button';
import { RunEnd } from '@/components/RunEnd';
import { Screen } from '@/components/Screen';
import { Text } from '@/components/text';
import type { LocalWord } from '@/database';
import { useI18n } from '@/i18n';
import { type Theme, useTheme } from '@/theme';

/** The end of a mini quiz: the word is learned. */
export function QuizPassed({ word, onClose }: { word: LocalWord; onClose(): void }) {
  const { t } = useI18n();
  const { theme } = useTheme();
  const styles = createStyles(theme);
  // The back control and the footer button share onClose. LearnScreen passes handleCancelPractice
  // for it, which sets the quiz to null and so brings back the cards; the learned status is not
  // undone by that.
  return (
    <Screen
      onBack={onClose}
      footer={<Button label={t('words.quiz.continueLearning')} onPress={onClose} />}
    >
      <View style={styles.column}>
        <RunEnd title={t('words.awesome')} />
        <View style={styles.box}>
          <Text style={styles.word} numberOfLines={1} adjustsFontSizeToFit>
            {word.word}
          </Text>
          {word.phoneticUs ? <Text style={styles.phonetic}>{`/${word.phoneticUs}/`}</Text> : null}
          <Text style={styles.meaning}>{word.meaningCn}</Text>
        </View>
      </View>
    </Screen>
  );
}

/**
 * The box stretches to the column's width although the column centers its children, which gives a
 * long word the full line to shrink into before it is cut.
 */
const createStyles = ({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    column: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      gap: spacing.lg,
      padding: spacing.lg,
    },
    box: {
      alignSelf: 'stretch',
      alignItems: 'center',
      gap: spacing.xs,
    },
    word: { ...typography.textStyles.h2, color: colors.text.primary },
    phonetic: { ...typography.textStyles.body, color: colors.text.secondary },
    meaning: { ...typography.textStyles.body, textAlign: 'center', color: colors.text.primary },
  });
