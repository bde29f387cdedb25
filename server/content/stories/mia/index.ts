import type { StoryLineContent } from '../types';
import { EP01 } from './ep01';

export const MIA: StoryLineContent = {
  id: 'mia',
  characterId: 'mia',
  title: "Mia's School Year",
  description: '转学第一天你就迷了路，还好遇见了抱着滑板的 Mia。',
  difficulty: 'elementary',
  themeColor: '#FF9500',
  emoji: '🎒',
  chapters: [{ title: ['The New Kid', '新同学'], episodes: [EP01] }],
};
