/*
 * Registers the community screens and a way in to the feed; the screens' code is imported when
 * load is called.
 */
import { defineFeature } from '@/components/defineFeature';

export const community = defineFeature({
  load: () => import('./screens'),
  screens: ['Community', 'CommunityDetail'],
  waysIn: [
    {
      group: 'progress',
      screen: 'Community',
      icon: 'groups',
      title: 'discover.communityTitle',
      text: 'discover.communityDesc',
    },
  ],
});
