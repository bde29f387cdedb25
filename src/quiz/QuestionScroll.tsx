import { type ReactNode, useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import type { QuestionStyles } from './questionStyles';

interface QuestionScrollProps {
  isAnswered: boolean;
  /** Keeps what is added at the end in view before the answer too. */
  followsEnd?: boolean;
  styles: QuestionStyles;
  children: ReactNode;
}

/**
 * The room of one question, which fills it or scrolls. The verdict stands below the answer, so where the phone is
 * small it is brought into view when it appears.
 */
export function QuestionScroll({
  isAnswered,
  followsEnd = false,
  styles,
  children,
}: QuestionScrollProps) {
  const scrollView = useRef<ScrollView>(null);
  const [wasAnsweredBefore] = useState(isAnswered);
  const isNew = isAnswered && !wasAnsweredBefore;
  const drawnHeight = useRef(0);
  const showEnd = () => scrollView.current?.scrollToEnd();
  const showGrowth = (_: number, height: number) => {
    const hasGrown = drawnHeight.current > 0 && height > drawnHeight.current;
    drawnHeight.current = height;
    if (isNew || (followsEnd && hasGrown)) showEnd();
  };
  // A short one fits its place, and the content keeps its size.
  useEffect(() => {
    if (isNew) scrollView.current?.scrollToEnd();
  }, [isNew]);
  return (
    <ScrollView
      ref={scrollView}
      onContentSizeChange={showGrowth}
      // What appears below takes room from it.
      onLayout={() => {
        if (isNew) showEnd();
      }}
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
