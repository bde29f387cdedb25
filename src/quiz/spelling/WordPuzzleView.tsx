import { View } from 'react-native';

import { Text } from '@/components/text';
import { useI18n } from '@/i18n';

import { QuestionFrame } from '../QuestionFrame';
import type { QuestionViewProps } from '../viewProps';
import { WordPuzzle } from './WordPuzzle';

/** The puzzle as a question of a run: its first check is the answer. */
export function WordPuzzleView({
  question,
  isAnswered,
  onAnswer,
  styles,
}: QuestionViewProps<'word_puzzle'>) {
  const { t } = useI18n();
  return (
    <QuestionFrame task={t('wordPractice.questionType.fillBlankSpell')} styles={styles}>
      <View style={styles.promptCard}>
        <Text style={styles.promptText}>{question.meaningCn}</Text>
      </View>
      <WordPuzzle
        parts={question.parts}
        correctParts={question.correctParts}
        onResult={onAnswer}
        disabled={isAnswered}
      />
    </QuestionFrame>
  );
}
