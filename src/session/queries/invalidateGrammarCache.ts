import { tryGetSession } from '../registry';

import { grammarKeys } from './grammarKeys';

/** What screens show of grammar is fetched again. */
export const invalidateGrammarCache = async (): Promise<void> =>
  tryGetSession()?.queryClient.invalidateQueries({ queryKey: grammarKeys.all });
