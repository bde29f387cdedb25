import { type ReactNode, useRef, useState } from 'react';
import { ScrollView } from 'react-native';

import type { QuestionStyles } from './questionStyles';

interface QuestionScrollProps {
  isAnswered: boolean;
  styles: QuestionStyles;
  children: ReactNode;
}

/**
 * The room of one question, which fills it or scrolls. The verdict stands below the answer, so where the phone is
 * small it is brought into view when it appears.
 */
export function QuestionScroll({ isAnswered, styles, children }: QuestionScrollProps) {
  const scrollView = useRef<ScrollView>(null);
  const [wasAnsweredBefore] = useState(isAnswered);
  const showVerdict = () => {
    if (isAnswered && !wasAnsweredBefore) scrollView.current?.scrollToEnd();
  };
  return (
    <ScrollView
      ref={scrollView}
      onContentSizeChange={showVerdict}
      style={styles.questionSection}
      contentContainerStyle={CONTENT}
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
    >
      {children}
    </ScrollView>
  );
}

const CONTENT = { flexGrow: 1 };
