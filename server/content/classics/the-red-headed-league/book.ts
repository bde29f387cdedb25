/*
 * Contributes an advanced book whose `cefr` is B2 where the shelf's other advanced books have C1,
 * so neither field can be worked out from the other.
 */
import type { BookFacts } from '../types';

/**
 * Hyphenated words such as `Saxe-Coburg` stay whole in `names`. On the cover, the hair follows the
 * face so that it overlaps the forehead, and the open book comes last, over the body. Its pages
 * mirror each other about the spine at x=140: the text lines run from x=36 to 126 on the left and
 * from 154 to 244 on the right, 14 units clear of the spine on both sides.
 */
export const book: BookFacts = {
  title: 'The Red-Headed League',
  titleZh: '红发会',
  author: 'Arthur Conan Doyle',
  authorZh: '阿瑟·柯南·道尔',
  publishedYear: 1891,
  level: 'advanced',
  cefr: 'B2',
  description:
    '每周四英镑，只需坐在空屋子里抄百科全书，条件是头发够红。当铺老板威尔逊抄得正起劲，门上忽然钉出告示：红发会不复存在。福尔摩斯听完放声大笑，随后问起了他家的地窖。',
  names: [
    'Alps',
    'B',
    'Clay',
    'Duncan',
    'Holmes',
    'Hopkins',
    'Jabez',
    'John',
    'Pennsylvania',
    'Red-Headed',
    'Ross',
    'Saxe-Coburg',
    'Sherlock',
    'Spaulding',
    'Vincent',
    'Watson',
    'Wilson',
  ],
  cover: {
    cloth: '#7A2E1D',
    ink: '#F1D9A7',
    window: {
      back: ['#F3D9A0', '#E0A458'],
      shapes:
        '<path d="M0 236h280v64H0z" fill="#5B3420"/><path d="M70 300c0-62 30-84 70-84s70 22 70 84z" fill="#2C2A33"/><path d="M122 196h36v32l-18 16-18-16z" fill="#E9B48C"/><path d="M124 226l16 18 16-18 8 10-24 30-24-30z" fill="#F7F1E3"/><ellipse cx="140" cy="156" rx="44" ry="52" fill="#F0C09A"/><path d="M92 168c-16-66 6-108 50-108s64 42 46 108c-2-30-12-46-26-54-20 10-42 10-54 2-10 10-14 26-16 52z" fill="#D6401F"/><path d="M104 84q10-34 40-40-6 12 2 16 18-14 34-4-10 4-8 14 16 4 18 24z" fill="#E8562B"/><path d="M108 140q10-6 20 0M152 140q10-6 20 0" stroke="#A5311A" stroke-width="5" fill="none" stroke-linecap="round"/><circle cx="119" cy="154" r="4.5" fill="#2B2523"/><circle cx="161" cy="154" r="4.5" fill="#2B2523"/><path d="M116 184q12-12 24-4 12-8 24 4-12 8-24 2-12 6-24-2z" fill="#C63A1C"/><path d="M20 262l62-10 58 12 58-12 62 10v38H20z" fill="#FFF9EA"/><path d="M140 264v36M36 274l90-6M36 286l90-6M154 268l90 6M154 280l90 6" stroke="#B9A98A" stroke-width="3"/>',
    },
  },
};
