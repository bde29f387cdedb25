import { defineFeature } from '@/components/defineFeature';

export const reading = defineFeature({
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
