/*
 * Checks that a pull doesn't undo a local change that still waits in the outbox. Each local change
 * is stored along with its outbox entry through `tell`, and nothing here sends the outbox, so the
 * entry stays unconfirmed. Direct calls to apiClient change the server's side, as another device
 * would. Before every test the server has the word as a favorite and as a difficult word; the
 * tests create the local database themselves.
 */
import { createServer, type RunningServer } from '../../server/createServer';
import { connectTestApi, signInTestUser } from '../../test/signedInApi';

import { apiClient } from '@/api';
import { isInDifficultList, removeDifficultWord } from '@/database/difficultWords';
import { isFavorited, removeFavorite } from '@/database/favorites';
import type { OutboxOpType } from '@/database/outboxOperations';
import type { Alongside } from '@/database/query';
import { createTestDatabase } from '@/database/testing/createTestDatabase';
import { getWordProgress, markWordAsLearned, updateWordProgress } from '@/database/wordProgress';
import type { UserId, WordId } from '@/ids';

import { insertOutboxEntry } from './outbox';
import { SYNCERS } from './syncers';

const WORD = 'word' as WordId;

let server: RunningServer;
let anna: UserId;

beforeAll(async () => {
  server = await createServer();
});
afterAll(() => server.close());

beforeEach(async () => {
  await connectTestApi(server);
  anna = await signInTestUser(server);
  await apiClient.addFavorite(WORD);
  await apiClient.recordWrongAnswer(WORD);
});

const pull = (name: string) => SYNCERS.find((syncer) => syncer.name === name)!.initSync(anna);

/**
 * Builds the step that stores the outbox entry in the same transaction as the change itself. The
 * cast is needed because the payload's type depends on the operation.
 */
const tell =
  (opType: OutboxOpType): Alongside =>
  (execute) =>
    insertOutboxEntry(execute, anna, opType, { wordId: WORD } as never);

const LISTS = [
  {
    name: 'favorites',
    isListed: isFavorited,
    // A function, because `anna` is not set yet when this table is built.
    remove: () => removeFavorite(WORD, anna, tell('favorite_remove')),
  },
  {
    name: 'difficult',
    isListed: isInDifficultList,
    remove: () => removeDifficultWord(WORD, anna, tell('difficult_remove')),
  },
];

test.each(LISTS)(
  '$name: what is taken off at any moment of a pull stays off',
  async ({ name, isListed, remove }) => {
    for (let moment = 0; moment < 4; moment++) {
      const connection = await createTestDatabase();
      await pull(name);
      expect(await isListed(WORD, anna)).toBe(true);
      await connection.execute('DELETE FROM sync_metadata'); // or the word would not be sent again

      let removal: Promise<void> | undefined;
      let calls = 0;
      const { execute, transaction } = connection;
      // Starts the removal just before the database call with this number, counted from 0: for
      // moment 2, two calls pass first. `calls` has already grown when `remove` runs, so the
      // removal's own calls can't start a second one.
      const count = () => void (calls++ === moment && (removal = remove()));
      connection.execute = (...statement) => (count(), execute(...statement));
      connection.transaction = (work) => (count(), transaction(work));
      await pull(name);
      // If the pull made too few calls to reach the moment, the removal happens now, so every
      // round has one.
      await (removal ?? remove());
      expect(await isListed(WORD, anna)).toBe(false);
    }
  },
);

test('a word mastered here stays so while the server knows only that it was learned', async () => {
  await createTestDatabase();
  await updateWordProgress(anna, WORD, { status: 'mastered' }, tell('word_mastered'));
  await apiClient.markWordLearned(WORD); // the earlier step arrives late, so the server's record is newer
  await pull('word-progress');
  expect(await getWordProgress(anna, WORD)).toMatchObject({ status: 'mastered' });

  // The waiting entry doesn't shut out everything: a skip set on the server still gets through to
  // a word mastered here.
  await apiClient.markWordMastered(WORD, true); // what another device made of it is taken over all the same
  await pull('word-progress');
  expect(await getWordProgress(anna, WORD)).toMatchObject({ isSkipped: 1 });
});

test('a word learned after it was called known stays learned while the server knows nothing of it', async () => {
  await createTestDatabase();
  await apiClient.markWordMastered(WORD, true);
  await pull('word-progress');
  await markWordAsLearned(anna, WORD, tell('word_learned'));
  await apiClient.markWordMastered(WORD, true); // stamped anew, so the next pull brings it
  await pull('word-progress');
  // Here the skip must not win, since the word was learned after it and that entry is still
  // waiting.
  expect(await getWordProgress(anna, WORD)).toMatchObject({ status: 'learned', isSkipped: 0 });

  // With `false` the server records real mastery, which goes beyond "learned" and so replaces it
  // despite the waiting entry.
  await apiClient.markWordMastered(WORD, false); // really mastered on another device
  await pull('word-progress');
  expect(await getWordProgress(anna, WORD)).toMatchObject({ status: 'mastered', isSkipped: 0 });
});
