import { defineFeature } from '@/components/defineFeature';

export const classics = defineFeature({
  options: { contentStyle: { backgroundColor: '#FBF6EE' } },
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
