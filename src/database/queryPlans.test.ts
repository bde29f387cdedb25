/*
 * Guards the speed of the database queries by looking at how SQLite plans them. A query function
 * runs against a small test database while a spy records its statements, and each recorded
 * statement is then explained with the same parameters. The first test allows no scan at all; the
 * second expects a scan along the word index, which gives a page its order.
 */
import type { UserId } from '@/ids';

import { getDifficultWordsPaged, getUnsyncedDifficultWords } from './difficultWords';
import { getFavoritedWordIds, getFavoriteWordsPaged } from './favorites';
import { getEventsWithWords, getUnsyncedEvents } from './learningEvents';
import { getBossLevelWordIds } from './levels';
import { getReviewCandidates, getReviewWordCount } from './reviewWords';
import { createTestDatabase, wordId } from './testing/createTestDatabase';
import { getDistractorMeanings, getWordForVocabularyTest } from './vocabularyTestWords';
import { getRecentLearnedWords } from './wordEncounters';
import { getWordCountByTags, getWordsByTags, searchAllWords } from './wordLists';
import { getWordById, getWordByText } from './wordLookups';
import { getFullWords } from './wordDetails';
import { getLibraryStatsByTags, getUnsyncedProgress, getWordProgressBatch } from './wordProgress';

const anna = 'anna' as UserId;
const one = wordId('one');

// A call need not find any rows: the plan tells how SQLite searches, not what it finds. A new
// query is covered by adding a name and a call.
test.each<[string, () => Promise<unknown>]>([
  ['a word', () => getWordById(one)],
  ['a text', () => getWordByText('one')],
  ['the words of a run', () => getFullWords([one, wordId('two')])],
  ['a search', () => searchAllWords('o')],
  ['the size of a library', () => getWordCountByTags(['COCA'])],
  ['the learned words of a library', () => getWordCountByTags(['COCA'], anna, 'learning')],
  ['progress', () => getWordProgressBatch(anna, [one, wordId('two')])],
  ['what waits for upload', () => getUnsyncedProgress(anna)],
  ['statistics', () => getLibraryStatsByTags(anna, ['COCA', 'GRE'])],
  ['favourites', () => getFavoriteWordsPaged(anna, 20, 0)],
  ['which are favourites', () => getFavoritedWordIds([one], anna)],
  ['difficult words', () => getDifficultWordsPaged(anna, 20, 0)],
  ['unsent difficult words', () => getUnsyncedDifficultWords(anna)],
  ['words to review', () => getReviewCandidates(anna, 20, 'COCA')],
  ['their number', () => getReviewWordCount(anna)],
  ['recently learned words', () => getRecentLearnedWords(anna)],
  ['the events of a day', () => getEventsWithWords(anna, 'word_learned', 0, 1)],
  ['unsent events', () => getUnsyncedEvents(anna)],
  ['a question of the vocabulary test', () => getWordForVocabularyTest(5, [one])],
  ['its wrong answers', () => getDistractorMeanings(5, [one], 'n.')],
  ['the words of a boss', () => getBossLevelWordIds('COCA', 4)],
])('%s: found by an index, no table is read through', async (_, run) => {
  const connection = await createTestDatabase([{ word: 'one', tags: ['COCA'] }]);
  // The spy still passes calls on, so the query really runs and also shows statements that depend
  // on earlier results.
  const execute = jest.spyOn(connection, 'execute');
  await run();
  // Copied because the EXPLAIN calls below go through the same spy. Looping over the live list
  // would run into them.
  const statements = [...execute.mock.calls];
  // A call that sent no statement would otherwise pass without having checked anything.
  expect(statements).not.toHaveLength(0);
  for (const [sql, params] of statements) {
    const { rows } = await connection.execute(`EXPLAIN QUERY PLAN ${sql}`, params);
    // SQLite reports SCAN for a step that walks through a whole table or index, and SEARCH for one
    // that looks rows up. A full walk along an index fails here too.
    expect(rows.map(({ detail }) => detail).filter((step) => /^SCAN/.test(String(step)))).toEqual(
      [],
    );
  }
});

test('a page of a library is read in the order of the words, not sorted', async () => {
  const connection = await createTestDatabase([{ word: 'one', tags: ['COCA'] }]);
  const execute = jest.spyOn(connection, 'execute');
  await getWordsByTags(['COCA'], 0, 20, anna, 'new');
  const [sql, params] = execute.mock.calls[0]!;
  const { rows } = await connection.execute(`EXPLAIN QUERY PLAN ${sql}`, params);
  // Walking this index yields the words already in order, so reading can stop once the page is
  // full. A sort would have to collect all the matching words first.
  expect(rows.map(({ detail }) => detail)).toContain('SCAN w USING INDEX idx_words_word_nocase');
});
