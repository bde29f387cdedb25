/*
 * Runs the word queries against a real test database: lists and searches, lookups by text, the
 * words still to learn and the wrong answers of a quiz. A fresh database with WORDS is made before
 * each test, and the later groups replace it with small ones of their own. Progress is written
 * straight into its table by setStatus, so these tests don't depend on the functions that normally
 * change it. Expected lists are compared in order, which makes them tests of the sorting too.
 */
import type { UserId } from '@/ids';

import { getDatabase } from './databaseManager';
import { getRandomWords, getSmartDistractorMeanings, getSmartDistractorWords } from './distractors';
import type { LocalWord, WordStatus } from './records';
import {
  addTestWords,
  createTestDatabase,
  type TestWord,
  wordId,
} from './testing/createTestDatabase';
import { getUnlearnedWordIds } from './unlearnedWords';
import {
  getAvailableLetters,
  getWordCountByLetter,
  getWordCountByTags,
  getWordsByLetter,
  getWordsByTag,
  getWordsByTags,
  searchAllWords,
  searchWords,
  searchWordsByLetter,
  searchWordsInTags,
} from './wordLists';
import { getWordAudioByTexts, getWordById, getWordByText } from './wordLookups';

const anna = 'anna' as UserId;
/**
 * Chosen for the edge cases: "America" for sorting across cases, "été" for letters beyond ASCII,
 * "a_b" and "a%b" for the wildcards of LIKE, "rerun" for a word in no library that shares the form
 * "ran" with "run".
 */
const WORDS: TestWord[] = [
  { word: 'abandon', tags: ['四级', 'COCA'], band: 3 },
  { word: 'able', tags: ['小学', 'COCA'], band: 1 },
  { word: 'America', tags: ['小学'], band: 1 },
  { word: 'run', tags: ['小学'], band: 1, inflections: ['runs', 'ran', 'running'] },
  { word: 'rerun', band: 9, inflections: ['ran'] },
  { word: 'été', tags: ['GRE'], band: null },
  { word: 'a_b', tags: ['GRE'] },
  { word: 'a%b', tags: ['GRE'] },
];
const texts = (words: readonly LocalWord[]) => words.map(({ word }) => word);

/**
 * Plain SQL can give a word any status directly. The word serves as the row's id, so a second call
 * for it in one test would clash.
 */
async function setStatus(word: string, status: WordStatus): Promise<void> {
  await (
    await getDatabase()
  ).execute(
    'INSERT INTO word_progress (id, word_id, user_id, status, updated_at) VALUES (?, ?, ?, ?, 0)',
    [word, wordId(word), anna, status],
  );
}

beforeEach(() => createTestDatabase(WORDS));

// "_" and "%" must stand for themselves, or "a_" would find "abandon" as well. The quote shows
// that a prefix can't break out of the SQL text. In the second row "America" comes last because
// case is ignored: "am" follows "ab".
test.each([
  ['aB', ['abandon', 'able']],
  ['a', ['a%b', 'a_b', 'abandon', 'able', 'America']],
  ['a_', ['a_b']],
  ['a%', ['a%b']],
  ["'", []],
])('the prefix %j finds %j', async (prefix, expected) => {
  expect(texts(await searchAllWords(prefix))).toEqual(expected);
});

test('a library, a letter and a prefix narrow a search', async () => {
  expect(texts(await searchWords('a', '四级'))).toEqual(['abandon']);
  expect(texts(await searchWords('ab', ''))).toEqual(['abandon', 'able']);
  // The offset of 1 skips "abandon", the first of the two matches.
  expect(texts(await searchWordsInTags('AB', ['COCA'], 1))).toEqual(['able']);
  expect(texts(await searchWordsByLetter('r', 'a', ['小学']))).toEqual([]);
  expect(texts(await getWordsByLetter('É', ['GRE']))).toEqual(['été']);
  // "able" and "America" from one library, "a_b" and "a%b" from the other.
  expect(await getWordCountByLetter('A', ['小学', 'GRE'])).toBe(4);
});

test('a word of two libraries is listed and counted once', async () => {
  const both = ['小学', 'COCA'];
  // "able" is in both libraries and would come twice if the tags were joined to the words.
  expect(texts(await getWordsByTags(both))).toEqual(['abandon', 'able', 'America', 'run']);
  expect(texts(await getWordsByTags(both, 1, 2))).toEqual(['able', 'America']);
  expect(await getWordCountByTags(both)).toBe(4);
  expect(await getAvailableLetters(both)).toEqual([
    { letter: 'A', count: 3 },
    { letter: 'R', count: 1 },
  ]);
  expect(texts(await getWordsByTag('COCA', 1))).toEqual(['able']);
  expect([await getWordsByTags([]), await getWordCountByTags([])]).toEqual([[], 0]);
});

test('the status tabs', async () => {
  await setStatus('able', 'learned');
  await setStatus('America', 'mastered');
  await setStatus('run', 'new');
  // The status "learning" belongs to no tab but "all", where "abandon" is expected.
  await setStatus('abandon', 'learning');
  const tags = ['小学', '四级'];
  const expected = {
    all: ['abandon', 'able', 'America', 'run'],
    new: ['run'],
    learning: ['able'],
    mastered: ['America'],
  } as const;
  for (const [filter, words] of Object.entries(expected)) {
    const status = filter as keyof typeof expected;
    // The status is compared along with the words so that a failure names its tab.
    expect([status, texts(await getWordsByTags(tags, 0, 20, anna, status))]).toEqual([
      status,
      words,
    ]);
    expect(await getWordCountByTags(tags, anna, status)).toBe(words.length);
  }
  // Without a user the status is ignored, so all four words count.
  expect(await getWordCountByTags(tags, null, 'mastered')).toBe(4);
});

test.each([
  ['ABLE', 'able'],
  ['running', 'run'],
  ['Ran', 'run'], // the more frequent of two
  ['runner', undefined],
])('the text %j is the word %j', async (text, expected) => {
  expect((await getWordByText(text))?.word).toBe(expected);
});

test('cached details are laid over the word, where there are some', async () => {
  await (
    await getDatabase()
  ).execute(
    `INSERT INTO word_details_cache (word_id, audio_url_us, meanings, cached_at)
       VALUES ('able', 'able.mp3', '["new"]', 0)`,
  );
  // The cache row holds only a sound and meanings; the Chinese meaning must still come from the
  // word's own row.
  expect(await getWordById(wordId('able'))).toMatchObject({
    meanings: '["new"]',
    audioUrlUs: 'able.mp3',
    meaningCn: 'able的意思',
  });
  expect(await getWordById(wordId('none'))).toBeNull();
  // "Run" has no entry because this lookup minds the case, whereas "run" has one with a null
  // sound.
  expect(await getWordAudioByTexts(['able', 'Run', 'run'])).toEqual(
    new Map([
      ['able', { id: 'able', audioUrl: 'able.mp3' }],
      ['run', { id: 'run', audioUrl: null }],
    ]),
  );
});

describe('the words still to learn', () => {
  beforeEach(async () => {
    // In the order of w0 to w6. Both tags go to all of them, so a word listed once per tag would
    // show as a repeat.
    const bands = [7, 9, 6, 1, null, 13, 7];
    await createTestDatabase(bands.map((band, i) => ({ word: `w${i}`, band, tags: ['x', 'y'] })));
    await setStatus('w3', 'new');
    // A learned word is left out of the expected lists, while w3, with a row that says "new",
    // stays in.
    await setStatus('w6', 'learned');
  });

  // For band 7 the order is 7, 9, the word without a band, 13, and then the lower bands downwards,
  // 6 and 1. For band 0 the word without a band leads and the others rise from 1 to 13.
  test.each([
    ['smart', 7, ['w0', 'w1', 'w4', 'w5', 'w2', 'w3']],
    ['smart', 0, ['w4', 'w3', 'w2', 'w0', 'w1', 'w5']],
    ['alphabetical', 7, ['w0', 'w1', 'w2', 'w3', 'w4', 'w5']],
  ] as const)('in the order %s for band %d', async (sortMode, target, expected) => {
    expect(await getUnlearnedWordIds(anna, ['x', 'y'], sortMode, target)).toEqual(expected);
  });
});

describe('wrong answers', () => {
  test('come from the same root, then from similar words, then from any', async () => {
    await createTestDatabase([
      { word: 'inspect', root: 'spect', meaningCn: '检查' },
      { word: 'Inspect2', root: '' },
      { word: 'respect', root: 'spect', meaningCn: '尊敬' },
      { word: 'instant' },
      { word: 'inspectorate' },
      { word: 'car', meaningCn: '核对；检查' },
    ]);
    const id = wordId('inspect');
    // Repeated because the choice may differ from call to call, and one lucky draw would prove
    // little. The third word is left open: only the first two places are fixed by root and
    // likeness.
    for (let i = 0; i < 10; i++) {
      const words = await getSmartDistractorWords(id, 'inspect');
      expect(words).toHaveLength(3);
      expect(new Set(words).size).toBe(3);
      expect(words[0]).toBe('respect');
      expect(['instant', 'Inspect2']).toContain(words[1]);
      const meanings = await getSmartDistractorMeanings(id, '检查', 4);
      expect(meanings[0]).toBe('尊敬');
      expect(meanings).not.toContain('检查');
      expect(new Set(meanings).size).toBe(4);
    }
  });

  test('are no rarer than the word, for whoever learns "cat"', async () => {
    // Odd numbers get band 2 and even ones band 9. The 30 odd words are more than enough for the 9
    // asked for, so a single even one is a failure.
    const others = Array.from({ length: 60 }, (_, i) => ({ word: `w${i}`, band: i % 2 ? 2 : 9 }));
    await createTestDatabase([{ word: 'cat' }, ...others]);
    const words = (await getRandomWords(wordId('cat'), 9)).map((word) => Number(word.slice(1)));
    expect(words.map((i) => i % 2)).toEqual(Array.from({ length: 9 }, () => 1));
  });

  test('are none that a child should not meet by chance', async () => {
    // "murder" shares the root of "mural" and would otherwise be the first choice. With both other
    // words barred, the lists stay empty instead of being filled up.
    await createTestDatabase([
      { word: 'mural', root: 'mur' },
      { word: 'murder', root: 'mur' },
      { word: 'suicide', root: 'cid' },
    ]);
    expect(await getSmartDistractorWords(wordId('mural'), 'mural')).toEqual([]);
    expect(await getSmartDistractorMeanings(wordId('mural'), '壁画')).toEqual([]);
  });

  test('never repeat the answer in another case, and may be few', async () => {
    await createTestDatabase([{ word: 'polish' }]);
    await addTestWords(await getDatabase(), [{ word: 'ash' }]);
    // Renamed afterwards, so that the id "ash" carries the word "Polish".
    await (await getDatabase()).execute("UPDATE words SET word = 'Polish' WHERE id = 'ash'");
    expect(await getSmartDistractorWords(wordId('polish'), 'polish')).toEqual([]);
    // This function is given only an id, so it leaves out that row and can't compare spellings. An
    // unknown id leaves out nothing: both words come back, though 5 were asked for.
    expect(await getRandomWords(wordId('polish'))).toEqual(['Polish']);
    expect(await getRandomWords(wordId('unknown'), 5)).toHaveLength(2);
  });
});
