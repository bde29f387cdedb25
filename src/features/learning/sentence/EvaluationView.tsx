/*
 * Draws a finished evaluation from top to bottom: the overall score, three partial scores as bars,
 * the feedback, an improved sentence if there is one, and two buttons. It holds no state and
 * stores nothing; what the buttons do is up to the caller.
 */
import { View } from 'react-native';

import type { SentenceEvaluation } from '@/api';
import { Button } from '@/components/Button';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import type { Theme } from '@/theme';

import type { ChallengeStyles } from './styles';

interface EvaluationViewProps {
  evaluation: SentenceEvaluation;
  onRetry(): void;
  onDone(): void;
  theme: Theme;
  /**
   * The table comes from the screen, so both draw with the same styles.
   */
  styles: ChallengeStyles;
}

/** What the sentence was worth, and how it could be said better. */
export function EvaluationView({
  evaluation,
  onRetry,
  onDone,
  theme,
  styles,
}: EvaluationViewProps) {
  const { t } = useI18n();
  const { primary, secondary, warning } = theme.colors;
  // One row is drawn for each entry, in this order, and the label also serves as its key, so
  // labels must differ. With "as const" they stay literal types instead of widening to string.
  const scores = [
    { label: 'sentenceChallenge.scoreGrammar', score: evaluation.grammarScore, color: primary },
    { label: 'sentenceChallenge.scoreUsage', score: evaluation.usageScore, color: secondary },
    { label: 'sentenceChallenge.scoreNatural', score: evaluation.naturalScore, color: warning },
  ] as const;
  // Partial scores count out of 10: a 7 fills 70% of its track and reads "7/10". The overall score
  // is printed as it comes, with no scale. An empty improvedSentence leaves its whole card out.
  return (
    <>
      <View style={styles.total}>
        <Text style={styles.totalScore}>{evaluation.overallScore}</Text>
        <Text style={styles.label}>{t('sentenceChallenge.totalScore')}</Text>
      </View>
      <View style={styles.card}>
        {scores.map(({ label, score, color }) => (
          <View key={label} style={styles.scoreRow}>
            <Text style={styles.scoreLabel} numberOfLines={1}>
              {t(label)}
            </Text>
            <View style={styles.track}>
              <View style={[styles.bar, { width: `${score * 10}%`, backgroundColor: color }]} />
            </View>
            <Text style={styles.score}>{`${score}/10`}</Text>
          </View>
        ))}
      </View>
      <View style={styles.card}>
        <Text style={styles.cardTitle}>{t('sentenceChallenge.aiFeedback')}</Text>
        <Text style={styles.text}>{evaluation.feedback}</Text>
      </View>
      {evaluation.improvedSentence ? (
        <View style={[styles.card, styles.improved]}>
          <Text style={styles.cardTitle}>{t('sentenceChallenge.improvedTitle')}</Text>
          <Text style={[styles.text, styles.italic]} selectable>
            {evaluation.improvedSentence}
          </Text>
        </View>
      ) : null}
      <View style={styles.buttons}>
        <Button
          look="secondary"
          icon="refresh"
          label={t('sentenceChallenge.retry')}
          onPress={onRetry}
          style={styles.button}
        />
        <Button label={t('sentenceChallenge.done')} onPress={onDone} style={styles.button} />
      </View>
    </>
  );
}
