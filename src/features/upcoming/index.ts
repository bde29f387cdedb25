import { defineFeature } from '@/components/defineFeature';

/** Ways in to screens that are still to come; each moves to its screen's feature. */
export const upcoming = defineFeature({
  waysIn: [
    {
      group: 'learn',
      screen: 'ExamList',
      icon: 'quiz',
      title: 'discover.examTitle',
      text: 'discover.examDesc',
    },
    {
      group: 'progress',
      screen: 'Achievement',
      icon: 'emoji-events',
      title: 'discover.achievementTitle',
      text: 'discover.achievementDesc',
    },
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
