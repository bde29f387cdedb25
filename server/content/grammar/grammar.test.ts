import { GRAMMAR_CATEGORIES } from '@/data/grammarCatalogue';

import { findProblems } from './findProblems';
import { GRAMMAR_CONTENT } from './index';

const codes = GRAMMAR_CATEGORIES.flatMap(({ points }) => points.map(({ code }) => code));
const missing = codes.filter((code) => !GRAMMAR_CONTENT.has(code));

test('every point that is written belongs to the catalogue', () => {
  expect([...GRAMMAR_CONTENT.keys()].filter((code) => !codes.includes(code))).toEqual([]);
});

test.each([...GRAMMAR_CONTENT])('%s is fit to be taught', (_, content) => {
  expect(findProblems(content)).toEqual([]);
});

for (const code of missing) test.todo(`${code} is to be written`);
