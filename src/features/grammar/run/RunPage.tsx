import { type ReactNode, useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

interface RunPageProps {
  /** Shows what has appeared at the lower end, such as the verdict under an answer. */
  followsEnd?: boolean;
  children: ReactNode;
}

export function RunPage({ followsEnd = false, children }: RunPageProps) {
  const scrollView = useRef<ScrollView>(null);
  return (
    <ScrollView
      ref={scrollView}
      onContentSizeChange={() => {
        if (followsEnd) scrollView.current?.scrollToEnd();
      }}
      contentContainerStyle={styles.page}
      showsVerticalScrollIndicator={false}
    >
      {children}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, paddingHorizontal: 24, paddingTop: 12, paddingBottom: 24 },
});
