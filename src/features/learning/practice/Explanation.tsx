import { AnswerFeedback } from '@/quiz';
import { Text } from '@/components/text';

import type { PracticeViewProps } from './types';

interface ExplanationProps extends Pick<PracticeViewProps, 'isCorrect' | 'styles' | 'theme'> {
  /** The verdict in words, with the answer where it was wrong. */
  verdict: string;
  /** What there is to learn from the question. */
  lines: readonly (string | undefined)[];
}

/** Under an answered question. */
export const Explanation = ({ lines, ...feedback }: ExplanationProps) => (
  <AnswerFeedback {...feedback}>
    {lines.map((line) =>
      line ? (
        <Text key={line} style={feedback.styles.feedbackAnswer}>
          {line}
        </Text>
      ) : null,
    )}
  </AnswerFeedback>
);
