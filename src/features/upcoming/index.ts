import { defineFeature } from '@/components/defineFeature';

/** Ways in to screens that are still to come; each moves to its screen's feature. */
export const upcoming = defineFeature({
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
