/*
 * Gives word details for a batch of ids and looks up a piece of text in the dictionary. Neither
 * route needs to know the user.
 */
import { ENDPOINTS } from '@/api/endpoints';

import { loadDictionary, toWordDetails } from '../dictionary';
import { ok, Refusal } from '../http/reply';
import { route, type Route } from '../http/route';
import { lookUp } from '../lookUp';

const LARGEST_BATCH = 50;

export const dictionaryRoutes: readonly Route[] = [
  route('POST', ENDPOINTS.WORDS_DETAILS_BATCH, ({ body }) => {
    const ids = body.texts('ids');
    if (ids.length > LARGEST_BATCH)
      throw new Refusal(400, 'INVALID_REQUEST', `At most ${LARGEST_BATCH} words at once`);
    const { words } = loadDictionary();
    // Unknown ids are dropped without an error, so the reply can be shorter than the request and
    // must be matched by word, not by position. Order and duplicates follow the request.
    return ok(
      ids
        .map((id) => words.get(id))
        .filter((entry) => entry !== undefined)
        .map(toWordDetails),
    );
  }),
  route('GET', ENDPOINTS.WORDS_LOOKUP, ({ query }) => ok(lookUp(query.get('text') ?? ''))),
];
