/*
 * Puts the passage on a prompt card and the sentence with its gap below it, where `BlankChoice`
 * takes the choice. The fixed English `WORDING` and the explanation, passed as a child, go into
 * that component.
 */
import { View } from 'react-native';

import { Text } from '@/components/text';
import { BlankChoice, QuestionFrame } from '@/quiz';

import type { ExerciseViewProps } from './exerciseViewProps';

/** All of it is in English, whatever language the app speaks. */
const WORDING = { correct: 'Correct!', incorrect: 'Incorrect', answer: 'Answer' };

export function ImmersiveFillView({ question, ...answering }: ExerciseViewProps<'immersive_fill'>) {
  const { passage, blankSentence, options, answer, explanation } = question;
  // Reading `styles` here doesn't take it out of `answering`, so `BlankChoice` still gets it
  // through the spread.
  const { styles } = answering;
  return (
    <QuestionFrame task="Read and fill in the blank" styles={styles}>
      <View style={styles.promptCard}>
        <Text style={styles.promptSubText}>{passage}</Text>
      </View>
      <BlankChoice
        sentence={blankSentence}
        options={options}
        answer={answer}
        wording={WORDING}
        {...answering}
      >
        <Text style={styles.feedbackAnswer}>{explanation}</Text>
      </BlankChoice>
    </QuestionFrame>
  );
}
