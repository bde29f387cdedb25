import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Text } from '@/components/text';

import type { QuestionStyles } from './questionStyles';

interface QuestionFrameProps {
  /** What the learner has to do. */
  task: string;
  styles: QuestionStyles;
  children: ReactNode;
}

/** What all question views have in common: the task, and what belongs to it below. */
export const QuestionFrame = ({ task, styles, children }: QuestionFrameProps) => (
  <View style={styles.puzzleContainer}>
    <Text style={styles.questionType} role="heading">
      {task}
    </Text>
    {children}
  </View>
);
