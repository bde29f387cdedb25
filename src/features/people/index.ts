/*
 * Defines the three people screens, imported together when load is called, and an entry to the
 * search in the progress group.
 */
import { defineFeature } from '@/components/defineFeature';

export const people = defineFeature({
  load: () => import('./screens'),
  screens: ['FollowList', 'UserProfile', 'UserSearch'],
  waysIn: [
    {
      group: 'progress',
      screen: 'UserSearch',
      icon: 'person-search',
      title: 'discover.findUsersTitle',
      text: 'discover.findUsersDesc',
    },
  ],
});
