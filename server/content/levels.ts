/** From how much XP on a learner holds each level. */
export const LEVELS = [
  { xp: 0, title: '初学乍练', titleEn: 'First Steps' },
  { xp: 100, title: '渐入佳境', titleEn: 'Getting Warm' },
  { xp: 250, title: '好学不倦', titleEn: 'Keen Learner' },
  { xp: 500, title: '词海扬帆', titleEn: 'Word Sailor' },
  { xp: 900, title: '小有所成', titleEn: 'Well on the Way' },
  { xp: 1500, title: '出口成句', titleEn: 'Sentence Maker' },
  { xp: 2400, title: '谈吐自如', titleEn: 'Easy Talker' },
  { xp: 3600, title: '博闻强识', titleEn: 'Well Read' },
  { xp: 5200, title: '登堂入室', titleEn: 'Insider' },
  { xp: 7500, title: '融会贯通', titleEn: 'Connector' },
  { xp: 10_500, title: '炉火纯青', titleEn: 'Master Hand' },
  { xp: 15_000, title: '学贯中西', titleEn: 'Bridge Builder' },
] as const;

/** What each action of a learner earns. */
export const XP_OF_ACTION = {
  level_complete: 20,
  boss_complete: 50,
  perfect_level: 15,
  root_lit: 10,
  sentence_done: 10,
  daily_challenge_done: 30,
} as const;
