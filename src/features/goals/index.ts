/*
 * Declares the entries through which the goals feature is reached.
 */
import { defineFeature } from '@/components/defineFeature';

/**
 * All four entries share the group progress. Their titles and texts are dotted text keys, not
 * finished wording, so a new entry needs its texts added as well.
 */
export const goals = defineFeature({
  waysIn: [
    {
      group: 'progress',
      screen: 'LearningPath',
      icon: 'route',
      title: 'discover.learningPathTitle',
      text: 'discover.learningPathDesc',
    },
    {
      group: 'progress',
      screen: 'DailyChallenge',
      icon: 'bolt',
      title: 'discover.todayChallenge',
      text: 'discover.todayChallengeDesc',
    },
    {
      group: 'progress',
      screen: 'DailyTask',
      icon: 'task-alt',
      title: 'discover.dailyTaskTitle',
      text: 'discover.dailyTaskDesc',
    },
    {
      group: 'progress',
      screen: 'Achievement',
      icon: 'emoji-events',
      title: 'discover.achievementTitle',
      text: 'discover.achievementDesc',
    },
  ],
});
