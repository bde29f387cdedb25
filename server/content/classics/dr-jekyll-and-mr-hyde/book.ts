/*
 * Supplies the catalogue record and cover drawing for one advanced retelling, as a plain constant
 * with no logic. The shelf index imports it under an alias and files it by this folder's name,
 * next to eight others. The type import disappears at compile time, so loading this module pulls
 * in nothing else.
 */
import type { BookFacts } from '../types';

/**
 * The export has to stay named `book`, because the index imports that name from each folder. SVG
 * paints in order: the first path darkens the right half, x=140 to 280, then two half faces meet
 * on that line, both running from y=66 to y=210. Moving one half alone opens a seam.
 */
export const book: BookFacts = {
  title: 'Dr Jekyll and Mr Hyde',
  titleZh: '化身博士',
  author: 'Robert Louis Stevenson',
  authorZh: '罗伯特·路易斯·史蒂文森',
  publishedYear: 1886,
  level: 'advanced',
  cefr: 'C1',
  description:
    '受人尊敬的杰基尔医生有一本上锁的笔记，记录一项秘密实验。一天晚上他打开本子，发现自己的字下面多了一行，笔迹很像他的，却朝另一边歪。',
  names: [
    'Carew',
    'Danvers',
    'Edward',
    'Gabriel',
    'Harry',
    'Henry',
    'Hyde',
    'Jekyll',
    'Lanyon',
    'Poole',
    'Soho',
    'Utterson',
  ],
  cover: {
    cloth: '#2B2433',
    ink: '#E3C98F',
    window: {
      back: ['#3A4A4C', '#9DAF8B'],
      shapes:
        '<path d="M140 0h140v300H140z" fill="#1B1A22"/><circle cx="226" cy="70" r="18" fill="#D9E3A8" opacity=".85"/><path d="M140 66c-40 0-58 28-58 66s22 74 58 78z" fill="#EBC3A0"/><path d="M140 66c36 0 52 30 50 66s-18 70-50 78z" fill="#7E8F78"/><path d="M140 52c-52-2-72 34-62 86 6-28 20-44 62-48z" fill="#6A4A35"/><path d="M140 52c46-6 66 26 58 84 2-16-8-30-18-36l6 18-20-24-2 14-24-18z" fill="#0E0D12"/><circle cx="112" cy="136" r="5" fill="#2B2523"/><path d="M98 122q14-8 26 0" stroke="#6A4A35" stroke-width="4" fill="none"/><path d="M154 138l24-8q0 14-12 14-8 0-12-6z" fill="#F0E27A"/><circle cx="167" cy="137" r="3" fill="#0E0D12"/><path d="M150 130l30-14" stroke="#0E0D12" stroke-width="5"/><path d="M140 178q-14 2-24-6" stroke="#8C4A3A" stroke-width="4" fill="none"/><path d="M140 178q20 0 32-18" stroke="#0E0D12" stroke-width="4" fill="none"/><path d="M140 210c-10 6-18 8-26 8-50 10-74 36-76 82h102z" fill="#3C5A78"/><path d="M140 210c8 4 14 8 22 10 44 10 66 36 70 80h-92z" fill="#3A2F3F"/><path d="M114 216l26 40v44l-40-70z" fill="#F7F1E3"/><path d="M164 218l-24 38v44l36-68z" fill="#5E5363"/>',
    },
  },
};
