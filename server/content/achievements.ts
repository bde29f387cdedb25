/*
 * Builds the flat list of goals a learner can reach, each tying display texts and an XP reward to
 * a counted quantity and the number it must come to. Goals that climb in steps are kept as compact
 * rows under a shared head and expanded into full objects when the module loads; one-off goals are
 * written out in full and appended unchanged. Nothing here counts progress or hands out rewards: a
 * goal just names its metric, its target and, where it restarts, its period. The imports are types
 * only, so loading this module pulls in neither the totals nor the level code at run time.
 */
import type { Achievement } from '@/api/achievement';

import type { LearnerTotals } from '../totals';
import type { XP_OF_ACTION } from './levels';

/**
 * Joins the keys of two other types with the one extra name 'level', so a goal can rest on a
 * running total, on how often an action was done, or on the level itself. The names share one flat
 * space: a key found in both sources would collapse into a single member, and a goal could no
 * longer say which of the two it meant.
 */
type Metric = keyof LearnerTotals | keyof typeof XP_OF_ACTION | 'level';

/**
 * Picked fields keep the type and optionality they have in Achievement, so a change there reaches
 * every goal. Rarity can be absent: 'first-test' and 'collector' leave it out, while goals
 * expanded from a series get 'common' filled in. Code that reads the finished list must therefore
 * cope with a missing rarity, and likewise with a missing isHidden, which is set on 'flawless'
 * alone.
 */
export interface AchievementGoal extends Pick<
  Achievement,
  'id' | 'name' | 'description' | 'icon' | 'category' | 'xpReward' | 'rarity' | 'isHidden'
> {
  /**
   * Does not identify a count by itself; the period belongs to it too. 'learned' serves the
   * words-learned series over all time and also 'month-words', where just the words of the month
   * count, so anything keyed by metric alone would mix the two.
   */
  metric: Metric;
  /**
   * A whole number from 1 to 5000 in the present data, in the unit of the metric: words, days,
   * runs or a level. For tiered goals it is also part of the id.
   */
  target: number;
  /**
   * Place within the series, counted from 1 and not from 0. One-off goals have none, so absence is
   * what tells them apart.
   */
  tier?: number;
  /**
   * The same for all tiers of one series, which makes it the key for grouping them. It is set
   * together with tier or not at all.
   */
  seriesCode?: string;
  /** Starts anew with each quarter or month; only what is done in it counts. */
  period?: 'season' | 'month';
}

/**
 * What the tiers of one ladder have in common, so a row holds just what differs. There is no
 * period or isHidden here: a goal that restarts or stays hidden has to be written out among the
 * one-off goals, unless the expansion is extended to pass those fields on.
 */
interface Series {
  /**
   * Becomes both the seriesCode and the front of each id: 'streak' with target 7 gives 'streak-7'.
   * Renaming it changes the ids of all its tiers, and two series must not share one.
   */
  code: string;
  /**
   * One count is measured against all the tiers, so it can have passed several at once: 60 learned
   * words are past the targets 10 and 50 but not 200.
   */
  metric: Metric;
  category: Achievement['category'];
  icon: string;
  /**
   * Called once per tier with that tier's own target, so the number a learner reads cannot drift
   * from the number the goal is held to.
   */
  description: (target: number) => Achievement['description'];
  /** Target, name, XP and rarity of each tier. */
  tiers: readonly (readonly [number, string, string, number, Achievement['rarity']?])[];
}

/**
 * Rows must stay in rising order of target, because the tier number comes from the position and
 * nothing sorts or checks it. Inserting a row for 100 between 50 and 200 in 'words-learned' would
 * move 200 from tier 3 to tier 4 but leave its id 'words-learned-200' as it was. Changing a
 * target, on the other hand, produces a new id. A row with four entries and no rarity ends up as
 * 'common'.
 */
const series: readonly Series[] = [
  {
    code: 'words-learned',
    metric: 'learned',
    category: 'learning',
    icon: 'school',
    // The English has a plural only, which holds because the smallest target is 10. A tier with
    // target 1 would read "Learn 1 words" and need the singular branch that other series have.
    description: (n) => ({ 'zh-CN': `学会 ${n} 个单词`, en: `Learn ${n} words` }),
    tiers: [
      [10, '初识词语', 'First Words', 10],
      [50, '词汇新芽', 'Word Sprout', 20],
      [200, '词汇花园', 'Word Garden', 50, 'rare'],
      [1000, '词汇森林', 'Word Forest', 150, 'epic'],
      [5000, '词汇大陆', 'Word Continent', 500, 'legendary'],
    ],
  },
  {
    code: 'words-mastered',
    metric: 'mastered',
    category: 'learning',
    icon: 'verified',
    // Runs on 'mastered', a separate count from 'learned', so equal targets in the two series are
    // different goals: 'words-mastered-10' and 'words-learned-10' exist side by side.
    description: (n) => ({ 'zh-CN': `掌握 ${n} 个单词`, en: `Master ${n} words` }),
    tiers: [
      [10, '心中有数', 'Known by Heart', 15],
      [100, '了然于胸', 'Second Nature', 60, 'rare'],
      [1000, '烂熟于心', 'Word Perfect', 200, 'epic'],
    ],
  },
  {
    code: 'streak',
    metric: 'streakDays',
    category: 'streak',
    icon: 'local-fire-department',
    // Counts days in a row, unlike 'season-days', which uses 'studyDays' and allows gaps. The
    // lowest target is 3, so no singular is needed.
    description: (n) => ({ 'zh-CN': `连续学习 ${n} 天`, en: `Study ${n} days in a row` }),
    tiers: [
      [3, '三日之约', 'Three in a Row', 15],
      [7, '一周不断', 'Full Week', 40],
      [30, '月月如一', 'Thirty Suns', 150, 'rare'],
      [100, '百日不辍', 'Hundred Days', 500, 'legendary'],
    ],
  },
  {
    code: 'phoneme-runs',
    metric: 'phonemeRuns',
    category: 'practice',
    icon: 'record-voice-over',
    // The first tier has target 1, hence the separate English wording: 1 gives "Finish a phoneme
    // practice", 20 gives "Finish 20 phoneme practices". The Chinese noun does not change with
    // number, so one template covers both.
    description: (n) => ({
      'zh-CN': `完成 ${n} 次音标练习`,
      en: n === 1 ? 'Finish a phoneme practice' : `Finish ${n} phoneme practices`,
    }),
    tiers: [
      [1, '开口第一声', 'First Sound', 10],
      [20, '字正腔圆', 'Clear Voice', 50],
      [100, '声如其人', 'Tuned Ear', 150, 'rare'],
    ],
  },
  {
    code: 'challenges',
    metric: 'daily_challenge_done',
    category: 'practice',
    icon: 'bolt',
    // The whole English sentence is switched rather than just an ending, since the article takes
    // the place of the number: "Play a daily challenge" for 1, "Play 7 daily challenges" for 7.
    description: (n) => ({
      'zh-CN': `完成 ${n} 次每日挑战`,
      en: n === 1 ? 'Play a daily challenge' : `Play ${n} daily challenges`,
    }),
    tiers: [
      [1, '接受挑战', 'Challenge Accepted', 10],
      [7, '挑战常客', 'Regular Challenger', 50],
      [30, '挑战达人', 'Seasoned Challenger', 150, 'rare'],
    ],
  },
  {
    code: 'levels-cleared',
    metric: 'level_complete',
    category: 'practice',
    icon: 'flag',
    // The number is of levels cleared in play, under 'level_complete'. It is not the learner's own
    // level, which 'level-5' measures with the metric 'level', even though both texts speak of
    // levels.
    description: (n) => ({
      'zh-CN': `通过 ${n} 个关卡`,
      en: n === 1 ? 'Clear a level' : `Clear ${n} levels`,
    }),
    tiers: [
      [1, '初战告捷', 'First Flag', 10],
      [10, '过关斩将', 'Path Finder', 40],
      [50, '势如破竹', 'Trail Blazer', 150, 'rare'],
    ],
  },
];

/**
 * Ids here are written by hand and must not meet a generated one. 'level-5' already has the
 * generated shape, so a series with the code 'level' and a target of 5 would collide with it. The
 * numbers in the descriptions are typed out as well, sometimes as words: 'flawless' says "three
 * levels" for its target of 3, so text and target have to be changed together in both languages.
 */
const single: readonly AchievementGoal[] = [
  {
    id: 'first-test',
    name: { 'zh-CN': '知己知彼', en: 'Know Thyself' },
    description: { 'zh-CN': '完成一次词汇量测试', en: 'Finish a vocabulary test' },
    icon: 'quiz',
    category: 'milestone',
    xpReward: 20,
    metric: 'vocabularyTests',
    target: 1,
  },
  {
    id: 'collector',
    name: { 'zh-CN': '收藏家', en: 'Collector' },
    description: { 'zh-CN': '收藏 20 个单词', en: 'Keep 20 favourite words' },
    icon: 'favorite',
    category: 'learning',
    xpReward: 20,
    metric: 'favorites',
    target: 20,
  },
  {
    id: 'boss-beaten',
    name: { 'zh-CN': '首领克星', en: 'Boss Beater' },
    description: { 'zh-CN': '通过一个首领关卡', en: 'Clear a boss level' },
    icon: 'emoji-events',
    category: 'practice',
    xpReward: 40,
    rarity: 'rare',
    metric: 'boss_complete',
    target: 1,
  },
  {
    id: 'sentence-maker',
    name: { 'zh-CN': '遣词造句', en: 'Sentence Smith' },
    description: { 'zh-CN': '完成 10 次造句挑战', en: 'Finish 10 sentence challenges' },
    icon: 'edit',
    category: 'practice',
    xpReward: 40,
    metric: 'sentence_done',
    target: 10,
  },
  {
    id: 'level-5',
    name: { 'zh-CN': '五级学员', en: 'Level Five' },
    description: { 'zh-CN': '达到 5 级', en: 'Reach level 5' },
    icon: 'military-tech',
    category: 'milestone',
    xpReward: 50,
    rarity: 'rare',
    metric: 'level',
    target: 5,
  },
  {
    id: 'flawless',
    name: { 'zh-CN': '完美主义', en: 'Flawless' },
    description: { 'zh-CN': '三次满星通关', en: 'Clear three levels with every star' },
    icon: 'auto-awesome',
    category: 'milestone',
    xpReward: 60,
    rarity: 'epic',
    isHidden: true,
    metric: 'perfect_level',
    target: 3,
  },
  {
    id: 'season-days',
    name: { 'zh-CN': '季度常客', en: 'Regular of the Season' },
    description: { 'zh-CN': '本季学习 20 天', en: 'Study on 20 days of this season' },
    icon: 'eco',
    category: 'streak',
    xpReward: 100,
    rarity: 'epic',
    metric: 'studyDays',
    target: 20,
    period: 'season',
  },
  {
    id: 'month-words',
    name: { 'zh-CN': '月度冲刺', en: 'Monthly Sprint' },
    description: { 'zh-CN': '本月学会 100 个单词', en: 'Learn 100 words this month' },
    icon: 'bolt',
    category: 'learning',
    xpReward: 60,
    rarity: 'rare',
    metric: 'learned',
    target: 100,
    period: 'month',
  },
];

/**
 * Evaluated once at load: 21 tiered goals in series order, then the 8 one-off ones. The second row
 * of 'words-learned', for instance, becomes id 'words-learned-50' with target 50, 20 XP, tier 2
 * and rarity 'common', as the default steps in when the fifth entry is missing. The ids are not
 * checked for duplicates here, so a repeated target within a series would yield two goals with the
 * same id.
 */
export const ACHIEVEMENT_GOALS: readonly AchievementGoal[] = [
  ...series.flatMap(({ code, metric, category, icon, description, tiers }) =>
    tiers.map(([target, zh, en, xpReward, rarity = 'common'], index) => ({
      id: `${code}-${target}`,
      name: { 'zh-CN': zh, en },
      description: description(target),
      icon,
      category,
      xpReward,
      rarity,
      metric,
      target,
      tier: index + 1,
      seriesCode: code,
    })),
  ),
  ...single,
];
