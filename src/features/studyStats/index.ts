/*
 * Registers the statistics screen, whose code comes by dynamic import, with one entry in the
 * progress group.
 */
import { defineFeature } from '@/components/defineFeature';

export const studyStats = defineFeature({
  load: () => import('./StudyStatsScreen'),
  screens: ['StudyStats'],
  waysIn: [
    {
      group: 'progress',
      screen: 'StudyStats',
      icon: 'calendar-month',
      title: 'discover.statsTitle',
      text: 'discover.statsDesc',
    },
  ],
});
