import { GRAMMAR_CATEGORIES } from '@/data/grammarCatalogue';

import { findProblems, textOf } from './findProblems';
import { GRAMMAR_CONTENT } from './index';
import { toLessonQuestion } from './questions';

/**
 * Flattens the categories into one list of point codes in catalogue order; the category itself
 * plays no part in these checks.
 */
const codes = GRAMMAR_CATEGORIES.flatMap(({ points }) => points.map(({ code }) => code));
/**
 * Unwritten points are kept apart from errors, so the catalogue may run ahead of the content
 * without turning the suite red.
 */
const missing = codes.filter((code) => !GRAMMAR_CONTENT.has(code));

// Catches a key that is misspelt or was renamed on one side only. Such content would sit in the
// map under a code that the catalogue never lists.
test('every point that is written belongs to the catalogue', () => {
  expect([...GRAMMAR_CONTENT.keys()].filter((code) => !codes.includes(code))).toEqual([]);
});

// Spreading the map yields pairs of code and content, so each point gets a test of its own, with
// the code filling %s. Comparing with an empty array makes a failure print the problems
// themselves.
test.each([...GRAMMAR_CONTENT])('%s is fit to be taught', (_, content) => {
  expect(findProblems(content)).toEqual([]);
});

// Covers repeats inside one point as well as between points, because all questions land in one
// flat list before they are compared.
test('no two points ask the same', () => {
  // Takes the questions under the rules and the closing practice alike, so a practice item may not
  // reuse the text of a rule question either.
  const texts = [...GRAMMAR_CONTENT.values()].flatMap(({ rules, practice }) =>
    [...rules.flatMap(({ questions }) => questions), ...practice].map(textOf),
  );
  // indexOf gives the first position of a text, so only later copies pass the filter. For texts a,
  // b, a the third has indexOf 0, which is less than 2, and the failure lists a once.
  expect(texts.filter((text, index) => texts.indexOf(text) < index)).toEqual([]);
});

// Authors write these sentences in lower case and without a final mark, as in "my grandparents
// have a ... old fridge", so the finished form has to come out of toLessonQuestion.
test('the sentence to be put in order begins with a capital, also where a gap begins it', () => {
  // Only questions under rules are looked at, as the conversion is given the rule along with the
  // question. An ordering question placed in practice would not be reached from here.
  const answers = [...GRAMMAR_CONTENT.values()].flatMap(({ rules }) =>
    rules.flatMap((rule) =>
      rule.questions
        .filter(({ type }) => type === 'sentence_reorder' || type === 'word_assembly')
        .map((question) => toLessonQuestion(question, rule, Math.random).answer),
    ),
  );
  // Asks for a closing mark as well as the capital. A missing answer becomes an empty string,
  // which does not match the pattern and therefore fails instead of slipping through.
  expect(answers.filter((answer) => !/^[A-Z].*[.?!]$/.test(answer ?? ''))).toEqual([]);
});

for (const code of missing) test.todo(`${code} is to be written`);
