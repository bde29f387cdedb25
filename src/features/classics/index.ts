import { defineFeature } from '@/components/defineFeature';
import { CLASSICS } from '@/data/classics';

export const classics = defineFeature({
  options: { contentStyle: { backgroundColor: CLASSICS.paper } },
  waysIn: [
    {
      group: 'learn',
      screen: 'ClassicsHome',
      icon: 'auto-stories',
      title: 'discover.classicsTitle',
      text: 'discover.classicsDesc',
    },
  ],
});
