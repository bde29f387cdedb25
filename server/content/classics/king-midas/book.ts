import type { BookFacts } from '../types';

export const book: BookFacts = {
  title: 'King Midas and the Golden Day',
  titleZh: '迈达斯国王的黄金日',
  author: 'Ovid',
  authorZh: '奥维德',
  level: 'beginner',
  cefr: 'A2',
  description:
    '迈达斯国王有世界上最美的玫瑰，却从来不闻，他只爱数金子。一天，一位神答应实现他的一个愿望：凡是他碰到的东西，都会变成金子。第二天早上，他伸出一根手指，碰了碰毯子……',
  names: ['Midas', 'Zoe', 'Dionysus'],
  cover: { cloth: '#6E2A3B', ink: '#EBCB85', window: { back: ['#F3C98B', '#FBEBC8'], shapes: '' } },
};
