/*
 * Registers the challenge screen and its entry in the progress group; the dynamic import puts off
 * loading the screen until load is called.
 */
import { defineFeature } from '@/components/defineFeature';

export const challenge = defineFeature({
  load: () => import('./DailyChallengeScreen'),
  screens: ['DailyChallenge'],
  waysIn: [
    {
      group: 'progress',
      screen: 'DailyChallenge',
      icon: 'bolt',
      title: 'discover.todayChallenge',
      text: 'discover.todayChallengeDesc',
    },
  ],
});
