import { defineFeature } from '@/components/defineFeature';

export const levels = defineFeature({
  load: () => import('./screens'),
  screens: ['LevelMap', 'LevelLearn', 'LevelSummary'],
});
