/*
 * Follows one learner through a day and checks how the learning path changes with it: first the
 * vocabulary test, then new words, then review, and finally a practice. The clock is fixed, so the
 * date that count sends is the day the server takes for today. Each stage relies on what the
 * earlier ones have stored.
 */
import { ENDPOINTS } from '@/api/endpoints';
import type { LearningPathData } from '@/api/exams';
import { getLocalDateString } from '@/localDate';

import { createServer, type RunningServer } from './createServer';
import { signInTestUser, type TestUser } from './testing/testUser';

const now = Date.parse('2024-03-13T04:00:00Z'); // a Wednesday
let server: RunningServer;
let ann: TestUser;

beforeEach(async () => {
  server = await createServer({ now: () => now });
  ann = await signInTestUser(server, '13800000001');
});
afterEach(() => server.close());

const getPath = async (): Promise<LearningPathData> =>
  (await ann.send('GET', ENDPOINTS.LEARNING_PATH)).body.data as unknown as LearningPathData;
const getSteps = async () =>
  (await getPath()).recommendations.map(({ targetRoute }) => targetRoute);
/**
 * Sends the totals of the day, not additions: learnedCount 12 goes out twice below, and the day
 * still shows 12.
 */
const count = (counters: object, date = getLocalDateString(now)) =>
  ann.send('POST', ENDPOINTS.STATS_PUSH, { events: [], dailyStats: [{ date, ...counters }] });

test('leads from the vocabulary test over new words and their review to a practice', async () => {
  expect((await getSteps()).slice(0, 2)).toEqual(['VocabularyTest', 'LevelMap']);
  const test = { id: 't', estimatedVocabulary: 2900, eventTime: now };
  await ann.send('POST', ENDPOINTS.VOCABULARY_TESTS_PUSH, { tests: [test] });
  expect((await getSteps())[0]).toBe('LevelMap');

  for (let word = 0; word < 12; word++)
    await ann.send('POST', ENDPOINTS.WORDS_PROGRESS_LEARNED, { wordId: `w${word}` });
  await count({ learnedCount: 12 });
  expect((await getPath()).recommendations[0]).toMatchObject({
    type: 'word_review',
    reason: '12 words are ready to review',
    targetRoute: 'Practice',
  });

  // One word of the review was wrong, the others are known now.
  await ann.send('POST', ENDPOINTS.WORDS_DIFFICULT_WRONG, { wordId: 'w0' });
  await count({ learnedCount: 12, masteredCount: 9 });
  const path = await getPath();
  // The nine words mastered and the wrong one make 10 reviewed. Together with 12 learned that is
  // 22, in the third place because the week starts on Monday.
  expect(path).toMatchObject({
    phase: 'elementary',
    phaseProgress: 60,
    estimatedVocabulary: 2900,
    totalLearned: 12,
    todayStats: { learned: 12, reviewed: 10 },
    weeklyActivity: [0, 0, 22, 0, 0, 0, 0],
  });
  const practice = path.recommendations[0]!;
  // Both goals of the day are met, so new words and review no longer come before the practices.
  expect(['Practice', 'LevelMap']).not.toContain(practice.targetRoute);
});
