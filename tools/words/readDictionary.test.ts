/*
 * Checks the finished dictionary as a whole, not a sample: its texts, spelling variants, ids and
 * libraries. The word list is read once and shared by the tests, which only look at it. The
 * coarse-language filter is tried on fixed phrases as well, because the dictionary test can only
 * be as good as that filter.
 */
import { findCoarse } from './coarseLanguage';
import { readDictionary } from './readDictionary';

const words = readDictionary();
const byWord = new Map(words.map((word) => [word.word, word]));

test('no word, meaning, definition, sentence or phrase is sexual or insulting', () => {
  // Collects each offending text with its word, so that a failure lists all of them at once.
  const coarse = words.flatMap(({ word, meaningCn, meanings, sentences, collocations }) =>
    [
      word,
      meaningCn,
      ...meanings.flatMap(({ cn, en }) => [cn, en ?? '']),
      ...sentences.flatMap(({ en, cn }) => [en, cn]),
      ...collocations.flatMap(({ pattern, cn }) => [pattern, cn]),
    ].flatMap((text) => (findCoarse(text) ? `${word}: ${text}` : [])),
  );
  expect(coarse).toEqual([]);
});

// The cases with null hold a listed word inside a harmless one: "流行性感冒" contains "性感",
// "Scunthorpe" and "scrap" contain English ones. They guard the lookarounds and word boundaries of
// the patterns.
test.each([
  ['手淫', '手淫'],
  ['与…性交', '性交'],
  ['用屁股想', null],
  ['放屁', '屁'],
  ['玩女人；沉迷女色', '玩女人'],
  ['womanizing', 'womanizing'],
  ['性别；胸部；乳房；避孕；怀孕；裸体的', null],
  ['an offensive term for a person', 'offensive term'],
  ['a person with sexual desire', 'sexual desire'],
  ['sex, breast, gender and sexual reproduction', null],
  ['流行性感冒；私生活；面包皮；书呆子', null],
  ['a scrap of social intercourse in Sussex', null],
  ['a shitake mushroom in Scunthorpe', null],
])('%s holds something coarse: %s', (text, coarse) => {
  expect(findCoarse(text)).toBe(coarse);
});

test('a British spelling has the meanings of the American one', () => {
  // A variant whose American word is not in the dictionary is passed over, as there is nothing to
  // compare.
  const differing = words.filter(({ spellingOf, meaningCn }) => {
    const american = byWord.get(spellingOf ?? '');
    return american && american.meaningCn !== meaningCn;
  });
  expect(differing.map(({ word }) => word)).toEqual([]);
});

test('a respelt word keeps the id that progress refers to', () => {
  expect(byWord.get('table tennis')).toMatchObject({ id: 'table-tennis', meaningCn: '乒乓球' });
});

test.each([
  ['初中', ['argue', 'challenge', 'customer', 'escape'], ['consortium']],
  ['四级', ['client', 'credit', 'organise'], ['abnegate']],
  ['雅思', ['climate', 'ecosystem', 'debate', 'emission'], ['go', 'make', 'good']],
])('%s teaches what its exam asks for', (library, taught, others) => {
  // A word that the dictionary lacks throws here, so a missing word fails the test instead of
  // passing as not taught.
  const isTaught = (word: string) => byWord.get(word)!.libraries.includes(library);
  expect(taught.filter((word) => !isTaught(word))).toEqual([]);
  expect(others.filter(isTaught)).toEqual([]);
});
