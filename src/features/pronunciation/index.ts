import { defineFeature } from '@/components/defineFeature';
import { lazyView } from '@/components/lazyView';

export const pronunciation = defineFeature({
  load: () => import('./screens'),
  screens: ['PhonemePractice'],
});

/** The panel of the Words tab; its code is that of the practice too. */
export const PronunciationHomeScreen = lazyView(async () => {
  const { PronunciationHomeScreen: Panel } = await import('./screens');
  pronunciation.prefetch();
  return { default: Panel };
});
