/*
 * Pins the size, order and codes of the grammar catalogue, and how a point is looked up.
 */
import {
  getGrammarPointByCode,
  GRAMMAR_CATEGORIES,
  GRAMMAR_LEVELS,
  grammarPointsByDifficulty,
  totalGrammarPoints,
} from './grammarCatalogue';

test('the catalogue is whole, and every code names one thing', () => {
  expect(totalGrammarPoints).toBe(69);
  expect(grammarPointsByDifficulty).toEqual({ basic: 22, intermediate: 29, advanced: 18 });
  expect(GRAMMAR_LEVELS.map(({ units }) => units.length)).toEqual([4, 4, 5, 4, 2]);
  // Holds only while units are listed in order of level, since grouping them would otherwise
  // reorder them.
  expect(GRAMMAR_LEVELS.flatMap(({ units }) => units)).toEqual(GRAMMAR_CATEGORIES);

  const codes = GRAMMAR_CATEGORIES.flatMap(({ code, points }) => [
    code,
    ...points.map((point) => point.code),
  ]);
  // 19 units and 69 points: a code used twice makes the set smaller than 88.
  expect(new Set(codes).size).toBe(19 + 69);
});

test('a point is found by its exact code', () => {
  const found = getGrammarPointByCode('there_be');
  expect([found?.category.code, found?.point.nameZh]).toEqual([
    'making_sentences',
    'There be 句型',
  ]);
  for (const code of ['There_be', 'making_sentences', '', undefined])
    expect(getGrammarPointByCode(code)).toBeUndefined();
});
