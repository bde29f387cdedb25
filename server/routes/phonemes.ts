import { ENDPOINTS } from '@/api/endpoints';

import { nextChangeTime, pullPage } from '../changes';
import { ok } from '../http/reply';
import { route, type Route } from '../http/route';
import { phonemeProgress } from '../learning';

/** The phoneme table that the application brings along. There is no newer one to send. */
const VERSION = 1;

export const phonemeRoutes: readonly Route[] = [
  route('GET', ENDPOINTS.PHONEMES, () => ok({ version: VERSION })),
  route('POST', ENDPOINTS.PHONEME_PROGRESS_PUSH, (call) => {
    const known = call.server.store.ofUser(call.userId, phonemeProgress);
    for (const phoneme of call.body.list('progress')) {
      const symbol = phoneme.text('phonemeSymbol');
      // The last practice wins, whichever device sends it last.
      if (phoneme.number('updatedAt') > Number(known[symbol]?.updatedAt ?? 0))
        known[symbol] = { ...phoneme.raw, changedAt: nextChangeTime(call.server) };
    }
    return ok();
  }),
  route('POST', ENDPOINTS.PHONEME_PROGRESS_SYNC, (call) =>
    pullPage(call, 'progress', call.server.store.ofUser(call.userId, phonemeProgress)),
  ),
];
