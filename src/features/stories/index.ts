import { defineFeature } from '@/components/defineFeature';

export const stories = defineFeature({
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
