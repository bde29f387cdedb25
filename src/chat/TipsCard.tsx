/*
 * Shows tips as copyable text and, when there is a score, its level in words and in stars above
 * them. One colour, chosen from the score, ties the left border, the level and the stars together.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/text';
import { useI18n } from '@/i18n';
import { perTheme, type Theme, useTheme } from '@/theme';

import { createBubbleStyles } from './bubbleStyles';
import { CopyableText } from './CopyableText';
import { getScoreLevelKey } from './labels';
import { StarRating } from './StarRating';

interface TipsCardProps {
  tips: string;
  /**
   * Null and undefined both mean "not scored" and leave the level row out. 0 is a real score, so
   * the checks compare with null instead of testing for truth.
   */
  score?: number | null;
}

/** What the AI has to say about a learner's message. */
export function TipsCard({ tips, score }: TipsCardProps) {
  const { theme } = useTheme();
  const { t } = useI18n();
  const { card, small } = createBubbleStyles(theme);
  const styles = createStyles(theme);
  const color = getScoreColor(theme, score);
  return (
    <View style={[card, styles.card, { borderLeftColor: color }]}>
      {score == null ? null : (
        <View style={styles.level}>
          <Text style={[styles.levelText, { color }]}>
            {t(`common.scoreLevel.${getScoreLevelKey(score)}`)}
          </Text>
          <StarRating score={score} color={color} />
        </View>
      )}
      <CopyableText text={tips} style={small} />
    </View>
  );
}

/**
 * UserMessageBubble colours its bulb with this too, so bulb and card agree. A score of 7.5 falls
 * in the 'good' band and gets colors.scoreLevel.good.
 */
export const getScoreColor = ({ colors }: Theme, score: number | null | undefined) =>
  score == null ? colors.primary : colors.scoreLevel[getScoreLevelKey(score)];

const createStyles = perTheme(({ spacing, typography }) =>
  StyleSheet.create({
    card: { borderLeftWidth: 3, gap: spacing.xs },
    level: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
    levelText: { fontSize: typography.fontSize.sm, fontWeight: typography.fontWeight.semibold },
  }),
);
