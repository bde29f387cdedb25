/*
 * Holds the shelf record of a beginner retelling with `publishedYear` left out, so code that reads
 * the record has to cope with `undefined` there.
 */
import type { BookFacts } from '../types';

/**
 * The petals are painted from the outermost layer inwards, each covering part of the one before.
 * The dotted trail depends on its round caps: `1 7` gives dashes one unit long, and a 2.5 wide
 * stroke stretches each to 3.5, repeating every 8 units. The insect in the last group is drawn
 * upright and then turned -30 degrees about (232, 56), so its inner coordinates are those before
 * the turn.
 */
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
  cover: {
    cloth: '#6E2A3B',
    ink: '#EBCB85',
    window: {
      back: ['#F3C98B', '#FBEBC8'],
      shapes:
        '<circle cx="140" cy="128" r="96" fill="#FFF6DC" opacity=".7"/><path d="M140 180q-6 60 2 120" fill="none" stroke="#B07A22" stroke-width="8" stroke-linecap="round"/><path d="M140 250q-44 4-62-30 42-8 62 30zM141 228q40 2 60-30-44-6-60 30z" fill="#C8922E"/><path d="M140 250q-30-14-62-30M141 228q28-14 60-30" fill="none" stroke="#8E5F16" stroke-width="2.5"/><path d="M140 196c-44 0-66-30-62-72 14 2 22 6 28 12-2-24 10-44 34-56 24 12 36 32 34 56 6-6 14-10 28-12 4 42-18 72-62 72z" fill="#D9A032"/><path d="M140 196c-30-4-42-30-34-60 20 4 32 16 34 34 2-18 14-30 34-34 8 30-4 56-34 60z" fill="#F0C352"/><path d="M140 170c-16-18-20-40 0-62 20 22 16 44 0 62z" fill="#FBE08A"/><path d="M140 108q-12 20 0 36 8-10 2-20" fill="none" stroke="#B07A22" stroke-width="3" stroke-linecap="round"/><path d="M196 92q22-6 30-26" fill="none" stroke="#6E2A3B" stroke-width="2.5" stroke-dasharray="1 7" stroke-linecap="round"/><g transform="rotate(-30 232 56)"><ellipse cx="228" cy="46" rx="6" ry="10" fill="#fff" opacity=".9"/><ellipse cx="238" cy="46" rx="6" ry="10" fill="#fff" opacity=".9"/><ellipse cx="232" cy="58" rx="13" ry="8" fill="#3B2A20"/><path d="M228 51v14M235 51v14" stroke="#F2B233" stroke-width="4"/></g>',
    },
  },
};
