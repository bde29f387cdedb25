/*
 * Checks the reading articles in two ways: first the content itself, its publishing days and its
 * recordings, without a server, then what a signed-in learner gets from the routes. The clock is
 * fixed at NOW, so the publishing days come out the same on each run. The learner's tests each
 * start with a new server and a new user, so no progress passes from one to another.
 */
import { ENDPOINTS } from '@/api/endpoints';
import type { IntensiveArticle, ReadingArticle } from '@/api/reading';
import { DAY_MS } from '@/localDate';

import { findProblems } from './articles/findProblems';
import { listPublished } from './articles/publishing';
import { getStartTimes, record, type RecordingKind } from './articles/recording';
import { ARTICLES } from './content/articles';
import { ARTICLE_PICTURES } from './content/articles/pictures';
import { createServer, type RunningServer } from './createServer';
import { SAMPLE_RATE } from './speech/samples';
import { signInTestUser, type TestUser } from './testing/testUser';

/**
 * Months count from zero here, so 11 is December.
 */
const NOW = Date.UTC(2026, 11, 25, 4);
const PATH = ENDPOINTS.READING_ARTICLES;

describe('the articles', () => {
  it('have their pictures, and questions, words and comments that fit their texts', () => {
    expect(ARTICLES).toHaveLength(45);
    expect(ARTICLES.filter(({ study }) => !study)).toHaveLength(3);
    // One flat list of the problems of all articles, so a failure shows each of them at once.
    expect(ARTICLES.flatMap(findProblems)).toEqual([]);
    expect(ARTICLES.filter(({ id }) => !ARTICLE_PICTURES[id])).toEqual([]);
  });

  it('come out one a day, and keep their day as long as they are in the archive', () => {
    const today = listPublished(NOW);
    const tomorrow = listPublished(NOW + DAY_MS);
    // As many different days as articles: no two share one.
    expect(new Set(today.map(({ publishDate }) => publishDate)).size).toBe(ARTICLES.length);
    expect(today[0]!.publishDate).toBe('2026-12-25');
    // The first seven characters are year and month. Forty-five days in a row touch three months
    // at most, so four mean that the archive has gaps.
    expect(new Set(today.map(({ publishDate }) => publishDate.slice(0, 7))).size).toBe(4);
    expect(tomorrow[0]).toMatchObject({ publishDate: '2026-12-26' });
    // The article that comes out tomorrow leaves its old place in the archive; all others must
    // keep their days. Entries are told apart by identity, so both lists have to hold the same
    // article objects.
    expect(today.filter((entry) => entry.article !== tomorrow[0]!.article)).toEqual(
      tomorrow.slice(1),
    );
  });

  it.each<[string, RecordingKind]>([
    ['the-cat-at-the-station', 'text'],
    ['a-map-is-an-argument', 'text'],
    ['paper-cuts', 'lesson'],
  ])('light the sentence that is heard: %s, %s', async (id, kind) => {
    const article = ARTICLES.find((entry) => entry.id === id)!;
    const { samples } = await record(article, kind, getStartTimes(article, kind));
    // The highest peak between two times, with milliseconds turned into sample positions. An empty
    // range gives 0.
    const loudness = (fromMs: number, toMs: number) =>
      samples
        .subarray((fromMs * SAMPLE_RATE) / 1000, (toMs * SAMPLE_RATE) / 1000)
        .reduce((most, sample) => Math.max(most, Math.abs(sample)), 0);
    // Each start has to fall right at the edge between pause and speech: 200 ms of quiet before it
    // and a clear sound within 500 ms after it.
    for (const start of getStartTimes(article, kind)) {
      // A sentence that starts at 0 would otherwise give a negative position, which subarray
      // counts from the end.
      expect(loudness(Math.max(0, start - 200), start)).toBeLessThan(300);
      expect(loudness(start, start + 500)).toBeGreaterThan(1000);
    }
  });
});

describe('a learner', () => {
  let server: RunningServer;
  let ann: TestUser;

  beforeEach(async () => {
    server = await createServer({ now: () => NOW });
    ann = await signInTestUser(server, '13800000001');
  });
  afterEach(() => server.close());

  const readProgress = async (user: TestUser) =>
    (await user.send('GET', ENDPOINTS.READING_PROGRESS)).body.data;

  it('finishes an article with its questions, and opening it again leaves it finished', async () => {
    const daily = (await ann.send('GET', ENDPOINTS.READING_DAILY)).body.data as unknown as {
      article: ReadingArticle;
    }[];
    // Sorted by the alphabet, as the order in which the three levels arrive doesn't matter.
    expect(daily.map(({ article }) => article.level).sort()).toEqual([
      ...['advanced', 'beginner', 'intermediate'],
    ]);
    const id = 'paper-cuts';
    const { body } = await ann.send('GET', `${PATH}/${id}/intensive`);
    const { quiz = [] } = body.data as unknown as IntensiveArticle;
    // The first answer is made wrong and the others are right, which is what the score of 80 below
    // comes from.
    const answers = quiz.map(({ id: questionId, answer }, i) => ({
      questionId,
      answer: i === 0 ? 'something else' : answer,
    }));
    await ann.send('POST', `${PATH}/${id}/step`, { step: 1 });
    expect((await ann.send('POST', `${PATH}/${id}/quiz`, { answers })).body.data.score).toBe(80);
    // From here on, calls that could spoil the result: a step back to "reading", then a quiz with
    // only two answers, one of them wrong.
    await ann.send('POST', ENDPOINTS.READING_PROGRESS, { articleId: id, status: 'reading' });
    await ann.send('POST', `${PATH}/${id}/quiz`, { answers: answers.slice(0, 2) });
    // One entry, still completed and with the first score.
    expect(await readProgress(ann)).toMatchObject([
      { articleId: id, status: 'completed', quizScore: 80 },
    ]);
    // Progress belongs to one user; somebody new on the same server has none.
    expect(await readProgress(await signInTestUser(server, '13800000002'))).toEqual([]);
  });

  it.each([
    ['thousands', 'thousand'],
    ['fridays', 'Friday'],
    ['chillies', 'chilli'],
    ['oclock', "o'clock"],
    ['kiruna', null],
  ])('looks up %s as it stands in a text', async (text, lemma) => {
    const { body } = await ann.send('GET', `${ENDPOINTS.WORDS_LOOKUP}?text=${text}`);
    // A word that isn't found is a normal reply with lemma null.
    expect(body.data).toMatchObject({ found: lemma !== null, lemma });
  });

  it('gets only the text of an article without questions', async () => {
    const { body } = await ann.send('GET', `${PATH}/the-umbrella-wall/intensive`);
    // Having no questions is no error: the call succeeds with null as its data.
    expect(body).toMatchObject({ success: true, data: null });
    // Plain objects inherit a property of this name, so a careless lookup by id would find
    // something instead of ending in a 404.
    expect((await ann.send('GET', `${PATH}/constructor`)).status).toBe(404);
  });
});
