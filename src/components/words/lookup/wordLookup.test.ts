/*
 * Checks how a tapped piece of text is cleaned into a word, and that of overlapping lookups only
 * the last one reaches the card, with the server's answers released by hand.
 */
import { apiClient, type AiWordLookup } from '@/api';
import type { LocalWord } from '@/database';
import { createTestDatabase } from '@/database/testing/createTestDatabase';

import { cleanWord, createWordLookup } from './useWordLookup';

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

it('shows the answer to the last tap, whatever is answered last', async () => {
  await createTestDatabase([{ word: 'river', tags: [] }]);
  jest.spyOn(console, 'warn').mockReturnValue();
  jest.spyOn(apiClient, 'getWordDetailsBatch').mockRejectedValue(new Error('offline'));
  const answers: Record<string, (meaning: string) => void> = {};
  jest.spyOn(apiClient, 'lookupWord').mockImplementation(
    (word) =>
      new Promise((resolve) => {
        answers[word] = (meaning) =>
          resolve({ success: true, data: { text: word, meaning } as AiWordLookup });
      }),
  );
  let shown: LocalWord | null = null;
  // Stands in for a React state setter, which takes either a value or a function of the shown one.
  const { lookUp } = createWordLookup((next) => {
    shown = typeof next === 'function' ? next(shown) : next;
  });
  const card = () => `${shown?.id} ${shown?.meaningCn}`;

  const first = lookUp('Gleeb');
  const second = lookUp('zorp');
  await lookUp('a'); // nothing to look up, so nothing is called off
  await new Promise((resolve) => setTimeout(resolve, 50));
  // The id is the pending prefix with the word; nothing follows the space because the meaning is
  // still empty.
  expect(card()).toBe('pending:zorp ');
  // "Gleeb" was overtaken while the dictionary was being read, so the server was never asked for
  // it.
  expect(answers.gleeb).toBeUndefined();
  answers.zorp!('佐普');
  await Promise.all([first, second]);
  expect(card()).toBe('ai:zorp 佐普');

  await lookUp('River,');
  expect(shown).toMatchObject({ word: 'river' });
});
