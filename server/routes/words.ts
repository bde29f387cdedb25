import { ENDPOINTS } from '@/api/endpoints';

import { nextChangeTime, pullPage } from '../changes';
import { ok, type Reply } from '../http/reply';
import { route, type Call, type Route } from '../http/route';
import { wordProgress, type WordProgressRecord } from '../learning';
import { reward } from '../rewards';
import { words } from '../totals';

/**
 * The record of one word, made when the word is new, changed and stamped. Every report is stamped, also one
 * that changes nothing: the device keeps what it has unless the server's record is newer, so only then does
 * it take over what another device made of the word.
 */
function change(
  { server, userId }: Call,
  wordId: string,
  changes: Partial<WordProgressRecord>,
): void {
  const now = server.now();
  words.put(server, userId, wordId, {
    id: `${userId}_${wordId}`,
    wordId,
    status: 'learned',
    learnedAt: null,
    masteredAt: null,
    isSkipped: false,
    ...server.store.ofUser(userId, wordProgress)[wordId],
    ...changes,
    updatedAt: now,
    changedAt: nextChangeTime(server),
  });
}

/** The device may have pulled since and left the record out, as its own report was still unconfirmed. */
const stampAgain = (call: Call): Reply => {
  change(call, call.body.text('wordId'), {});
  return ok();
};

export const wordRoutes: readonly Route[] = [
  route(
    'POST',
    ENDPOINTS.WORDS_PROGRESS_LEARNED,
    (call) => {
      const wordId = call.body.text('wordId');
      // The device learns a word once. A second arrival is a repeated delivery, and a word that was
      // mastered meanwhile stays so, unless it was only called known.
      const known = call.server.store.ofUser(call.userId, wordProgress)[wordId];
      const isLearned = known && !known.isSkipped;
      const learned = { learnedAt: call.server.now(), masteredAt: null, isSkipped: false };
      change(call, wordId, isLearned ? {} : { status: 'learned', ...learned });
      reward(call);
      return ok();
    },
    stampAgain,
  ),
  route(
    'POST',
    ENDPOINTS.WORDS_PROGRESS_MASTERED,
    (call) => {
      const wordId = call.body.text('wordId');
      const isSkipped = call.body.boolean('isSkipped');
      const known = call.server.store.ofUser(call.userId, wordProgress)[wordId];
      change(call, wordId, {
        status: 'mastered',
        masteredAt: known?.masteredAt ?? call.server.now(),
        isSkipped,
      });
      reward(call);
      return ok();
    },
    stampAgain,
  ),
  route('POST', ENDPOINTS.WORD_PROGRESS_SYNC, (call) =>
    pullPage(call, 'progress', call.server.store.ofUser(call.userId, wordProgress)),
  ),
];
