/*
 * Defines the learning path feature; its screen module is imported when load is called.
 */
import { defineFeature } from '@/components/defineFeature';

export const path = defineFeature({
  load: () => import('./LearningPathScreen'),
  screens: ['LearningPath'],
});
