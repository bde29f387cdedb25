/*
 * Registers the leaderboard screen and its entry in the progress group; the screen's module is
 * imported only when load runs.
 */
import { defineFeature } from '@/components/defineFeature';

export const leaderboard = defineFeature({
  load: () => import('./LeaderboardScreen'),
  screens: ['Leaderboard'],
  waysIn: [
    {
      group: 'progress',
      screen: 'Leaderboard',
      icon: 'leaderboard',
      title: 'discover.leaderboardTitle',
      text: 'discover.leaderboardDesc',
    },
  ],
});
