import { GRAMMAR_CATEGORIES } from '@/data/grammarCatalogue';

import { findProblems, textOf } from './findProblems';
import { GRAMMAR_CONTENT } from './index';

const codes = GRAMMAR_CATEGORIES.flatMap(({ points }) => points.map(({ code }) => code));
const missing = codes.filter((code) => !GRAMMAR_CONTENT.has(code));

test('every point that is written belongs to the catalogue', () => {
  expect([...GRAMMAR_CONTENT.keys()].filter((code) => !codes.includes(code))).toEqual([]);
});

test.each([...GRAMMAR_CONTENT])('%s is fit to be taught', (_, content) => {
  expect(findProblems(content)).toEqual([]);
});

test('no two points ask the same', () => {
  const texts = [...GRAMMAR_CONTENT.values()].flatMap(({ rules, practice }) =>
    [...rules.flatMap(({ questions }) => questions), ...practice].map(textOf),
  );
  expect(texts.filter((text, index) => texts.indexOf(text) < index)).toEqual([]);
});

for (const code of missing) test.todo(`${code} is to be written`);
