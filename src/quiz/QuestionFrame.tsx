import { type ComponentRef, type ReactNode, useEffect, useRef } from 'react';
import { View } from 'react-native';

import { Text } from '@/components/text';
import { focus } from '@/platform/focus/focus';

import type { QuestionStyles } from './questionStyles';

interface QuestionFrameProps {
  /** What the learner has to do. */
  task: string;
  /** The word that is asked about, where only its colour says so: it is read out with the task. */
  about?: string | undefined;
  styles: QuestionStyles;
  children: ReactNode;
}

/** What all question views have in common: the task, which a new question is read from, and what belongs to it. */
export function QuestionFrame({ task, about, styles, children }: QuestionFrameProps) {
  const heading = useRef<ComponentRef<typeof Text>>(null);
  useEffect(() => focus.moveTo(heading.current), []);
  return (
    <View style={styles.puzzleContainer}>
      <Text
        ref={heading}
        style={styles.questionType}
        role="heading"
        aria-label={about ? `${task}: ${about}` : undefined}
      >
        {task}
      </Text>
      {children}
    </View>
  );
}
