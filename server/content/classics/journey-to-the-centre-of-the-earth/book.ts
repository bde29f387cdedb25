/*
 * Describes one intermediate book for the shelf: its facts in English and Chinese, its list of
 * names and a cover drawn as inline SVG.
 */
import type { BookFacts } from '../types';

/**
 * The first path fills 280 by 300 units with an opaque colour, so within that area the later
 * shapes sit on it and not on the `back` colours. Each wave band is one `q` curve and three `t`
 * repeats of 70 units, and 4 × 70 = 280 spans the width. `t` mirrors the previous control point,
 * which makes crests and troughs alternate.
 */
export const book: BookFacts = {
  title: 'Journey to the Centre of the Earth',
  titleZh: '地心游记',
  author: 'Jules Verne',
  authorZh: '儒勒·凡尔纳',
  publishedYear: 1864,
  level: 'intermediate',
  cefr: 'B1',
  description:
    '一张从旧书里掉出来的纸条，写着通往地球中心的路。奥托叔叔是全汉堡最没有耐心的人，他当天就要出发；侄子阿克塞尔只想好好吃顿午饭。可是行李，已经收拾好了。',
  names: [
    'Arne',
    'Axel',
    'Hamburg',
    'Hans',
    'Martha',
    'Otto',
    'S',
    'Saknussemm',
    'Snaefells',
    'Stromboli',
  ],
  cover: {
    cloth: '#1F4E4A',
    ink: '#F2CF8B',
    window: {
      back: ['#F6A04D', '#7C1F1A'],
      shapes:
        '<path d="M0 0h280v300H0z" fill="#3A1E1C"/><path d="M104 0h72l-10 56 34 44-26 50 44 46 62 20v84H0v-84l58-22 40-42-22-52 40-46z" fill="#F08A3C"/><path d="M118 0h44l-8 58 30 42-26 54 46 54 76 22v70H0v-70l72-24 40-50-22-54 36-44z" fill="#F9C567"/><path d="M0 240q35-12 70 0t70 0 70 0 70 0v60H0z" fill="#1F6F78"/><path d="M0 262q35-10 70 0t70 0 70 0 70 0v38H0z" fill="#2E97A0"/><path d="M108 236h68l-10 16h-48z" fill="#4A2A1A"/><path d="M140 234v-52M142 184l30 40h-30z" stroke="#4A2A1A" stroke-width="4" fill="#FFF6E0"/><path d="M20 240v-34h10v34zM0 208q25-38 50 0z" fill="#FBE3C0"/><path d="M242 240v-46h12v46zM216 198q32-48 64 0z" fill="#FBE3C0"/><g fill="#C84B31"><circle cx="18" cy="198" r="4"/><circle cx="34" cy="200" r="4"/><circle cx="238" cy="186" r="5"/><circle cx="258" cy="188" r="5"/></g><path d="M136 0v96" stroke="#5B3420" stroke-width="3"/><circle cx="136" cy="84" r="6" fill="#2B2523"/><path d="M130 90h12l3 24h-18z" fill="#2B2523"/>',
    },
  },
};
