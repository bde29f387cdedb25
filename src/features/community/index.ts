import { defineFeature } from '@/components/defineFeature';

export const community = defineFeature({
  waysIn: [
    {
      group: 'progress',
      screen: 'Leaderboard',
      icon: 'leaderboard',
      title: 'discover.leaderboardTitle',
      text: 'discover.leaderboardDesc',
    },
    {
      group: 'progress',
      screen: 'Community',
      icon: 'groups',
      title: 'discover.communityTitle',
      text: 'discover.communityDesc',
    },
    {
      group: 'progress',
      screen: 'UserSearch',
      icon: 'person-search',
      title: 'discover.findUsersTitle',
      text: 'discover.findUsersDesc',
    },
    {
      group: 'progress',
      screen: 'Invite',
      icon: 'card-giftcard',
      title: 'discover.inviteTitle',
      text: 'discover.inviteDesc',
    },
  ],
});
