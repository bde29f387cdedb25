/*
 * Tests the daily challenge at two levels. The first test calls the question maker directly for
 * fourteen days in a row; the second plays as two learners through the server's endpoints, with a
 * clock that the test moves. Together they cover fair options, one counted result a day, the
 * award, the ranking and the statistics.
 */
import { ENDPOINTS } from '@/api/endpoints';
import type { TodayChallenge } from '@/api/dailyGoals';
import { DAY_MS, getLocalDateString } from '@/localDate';

import { createServer, type RunningServer } from '../createServer';
import { loadDictionary } from '../dictionary';
import { signInTestUser, type TestUser } from '../testing/testUser';

import { getChallenge, soundAlike } from './questions';

test('asks fair questions of every kind, and none twice in a fortnight', () => {
  const { words } = loadDictionary();
  const asked = new Set<string>();
  for (let day = 0; day < 14; day++) {
    const { questions } = getChallenge(getLocalDateString(Date.parse('2024-03-01') + day * DAY_MS));
    expect(questions).toHaveLength(30);
    expect(new Set(questions.map(({ type }) => type)).size).toBe(4);
    for (const { type, word, wordId, sentence, options, correctIndex } of questions) {
      // A word may return as another kind of question, just not as the same kind: 14 days of 30
      // questions must give 420 different pairs.
      expect(asked).not.toContain(`${type} ${word}`);
      asked.add(`${type} ${word}`);
      expect(new Set(options).size).toBe(4);
      const answer = words.get(wordId)!;
      expect(options[correctIndex]).toBe(type === 'meaningChoice' ? answer.meaningCn : word);
      // The situation in Chinese comes first, then a line break, then the sentence with its gap.
      if (type === 'sentenceFill') expect(sentence).toMatch(/^\p{Script=Han}.*\n.*_____/u);
      if (type !== 'listenChoice') continue;
      const others = options.filter((option) => option !== word);
      // Options show words as they are written, while the dictionary is looked up here in lower
      // case.
      const alike = others.filter((other) => soundAlike(answer, words.get(other.toLowerCase())!));
      expect(alike).toEqual([]);
    }
  }
});

describe('a day', () => {
  // The server reads this through a closure, so adding to it moves the server's time. beforeEach
  // doesn't set it back: a further test would start on the day where the last one stopped.
  let now = Date.parse('2024-03-10T04:00:00Z');
  let server: RunningServer;
  let ann: TestUser;
  let ben: TestUser;
  beforeEach(async () => {
    // Access tokens last 30 days here, so both users stay signed in when the clock jumps a day.
    server = await createServer({ now: () => now, tokens: { accessTokenMs: 30 * DAY_MS } });
    ann = await signInTestUser(server, '13800000001');
    ben = await signInTestUser(server, '13800000002');
  });
  afterEach(() => server.close());

  // Fetches the challenge first, because the result must carry the server's own date and number of
  // questions.
  const play = async (user: TestUser, score: number, correctCount = 20) => {
    const { body } = await user.send('GET', ENDPOINTS.DAILY_CHALLENGE_TODAY);
    const { date, totalQuestions } = body.data as unknown as TodayChallenge;
    const result = { date, score, correctCount, totalQuestions, maxCombo: 5, duration: 200 };
    return user.send('POST', ENDPOINTS.DAILY_CHALLENGE_SUBMIT, result);
  };
  const getBoard = async (user: TestUser) =>
    (await user.send('GET', ENDPOINTS.DAILY_CHALLENGE_LEADERBOARD)).body.data;
  const claim = async (user: TestUser) => {
    const request = { action: 'daily_challenge_done' };
    return (await user.send('POST', ENDPOINTS.ACHIEVEMENT_XP, request)).body.achievementEvent;
  };

  test('counts the first result alone, and its award once', async () => {
    expect((await getBoard(ann)).myRank).toBeNull();
    expect(await claim(ann)).toBeUndefined();
    expect((await play(ann, 2000)).body.data.rank).toBe(1);
    expect((await play(ben, 3000)).body.data.rank).toBe(1);
    // The refused 4000 must leave no trace: Ann stays second to Ben's 3000, and her best score
    // below is still 2000.
    expect((await play(ann, 4000)).body).toMatchObject({ success: false });
    expect((await play(ben, 100_000)).status).toBe(400);
    expect(await getBoard(ann)).toMatchObject({
      leaderboard: [{ userId: ben.id, score: 3000 }, { userId: ann.id }],
      myRank: 2,
    });
    const won = [{ id: 'challenges-1' }];
    expect(await claim(ann)).toMatchObject({ xpGained: 40, newAchievements: won });
    expect(await claim(ann)).toBeUndefined();

    // A new day starts an empty board, while the statistics go on: 2000 and 1000 average 1500 over
    // a streak of 2.
    now += DAY_MS;
    expect((await getBoard(ann)).leaderboard).toEqual([]);
    await play(ann, 1000);
    const stats = await ann.send('GET', ENDPOINTS.DAILY_CHALLENGE_MY_STATS);
    expect(stats.body.data).toEqual({
      totalDays: 2,
      bestScore: 2000,
      avgScore: 1500,
      currentStreak: 2,
    });
  });
});
