/*
 * Provides the facts and cover of an intermediate book that the shelf index lists under this
 * folder's name.
 */
import type { BookFacts } from '../types';

/**
 * The castle is painted before the pale figure, whose 0.9 opacity would let a little of anything
 * behind it show through. The figure's eyes repeat the first `back` colour, `#16283A`, so
 * recolouring one breaks the match. The chain is a single curve, dashed 9 on and 5 off.
 */
export const book: BookFacts = {
  title: 'The Canterville Ghost',
  titleZh: '坎特维尔的幽灵',
  author: 'Oscar Wilde',
  authorZh: '奥斯卡·王尔德',
  publishedYear: 1887,
  level: 'intermediate',
  cefr: 'B1',
  description:
    '西蒙爵士当了三百年的鬼，吓坏过无数贵族，直到一家美国人搬了进来：他们给他的铁链上油，还劝他吃胃药。只有十五岁的弗吉尼亚看出，他其实累极了。',
  names: ['Canterville', 'Eleanor', 'Otis', 'Simon', 'Umney', 'Virginia', 'Washington'],
  cover: {
    cloth: '#2F4858',
    ink: '#E9D8A6',
    window: {
      back: ['#16283A', '#5D7F94'],
      shapes:
        '<circle cx="204" cy="74" r="30" fill="#F6EFD2"/><path d="M0 300V212h36v-52l22-26 22 26v30h44v-64h10v12h12v-12h12v12h12v-12h10v64h44v-20l20-24 20 24v130z" fill="#0E1B28"/><path d="M52 176h12v20H52zM138 156h14v24h-14zM226 186h10v18h-10z" fill="#F2C14E"/><path d="M92 300c-4-70 10-112 44-112s48 42 44 112l-15-12-14 12-15-12-15 12-14-12z" fill="#EAF2F0" opacity=".9"/><circle cx="124" cy="222" r="5" fill="#16283A"/><circle cx="148" cy="222" r="5" fill="#16283A"/><ellipse cx="136" cy="242" rx="6" ry="9" fill="#16283A"/><path d="M100 262q36 26 72 0" fill="none" stroke="#5A4A3A" stroke-width="5" stroke-dasharray="9 5"/>',
    },
  },
};
