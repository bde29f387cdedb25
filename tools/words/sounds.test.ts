/*
 * Checks the American and British sounds of the dictionary against each other, then a few words
 * against exact sounds. Both sounds are reduced to a rough consonant skeleton, so kənˈsɪdər and
 * kənˈsɪdə both give "knst". The replacements depend on their order: tʃ must become t before a
 * lone ʃ becomes s.
 */
import { readDictionary } from './readDictionary';

/** Words whose consonants British and American speakers really say differently. */
// prettier-ignore
const DIFFERENT = new Set([
  'barrage', 'bouillon', 'espionage', 'fracas', 'lieutenant', 'marquis', 'penchant', 'salve', 'schedule', 'solder', 'unscheduled', 'valet',
]);

const words = readDictionary();

/** The consonants, without those that the accents treat differently everywhere. */
const consonantsOf = (ipa: string) =>
  ipa
    .replace(/[ˈˌː]/g, '')
    .replace(/[td]ʃ|[td]ʒ|[td]j/g, 't')
    .replace(/[szʃʒ]j?/g, 's')
    .replace(/d/g, 't')
    .replace(/[nmŋ]/g, 'n')
    .replace(/ð/g, 'θ')
    .replace(/ɡ/g, 'k')
    .replace(/v/g, 'f')
    .replace(/[rjwh]|[aeiouæɒʌəɪʊɑɔɜ]/g, '')
    .replace(/(.)\1+/g, '$1');

test('the two sounds of a word differ in their consonants only where speakers do', () => {
  // A word that lacks either sound is passed over.
  const odd = words.filter(
    ({ word, phoneticUs, phoneticUk }) =>
      phoneticUs &&
      phoneticUk &&
      !DIFFERENT.has(word) &&
      consonantsOf(phoneticUs) !== consonantsOf(phoneticUk),
  );
  // Comparing the list itself makes a failure print each odd word with both sounds.
  expect(
    odd.map(({ word, phoneticUs, phoneticUk }) => `${word} ${phoneticUs} ${phoneticUk}`),
  ).toEqual([]);
});

test.each([
  ['this', 'ðɪs', 'ðɪs'],
  ['shut', 'ʃʌt', 'ʃʌt'],
  ['mow', 'moʊ', 'məʊ'],
  ['grass', 'ɡræs', 'ɡrɑːs'],
  ['consider', 'kənˈsɪdər', 'kənˈsɪdə'],
  ['your', 'jʊr', 'jɔː'],
  ['tear', 'tɪr', 'tɪə'],
  ['export', 'ɪkˈspɔːrt', 'ɪkˈspɔːt'],
])('%s sounds like %s and %s', (text, us, uk) => {
  // A word that is not in the dictionary gives undefined and fails here too.
  expect(words.find(({ word }) => word === text)).toMatchObject({
    phoneticUs: us,
    phoneticUk: uk,
  });
});
