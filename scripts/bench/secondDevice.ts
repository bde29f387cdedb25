/*
 * Times how long a fresh test phone takes to sign in and receive 5000 learned words, against a
 * plain client that reads the same pages from the same server. The words are written straight into
 * the server's store, so no time goes into learning them through requests. The device is started
 * before the clock runs, so that its start isn't counted.
 */
import { ENDPOINTS } from '@/api/endpoints';

import { createServer } from '../../server/createServer';
import { nextChangeTime } from '../../server/changes';
import { wordProgress } from '../../server/learning';
import { signInTestUser, type TestUser } from '../../server/testing/testUser';
import { loadApp } from '../../test/phones/loadApp';
import { Phone } from '../../test/phones/Phone';
import { type Figure, time } from './report';

const WORDS = 5000;

/** The first sign-in on another device, until it knows all that the learner has learned. */
export async function measureSecondDevice(): Promise<Figure> {
  const server = await createServer();
  try {
    const phone = '13800000001';
    const user = await signInTestUser(server, phone);
    const learned = server.store.ofUser(user.id, wordProgress);
    for (let n = 0; n < WORDS; n++) {
      // Each word was learned a minute before the previous one: `word-0` now, `word-4999` about
      // three and a half days ago.
      const at = server.now() - n * 60_000;
      learned[`word-${n}`] = {
        id: `progress-${n}`,
        wordId: `word-${n}`,
        status: 'learned',
        learnedAt: at,
        masteredAt: null,
        isSkipped: false,
        updatedAt: at,
        changedAt: nextChangeTime(server),
      };
    }
    const referenceMs = await time(() => readPages(user), 5);
    const device = await Phone.create('second', server, loadApp);
    await device.start();
    // One run instead of a median of five: a second sign-in on this device would find the words
    // already there.
    const measuredMs = await time(async () => {
      await device.signIn({ name: 'learner', phone, id: user.id });
      await device.settle();
    }, 1);
    const rows = await device.read('SELECT 1 FROM word_progress WHERE user_id = ?', user.id);
    // Without this check a sync that stopped early would pass as a fast one.
    if (rows.length !== WORDS) throw new Error(`Only ${rows.length} of ${WORDS} words arrived`);
    await device.kill();
    return {
      name: `first sync of a second device, ${WORDS} words`,
      measuredMs,
      reference: 'reading their pages',
      referenceMs,
      limit: 15,
    };
  } finally {
    await server.close();
  }
}

async function readPages(user: TestUser): Promise<void> {
  let cursor: unknown;
  do {
    const { body } = await user.send('POST', ENDPOINTS.WORD_PROGRESS_SYNC, { cursor });
    // A null cursor marks the last page and ends the loop; the first request goes out without one.
    cursor = body.data.nextCursor ?? undefined;
  } while (cursor);
}
