/*
 * Defines the first entry on the shelf, a beginner tale, as data alone. The index picks up the
 * exported constant and places it under the folder's name. Within the record, the facts identify
 * the book, `names` covers its unusual words, and `cover` carries colours together with SVG
 * shapes.
 */
import type { BookFacts } from '../types';

/**
 * The animals' bodies are thick strokes, not filled outlines. The lowest body is a line from x=96
 * to 172 at y=212, 48 wide, so with round caps it covers x=72 to 196 and y=188 to 236. The legs
 * above end at y=186 plus a 4.5 cap, just overlapping that back. These strokes rely on the group's
 * `fill="none"` and round caps; outside it, curved ones would fill black and ends would turn
 * square.
 */
export const book: BookFacts = {
  title: 'The Musicians of Bremen',
  titleZh: '不来梅的音乐家',
  author: 'The Brothers Grimm',
  authorZh: '格林兄弟',
  publishedYear: 1819,
  level: 'beginner',
  cefr: 'A2',
  description:
    '驴子老了，狗跑不动了，猫抓不到老鼠了，公鸡听见厨师说了一个可怕的字。四个没人要的朋友决定去大城市当音乐家。可是天黑了，森林里亮着一盏灯，灯下坐着的可不是好人……',
  names: ['Bremen', 'Hans', 'Cock-a-doodle-doo'],
  cover: {
    cloth: '#2F5D50',
    ink: '#F0D9A0',
    window: {
      back: ['#16243F', '#4A6A86'],
      shapes:
        '<g fill="#FFF3CF"><circle cx="52" cy="112" r="2.5"/><circle cx="84" cy="62" r="2"/><circle cx="222" cy="84" r="2.5"/><circle cx="196" cy="40" r="2"/><circle cx="30" cy="176" r="2"/><circle cx="252" cy="130" r="2"/></g><path d="M0 262q140-26 280 0v38H0z" fill="#22382F"/><g fill="none" stroke-linecap="round" stroke-linejoin="round"><path d="M84 226v54M102 230v50M164 230v50M182 226v54" stroke="#7F8894" stroke-width="12"/><path d="M96 212h76" stroke="#98A1AD" stroke-width="48"/><path d="M178 204l28-40" stroke="#98A1AD" stroke-width="28"/><path d="M206 164l30 20" stroke="#98A1AD" stroke-width="24"/><path d="M201 152l-7-32M212 152l3-32" stroke="#98A1AD" stroke-width="9"/><path d="M74 206q-14 12-10 34" stroke="#7F8894" stroke-width="6"/><path d="M98 164v22M110 166v20M146 166v20M158 160v26" stroke="#9C5F31" stroke-width="9"/><path d="M106 158h44" stroke="#BE7B45" stroke-width="28"/><path d="M160 148l8-10" stroke="#BE7B45" stroke-width="24"/><path d="M172 138l14 4" stroke="#BE7B45" stroke-width="14"/><path d="M160 132l-5 16" stroke="#8A5128" stroke-width="9"/><path d="M94 150l-14-14" stroke="#9C5F31" stroke-width="7"/><path d="M110 124v18M120 126v16M138 126v16" stroke="#D9D3C5" stroke-width="7"/><path d="M116 121h22" stroke="#F1ECDF" stroke-width="20"/><path d="M107 118q-20-4-16-26" stroke="#F1ECDF" stroke-width="6"/></g><path d="M136 110l-2-19 10 6h6l10-6-2 19a12 11 0 0 1-22 0z" fill="#F1ECDF"/><path d="M104 58q12 2 16 14l10-2q2-18 14-22 12 0 12 10l-4 8q0 26-20 26-22 0-24-16-12-6-4-18z" fill="#D9533B"/><path d="M138 50q-2-10 4-8 2-8 7-2 6-4 5 8z" fill="#F2B233"/><path d="M155 56l10 4-10 4z" fill="#F2B233"/><path d="M134 92v6M141 91v7" stroke="#F2B233" stroke-width="3"/><g fill="#1B2430"><circle cx="216" cy="164" r="3"/><circle cx="172" cy="134" r="2.4"/><circle cx="151" cy="106" r="2"/><circle cx="148" cy="54" r="1.8"/><circle cx="242" cy="184" r="2"/><circle cx="192" cy="141" r="3"/></g>',
    },
  },
};
