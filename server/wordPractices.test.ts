/*
 * Covers the practice questions in two ways. The first test goes through a running server as a
 * signed-in user, the second calls the generator directly for a large part of the dictionary. A
 * fresh server is made before every test and closed after it, so no test can lean on what another
 * one stored.
 */
import { ENDPOINTS } from '@/api/endpoints';
import type { WordPractice } from '@/api/words';

import { createServer, type RunningServer } from './createServer';
import { loadDictionary } from './dictionary';
import { signInTestUser } from './testing/testUser';
import { makePractices } from './wordPractices';

let server: RunningServer;
beforeEach(async () => {
  server = await createServer();
});
afterEach(() => server.close());

test('asks about each word in different ways, and leaves out what it does not know', async () => {
  const ann = await signInTestUser(server, '13800000001');
  const { body } = await ann.send('POST', ENDPOINTS.WORDS_PRACTICES_BATCH, {
    wordIds: ['decision', 'borrow', 'no such word'],
    questionsPerWord: 2,
  });
  const data = body.data as Record<string, WordPractice[]>;
  // Order counts here, and the unknown word must be missing altogether: an empty list under its
  // name would fail too.
  expect(Object.keys(data)).toEqual(['decision', 'borrow']);
  for (const items of Object.values(data))
    expect(new Set(items.map(({ type }) => type)).size).toBe(2);
});

test('every question has one right answer among its options', () => {
  const words = [...loadDictionary().words.values()].filter(({ band }) => band <= 3);
  const kinds = new Set<string>();
  for (const entry of words)
    for (const item of makePractices(entry, 6, Math.random)) {
      kinds.add(item.type);
      if ('options' in item) {
        // One match for the answer and four distinct options together mean three wrong answers,
        // none repeating the right one.
        expect(item.options.filter((option) => option === item.answer)).toHaveLength(1);
        expect(item.options).toHaveLength(4);
        expect(new Set(item.options).size).toBe(4);
      }
      const text = 'sentence' in item ? item.sentence : item.sentenceWithBlank;
      if (item.type === 'read_respond') expect(text).toMatch(/\*\*[^*]+\*\*/);
      else if (item.type === 'usage_judge')
        expect(text.match(/[\w'-]+/g)).toContain(item.targetWord);
      else expect(text.match(/_{5,}/g)).toHaveLength(1);
    }
  // Counted over all the words, since a single word may lack the data for some kinds.
  expect(kinds.size).toBe(6);
});
