/*
 * Exercises the mistake list against the database that createTestDatabase sets up before each
 * test. Answers are saved one by one under a mocked clock, then getWrongQuestions is read back and
 * compared as id plus text. The count is checked beside the list, because the two queries must
 * agree. The remaining tests cover the limit, clearing, damaged rows and the query plan.
 */
import {
  clearExerciseHistory,
  getWrongQuestions,
  getWrongQuestionsCount,
  saveExerciseRecord,
} from './exerciseHistory';
import { getDatabase } from './databaseManager';
import { createTestDatabase } from './testing/createTestDatabase';

const ask = (id: string, text = '') => ({ type: 'dictation', id, text });

/** "a- b+" are a wrong answer to a, then a right one to b, one after another. */
async function answer(answers: string, times: readonly number[] = []) {
  const now = jest.spyOn(Date, 'now');
  // Each answer is two characters, id and mark. Its position becomes the question text and, unless
  // times says otherwise, the time: in "a- b- a-" the last one is a with text "2" at time 2, hence
  // "a2".
  for (const [at, [id = '', mark]] of answers.split(' ').entries()) {
    now.mockReturnValue(times[at] ?? at);
    // The clock is read when the queued write runs, so each save has to end before the mocked time
    // moves on.
    await saveExerciseRecord('dictation', ask(id, String(at)), mark === '+');
  }
  now.mockRestore();
}

beforeEach(() => createTestDatabase());

// The digit after an id is the position of the answer, not its time. With times 1, 3, 2 the
// mistakes come back as b, c, a, thus "b1 c2 a0". At equal times the mistake stays, since the
// query compares with >=.
test.each<[string, string, string, number[]]>([
  ['a mistake made good', 'a- a+', '', []],
  ['a mistake after a right answer', 'a+ a-', 'a1', []],
  ['a mistake made again', 'a- b- a+ a-', 'a3 b1', []],
  ['two mistakes, the latest text', 'a- b- a-', 'a2 b1', []],
  ['a right answer at the same time', 'a- a+', 'a0', [5, 5]],
  ['mistakes in the order of their times', 'a- b- c-', 'b1 c2 a0', [1, 3, 2]],
  ['nothing but right answers', 'a+ b+', '', []],
])('%s: %s leaves %j', async (_, answers, left, times) => {
  await answer(answers, times);
  const found = (await getWrongQuestions()) as ReturnType<typeof ask>[];
  expect(found.map(({ id, text }) => id + text).join(' ')).toBe(left);
  expect(await getWrongQuestionsCount()).toBe(found.length);
});

test('gives the latest of many mistakes, and none once all is forgotten', async () => {
  await answer(
    Array.from({ length: 40 }, (_, at) => `${String.fromCodePoint(97 + at)}-`).join(' '),
  );
  const found = await getWrongQuestions(30);
  expect(found).toHaveLength(30);
  // The 40 ids are single characters from code 97 upwards with no space among them, so answer can
  // still split them. The last one has the latest time and must come first.
  expect(found[0]!.id).toBe(String.fromCodePoint(97 + 39));
  expect(await getWrongQuestionsCount()).toBe(40);
  await clearExerciseHistory();
  expect(await getWrongQuestions()).toEqual([]);
  expect(await getWrongQuestionsCount()).toBe(0);
});

test('a damaged row takes nothing away from the others', async () => {
  await answer('a-');
  const { execute } = await getDatabase();
  // The first two are not valid JSON, the last two are valid but hold no id. All four get a NULL
  // question_id, and HAVING drops that group.
  for (const json of ['{"id": "b"', '', '{}', 'null'])
    await execute(
      `INSERT INTO exercise_history (exercise_type, question_json, answered_at) VALUES ('x', ?, 9)`,
      [json],
    );
  expect(await getWrongQuestions()).toEqual([ask('a', '0')]);
  expect(await getWrongQuestionsCount()).toBe(1);
});

test('a long history is read through once, and only the times of mistakes are looked up', async () => {
  const connection = await getDatabase();
  const execute = jest.spyOn(connection, 'execute');
  await getWrongQuestions();
  // The spy still runs the real query and only records it, so the plan is that of the very
  // statement used.
  const [sql, params] = execute.mock.calls[0]!;
  const { rows } = await connection.execute(`EXPLAIN QUERY PLAN ${sql}`, params);
  const steps = rows.map(({ detail }) => String(detail));
  expect(steps.filter((step) => step.startsWith('SCAN exercise_history'))).toHaveLength(1);
  expect(steps).toContainEqual(expect.stringMatching(/^SEARCH .*idx_exercise_history_time/));
});
