/*
 * Records one advanced book for the shelf, with the facts and cover that present it and the names
 * its text uses.
 */
import type { BookFacts } from '../types';

/**
 * Shapes run from far to near: stars, slopes, green hill, then the figure. The vertical line from
 * y=276 up to y=112 is painted before the body, which spans y=246 to 286, so its lower end
 * disappears behind the body. The star circles inherit white from their group; moved out of it,
 * they would fall back to SVG's default black.
 */
export const book: BookFacts = {
  title: 'The Country of the Blind',
  titleZh: '盲人国',
  author: 'H. G. Wells',
  authorZh: 'H. G. 威尔斯',
  publishedYear: 1904,
  level: 'advanced',
  cefr: 'C1',
  description:
    '与世隔绝的山谷里，十五代人没有见过光，也不需要光。一天，一个看得见的人从悬崖上掉了下来，以为自己会当上国王。讲这个故事的，是谷里一个被嫌丑的女孩。',
  names: ['Bogota', 'Medina', 'Nunez', 'Pedro', 'Tomas', 'Yacob'],
  cover: {
    cloth: '#27407A',
    ink: '#F3E3BC',
    window: {
      back: ['#16285C', '#7FB2D9'],
      shapes:
        '<g fill="#fff"><circle cx="96" cy="62" r="2.5"/><circle cx="142" cy="34" r="2"/><circle cx="188" cy="58" r="3"/><circle cx="118" cy="104" r="2"/><circle cx="166" cy="98" r="2"/><circle cx="214" cy="104" r="2"/><circle cx="66" cy="108" r="2"/></g><path d="M0 300V120l34 34 30-18 26 66 24 40 26 58z" fill="#E8F0F5"/><path d="M0 300V176l30 30 28-4 22 52 26 46z" fill="#9DB4C8"/><path d="M280 300V96l-30 44-22-8-24 76-24 34-30 58z" fill="#DCE7EF"/><path d="M280 300V160l-26 40-24 2-20 54-30 44z" fill="#8BA4BB"/><path d="M40 300q100-52 200 0z" fill="#3E6B4A"/><path d="M136 276V112" stroke="#E9C46A" stroke-width="3"/><path d="M130 246h14l10 40h-34z" fill="#B4523A"/><circle cx="138" cy="236" r="9" fill="#D9A179"/><path d="M129 236q0-12 10-11 10 1 8 13l2 14q-8-4-6-14-6-8-14-2z" fill="#2B2523"/><path d="M141 250l-5-20" stroke="#D9A179" stroke-width="5" stroke-linecap="round"/>',
    },
  },
};
