import { type ReactNode, useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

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
  const isNew = isAnswered && !wasAnsweredBefore;
  const showVerdict = () => {
    if (isNew) scrollView.current?.scrollToEnd();
  };
  // A short one fits its place, and the content keeps its size.
  useEffect(() => {
    if (isNew) scrollView.current?.scrollToEnd();
  }, [isNew]);
  return (
    <ScrollView
      ref={scrollView}
      onContentSizeChange={showVerdict}
      style={[styles.questionSection, layout.window]}
      contentContainerStyle={layout.content}
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
    >
      {children}
    </ScrollView>
  );
}

/** An option that swells for a moment reaches beyond the others. */
const SWELL = 12;

const layout = StyleSheet.create({
  window: { marginHorizontal: -SWELL },
  content: { flexGrow: 1, paddingHorizontal: SWELL },
});
