/*
 * Compares the client's endpoint table with the server's routes, without sending a request, and
 * checks how paths and queries are encoded. A path that is added on one side only, or misspelled,
 * shows up here.
 */
import { matchRoute } from '../../server/http/route';
import { routes } from '../../server/routes';

import { type EndpointKey, ENDPOINTS } from './endpoints';
import { buildQuery, pathOf } from './paths';

/** Part of the protocol, but nothing in the application asks for them: the server answers 404. */
const WITHOUT_CALLER: readonly EndpointKey[] = [
  'SPEECH_ASR',
  'AUTH_TOKEN_VERIFY',
  'WORDS_LEARN',
  'WORDS_DETAIL',
  'WORDS_TAGS',
  'WORDS_TODAY',
  'WORDS_DOWNLOAD',
  'WORDS_FAVORITES_COUNT',
  'WORDS_FAVORITES_CHECK',
  'WORDS_DIFFICULT_COUNT',
  'STATS_SYNC',
  'TTS_VOICES',
  'PRONUNCIATION_HEALTH',
  'STORY_SESSIONS',
  'ASSISTANT_MEMORY',
  'DIARY_ANALYZE',
  'STORY_DETAIL',
  'GRAMMAR_PROGRESS',
  'EXERCISE_GENERATE',
  'ANNIE_LESSONS',
  'ACHIEVEMENT_CHECK',
  'ACHIEVEMENT_DAILY_BONUS',
  'ACHIEVEMENT_SHOWCASE',
  'ACHIEVEMENT_LEADERBOARD',
  'EXAM_RECORDS',
];

/**
 * A path also counts as served when a route continues it with a parameter: `/a` is covered by
 * `/a/:id`, but not by `/a/list`.
 */
const isServed = (key: EndpointKey) =>
  routes.some(({ path }) => path === ENDPOINTS[key] || path.startsWith(`${ENDPOINTS[key]}/:`));

test('every path is served, or without a caller', () => {
  const keys = Object.keys(ENDPOINTS) as EndpointKey[];
  const unknown = keys.filter((key) => !isServed(key) && !WITHOUT_CALLER.includes(key));
  expect(unknown).toEqual([]);
  // The reverse check keeps the list above honest: once the server answers GET or POST on one of
  // its paths, the key has to leave the list.
  const answered = WITHOUT_CALLER.filter((key) =>
    ['GET', 'POST'].some((method) => matchRoute(routes, method, ENDPOINTS[key])),
  );
  expect(answered).toEqual([]);
});

test('an id stays one segment of the path', () => {
  expect(pathOf('/api/words/difficult', 'w1')).toBe('/api/words/difficult/w1');
  expect(pathOf('/api/follow', 'a/b?c=d', 'followers')).toBe('/api/follow/a%2Fb%3Fc%3Dd/followers');
});

// Null and undefined drop out, while an empty text, false and 0 are real values and stay. With
// nothing left there is no question mark either.
test.each([
  [{}, ''],
  [{ level: null, cursor: undefined }, ''],
  [{ level: null, limit: 20 }, '?limit=20'],
  [{ text: 'look up' }, '?text=look+up'],
  [{ text: '查a&b' }, '?text=%E6%9F%A5a%26b'],
  [{ type: '', isNew: false, page: 0 }, '?type=&isNew=false&page=0'],
])('the query of %j is "%s"', (values, query) => {
  expect(buildQuery(values)).toBe(query);
});
