import { getDatabase } from './databaseManager';
import { readCount, readRows, runWrite } from './query';
import { runSerialWrite } from './writeQueue';

/** What the history looks at of an exercise; it keeps the whole of it. */
interface Exercise {
  type: string;
  id: string;
}

/** Keeps one answer, with the time at which it is written. */
export function saveExerciseRecord(
  exerciseType: string,
  question: Exercise,
  isCorrect: boolean,
): Promise<void> {
  return runSerialWrite(async () => {
    const { execute } = await getDatabase();
    await execute(
      `INSERT INTO exercise_history (exercise_type, question_json, is_correct, answered_at)
       VALUES (?, ?, ?, ?)`,
      [exerciseType, JSON.stringify(question), isCorrect ? 1 : 0, Date.now()],
    );
  });
}

/** A damaged text has no id; without the check it would end the whole statement. */
const QUESTION_ID = `CASE WHEN json_valid(question_json) THEN json_extract(question_json, '$.id') END`;

/** The questions that were never answered rightly after their last wrong answer, one row each. */
const WRONG_QUESTIONS = `
  SELECT ${QUESTION_ID} AS question_id, MAX(answered_at) FILTER (WHERE is_correct = 0) AS failed_at
  FROM exercise_history GROUP BY question_id
  HAVING question_id IS NOT NULL
    AND failed_at >= COALESCE(MAX(answered_at) FILTER (WHERE is_correct = 1), failed_at)`;

/** As they were asked last, the latest mistake first. */
export async function getWrongQuestions(limit = 50): Promise<Exercise[]> {
  const rows = await readRows<{ question: string }>(
    `SELECT (
       SELECT question_json FROM exercise_history
       WHERE answered_at = failed_at AND is_correct = 0 AND ${QUESTION_ID} = question_id
       ORDER BY id DESC LIMIT 1
     ) AS question
     FROM (${WRONG_QUESTIONS} ORDER BY failed_at DESC LIMIT ?) ORDER BY failed_at DESC`,
    [limit],
  );
  return rows.map(({ question }) => JSON.parse(question) as Exercise);
}

export const getWrongQuestionsCount = (): Promise<number> =>
  readCount(`SELECT COUNT(*) AS count FROM (${WRONG_QUESTIONS})`);

export async function clearExerciseHistory(): Promise<void> {
  await runWrite('DELETE FROM exercise_history');
}
