/*
 * Checks the draw of question words and of wrong meanings on small dictionaries built for each
 * case. The draws are random, so the words are laid out such that the set or the order of the
 * bands fixes the result. The noun cases rely on words made without a part of speech counting as
 * "n.".
 */
import { createTestDatabase, type TestWord, wordId } from './testing/createTestDatabase';
import {
  getDistractorMeanings,
  getHeadwordCountByLevel,
  getWordForVocabularyTest,
  getWordsByBncCocaLevel,
} from './vocabularyTestWords';

const word = (text: string, band: number, more: Partial<TestWord> = {}): TestWord => ({
  word: text,
  band,
  ...more,
});

test('draws only headwords with a Chinese meaning that were not asked yet', async () => {
  await createTestDatabase([
    word('apple', 3, { phoneticUs: '', pos: null }),
    word('pear', 3),
    word('apples', 3, { isHeadword: false }),
    word('mute', 3, { meaningCn: '' }),
    word('plum', 4),
  ]);
  expect(await getHeadwordCountByLevel(3)).toBe(2);
  const drawn = await getWordsByBncCocaLevel(3, 5);
  expect(drawn.map(({ id }) => id).sort()).toEqual(['apple', 'pear']);
  // The empty phonetic and the null part of speech are absent or undefined in the result, which
  // toEqual takes as the same.
  expect(await getWordForVocabularyTest(3, [wordId('pear')])).toEqual({
    id: 'apple',
    word: 'apple',
    meaningCn: 'apple的意思',
    level: 3,
  });
  expect(await getWordForVocabularyTest(3, [wordId('pear'), wordId('apple')])).toBeNull();
});

describe('wrong meanings', () => {
  const far = word('far', 23, { meaningCn: '远' });

  test('come first from the same part of speech, then from the nearest bands', async () => {
    // "reply" has its own id but the answer's meaning, so only the excluded meaning keeps it out.
    // "run" and "jump" give one meaning between them. "above" shows that a wrong answer needn't be
    // a headword.
    await createTestDatabase([
      word('answer', 5, { meaningCn: '答案' }),
      word('reply', 5, { meaningCn: '答案' }),
      word('used', 5, { meaningCn: '用过' }),
      word('run', 5, { meaningCn: '跑', pos: 'v.' }),
      word('jump', 5, { meaningCn: '跑', pos: 'v.' }),
      word('below', 4, { meaningCn: '下' }),
      word('above', 6, { meaningCn: '上', isHeadword: false }),
      word('distant', 15, { meaningCn: '遥' }),
      far,
    ]);
    const ask = (pos?: string, count?: number) =>
      getDistractorMeanings(5, [wordId('used'), wordId('answer')], pos, '答案', count);
    // Band 5 has no other noun meaning to offer; 6 comes before 4, and 15 is just within ten
    // bands.
    expect(await ask('n.')).toEqual(['上', '下', '遥']);
    expect(await ask('v.')).toEqual(['跑', '上', '下']);
    expect(await ask()).toEqual(['跑', '上', '下']);
    expect(await ask('n.', 9)).toEqual(['上', '下', '遥', '跑']); // "far" is 18 bands away
  });

  test('stay within the bands at both ends', async () => {
    await createTestDatabase([word('far', 11, { meaningCn: '远' }), word('out', 12)]);
    // From band 1 the reach ends at 11, from band 25 at 15.
    expect(await getDistractorMeanings(1, [])).toEqual(['远']);
    expect(await getDistractorMeanings(25, [])).toEqual([]);
  });
});
