/*
 * Tests the course of a session without drawing a screen: which question comes next, which answer
 * counts, what is saved, and how explanations and failures arrive. The session runs against a test
 * database, and the tests read its store after each step. `start` waits until loading is over,
 * since a review has to read the history first. Replies of the server are faked one by one where
 * their order matters.
 */
import { waitFor } from '@testing-library/react-native';

import { createScriptedPlayer as mockCreatePlayer } from '../../../../test/fakes/filePlayer';

import { type ApiResponse, apiClient } from '@/api';
import { getDatabase } from '@/database';
import { createTestDatabase } from '@/database/testing/createTestDatabase';
import { saveExerciseRecord } from '@/database/exerciseHistory';

import { EXERCISE_BANK } from '../bank';
import { createExerciseSession, MISTAKE_REVIEW } from './createExerciseSession';

jest.mock('@/platform/audio/filePlayer', () => ({ createFilePlayer: () => mockCreatePlayer() }));
// Nothing is drawn or played here, so an empty module will do.
jest.mock('@/audio', () => ({}));

beforeEach(() => createTestDatabase());
afterEach(() => jest.restoreAllMocks());

async function start(type: string) {
  const session = createExerciseSession(type);
  const { getState: get } = session.store;
  session.start();
  await waitFor(() => expect(get().phase).not.toBe('loading'));
  // `next` returns the id of the new question, or the message that stands in its place, so one
  // comparison covers both outcomes.
  return { ...session, get, next: () => (session.goNext(), get().question?.id ?? get().error) };
}

const failAt = async (time: number, item: { type: string; id: string }) => {
  // Sets the time of the mistake by hand, so that a test can save mistakes in another order than
  // they happened.
  jest.spyOn(Date, 'now').mockReturnValue(time);
  await saveExerciseRecord(item.type, item, false);
};
const readHistory = async () =>
  (await (await getDatabase()).execute('SELECT is_correct FROM exercise_history')).rows;

test('counts the first answer to a question and goes on once', async () => {
  const { get, answer, goNext, onSubmitReady } = await start('fill_blank');
  // Before an answer this has to be ignored: the serving stays at 1.
  goNext();
  expect(get()).toMatchObject({ serving: 1, phase: 'answering' });
  onSubmitReady(true);
  answer(false);
  answer(true);
  expect(get()).toMatchObject({ phase: 'feedback', isCorrect: false });
  goNext();
  // The second call meets a question that is not answered yet, so two quick taps skip nothing and
  // the serving is 2, not 3.
  goNext();
  expect(get()).toMatchObject({ serving: 2, isCorrect: null, canSubmit: false });
  // A single row with 0 shows that the second answer was neither counted nor saved.
  await waitFor(async () => expect(await readHistory()).toEqual([{ is_correct: 0 }]));
});

test('asks every item of a kind once before any comes again', async () => {
  const { get, answer, next } = await start('dictation');
  const asked = [get().question!.id];
  // Ten steps after the first question make eleven ids. The first ten must differ, and the
  // eleventh must be one of them, which holds as long as there are ten dictation items.
  for (let at = 1; at <= 10; at++) {
    answer(true);
    asked.push(next()!);
  }
  expect(new Set(asked.slice(0, 10)).size).toBe(10);
  expect(asked.slice(0, 10)).toContain(asked[10]);
});

// Every plain object inherits `toString`, so looking the kind up in the bank without asking for an
// own key would find a function.
test.each(['', 'nothing', 'toString'])(
  'says that there is nothing of the kind %j',
  async (type) => {
    const { get, next } = await start(type);
    expect(get().error).toBe('暂无该题型的题目');
    expect(next()).toBe('暂无该题型的题目');
  },
);

test('a review asks the latest mistakes first, skips what it cannot draw, and changes nothing', async () => {
  const [one, two] = EXERCISE_BANK.fill_blank;
  await failAt(1, one!);
  await failAt(3, EXERCISE_BANK.dictation[0]!);
  await failAt(2, two!);
  // The latest of all, yet of a type the bank doesn't have. The times 3, 2 and 1 then give the
  // order: dictation, two, one.
  await failAt(4, { type: 'of a later version', id: 'x01' });
  const { get, answer, next } = await start(MISTAKE_REVIEW);
  expect(get().question).toEqual(EXERCISE_BANK.dictation[0]);
  answer(true);
  expect(next()).toBe(two!.id);
  answer(false);
  expect(next()).toBe(one!.id);
  answer(true);
  expect(next()).toBe('所有错题已复习完毕');
  expect(next()).toBe('所有错题已复习完毕');
  // Still the four mistakes saved above: the answers given during the review added no row.
  expect(await readHistory()).toHaveLength(4);
});

test('a review reads the history again after it found nothing or failed', async () => {
  const { get, goNext } = await start(MISTAKE_REVIEW);
  expect(get().error).toBe('暂无错题记录');
  const { execute } = await getDatabase();
  // Without its table the query fails, which stands for a broken database. Renaming it back lets
  // the next attempt succeed.
  await execute('ALTER TABLE exercise_history RENAME TO gone');
  goNext();
  await waitFor(() => expect(get().error).toBe('加载错题失败'));
  await execute('ALTER TABLE gone RENAME TO exercise_history');
  await failAt(1, EXERCISE_BANK.story[0]!);
  goNext();
  await waitFor(() => expect(get().question?.id).toBe('story01'));
});

test('explains a question once, and never the one after it', async () => {
  // Keeps the resolvers, so that the test decides when each reply arrives.
  const replies: ((reply: ApiResponse<{ explanation: string }>) => void)[] = [];
  const ask = jest
    .spyOn(apiClient, 'explainExercise')
    .mockImplementation(() => new Promise((reply) => replies.push(reply)));
  const { get, answer, explain, goNext } = await start('read_respond');
  const [first] = [get().question!];
  answer(true);
  // The second call comes while the first is waiting and must not send another request.
  const [late] = [explain(), explain()];
  expect(ask.mock.calls).toEqual([[{ question: first, isCorrect: true }]]);
  goNext();
  answer(false);
  const current = explain();
  // The reply to the first question arrives while the second waits for its own. It has to be
  // dropped without ending that wait.
  replies[0]!({ success: true, data: { explanation: 'late' } });
  await late;
  expect(get()).toMatchObject({ isExplaining: true, explanation: null });
  replies[1]!({ success: true, data: { explanation: 'why' } });
  await current;
  expect(get()).toMatchObject({ isExplaining: false, explanation: 'why' });
});

test.each([
  ['an empty reply', async () => ({ success: true }), '暂无解释'],
  ['no connection', () => Promise.reject(new Error('offline')), '解释加载失败，请稍后重试'],
])('with %s there is still an explanation to read', async (_, reply, text) => {
  jest.spyOn(apiClient, 'explainExercise').mockImplementation(reply);
  const { get, answer, explain } = await start('read_respond');
  answer(true);
  // Has to resolve even when the request is rejected, since a thrown error would end the test
  // here.
  await explain();
  expect(get().explanation).toBe(text);
});
