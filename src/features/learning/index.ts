/*
 * Registers three learning screens behind one lazy import; the sentence challenge is the one given
 * a way in here.
 */
import { defineFeature } from '@/components/defineFeature';

export const learning = defineFeature({
  load: () => import('./screens'),
  screens: ['Learn', 'Practice', 'SentenceChallenge'],
  waysIn: [
    {
      group: 'learn',
      screen: 'SentenceChallenge',
      icon: 'edit-note',
      title: 'discover.sentenceTitle',
      text: 'discover.sentenceDesc',
    },
  ],
});
