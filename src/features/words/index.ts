import type { ComponentType } from 'react';

import { lazyView } from '@/components/lazyView';

import type * as screens from './screens';

const screen = (name: keyof typeof screens) =>
  lazyView(async (): Promise<{ default: ComponentType }> => {
    const loaded = await import('./screens');
    return { default: loaded[name] };
  });

export {
  aiLookupToLocalWord,
  emptyAiLookupWord,
  isAiLookupId,
  isPendingLookupId,
  PENDING_LOOKUP_ID_PREFIX,
} from './aiLookup';

export const DifficultWordsScreen = screen('DifficultWordsScreen');
export const FavoriteWordsScreen = screen('FavoriteWordsScreen');
export const LearnCenterScreen = screen('LearnCenterScreen');
export const LibrarySelectScreen = screen('LibrarySelectScreen');
export const VocabularyTestScreen = screen('VocabularyTestScreen');
export const WordBookScreen = screen('WordBookScreen');
export const WordSearchScreen = screen('WordSearchScreen');
