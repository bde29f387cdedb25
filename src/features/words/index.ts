/*
 * Entry to the feature that keeps its screens out of the first load: the tab and the registered
 * screens import the same `./screens` on demand, so opening either fetches the code for both.
 */
import { defineFeature } from '@/components/defineFeature';
import { lazyView } from '@/components/lazyView';

export {
  aiLookupToLocalWord,
  emptyAiLookupWord,
  isAiLookupId,
  isPendingLookupId,
  PENDING_LOOKUP_ID_PREFIX,
} from '@/wordViews/aiLookup';

/** The tab; its code is that of all screens here. */
export const LearnCenterScreen = lazyView(async () => ({
  default: (await import('./screens')).LearnCenterScreen,
}));

export const words = defineFeature({
  load: () => import('./screens'),
  screens: [
    'DifficultWords',
    'FavoriteWords',
    'LibrarySelect',
    'VocabularyTest',
    'WordBook',
    'WordSearch',
  ],
});
