/*
 * Presents one intermediate book to the shelf, pairing its facts with a cover whose picture
 * includes real SVG text.
 */
import type { BookFacts } from '../types';

/**
 * `names` holds single words, so San Francisco takes two entries. The banknote is drawn level and
 * its whole group is then turned -7 degrees about (140, 244), which keeps paper, border and
 * lettering aligned. The amount is anchored by its middle at x=141, the centre of the paper: 66 +
 * 150 / 2 = 141. Its width varies with the font, since `serif` steps in where Georgia is absent.
 */
export const book: BookFacts = {
  title: 'The Million Pound Note',
  titleZh: '百万英镑',
  author: 'Mark Twain',
  authorZh: '马克·吐温',
  publishedYear: 1893,
  level: 'intermediate',
  cefr: 'B1',
  description:
    '一张面值一百万英镑的钞票，谁也找不开。两个有钱的老兄弟把它借给一个饿着肚子的年轻人，打赌他三十天后会怎样。这一回，讲故事的正是那张钞票自己。',
  names: [
    'Abel',
    'Adams',
    'Basil',
    'England',
    'Hastings',
    'Henry',
    'Lloyd',
    'Portia',
    'Portland',
    'San',
    'Francisco',
    'Tod',
  ],
  cover: {
    cloth: '#3F5B34',
    ink: '#F4E3B2',
    window: {
      back: ['#F6E3B4', '#E9B872'],
      shapes:
        '<path d="M0 130h34V84h40v46h26V60l20-26 20 26v70h30V96h44v34h66v170H0z" fill="#D99F5C"/><path d="M0 226h280v74H0z" fill="#6B4A34"/><path d="M64 300c0-96 22-150 76-150s76 54 76 150z" fill="#2F3440"/><path d="M118 150l22 46 22-46z" fill="#FFF9EA"/><path d="M136 162h8l6 40-10 14-10-14z" fill="#A8442F"/><g transform="rotate(-7 140 244)"><path d="M66 208h150v72H66z" fill="#FFFBEF"/><path d="M74 216h134v56H74z" fill="none" stroke="#3F5B34" stroke-width="3"/><text x="141" y="243" font-family="Georgia, serif" font-weight="bold" font-size="18" text-anchor="middle" fill="#3F5B34">£1,000,000</text><path d="M92 256h98M104 264h74" stroke="#3F5B34" stroke-width="2.5"/></g><circle cx="140" cy="112" r="34" fill="#EDBE95"/><path d="M104 92h72v-8h-12V30h-48v54h-12z" fill="#23262F"/><path d="M116 74h48v10h-48z" fill="#A8442F"/><circle cx="128" cy="110" r="3.5" fill="#2B2523"/><circle cx="152" cy="110" r="3.5" fill="#2B2523"/><circle cx="140" cy="129" r="5" fill="#8C3B2A"/>',
    },
  },
};
