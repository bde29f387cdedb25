/*
 * Registers the achievements screen as a feature with one way in, under the progress group, and
 * passes on the modal for use elsewhere.
 */
import { defineFeature } from '@/components/defineFeature';

export { AchievementNotificationModal } from './AchievementNotificationModal';

export const achievements = defineFeature({
  load: () => import('./AchievementScreen'),
  screens: ['Achievement'],
  waysIn: [
    {
      group: 'progress',
      screen: 'Achievement',
      icon: 'emoji-events',
      title: 'discover.achievementTitle',
      text: 'discover.achievementDesc',
    },
  ],
});
