/*
 * Shows a finished assessment: the overall score in a coloured ring, a row of sub-scores, and the
 * buttons to try again or to finish. It keeps no state of its own; the result comes in from
 * `Shadowing`, and both buttons only call back to it. Ring and sub-scores take their colours from
 * the same scale as the words in `ReadSentence`, so a colour means the same all over the sheet.
 */
import { View } from 'react-native';

import type { PronunciationResult } from '@/api';
import { Button } from '@/components/Button';
import { Text } from '@/components/text';
import { getWordScoreColor, useTheme } from '@/theme';

import { useBookTexts } from '../../useBookTexts';
import { createStyles } from './styles';

interface ScoresProps {
  result: PronunciationResult;
  onRetry(): void;
  onDone(): void;
}

export function Scores({ result, onRetry, onDone }: ScoresProps) {
  const { t } = useBookTexts();
  const { theme } = useTheme();
  const styles = createStyles(theme);
  // An assessment may come without prosody. Its sub-score is then left out, since a zero would
  // read as a bad mark.
  const { pronunciationScore: total, prosodyScore } = result;
  const color = getWordScoreColor(total, theme);
  return (
    <>
      <View style={styles.overall}>
        <View style={[styles.ring, { borderColor: color }]}>
          <Text style={[styles.total, { color }]}>{Math.round(total)}</Text>
        </View>
        <Text style={styles.hint}>{t('classics.shadowing.overall')}</Text>
      </View>
      <View style={styles.scores}>
        <SubScore label={t('classics.shadowing.accuracy')} value={result.accuracyScore} />
        <SubScore label={t('classics.shadowing.fluency')} value={result.fluencyScore} />
        <SubScore label={t('classics.shadowing.completeness')} value={result.completenessScore} />
        {prosodyScore === undefined ? null : (
          <SubScore label={t('classics.shadowing.prosody')} value={prosodyScore} />
        )}
      </View>
      <View style={styles.buttons}>
        <Button
          look="secondary"
          icon="refresh"
          label={t('classics.shadowing.retry')}
          onPress={onRetry}
          style={styles.share}
        />
        <Button label={t('classics.shadowing.done')} onPress={onDone} style={styles.share} />
      </View>
    </>
  );
}

/**
 * The colour follows the exact value and only the text is rounded: 79.6 is shown as 80 but
 * coloured as 79.6.
 */
function SubScore({ label, value }: { label: string; value: number }) {
  const { theme } = useTheme();
  const styles = createStyles(theme);
  return (
    <View style={styles.score}>
      <Text style={[styles.scoreValue, { color: getWordScoreColor(value, theme) }]}>
        {Math.round(value)}
      </Text>
      <Text style={styles.hint}>{label}</Text>
    </View>
  );
}
