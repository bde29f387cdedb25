/*
 * Shows a passage and, below it, one sentence with a blank to be chosen from options. Choosing,
 * the verdict and the explanation are left to BlankChoice, which takes the answering props
 * unchanged and gets fixed English wording in place of translated texts.
 */
import { BlankChoice, QuestionFrame } from '@/quiz';

import type { ExerciseViewProps } from '../exerciseViewProps';
import { Passage } from './Passage';

/** All of it is in English, whatever language the app speaks. */
const WORDING = { correct: 'Correct!', incorrect: 'Incorrect', answer: 'Answer' };

export function ImmersiveFillView({ question, ...answering }: ExerciseViewProps<'immersive_fill'>) {
  const { passage, blankSentence, options, answer, explanation } = question;
  const { styles, theme } = answering;
  return (
    <QuestionFrame task="Read and fill in the blank" styles={styles}>
      <Passage text={passage} styles={styles} theme={theme} />
      <BlankChoice
        sentence={blankSentence}
        options={options}
        answer={answer}
        wording={WORDING}
        explanation={explanation}
        {...answering}
      />
    </QuestionFrame>
  );
}
