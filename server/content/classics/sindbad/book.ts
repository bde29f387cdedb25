/*
 * Gives the shelf a beginner book credited to a collection: `author` carries the title of a work
 * instead of a person, `authorZh` keeps the Chinese title marks, and the optional year is left
 * out.
 */
import type { BookFacts } from '../types';

/**
 * The bird's wings mirror each other about x=140, but the figure hanging below is centred on x=150
 * and made of separate shapes that meet only by their coordinates. The line it hangs from ends at
 * y=180, the arms start at y=178, and the body rectangle is centred at 143 + 14 / 2 = 150.
 * Shifting one of these means shifting the rest equally.
 */
export const book: BookFacts = {
  title: 'Sindbad and the Valley of Diamonds',
  titleZh: '辛巴达与钻石谷',
  author: 'The Arabian Nights',
  authorZh: '《一千零一夜》',
  level: 'beginner',
  cefr: 'A2',
  description:
    '“我叫辛巴达，我要讲讲我是怎么靠干三件蠢事发财的。”会动的小岛，比房子还大的蛋，铺满钻石却没有出路的山谷：年轻的水手一次比一次倒霉，也一次比一次聪明。',
  names: ['Sindbad', 'Baghdad', 'Basra', 'roc'],
  cover: {
    cloth: '#1F4E6B',
    ink: '#F2D48F',
    window: {
      back: ['#F6B867', '#FBE6BE'],
      shapes:
        '<circle cx="140" cy="176" r="62" fill="#FFF4CF"/><path d="M0 226q35-14 70 0t70 0 70 0 70 0v74H0z" fill="#2C7A93"/><path d="M0 254q35-12 70 0t70 0 70 0 70 0v46H0z" fill="#1F5F7A"/><path d="M44 244h26l-5 9H49zM56 242v-22l13 18z" fill="#FBF3DC"/><path d="M140 92C112 46 62 40 10 74q2 16 22 13 4 14 23 12 5 13 23 10 6 12 22 9l40 22 40-22q16 3 22-9 18 3 23-10 19 2 23-12 20 3 22-13C218 40 168 46 140 92z" fill="#5A3440"/><path d="M44 90q40-14 80 12M236 90q-40-14-80 12" fill="none" stroke="#7A4652" stroke-width="5" stroke-linecap="round"/><path d="M140 84q18 12 16 40l-6 34-10-8-10 8-6-34q-2-28 16-40z" fill="#7A4652"/><circle cx="140" cy="82" r="12" fill="#7A4652"/><path d="M134 86h12l-6 14z" fill="#F2B233"/><circle cx="135" cy="80" r="2" fill="#fff"/><circle cx="145" cy="80" r="2" fill="#fff"/><path d="M150 146v20" stroke="#F2B233" stroke-width="5" stroke-linecap="round"/><path d="M150 164v16" stroke="#fff" stroke-width="2.5"/><g stroke-linecap="round" fill="none"><path d="M150 178l-5 14M150 178l5 14" stroke="#D9A27A" stroke-width="4"/><path d="M149 216l-5 16M152 216l6 14" stroke="#2B3A5A" stroke-width="5"/></g><rect x="143" y="194" width="14" height="24" rx="6" fill="#D9533B"/><circle cx="150" cy="190" r="6.5" fill="#D9A27A"/><path d="M143 188q7-10 14 0z" fill="#fff"/>',
    },
  },
};
