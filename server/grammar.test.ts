/*
 * Fetches lessons and practice sets for one grammar point, reports results and reads back the
 * progress that the server shows. Each test starts its own server and signs in anew, so results
 * reported in one can't count in another. `post` unwraps the data of an answer for the tests.
 */
import type { GrammarLesson, GrammarPracticeQuestion } from '@/api/grammar';
import { ENDPOINTS } from '@/api/endpoints';

import { createServer, type RunningServer } from './createServer';
import { signInTestUser, type TestUser } from './testing/testUser';

let server: RunningServer;
let ann: TestUser;

beforeEach(async () => {
  server = await createServer();
  ann = await signInTestUser(server, '13800000001');
});
afterEach(() => server.close());

const POINT = `${ENDPOINTS.GRAMMAR_POINTS}/simple_present`;

async function post<T>(path: string, body?: object): Promise<T> {
  const answer = await ann.send('POST', path, body);
  // A refused request fails here, not later through missing data.
  expect(answer.body.success).toBe(true);
  return answer.body.data as T;
}

/** What a learner tells two questions apart by. */
const faceOf = ({ question, sentence1, tableData }: GrammarLesson['questions'][number]) =>
  [question, sentence1, tableData?.rows].join();

test('a second lesson has other questions, and each has all eight types', async () => {
  const first = await post<GrammarLesson>(`${POINT}/lesson`);
  const second = await post<GrammarLesson>(`${POINT}/lesson`);
  for (const { questions } of [first, second]) {
    expect(questions).toHaveLength(10);
    // Ten questions of eight types must contain repeats, so the distinct types are counted.
    expect(new Set(questions.map(({ type }) => type)).size).toBe(8);
  }
  // Questions are compared by what is visible in them. At least six of the ten must be new, so up
  // to four may return.
  const known = new Set(first.questions.map(faceOf));
  expect(
    second.questions.filter((question) => !known.has(faceOf(question))).length,
  ).toBeGreaterThan(5);
});

test('the right answer of a practice question stands in no fixed place', async () => {
  const places = new Set<number>();
  for (let round = 0; round < 2; round++) {
    const set = await post<GrammarPracticeQuestion[]>(`${POINT}/practice`, { count: 10 });
    expect(set).toHaveLength(10);
    for (const { options, answer } of set) places.add(options.indexOf(answer));
  }
  // All four places must occur among the twenty questions. An answer missing from its options
  // would add -1 and fail the test as well.
  expect([...places].sort()).toEqual([0, 1, 2, 3]);
});

test('a weaker run later takes no stars away, and nobody else gets them', async () => {
  const { point } = await post<GrammarLesson>(`${POINT}/lesson`);
  const report = { pointId: point.id, score: 90, totalCount: 10, correctCount: 9, starRating: 5 };
  await post(ENDPOINTS.GRAMMAR_LESSON_SUBMIT, report);
  // Both later reports are weaker, one for the lesson and one for practice; the 5 stars and the
  // score of 90 must outlast them.
  await post(ENDPOINTS.GRAMMAR_LESSON_SUBMIT, { ...report, score: 20, starRating: 1 });
  await post(ENDPOINTS.GRAMMAR_SUBMIT, { ...report, score: 30 });

  const unit = `${ENDPOINTS.GRAMMAR_CATEGORIES}/basic_tenses/points`;
  const { body } = await ann.send('GET', unit);
  // The array must match in length too, so the empty objects accept any point but fix the number
  // at four.
  expect(body.data.points).toMatchObject([
    { code: 'simple_present', status: 'mastered', starRating: 5, practiceScore: 90 },
    { code: 'simple_past', status: 'not_started' },
    {},
    {},
  ]);
  const learned = { code: 'basic_tenses', learnedCount: 1 };
  expect((await ann.send('GET', ENDPOINTS.GRAMMAR_CATEGORIES)).body.data).toContainEqual(learned);
  // Ben signs in on the same server, so a progress count kept for everybody would show up in his
  // categories.
  const ben = await signInTestUser(server, '13800000002');
  expect((await ben.send('GET', ENDPOINTS.GRAMMAR_CATEGORIES)).body.data).not.toContainEqual(
    learned,
  );
});

test('the explanation can be heard without a token', async () => {
  const { body } = await ann.send('GET', `${POINT}/explanation`);
  // Plain `fetch` adds no authorization, so the address alone has to be enough.
  const sound = await fetch(String(body.data.audioUrl));
  expect(sound.headers.get('content-type')).toBe('audio/mpeg');
  expect((await sound.arrayBuffer()).byteLength).toBeGreaterThan(50_000);
});
