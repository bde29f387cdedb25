/*
 * Checks how a server's answer, or the lack of one, becomes a word like those of the dictionary,
 * and how ids tell such words apart.
 */
import type { AiWordLookup } from '@/api';
import { parseLocalWord } from '@/database/rowMappers';

import {
  aiLookupToLocalWord,
  emptyAiLookupWord,
  isAiLookupId,
  isPendingLookupId,
} from './aiLookup';

it('makes a word of what the server found out', () => {
  const lookup = {
    phonetic: '',
    partOfSpeech: 'n.',
    meaning: '墨雀',
    meanings: [
      { pos: 'n.', definition: '一种鸟' },
      { pos: '', definition: '一个应用' },
    ],
    notes: 'rare',
    audioUrlUs: null,
  } as Partial<AiWordLookup> as AiWordLookup;
  const word = aiLookupToLocalWord(lookup, 'Quillory');
  // The id is in lower case while the word keeps its spelling, and an empty phonetic stays empty
  // instead of turning into null.
  expect(word).toMatchObject({ id: 'ai:quillory', word: 'Quillory', phoneticUs: '' });
  // Meanings and inflections are kept as JSON text, so they are parsed before they are compared.
  expect(parseLocalWord(word)).toMatchObject({
    meanings: [
      { id: 'ai-m-0', pos: 'n.', meaningCn: '一种鸟', orderIndex: 0 },
      { id: 'ai-m-1', pos: '', meaningCn: '一个应用', orderIndex: 1 },
    ],
    inflections: [{ inflection: 'rare', type: 'ai_notes' }],
    etymology: null,
  });
});

it('gives an empty word where nothing was found', () => {
  expect(emptyAiLookupWord('Xyz')).toMatchObject({
    id: 'ai:xyz',
    word: 'Xyz',
    meaningCn: '',
    meanings: '[]',
    inflections: '[]',
    phoneticUs: null,
  });
});

it('tells words from outside the dictionary by their ids', () => {
  // A pending id counts as a look-up too, but not the other way round; "aid" lacks the colon.
  const ids = ['ai:x', 'pending:x', 'aid', '', undefined];
  expect(ids.map(isAiLookupId)).toEqual([true, true, false, false, false]);
  expect(ids.map(isPendingLookupId)).toEqual([false, true, false, false, false]);
});
