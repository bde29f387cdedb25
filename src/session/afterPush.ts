import { wait } from '@/async';

import { tryGetSession } from './registry';

const LONGEST_WAIT_MS = 1000;

/** For what the server counts: it shall hear first of what the learner has just done, if it can be reached soon. */
export async function afterPush<Reply>(ask: () => Promise<Reply>): Promise<Reply> {
  await Promise.race([tryGetSession()?.push(), wait(LONGEST_WAIT_MS)]);
  return ask();
}
