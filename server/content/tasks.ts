/*
 * Holds the daily and weekly tasks as plain data: what to count, how far, and the XP for it. The
 * daily targets for new and reviewed words come from DAILY_GOALS together with the numbers in
 * their names, so the two can't drift apart. The weekly numbers stand in both the target and the
 * names and have to be changed in each.
 */
import { DAILY_GOALS } from './goals';

/** What tasks count, from the first day of their period on. */
export type TaskMetric = 'learned' | 'reviewed' | 'practices' | 'studyDays' | 'challenges';

export interface Task {
  id: string;
  /**
   * Not a key: 'learned' is counted by both 'learn' and 'week-words', over a day and over a week.
   * Tell tasks apart by `id`.
   */
  metric: TaskMetric;
  target: number;
  icon: string;
  nameZh: string;
  nameEn: string;
  xp: number;
}

const { newWords, review } = DAILY_GOALS;

export const TASKS: Record<'daily' | 'weekly', readonly Task[]> = {
  daily: [
    {
      id: 'learn',
      metric: 'learned',
      target: newWords,
      icon: '📖',
      nameZh: `学 ${newWords} 个新单词`,
      nameEn: `Learn ${newWords} new words`,
      xp: 20,
    },
    {
      id: 'review',
      metric: 'reviewed',
      target: review,
      icon: '🔁',
      nameZh: `复习 ${review} 个单词`,
      nameEn: `Review ${review} words`,
      xp: 20,
    },
    {
      id: 'practice',
      metric: 'practices',
      target: 1,
      icon: '🎧',
      nameZh: '听说读写，任练一项',
      nameEn: 'Practice any skill',
      xp: 15,
    },
  ],
  weekly: [
    {
      id: 'week-days',
      metric: 'studyDays',
      target: 5,
      icon: '📅',
      nameZh: '本周学习 5 天',
      nameEn: 'Study on 5 days',
      xp: 50,
    },
    {
      id: 'week-words',
      metric: 'learned',
      target: 60,
      icon: '🌱',
      nameZh: '本周学 60 个新单词',
      nameEn: 'Learn 60 new words',
      xp: 60,
    },
    {
      id: 'week-challenges',
      metric: 'challenges',
      target: 3,
      icon: '🏆',
      nameZh: '完成 3 次每日挑战',
      nameEn: 'Play 3 daily challenges',
      xp: 50,
    },
  ],
};

/** For all tasks of a day. */
export const DAILY_BONUS_XP = 30;
