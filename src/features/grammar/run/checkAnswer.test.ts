/*
 * Gives `checkAnswer` the texts that the views tell and checks its verdicts, with one sample
 * question per type.
 */
import type { GrammarQuestion } from '@/api/grammar';

import { checkAnswer } from './checkAnswer';

/**
 * All blanks share one position, as the check goes by their order in the list alone.
 */
const blank = (answer: string) => ({ row: 0, col: 0, answer, options: [] });
const QUESTIONS: Record<string, Partial<GrammarQuestion>> = {
  choice: { answer: "It's late." },
  dual_blank: { answer: 'do', answer2: 'does' },
  table_fill: { tableData: { headers: [], rows: [], blanks: [blank('went'), blank('gone')] } },
  sentence_reorder: { answer: "Sorry, I don't know.", acceptableAnswers: ["I don't know, sorry."] },
};

// Choices and blanks must match exactly, down to a space after the comma. Sentences may differ in
// capitals, marks and spacing, but `dont` fails for its apostrophe.
it.each<[GrammarQuestion['type'], string, boolean]>([
  ['choice', "It's late.", true],
  ['choice', "it's late", false],
  ['dual_blank', 'do|does', true],
  ['dual_blank', 'does|do', false],
  ['table_fill', 'went,gone', true],
  ['table_fill', 'went, gone', false],
  ['sentence_reorder', "sorry  I don't know", true],
  ['sentence_reorder', "I don't know sorry", true],
  ['sentence_reorder', 'sorry I dont know', false],
])('judges the %s answer "%s" as %s', (type, answer, isRight) => {
  const question = { type, question: '', explanation: '', ...QUESTIONS[type] };
  expect(checkAnswer(question, answer)).toBe(isRight);
});
