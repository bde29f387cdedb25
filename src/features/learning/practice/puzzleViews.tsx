/*
 * Draws two kinds of practice question as fragment puzzles. Both views pass their props on to
 * FragmentPuzzle, with a function that creates the puzzle, two translation keys and the prompt as
 * children.
 */
import { View } from 'react-native';

import { Text } from '@/components/text';

import { BlankPrompt } from './choiceViews';
import { FragmentPuzzle } from './FragmentPuzzle';
import { createCompletionPuzzle, createSpellingPuzzle } from './fragments';
import { PromptSentence } from './PromptSentence';
import { splitAtBlanks } from './sentenceParts';
import type { PracticeViewProps } from './types';

/**
 * BlankPrompt gets the same props as the puzzle around it, so both work from one question.
 */
export const FillBlankPuzzleView = (props: PracticeViewProps<'fill_blank'>) => (
  <FragmentPuzzle
    {...props}
    createPuzzle={createSpellingPuzzle}
    hint="wordPractice.tapFragments"
    praise="wordPractice.spellingCorrect"
  >
    <BlankPrompt {...props} />
  </FragmentPuzzle>
);

export function CompleteTranslationView(props: PracticeViewProps<'complete_translation'>) {
  const { question, styles, theme } = props;
  // Picks the hint alone: an answer of two characters, such as "go", asks for a word, while "gone"
  // with four asks for fragments.
  const isShort = question.answer.length <= 2;
  return (
    <FragmentPuzzle
      {...props}
      createPuzzle={createCompletionPuzzle}
      hint={isShort ? 'wordPractice.selectWord' : 'wordPractice.selectFragments'}
      praise="wordPractice.correct"
    >
      <View style={styles.promptCard}>
        <Text style={[styles.promptSubText, { color: theme.colors.text.primary }]}>
          {question.sentenceCn}
        </Text>
      </View>
      <View style={[styles.promptCard, { backgroundColor: theme.colors.card }]}>
        <PromptSentence
          parts={splitAtBlanks(question.sentenceWithBlank)}
          styles={styles}
          theme={theme}
        />
      </View>
    </FragmentPuzzle>
  );
}
