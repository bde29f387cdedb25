import { View } from 'react-native';

import { Text } from '@/components/text';

import type { QuestionViewProps } from '../viewProps';
import { WordPuzzle } from './WordPuzzle';

/** The puzzle as a question of a run: its first check is the answer. */
export const WordPuzzleView = ({
  question,
  isAnswered,
  onAnswer,
  styles,
}: QuestionViewProps<'word_puzzle'>) => (
  <View style={styles.puzzleContainer}>
    <View style={styles.promptCard}>
      <Text style={styles.promptText}>{question.meaningCn}</Text>
    </View>
    <WordPuzzle
      parts={question.parts}
      correctParts={question.correctParts}
      onResult={onAnswer}
      disabled={isAnswered}
    />
  </View>
);
