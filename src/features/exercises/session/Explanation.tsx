import { ScrollView } from 'react-native';

import { Text } from '@/components/text';

import type { ExerciseStyles } from '../exerciseStyles';

/** Why the answer is right, between the question and the buttons. */
export const Explanation = ({ text, styles }: { text: string; styles: ExerciseStyles }) => (
  <ScrollView style={styles.explanation} contentContainerStyle={styles.explanationContent}>
    <Text role="status" style={styles.explanationText}>
      {text}
    </Text>
  </ScrollView>
);
