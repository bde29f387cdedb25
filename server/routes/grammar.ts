/*
 * Serves grammar units, explanations, lessons and practice, and keeps each learner's progress per
 * point. Lessons and practice draw their questions through one function, which remembers how often
 * each was given. Results come back through two submit routes that share one way of updating
 * progress: lessons judge mastery by stars, practice by score. Clients know a point by a prefixed
 * id, while the store and the URLs use its bare code.
 */
import { ENDPOINTS } from '@/api/endpoints';
import type { GrammarLesson, GrammarPointProgress } from '@/api/grammar';
import { GRAMMAR_CATEGORIES } from '@/data/grammarCatalogue';

import { GRAMMAR_CONTENT } from '../content/grammar';
import type { PointContent } from '../content/grammar/authoring';
import { toSections, toSpokenText } from '../content/grammar/explanation';
import { listExercises, toLessonQuestion, toPracticeQuestion } from '../content/grammar/questions';
import { bytes, notFound, ok, Refusal } from '../http/reply';
import { openRoute, route, type Call, type Route } from '../http/route';
import { notePractice } from '../practices';
import { keepSounds } from '../speech/keepSounds';
import { chooseVoice, speakMp3 } from '../speech/voices';
import { slot } from '../store';

const LESSON_SIZE = 10;
const LARGEST_PRACTICE = 20;
const MASTERED_FROM_STARS = 4;
const MASTERED_FROM_SCORE = 80;

/**
 * Keyed by the bare point code, which is why the code is left out of the value and added again
 * when points are listed.
 */
const grammarProgress = slot(
  'grammarProgress',
  (): Record<string, Omit<GrammarPointProgress, 'code'>> => ({}),
);

/** How often a learner was given each question; the key names the point and the list. */
const timesAsked = slot('grammarTimesAsked', (): Record<string, number[]> => ({}));

const idOf = (pointCode: string): string => `grammar-${pointCode}`;

function findContent(pointCode: string): PointContent {
  const content = GRAMMAR_CONTENT.get(pointCode);
  if (!content) throw notFound('Grammar point');
  return content;
}

/** What this learner has met least, and of that one of every type before a second. */
function drawQuestions<T>(
  { server, userId }: Call,
  listName: string,
  questions: readonly T[],
  count: number,
  typeOf: (question: T) => string,
): T[] {
  // Counts belong to a question's place in its list. Reordering the content, or inserting in its
  // middle, would hand the counts to other questions; adding at the end doesn't.
  const times = (server.store.ofUser(userId, timesAsked)[listName] ??= []);
  // The index is noted before sorting, as it is the key for the counts. `luck` is drawn once per
  // row, not in the comparator, so that the order among equals is random but consistent during the
  // sort.
  const rows = questions
    .map((question, index) => ({
      question,
      index,
      times: times[index] ?? 0,
      luck: server.random(),
    }))
    .sort((a, b) => a.times - b.times || a.luck - b.luck);
  const types = new Set<string>();
  // `add` returns the set, which is truthy, so a new type is remembered and accepted in one
  // expression. The result depends on the sorted order and on one single pass.
  const isFirstOfType = ({ question }: { question: T }): boolean => {
    const type = typeOf(question);
    return !types.has(type) && Boolean(types.add(type));
  };
  const firsts = rows.filter(isFirstOfType);
  // Sorted types A, A, B, C with a count of 3 give A, B, C; the second A would follow if there
  // were room. With more types than places, those whose questions were met least win.
  const drawn = [...firsts, ...rows.filter((row) => !firsts.includes(row))].slice(0, count);
  // May leave holes in the array, which the read above takes as 0.
  for (const { index, times: before } of drawn) times[index] = before + 1;
  return drawn.map(({ question }) => question);
}

/**
 * Creates the record on first access and returns the stored object, so callers change progress by
 * assigning to it. Even listing the points of a unit creates records.
 */
const progressOf = ({ server, userId }: Call, pointCode: string) =>
  (server.store.ofUser(userId, grammarProgress)[pointCode] ??= { status: 'not_started' });

/** A later, weaker run takes nothing away. */
function takeResult(call: Call, isMastered: boolean, starRating: number | null): void {
  // Undoes `idOf` by comparing with the ids of the known codes, so a made-up id can't create a
  // record.
  const pointCode = [...GRAMMAR_CONTENT.keys()].find(
    (code) => idOf(code) === call.body.text('pointId'),
  );
  if (!pointCode) throw notFound('Grammar point');
  notePractice(call, 'grammar');
  const progress = progressOf(call, pointCode);
  if (isMastered) progress.status = 'mastered';
  else if (progress.status !== 'mastered') progress.status = 'practiced';
  progress.practiceScore = Math.max(progress.practiceScore ?? 0, percentOf(call));
  // Practice passes null and leaves the stars earned in lessons alone.
  if (starRating !== null) progress.starRating = Math.max(progress.starRating ?? 0, starRating);
}

/**
 * Both ends, 0 and 100, are allowed.
 */
function percentOf({ body }: Call): number {
  const score = body.number('score');
  if (score < 0 || score > 100)
    throw new Refusal(400, 'INVALID_REQUEST', '"score" must be from 0 to 100');
  return score;
}

/**
 * Keyed by point code. An unknown code throws in `findContent`, before any speech is requested.
 */
const recordExplanation = keepSounds((pointCode) =>
  speakMp3(toSpokenText(findContent(pointCode)), chooseVoice('')),
);

export const grammarRoutes: readonly Route[] = [
  route('GET', ENDPOINTS.GRAMMAR_CATEGORIES, ({ server, userId }) => {
    // Reads the records directly rather than through `progressOf`, so counting creates none.
    // Points that are merely practiced don't count as learned.
    const progress = server.store.ofUser(userId, grammarProgress);
    return ok(
      GRAMMAR_CATEGORIES.map(({ code, points }) => ({
        code,
        learnedCount: points.filter((point) => progress[point.code]?.status === 'mastered').length,
      })),
    );
  }),
  route('GET', `${ENDPOINTS.GRAMMAR_CATEGORIES}/:unitCode/points`, (call) => {
    const unit = GRAMMAR_CATEGORIES.find(({ code }) => code === call.params.unitCode);
    if (!unit) throw notFound('Grammar unit');
    const points: GrammarPointProgress[] = unit.points.map(({ code }) => ({
      code,
      ...progressOf(call, code),
    }));
    return ok({ points });
  }),
  route('GET', `${ENDPOINTS.GRAMMAR_POINTS}/:pointCode/explanation`, ({ params, origin }) => {
    const { pointCode } = params;
    return ok({
      id: idOf(pointCode),
      explanation: { sections: toSections(findContent(pointCode)) },
      audioUrl: `${origin}${ENDPOINTS.GRAMMAR_POINTS}/${pointCode}/explanation.mp3`,
    });
  }),
  openRoute('GET', `${ENDPOINTS.GRAMMAR_POINTS}/:pointCode/explanation.mp3`, async ({ params }) =>
    bytes(await recordExplanation(params.pointCode), 'audio/mpeg'),
  ),
  route('POST', `${ENDPOINTS.GRAMMAR_POINTS}/:pointCode/lesson`, (call) => {
    const { pointCode } = call.params;
    const content = findContent(pointCode);
    // Each question keeps its rule beside it, because `toLessonQuestion` needs both after the draw
    // has mixed the rules.
    const all = content.rules.flatMap((rule) =>
      rule.questions.map((question) => ({ rule, question })),
    );
    // The list name differs from the one used for practice, so having seen a question in one
    // doesn't push it back in the other.
    const drawn = drawQuestions(
      call,
      `${pointCode} lesson`,
      all,
      LESSON_SIZE,
      ({ question }) => question.type,
    );
    const progress = progressOf(call, pointCode);
    // Just the first lesson changes the status; a point already practiced or mastered isn't set
    // back by opening it again.
    if (progress.status === 'not_started') progress.status = 'learning';
    const lesson: GrammarLesson = {
      point: { id: idOf(pointCode) },
      explanation: { sections: toSections(content) },
      questions: drawn.map(({ question, rule }) =>
        toLessonQuestion(question, rule, call.server.random),
      ),
    };
    return ok(lesson);
  }),
  route('POST', `${ENDPOINTS.GRAMMAR_POINTS}/:pointCode/practice`, (call) => {
    const { pointCode } = call.params;
    const exercises = listExercises(findContent(pointCode));
    // Ten questions unless the client asks for another number, and 20 at most. Fewer come back
    // when the point has fewer exercises.
    const count = Math.min(call.body.optionalNumber('count') ?? LESSON_SIZE, LARGEST_PRACTICE);
    const drawn = drawQuestions(
      call,
      `${pointCode} practice`,
      exercises,
      count,
      ({ type }) => type,
    );
    return ok(drawn.map((exercise) => toPracticeQuestion(exercise, call.server.random)));
  }),
  route('POST', ENDPOINTS.GRAMMAR_LESSON_SUBMIT, (call) => {
    // Rounds, then clamps to 1 to 5: 3.6 becomes 4 and counts as mastered, 0 becomes 1. The body
    // needs a `score` too, since `takeResult` stores it.
    const stars = Math.min(Math.max(Math.round(call.body.number('starRating')), 1), 5);
    takeResult(call, stars >= MASTERED_FROM_STARS, stars);
    return ok();
  }),
  route('POST', ENDPOINTS.GRAMMAR_SUBMIT, (call) => {
    takeResult(call, call.body.number('score') >= MASTERED_FROM_SCORE, null);
    return ok();
  }),
];
