import { ENDPOINTS } from '@/api/endpoints';

import { nextChangeTime, pullPage } from '../changes';
import type { Fields } from '../http/fields';
import { bytes, notFound, ok } from '../http/reply';
import { openRoute, route, type Route } from '../http/route';
import { type KeptRecord, phonemeProgress } from '../learning';
import { FOLDER, getFile } from '../phonemes/recordings';

/** The phoneme table that the application brings along. There is no newer one to send. */
const VERSION = 1;

const MEASURES = ['practiceCount', 'listenTotalCount', 'updatedAt'] as const;

/** A device that doesn't know all earlier runs can't replace them by its own; of equals the newer one holds. */
function holdsMore(sent: Fields, known: KeptRecord | undefined): boolean {
  const differences = MEASURES.map((name) => sent.number(name) - Number(known?.[name] ?? 0));
  return (differences.find((difference) => difference !== 0) ?? 0) > 0;
}

async function sendSound(path: string) {
  const sound = await getFile(path);
  if (!sound) throw notFound('Sound');
  return bytes(sound, 'audio/mpeg', { 'cache-control': 'public, max-age=86400' });
}

export const phonemeRoutes: readonly Route[] = [
  route('GET', ENDPOINTS.PHONEMES, () => ok({ version: VERSION })),
  openRoute('GET', `${FOLDER}/:name`, ({ params }) => sendSound(`${FOLDER}/${params.name}`)),
  openRoute('GET', `${FOLDER}/words/:name`, ({ params }) =>
    sendSound(`${FOLDER}/words/${params.name}`),
  ),
  // What it counts comes with the day's numbers.
  route('POST', ENDPOINTS.PHONEME_PRACTICE_DONE, () => ok()),
  route('POST', ENDPOINTS.PHONEME_PROGRESS_PUSH, (call) => {
    const known = call.server.store.ofUser(call.userId, phonemeProgress);
    for (const phoneme of call.body.list('progress')) {
      const symbol = phoneme.text('phonemeSymbol');
      if (holdsMore(phoneme, known[symbol]))
        known[symbol] = { ...phoneme.raw, changedAt: nextChangeTime(call.server) };
    }
    return ok();
  }),
  route('POST', ENDPOINTS.PHONEME_PROGRESS_SYNC, (call) =>
    pullPage(call, 'progress', call.server.store.ofUser(call.userId, phonemeProgress)),
  ),
];
