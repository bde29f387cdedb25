/*
 * Gathers the ten episodes into one story line of two chapters, in the order in which they are
 * told.
 */
import type { StoryLineContent } from '../types';
import { EP01 } from './ep01';
import { EP02 } from './ep02';
import { EP03 } from './ep03';
import { EP04 } from './ep04';
import { EP05 } from './ep05';
import { EP06 } from './ep06';
import { EP07 } from './ep07';
import { EP08 } from './ep08';
import { EP09 } from './ep09';
import { EP10 } from './ep10';

/**
 * The order carries the plot: EP05 ends with the gift gone and EP06 opens without it, so the
 * chapter break falls on a cliffhanger. An imported episode joins the story once a chapter lists
 * it.
 */
export const MIA: StoryLineContent = {
  id: 'mia',
  characterId: 'mia',
  title: "Mia's School Year",
  description: '转学第一天你就迷了路，还好遇见了抱着滑板的 Mia。',
  difficulty: 'elementary',
  themeColor: '#FF9500',
  emoji: '🎒',
  chapters: [
    { title: ['The New Kid', '新同学'], episodes: [EP01, EP02, EP03, EP04, EP05] },
    {
      title: ['The Girl with the Magic Shoes', '穿魔法鞋的女孩'],
      episodes: [EP06, EP07, EP08, EP09, EP10],
    },
  ],
};
