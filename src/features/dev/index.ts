import { defineFeature } from '@/components/defineFeature';

export { ComingSoonScreen } from './ComingSoonScreen';

export const dev = defineFeature({
  load: () => import('./screens'),
  screens: ['ChatBench', 'KitGallery', 'QuizGallery', 'SpeechBench'],
});
