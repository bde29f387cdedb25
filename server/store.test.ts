/*
 * Tests that state outlives a server and how the files behind it are written. One test goes
 * through whole servers and their requests; the others drive Store directly, with fake timers
 * where the delay matters. They work in a folder that is made afresh before each test and removed
 * after it.
 */
import { mkdtempSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { ENDPOINTS } from '@/api/endpoints';
import type { UserId } from '@/ids';

import { createServer } from './createServer';
import { slot, Store } from './store';
import { send, signInTestUser } from './testing/testUser';

const notes = slot('notes', (): string[] => []);
const [ANN, BEN] = ['ann', 'ben'] as UserId[] as [UserId, UserId];

let folder: string;
beforeEach(() => {
  folder = mkdtempSync(join(tmpdir(), 'state-'));
});
afterEach(() => {
  jest.useRealTimers();
  rmSync(folder, { recursive: true });
});

test('who learns, and signs in again after a restart, is the same learner and finds the word', async () => {
  const before = await createServer({ stateFolder: folder });
  const ann = await signInTestUser(before, '13800000001');
  await ann.send('POST', ENDPOINTS.WORDS_PROGRESS_LEARNED, { wordId: 'kettle' });
  // The first server must be closed before the second starts, since a folder keeps the state of
  // one store at a time.
  await before.close();

  const after = await createServer({ stateFolder: folder });
  const again = await signInTestUser(after, '13800000001');
  expect(again.id).toBe(ann.id);
  const { body } = await again.send('POST', ENDPOINTS.WORD_PROGRESS_SYNC, { limit: 10 });
  expect(body.data.progress).toMatchObject([{ wordId: 'kettle', status: 'learned' }]);
  const { status } = await send(
    after,
    'GET',
    ENDPOINTS.ACHIEVEMENT_LEVEL,
    undefined,
    ann.tokens.accessToken,
  );
  expect(status).toBe(200); // still signed in, too
  await after.close();
});

test('only what changed is written, and what could not be written is tried again', () => {
  jest.useFakeTimers();
  const log: string[] = [];
  const store = new Store(folder, (line) => log.push(line));
  for (const user of [ANN, BEN]) store.ofUser(user, notes).push('first');
  store.saveSoon(ANN);
  jest.advanceTimersByTime(200);
  expect(readdirSync(join(folder, 'users'))).toEqual(['ann.json', 'ben.json']);

  // Asking for Ben's notes marks them as touched, but their hash is still the written one, so his
  // file is neither written nor logged as failed below.
  store.ofUser(BEN, notes);
  store.ofUser(ANN, notes).push('second');
  rmSync(join(folder, 'users'), { recursive: true });
  // A plain file in the place of the folder makes mkdirSync throw, so Ann's notes stay touched and
  // a retry is set.
  writeFileSync(join(folder, 'users'), 'in the way');
  store.saveSoon(ANN);
  jest.advanceTimersByTime(200);
  expect(log).toEqual([expect.stringContaining('users/ann could not be written')]);
  rmSync(join(folder, 'users'));
  jest.advanceTimersByTime(5000);
  expect(readdirSync(join(folder, 'users'))).toEqual(['ann.json']); // Ben's had not changed
  store.close();
});

test('a second server in the same folder writes nothing, and a damaged file costs only itself', () => {
  const first = new Store(folder);
  first.ofUser(ANN, notes).push('of the first');
  const log: string[] = [];
  const second = new Store(folder, (line) => log.push(line));
  second.ofUser(ANN, notes).push('of the second');
  // Nobody called saveSoon, so it is close that writes Ann's notes; the second store has no lock
  // and its close writes nothing.
  first.close();
  second.close();
  expect(log).toHaveLength(1);
  const file = join(folder, 'users', 'ann.json');
  expect(readFileSync(file, 'utf8')).toBe('{"notes":["of the first"]}');

  writeFileSync(file, '{"notes":["of');
  const third = new Store(folder, (line) => log.push(line));
  expect(third.ofUser(ANN, notes)).toEqual([]);
  // Looked at before the close, which writes a new ann.json with empty notes.
  expect(readdirSync(join(folder, 'users'))).toEqual(['ann.json.damaged']);
  third.close();
});
