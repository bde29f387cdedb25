/*
 * Checks the content of each exam with `findProblems`, then takes one learner through papers and
 * results on a running server.
 */
import { ENDPOINTS } from '@/api/endpoints';
import type { ExamPaper } from '@/api/exams';

import { EXAMS } from '../content/exams';
import { createServer } from '../createServer';
import { signInTestUser } from '../testing/testUser';

import { findProblems } from './findProblems';

// Comparing with an empty list, rather than its length, makes a failure print the problems
// themselves.
test.each(EXAMS.map((exam) => [exam.id, exam] as const))('%s is fit to be taken', (_, exam) => {
  expect(findProblems(exam)).toEqual([]);
});

test('gives the next paper after a result, and keeps the best score', async () => {
  const server = await createServer();
  const learner = await signInTestUser(server, '13800000001');
  const getPaper = async () =>
    (await learner.send('GET', `${ENDPOINTS.EXAM_GENERATE}?type=cet4`)).body
      .data as unknown as ExamPaper;
  const submit = async (examTypeId: string, score: number) =>
    (await learner.send('POST', ENDPOINTS.EXAM_SUBMIT, { examTypeId, score })).status;

  const first = await getPaper();
  expect(await getPaper()).toEqual(first); // a paper that was left comes again
  expect(await submit('cet4', 70)).toBe(200);
  const second = await getPaper();
  const asked = first.questions.map(({ question }) => question);
  expect(second.questions.filter(({ question }) => asked.includes(question))).toEqual([]);
  // An exam has two papers, so the second result leads back to the first paper.
  await submit('cet4', 40);
  expect(await getPaper()).toEqual(first);

  expect(await submit('cet4', 101)).toBe(400);
  expect(await submit('driving', 100)).toBe(404);
  const { stats } = (await learner.send('GET', ENDPOINTS.EXAM_TYPES)).body.data;
  // The later 40 has not replaced the 70, and the refused scores of 101 and for "driving" have
  // left nothing behind.
  expect(stats).toEqual({ cet4: { bestScore: 70 } });
  await server.close();
});
