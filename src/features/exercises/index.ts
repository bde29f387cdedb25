import { defineFeature } from '@/components/defineFeature';

export const exercises = defineFeature({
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
