/*
 * Serves published articles, their study version with quiz and recordings, and the learner's
 * reading progress. Most routes start from the list published at the server's current time, so
 * what is visible changes with the clock. The quiz is marked against the same study version that
 * was sent out. Progress is created on first touch and then changed in place by the step, quiz and
 * progress routes.
 */
import { ENDPOINTS } from '@/api/endpoints';
import type { FullArticle, IntensiveArticle, ReadingArticle, ReadingProgress } from '@/api/reading';
import { parseLocalDate } from '@/localDate';

import { listPublished, type Published } from '../articles/publishing';
import { getStartTimes, listPassages, recordings, type RecordingKind } from '../articles/recording';
import { ARTICLES, type ArticleContent } from '../content/articles';
import { findWord } from '../dictionary';
import { cutPage } from '../http/page';
import { bytes, notFound, ok } from '../http/reply';
import { openRoute, route, type Call, type Route } from '../http/route';
import { notePractice } from '../practices';
import { slot } from '../store';
import { articlePicture } from './pictures';

const TEACHER = 'taozi';

/**
 * Keyed by article id. `readSeconds` is a running total, so it has to start as a number.
 */
export const readingProgress = slot(
  'readingProgress',
  (): Record<string, ReadingProgress & { readSeconds: number }> => ({}),
);

/**
 * `wordCount` splits the English half of each paragraph at whitespace, so `The cat sat.` counts 3.
 * The Chinese half isn't counted.
 */
const toArticle = ({ origin }: Call, { article, publishDate }: Published): ReadingArticle => ({
  id: article.id,
  title: article.title,
  titleZh: article.titleZh,
  level: article.level,
  category: article.category,
  wordCount: article.paragraphs.reduce((sum, [en]) => sum + en.split(/\s+/).length, 0),
  source: 'Quillory Daily',
  imageUrl: articlePicture(origin, article.id),
  publishDate,
  createdAt: parseLocalDate(publishDate).toISOString(),
});

/**
 * An article that isn't in the published list is answered just like an unknown id.
 */
function findArticle({ server }: Call, id: string): Published {
  const found = listPublished(server.now()).find(({ article }) => article.id === id);
  if (!found) throw notFound('Article');
  return found;
}

/**
 * Returns the stored object, so callers save by assigning to it. Reaching this for an article
 * marks it as being read.
 */
function getProgress(call: Call, { article: { id } }: Published) {
  const all = call.server.store.ofUser(call.userId, readingProgress);
  return (all[id] ??= { articleId: id, status: 'reading', readSeconds: 0 });
}

/** The newest article and, for everybody else, the newest of each other level. */
function listDaily({ server }: Call): Published[] {
  // The filter remembers the levels it has passed and so relies on the list having the newest
  // first: B1, A2, B1 keeps the first two.
  const levels = new Set<string>();
  return listPublished(server.now()).filter(({ article: { level } }) => {
    const isNew = !levels.has(level);
    levels.add(level);
    return isNew;
  });
}

const recordingUrl = ({ origin }: Call, { id }: ArticleContent, kind: RecordingKind) =>
  `${origin}/sounds/articles/${id}/${kind}.mp3`;

function toIntensive(call: Call, published: Published): IntensiveArticle | null {
  const { article } = published;
  const { study } = article;
  // Articles without study material have no intensive version, and the route then replies with
  // null.
  if (!study) return null;
  void recordings.text(article); // It is ready once the learner has read the title.
  const timed = (kind: RecordingKind) => {
    // Start times and passages are matched by position, so both functions must give the same
    // passages in the same order for one kind.
    const times = getStartTimes(article, kind);
    return listPassages(article, kind).map((passage, i) => ({ ...passage, startMs: times[i]! }));
  };
  // The first authored option is the right one, so the options are sorted to hide its place:
  // `Paris`, `Lyon` goes out as `Lyon`, `Paris` with the answer `Paris`. The copy is essential,
  // because `sort` works in place and `options[0]` is read afterwards.
  return {
    ...toArticle(call, published),
    paragraphs: article.paragraphs.map(([en, zh], index) => ({ index, en, zh })),
    quiz: study.questions.map(({ ask: [question, questionZh], options, why }, index) => ({
      id: `${article.id}:${index + 1}`,
      question,
      questionZh,
      options: [...options].sort(),
      answer: options[0],
      explanation: why,
    })),
    audioUrl: recordingUrl(call, article, 'text'),
    explanationAudioUrl: recordingUrl(call, article, 'lesson'),
    audioTimestamps: timed('text').map(({ startMs, paragraphIndex, sentence = '' }) => ({
      startMs,
      paragraphIndex,
      sentence,
    })),
    explanationMapping: timed('lesson').map(({ startMs, paragraphIndex, sentence }) => ({
      startMs,
      paragraphIndex,
      englishSentence: sentence,
    })),
    keyVocabulary: study.words.map(([word, pos, meaningCn]) => ({
      word,
      phonetic: findWord(word)?.entry.phoneticUs ?? '',
      pos,
      meaningCn,
    })),
    teacherId: TEACHER,
  };
}

const PATH = ENDPOINTS.READING_ARTICLES;

export const readingRoutes: readonly Route[] = [
  route('GET', ENDPOINTS.READING_DAILY, (call) =>
    ok(listDaily(call).map((published) => ({ article: toArticle(call, published) }))),
  ),
  route('GET', PATH, (call) => {
    const { query, server } = call;
    // A filter that is missing or empty matches everything; others match by beginning. That lets
    // `2024-05` find all days of that month, and `B` would find both B1 and B2.
    const matches = (name: string, value: string): boolean =>
      !query.get(name) || value.startsWith(query.get(name) ?? '');
    const found = listPublished(server.now()).filter(
      ({ article: { level, category }, publishDate }) =>
        matches('level', level) &&
        matches('category', category) &&
        matches('yearMonth', publishDate),
    );
    // Cut after filtering, so a page is filled with matches and the cursor refers to the filtered
    // list. The client has to repeat the same filters for the next page.
    const { items, nextCursor } = cutPage(found, query);
    return ok({ articles: items.map((published) => toArticle(call, published)), nextCursor });
  }),
  route('GET', `${PATH}/months`, ({ server }) => {
    const months = new Map<string, number>();
    for (const { publishDate } of listPublished(server.now())) {
      // The first seven characters of a date are its year and month. A `Map` keeps insertion
      // order, so the months come out in the order of the published list.
      const month = publishDate.slice(0, 7);
      months.set(month, (months.get(month) ?? 0) + 1);
    }
    return ok([...months].map(([month, count]) => ({ month, count })));
  }),
  route('GET', `${PATH}/:articleId`, (call) => {
    const published = findArticle(call, call.params.articleId);
    const { paragraphs } = published.article;
    const article: FullArticle = {
      ...toArticle(call, published),
      content: paragraphs.map(([en]) => en).join('\n\n'),
      contentZh: paragraphs.map(([, zh]) => zh).join('\n\n'),
    };
    return ok(article);
  }),
  route('GET', `${PATH}/:articleId/intensive`, (call) =>
    ok(toIntensive(call, findArticle(call, call.params.articleId))),
  ),
  route('POST', `${PATH}/:articleId/step`, (call) => {
    // The left side is evaluated first, so an unknown article is refused before the step is read.
    getProgress(call, findArticle(call, call.params.articleId)).currentStep =
      call.body.number('step');
    return ok();
  }),
  route('POST', `${PATH}/:articleId/quiz`, (call) => {
    const published = findArticle(call, call.params.articleId);
    // Built by the function that made the quiz the learner saw, so question ids and answer texts
    // agree. Without study material there are no questions.
    const questions = toIntensive(call, published)?.quiz ?? [];
    const answers = call.body.list('answers');
    // Goes through the questions rather than the answers, so a question sent twice counts once and
    // one left out counts as wrong. Answers are compared as text, not by position.
    const right = questions.filter(({ id, answer }) =>
      answers.some((given) => given.text('questionId') === id && given.text('answer') === answer),
    );
    // Two of three right give 67. The divisor is at least 1, so an empty quiz scores 0 instead of
    // NaN.
    const score = Math.round((right.length / Math.max(1, questions.length)) * 100);
    const progress = getProgress(call, published);
    progress.status = 'completed';
    notePractice(call, 'reading');
    // Keeps the best run, while the reply carries the score of this one. The article counts as
    // completed whatever the score.
    progress.quizScore = Math.max(score, progress.quizScore ?? 0);
    return ok({ score });
  }),
  route('GET', ENDPOINTS.READING_PROGRESS, ({ server, userId }) =>
    ok(Object.values(server.store.ofUser(userId, readingProgress))),
  ),
  route('POST', ENDPOINTS.READING_PROGRESS, (call) => {
    const { body } = call;
    const progress = getProgress(call, findArticle(call, body.text('articleId')));
    // Opening a finished article again doesn't undo it.
    const status = body.has('status') ? body.oneOf('status', ['reading', 'completed']) : null;
    if (status && progress.status !== 'completed') progress.status = status;
    // Tests the status that was sent, not the stored one, so finishing an article again is noted
    // as practice too.
    if (status === 'completed') notePractice(call, 'reading');
    // Each report adds to the total, so the client must send the time since its last report and
    // not a sum. No time counts as 0.
    progress.readSeconds += body.optionalNumber('readTime') ?? 0;
    return ok();
  }),
  openRoute('GET', '/sounds/articles/:articleId/:name', async ({ params }) => {
    const article = ARTICLES.find(({ id }) => id === params.articleId);
    // The anchored pattern admits just `text.mp3` and `lesson.mp3`. Without a match `kind` is
    // undefined; with one it names a member of `recordings`, which is what the cast below rests
    // on.
    const [, kind] = /^(text|lesson)\.mp3$/.exec(params.name) ?? [];
    if (!article?.study || !kind) throw notFound('Sound');
    const sound = await recordings[kind as RecordingKind](article);
    return bytes(sound, 'audio/mpeg', { 'cache-control': 'public, max-age=86400' });
  }),
];
