/*
 * Registers the daily task screen, whose code comes by dynamic import, with one entry in the
 * progress group.
 */
import { defineFeature } from '@/components/defineFeature';

export const tasks = defineFeature({
  load: () => import('./DailyTaskScreen'),
  screens: ['DailyTask'],
  waysIn: [
    {
      group: 'progress',
      screen: 'DailyTask',
      icon: 'task-alt',
      title: 'discover.dailyTaskTitle',
      text: 'discover.dailyTaskDesc',
    },
  ],
});
