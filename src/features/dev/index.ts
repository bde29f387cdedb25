/*
 * Registers the development screens; each name stands for an export with "Screen" added.
 */
import { defineFeature } from '@/components/defineFeature';

export const dev = defineFeature({
  load: () => import('./screens'),
  screens: ['ChatBench', 'KitGallery', 'QuizGallery', 'SpeechBench'],
});
