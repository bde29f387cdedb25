/*
 * Registers the four story screens, imported when load is called, and one entry in the talk group
 * that opens StoryList.
 */
import { defineFeature } from '@/components/defineFeature';

export const stories = defineFeature({
  load: () => import('./screens'),
  screens: ['StoryList', 'StoryChapter', 'StoryDetail', 'StoryChat'],
  waysIn: [
    {
      group: 'talk',
      screen: 'StoryList',
      icon: 'theater-comedy',
      title: 'discover.storyTitle',
      text: 'discover.storyDesc',
    },
  ],
});
