import { defineFeature } from '@/components/defineFeature';
import { lazyView } from '@/components/lazyView';

export const grammar = defineFeature({
  load: () => import('./screens'),
  screens: ['GrammarDetail', 'GrammarLesson', 'GrammarPractice'],
});

/** The panel of the Words tab; its code is that of all screens here. */
export const GrammarHomeScreen = lazyView(async () => {
  const { GrammarHomeScreen: Panel } = await import('./screens');
  grammar.prefetch();
  return { default: Panel };
});
