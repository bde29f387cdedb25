/*
 * Registers the reading screens, whose module is imported only when load is called, and one entry
 * to listening in the "learn" group.
 */
import { defineFeature } from '@/components/defineFeature';

export const reading = defineFeature({
  load: () => import('./screens'),
  screens: [
    'IntensiveReading',
    'ReadingList',
    'ReadingDetail',
    'ListeningList',
    'ListeningPractice',
  ],
  waysIn: [
    {
      group: 'learn',
      screen: 'ListeningList',
      icon: 'headphones',
      title: 'discover.listeningTitle',
      text: 'discover.listeningDesc',
    },
  ],
});
