/*
 * Checks how tapped text is cleaned, which sense comes first for an inflected form, and that
 * overlapping lookups end with the last tap. The last test uses a test database and holds back the
 * server's answers, so that it decides itself when each one arrives.
 */
import { apiClient, type AiWordLookup } from '@/api';
import type { LocalWord } from '@/database';
import { createTestDatabase } from '@/database/testing/createTestDatabase';

import { putVerbsFirst } from './putVerbsFirst';
import { cleanWord, createWordLookup } from './useWordLookup';

// The typographic apostrophe is dropped while the plain one stays. "a" is under two letters, and
// "1999" has none left.
it.each([
  ['Well-known,', 'well-known'],
  ["it's", "it's"],
  ['don’t', 'dont'],
  ['Café', 'cafe'],
  ['a', null],
  ['1999', null],
])('%s stands for %s', (text, word) => {
  expect(cleanWord(text)).toBe(word);
});

// "booked" and "tearing" move the verb ahead. "books" lacks the ending, and "building" equals its
// headword, so both keep the noun first.
it.each([
  ['booked', 'book', '预订'],
  ['tearing', 'tear', '撕'],
  ['books', 'book', '书'],
  ['building', 'building', '建筑物'],
])('explains "%s", a form of "%s", as %s', (text, word, first) => {
  const senses = { book: ['书', '预订'], tear: ['眼泪', '撕'], building: ['建筑物', '建造'] }[
    word
  ]!;
  const meanings = senses.map((cn, i) => ({ cn, pos: i ? 'v.' : 'n.' }));
  expect(putVerbsFirst(meanings, text, word)[0]!.cn).toBe(first);
});

it('shows the answer to the last tap, whatever is answered last', async () => {
  await createTestDatabase([{ word: 'river', tags: [] }]);
  jest.spyOn(console, 'warn').mockReturnValue();
  jest.spyOn(apiClient, 'getWordDetailsBatch').mockRejectedValue(new Error('offline'));
  // Maps each word asked for to the function that answers it, so a missing key proves that the
  // server was never asked.
  const answers: Record<string, (meaning: string) => void> = {};
  jest.spyOn(apiClient, 'lookupWord').mockImplementation(
    (word) =>
      new Promise((resolve) => {
        answers[word] = (meaning) =>
          resolve({ success: true, data: { text: word, meaning } as AiWordLookup });
      }),
  );
  // Handles a value or an updater function, as a React state setter would.
  let shown: LocalWord | null = null;
  const { lookUp } = createWordLookup((next) => {
    shown = typeof next === 'function' ? next(shown) : next;
  });
  const card = () => `${shown?.id} ${shown?.meaningCn}`;

  const first = lookUp('Gleeb');
  const second = lookUp('zorp');
  await lookUp('a'); // nothing to look up, so nothing is called off
  await new Promise((resolve) => setTimeout(resolve, 50));
  // The placeholder has an empty meaning, hence the space at the end.
  expect(card()).toBe('pending:zorp ');
  // The second tap overtook this lookup before it got as far as the server.
  expect(answers.gleeb).toBeUndefined();
  answers.zorp!('佐普');
  await Promise.all([first, second]);
  expect(card()).toBe('ai:zorp 佐普');

  await lookUp('River,');
  expect(shown).toMatchObject({ word: 'river' });
});
