/*
 * Announces the two exercise screens, loaded by a dynamic import, and a way into the first from
 * the learn group.
 */
import { defineFeature } from '@/components/defineFeature';

export const exercises = defineFeature({
  load: () => import('./screens'),
  screens: ['ExerciseHome', 'ExerciseSession'],
  waysIn: [
    {
      group: 'learn',
      screen: 'ExerciseHome',
      icon: 'extension',
      title: 'discover.exerciseTitle',
      text: 'discover.exerciseDesc',
    },
  ],
});
