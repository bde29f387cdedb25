/*
 * Checks the drill generator against the built-in sounds, with a seeded random source in place of
 * Math.random. The first test runs each sound through three levels and looks at counts, order and
 * the content of the drills; the second overrides fields of one sound to reach the cases with
 * little data.
 */
import { createRandom } from '../../../../test/createRandom';

import { allPhonemes, getPhonemeBySymbol } from '@/data/phonemes';

import { generateSessionDrills, type PhonemeDrill } from './generateSessionDrills';

/**
 * One generator serves both tests, so each draw moves the sequence on for the drills made after
 * it.
 */
const random = createRandom(1);
const of = <Type extends PhonemeDrill['type']>(drills: PhonemeDrill[], type: Type) =>
  drills.filter((drill): drill is Extract<PhonemeDrill, { type: Type }> => drill.type === type);

test.each([
  ['none', [3, 3, 4]],
  ['intermediate', [2, 3, 5]],
  ['mastered', [2, 2, 5]],
])('has drills of three kinds for every sound at the level %s', (level, counts) => {
  for (const phoneme of allPhonemes) {
    const drills = generateSessionDrills(phoneme, getPhonemeBySymbol, level, random)!.drills;
    const [same, identify, speak] = [
      of(drills, 'same_different'),
      of(drills, 'listen_identify'),
      of(drills, 'speak'),
    ];
    expect([same, identify, speak].map(({ length }) => length)).toEqual(counts);
    // The filtered groups put end to end must equal the whole list, which proves that the kinds
    // come in this order and never mix.
    expect(drills).toEqual([...same, ...identify, ...speak]);
    const own = Object.values(phoneme.minimalPairs).flatMap((pairs) =>
      pairs.map(({ word1 }) => word1),
    );
    // Even places hold the same word twice, odd places two different ones.
    for (const [n, { word1, word2, isSame, voice1, voice2 }] of same.entries()) {
      expect(isSame).toBe(n % 2 === 0);
      expect(word1.word === word2.word).toBe(isSame);
      if (isSame) expect(own).toContain(word1.word);
      expect([voice1, voice2].sort()).toEqual(['ryan', 'sonia']);
    }
    for (const { options, correctIndex, playWord } of identify)
      expect(options[correctIndex]?.word).toBe(playWord.word);
    expect(identify[0]?.playPhoneme).toBe(phoneme.symbol);
    expect(identify[1]?.playPhoneme).not.toBe(phoneme.symbol);
    expect(new Set(speak.map(({ word }) => word)).size).toBe(speak.length);
  }
});

test('makes the best of a sound with few data', () => {
  const sound = getPhonemeBySymbol('ʒ')!;
  const make = (change: object) =>
    generateSessionDrills({ ...sound, ...change }, getPhonemeBySymbol, 'none', random);
  const alone = make({ confusableWith: [] })!;
  expect(of(alone.drills, 'speak')).toHaveLength(10);
  expect(alone.confusablePhoneme).toBeNull();
  expect(make({ minimalPairs: {} })).toBeNull();
  // The result is z though it stands second: a symbol without a record or without pairs is passed
  // over.
  expect(make({ confusableWith: ['x', 'z'] })?.confusablePhoneme?.symbol).toBe('z');
});
