/*
 * Joins the four episodes into one story line with a single chapter.
 */
import type { StoryLineContent } from '../types';
import { EP01 } from './ep01';
import { EP02 } from './ep02';
import { EP03 } from './ep03';
import { EP04 } from './ep04';

/**
 * The episodes array follows the plot; characterId matches the speaker key in the scripts.
 */
export const EMMA: StoryLineContent = {
  id: 'emma',
  characterId: 'emma',
  title: 'The Potato Account',
  description: '到纽约广告公司实习的第一天，你口袋里揣着一个土豆。',
  difficulty: 'cet4',
  themeColor: '#E85D75',
  emoji: '🏙️',
  chapters: [{ title: ['The Potato Account', '土豆大客户'], episodes: [EP01, EP02, EP03, EP04] }],
};
