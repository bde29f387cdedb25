/*
 * Registers the four classics screens and their entry in the learn group; the screens' code is
 * imported when load is called.
 */
import { defineFeature } from '@/components/defineFeature';

export const classics = defineFeature({
  load: () => import('./screens'),
  screens: ['ClassicsHome', 'ClassicsBookshelf', 'ClassicsBookDetail', 'ClassicsReader'],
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
