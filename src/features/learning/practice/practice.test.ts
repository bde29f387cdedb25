import type { WordPractice } from '@/api';
import type { WordId } from '@/ids';

import { convertApiPracticesToQuestions } from './convertApiPracticesToQuestions';
import { createCompletionPuzzle, createSpellingPuzzle } from './fragments';
import { getFillBlankMode } from './getFillBlankMode';
import { replaceWord, select } from './selection';
import { splitAtBlanks, splitAtMarks, splitAtWord } from './sentenceParts';

const word = (id: string) => ({ id: id as WordId, word: id, meaningCn: id });

test('offers every other word before one that was swapped away comes back', () => {
  let selection = select([...'ABCDEFGHIJKL'].map(word));
  const shown = () => selection.selected.map(({ id }) => id).join('');
  expect(shown()).toBe('ABCDEFGHIJ');
  for (const [removed, expected] of [
    ['A', 'KBCDEFGHIJ'],
    ['B', 'KLCDEFGHIJ'],
    ['C', 'KLADEFGHIJ'],
  ] as const) {
    selection = replaceWord(selection, removed as WordId);
    expect(shown()).toBe(expected);
  }
  const few = replaceWord(select([word('A'), word('B')]), 'A' as WordId);
  expect(few.selected.map(({ id }) => id)).toEqual(['B']);
});

test("asks every word's first question before any second one, and none that can't be answered", () => {
  const ask = (answer: string): WordPractice => ({
    type: 'complete_translation',
    sentenceCn: '',
    sentenceWithBlank: '_____',
    answer,
  });
  const practices = {
    A: [ask('A1'), ask('A2')],
    B: [{ ...ask('B0'), type: 'riddle' } as unknown as WordPractice, ask('B1')],
    C: [{ ...ask('C'), type: 'fill_blank', options: ['D'] } as unknown as WordPractice],
  };
  const questions = convertApiPracticesToQuestions(practices, ['A', 'B', 'C'].map(word));
  const answers = questions.map(({ question }) => 'answer' in question && question.answer);
  expect(answers.slice(0, 2).sort()).toEqual(['A1', 'B1']);
  expect(answers.slice(2)).toEqual(['A2']);
});

const textsOf = (parts: readonly { text: string }[]) => parts.map(({ text }) => text);

test.each([
  ['cat', ['cat'], ['at']],
  ['apple', ['ap', 'ple'], ['pp', 'le']],
  ['environment', ['env', 'iro', 'nment'], ['nvi', 'ron', 'ment']],
  ['go', ['go'], ['go']],
])('takes %s apart', (answer, spelled, completed) => {
  for (let time = 0; time < 20; time++) {
    const spelling = createSpellingPuzzle(answer);
    const completion = createCompletionPuzzle(answer);
    expect(textsOf(spelling.parts)).toEqual(spelled);
    expect(textsOf(completion.parts)).toEqual(completed);
    expect(completion.given).toBe(answer.length > 2 ? answer[0] : '');
    for (const { parts, bank } of [spelling, completion]) {
      const wrong = bank.filter(({ isDistractor }) => isDistractor);
      expect(bank).toEqual(expect.arrayContaining([...parts]));
      expect(wrong.length).toBe(bank.length - parts.length);
      // A given letter is not to be spelled: "ca" is a wrong part for the rest of "cat".
      const missing = textsOf(parts).join('').toLowerCase();
      for (const { text } of wrong) expect(missing).not.toContain(text.toLowerCase());
    }
  }
});

test.each([
  ['apple', 'fillBlankSpell'],
  ['decision', 'fillBlankSpell'],
  ['run', 'fillBlankChoice'],
  ['book', 'fillBlankChoice'],
])('always asks %s in the same way', (answer, mode) => {
  expect(getFillBlankMode(answer)).toBe(mode);
});

test.each([
  ['a ___ b', splitAtBlanks('a ___ b'), []],
  ['blanks', splitAtBlanks('_____ and ________.'), ['______', '______']],
  ['marks', splitAtMarks('I **ran** home.'), ['ran']],
  ['whole words', splitAtWord('Run, or he runs (run).', 'run'), ['Run', 'run']],
  ['signs', splitAtWord('It is $& or a.m now', 'a.m'), ['a.m']],
])('finds what stands out: %s', (_, parts, marked) => {
  expect(textsOf(parts.filter(({ isMarked }) => isMarked))).toEqual(marked);
});
