/*
 * Serves exercises around single words. Practice questions come from the loaded dictionary and the
 * server's random source; explanations and sentence scores are awaited from server.mind. The batch
 * is wrapped by ok, the other two answers by plain, so they differ in shape. No handler here
 * stores anything.
 */
import { ENDPOINTS } from '@/api/endpoints';
import type { WordExplanationRequest } from '@/api/words';

import { loadDictionary } from '../dictionary';
import type { Fields } from '../http/fields';
import { ok, plain, Refusal } from '../http/reply';
import { route, type Route } from '../http/route';
import { makePractices } from '../wordPractices';

/**
 * Copies the named fields one by one, so anything else in the body does not reach server.mind.
 * What is optional gets a fixed form when absent: '' for phonetic and pos, an empty list for
 * examples and collocations, undefined for meaningEn and etymology.
 */
const readExplanationRequest = (body: Fields): WordExplanationRequest => ({
  word: body.text('word'),
  phonetic: body.optionalText('phonetic') ?? '',
  meanings: body.list('meanings').map((sense) => ({
    pos: sense.optionalText('pos') ?? '',
    meaningCn: sense.text('meaningCn'),
    meaningEn: sense.optionalText('meaningEn') ?? undefined,
  })),
  examples: body
    .optionalList('examples')
    .map((example) => ({ en: example.text('en'), cn: example.text('cn') })),
  collocations: body.has('collocations') ? body.texts('collocations') : [],
  etymology: body.has('etymology')
    ? {
        roots: body
          .inner('etymology')
          .optionalList('roots')
          .map((part) => ({ root: part.text('root'), meaning: part.text('meaning') })),
        affixes: body
          .inner('etymology')
          .optionalList('affixes')
          .map((part) => ({
            affix: part.text('affix'),
            type: part.oneOf('type', ['prefix', 'suffix']),
            meaning: part.text('meaning'),
          })),
      }
    : undefined,
});

/**
 * The two limits act differently: too many words refuse the whole request, too many questions per
 * word are cut down to the maximum.
 */
const LARGEST_BATCH = 50;
const MOST_PER_WORD = 6;

/** Asks about words, explains one, and judges a sentence written with it. */
export const wordTutorRoutes: readonly Route[] = [
  route('POST', ENDPOINTS.WORDS_PRACTICES_BATCH, ({ server, body }) => {
    const ids = body.texts('wordIds');
    const count = body.optionalNumber('questionsPerWord') ?? 3;
    // 50 ids pass and 51 are refused. A count of 0 is refused too, while 9 passes and becomes 6
    // below.
    if (ids.length > LARGEST_BATCH || count < 1)
      throw new Refusal(400, 'INVALID_REQUEST', `Between 1 and ${LARGEST_BATCH} words at once`);
    const { words } = loadDictionary();
    // An id that the dictionary lacks is dropped without an error: asking for a known, an unknown
    // and another known id gives two keys. Callers must therefore look up by id, not by position.
    // An id sent twice gives one key, holding the later set.
    return ok(
      Object.fromEntries(
        ids.flatMap((id) => {
          const entry = words.get(id);
          return entry
            ? [[id, makePractices(entry, Math.min(count, MOST_PER_WORD), server.random)]]
            : [];
        }),
      ),
    );
  }),
  route('POST', ENDPOINTS.CHAT_WORD_EXPLANATION, async ({ server, body }) =>
    plain({
      success: true,
      explanation: await server.mind.explainWord(readExplanationRequest(body)),
    }),
  ),
  route('POST', ENDPOINTS.WORDS_SENTENCE_CHALLENGE, async ({ server, body }) =>
    plain(
      await server.mind.scoreSentence({
        word: body.text('word'),
        meaningCn: body.optionalText('meaningCn') ?? '',
        sentence: body.text('sentence'),
      }),
    ),
  ),
];
