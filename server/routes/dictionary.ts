import { ENDPOINTS } from '@/api/endpoints';
import type { AiWordLookup } from '@/api/words';
import type { WordId } from '@/ids';

import { findPhrase, findPlural, findWord, loadDictionary, toWordDetails } from '../dictionary';
import { ok, Refusal } from '../http/reply';
import { route, type Route } from '../http/route';

const LARGEST_BATCH = 50;

const nothing = (text: string): AiWordLookup => ({
  text,
  found: false,
  lemma: null,
  phonetic: null,
  partOfSpeech: null,
  meaning: null,
  meanings: [],
  notes: null,
  source: 'none',
  wordId: null,
  audioUrlUs: null,
  audioUrlUk: null,
});

function lookUp(text: string): AiWordLookup {
  const hit = findWord(text) ?? findPlural(text);
  const phrase = hit ? null : findPhrase(text);
  if (phrase)
    return {
      ...nothing(text),
      found: true,
      lemma: phrase.pattern,
      partOfSpeech: 'phr.',
      meaning: phrase.meaningCn,
      meanings: [{ pos: 'phr.', definition: phrase.meaningCn }],
      source: 'dictionary',
    };
  if (!hit) return nothing(text);
  const { entry, note } = hit;
  return {
    ...nothing(text),
    found: true,
    lemma: entry.word,
    phonetic: entry.phoneticUs ?? entry.phoneticUk,
    partOfSpeech: entry.meanings[0]?.pos ?? null,
    meaning: entry.meaningCn,
    meanings: entry.meanings.map(({ pos, cn }) => ({ pos, definition: cn })),
    notes: note,
    source: 'dictionary',
    wordId: entry.id as WordId,
  };
}

export const dictionaryRoutes: readonly Route[] = [
  route('POST', ENDPOINTS.WORDS_DETAILS_BATCH, ({ body }) => {
    const ids = body.texts('ids');
    if (ids.length > LARGEST_BATCH)
      throw new Refusal(400, 'INVALID_REQUEST', `At most ${LARGEST_BATCH} words at once`);
    const { words } = loadDictionary();
    return ok(
      ids
        .map((id) => words.get(id))
        .filter((entry) => entry !== undefined)
        .map(toWordDetails),
    );
  }),
  route('GET', ENDPOINTS.WORDS_LOOKUP, ({ query }) => ok(lookUp(query.get('text') ?? ''))),
];
