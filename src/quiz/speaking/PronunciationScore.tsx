/*
 * Shows a pronunciation result as a circle with the total, followed by a tinted label for each
 * word. Both take their colour from getPercentColor, so a total and a word with equal scores look
 * alike. Missing scores count as 0, and without words the lower part is left out.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import type { PronunciationResult } from '@/api';
import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import { getPercentColor, type Theme } from '@/theme';

import type { QuestionStyles } from '../questionStyles';

interface ScoreCircleProps {
  score: number;
  /** Under the figure; its unit when not given. */
  label?: string;
  styles: QuestionStyles;
  theme: Theme;
}

export function ScoreCircle({ score, label, styles, theme }: ScoreCircleProps) {
  const { t } = useI18n();
  // Chosen from the exact score; rounding is for the figure alone. A score of 59.6 reads 60 but is
  // coloured as 59.6.
  const color = getPercentColor(score, theme.colors);
  return (
    <View style={[styles.scoreCircle, { borderColor: color }]}>
      <Text style={[styles.scoreText, { color }]}>{Math.round(score)}</Text>
      <Text style={styles.scoreLabel}>{label ?? t('exercise.flashcard.scoreUnit')}</Text>
    </View>
  );
}

interface PronunciationScoreProps {
  result: PronunciationResult;
  /** Between the score and those of the words. */
  children?: ReactNode;
  styles: QuestionStyles;
  theme: Theme;
}

/** The score of what was said, as a whole and word by word. */
export function PronunciationScore({ result, children, styles, theme }: PronunciationScoreProps) {
  // The server may leave scores out.
  const { pronunciationScore: score = 0, words = [] } = result;
  return (
    <>
      <ScoreCircle score={score} styles={styles} theme={theme} />
      {children}
      {words.length > 0 ? (
        <View style={styles.wordScoreContainer}>
          {words.map(({ word, accuracyScore = 0 }, at) => {
            // Colours the text and, with the alpha `15` (21 of 255, about 8%) added, the
            // background. This relies on a six-digit hex colour. The list is keyed by position
            // because a sentence may hold the same word twice.
            const wordColor = getPercentColor(accuracyScore, theme.colors);
            return (
              <View key={at} style={[styles.wordScoreItem, { backgroundColor: `${wordColor}15` }]}>
                <Text style={[styles.wordScoreText, { color: wordColor }]}>
                  {`${word}(${Math.round(accuracyScore)})`}
                </Text>
              </View>
            );
          })}
        </View>
      ) : null}
    </>
  );
}
