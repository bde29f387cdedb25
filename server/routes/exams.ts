/*
 * Lists the exam types, hands out papers and records scores. The number of papers a learner has
 * finished decides which one comes next, so submitting a score is what moves an exam on;
 * generating twice without submitting gives the same paper.
 */
import { ENDPOINTS } from '@/api/endpoints';
import type { ExamType } from '@/api/exams';

import { EXAMS } from '../content/exams';
import type { ExamContent } from '../content/exams/authoring';
import { getPaper, QUESTION_COUNT } from '../exams/papers';
import { notFound, ok, Refusal } from '../http/reply';
import { route, type Route } from '../http/route';
import { slot } from '../store';

interface Result {
  bestScore: number;
  /** How many papers were finished. */
  count: number;
}

/**
 * Keyed by exam id. An exam without a finished paper has no record, so readers must supply their
 * own defaults.
 */
const results = slot('examResults', (): Record<string, Result> => ({}));

function findExam(id: string | null): ExamContent {
  const exam = EXAMS.find((known) => known.id === id);
  if (!exam) throw notFound('Exam type');
  return exam;
}

/**
 * The question count is the same constant for all exams, whereas the time limit comes from the
 * exam's content.
 */
const toType = ({
  id,
  name,
  nameZh,
  description,
  descriptionZh,
  timeLimit,
}: ExamContent): ExamType => ({
  id,
  name,
  nameZh,
  description,
  descriptionZh,
  questionCount: QUESTION_COUNT,
  timeLimit,
});

export const examRoutes: readonly Route[] = [
  route('GET', ENDPOINTS.EXAM_TYPES, ({ server, userId }) => {
    // Passes on the best score alone; `count` stays on the server, where it serves to choose
    // papers.
    const stats = Object.entries(server.store.ofUser(userId, results)).map(
      ([id, { bestScore }]) => [id, { bestScore }] as const,
    );
    return ok({ types: EXAMS.map(toType), stats: Object.fromEntries(stats) });
  }),
  // Whoever has finished one paper gets the next.
  route('GET', ENDPOINTS.EXAM_GENERATE, ({ server, userId, query }) => {
    const exam = findExam(query.get('type'));
    const count = server.store.ofUser(userId, results)[exam.id]?.count ?? 0;
    // Starts again after the last paper: with 3 papers and 4 finished, 4 % 3 gives index 1, the
    // second paper.
    return ok(getPaper(exam, count % exam.papers.length));
  }),
  route('POST', ENDPOINTS.EXAM_SUBMIT, ({ server, userId, body }) => {
    const { id } = findExam(body.text('examTypeId'));
    const score = body.number('score');
    if (score < 0 || score > 100) throw new Refusal(400, 'INVALID_REQUEST', 'Not a score');
    const own = server.store.ofUser(userId, results);
    // The first submission starts from zero. Later ones raise the count even when the score is
    // lower, so 60 after 75 leaves the best at 75 but still leads to the next paper.
    const { bestScore, count } = own[id] ?? { bestScore: 0, count: 0 };
    own[id] = { bestScore: Math.max(bestScore, score), count: count + 1 };
    return ok();
  }),
];
