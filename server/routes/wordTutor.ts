import { ENDPOINTS } from '@/api/endpoints';
import type { WordExplanationRequest } from '@/api/words';

import type { Fields } from '../http/fields';
import { plain } from '../http/reply';
import { route, type Route } from '../http/route';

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

/** Explains a word, and judges a sentence written with it. */
export const wordTutorRoutes: readonly Route[] = [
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
