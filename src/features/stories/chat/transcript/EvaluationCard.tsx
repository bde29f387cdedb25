/*
 * Shows the verdict on one answer, with the right answer beneath it if there is one, and folds
 * feedback and corrections away until the card is tapped. The wording and the colour key come from
 * judgeAnswer; the card itself only keeps whether it is open.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { Tappable } from '@/components/Tappable';
import { Text } from '@/components/text';
import { useTheme } from '@/theme';

import type { StoryEvaluation } from '../storyItems';
import { judgeAnswer } from '../verdicts';
import { createStyles } from './styles';

/** How good an answer was; a tap shows why, where there is more to say. */
export function EvaluationCard({ evaluation }: { evaluation: StoryEvaluation }) {
  // Each card has its own state and starts closed, so opening one leaves the others as they are.
  const [isOpen, setIsOpen] = useState(false);
  const { theme } = useTheme();
  const styles = createStyles(theme);
  const { colors } = theme;
  const { text, look } = judgeAnswer(evaluation);
  const { correctAnswer, feedback, corrections = [] } = evaluation;
  // The correct answer doesn't count here, as it is visible without a tap. Empty feedback and an
  // empty list of corrections count as nothing.
  const hasMore = Boolean(feedback) || corrections.length > 0;
  // Without more to show, the card gives up its button role, its expanded state and its press
  // together, so that a screen reader doesn't announce a button that does nothing.
  return (
    <Tappable
      role={hasMore ? 'button' : 'none'}
      aria-expanded={hasMore ? isOpen : undefined}
      disabled={!hasMore}
      onPress={() => setIsOpen(!isOpen)}
      style={[styles.card, { borderLeftColor: colors[look] }]}
    >
      <View style={styles.cardHead}>
        <Text style={[styles.verdict, { color: colors[look] }]}>{text}</Text>
        {hasMore ? (
          <Icon
            name={isOpen ? 'expand-less' : 'expand-more'}
            size={20}
            color={colors.text.tertiary}
          />
        ) : null}
      </View>
      {correctAnswer ? <Text style={styles.text}>{`✔ ${correctAnswer}`}</Text> : null}
      {isOpen ? (
        <>
          {feedback ? <Text style={styles.small}>{feedback}</Text> : null}
          {corrections.map(({ original, corrected }, i) => (
            <Text key={i} style={styles.small}>
              <Text style={[styles.wrong, { color: colors.error }]}>{original}</Text>
              {' → '}
              <Text style={{ color: colors.success }}>{corrected}</Text>
            </Text>
          ))}
        </>
      ) : null}
    </Tappable>
  );
}
