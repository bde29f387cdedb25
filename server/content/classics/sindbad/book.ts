import type { BookFacts } from '../types';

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
  cover: { cloth: '#1F4E6B', ink: '#F2D48F', window: { back: ['#F6B867', '#FBE6BE'], shapes: '' } },
};
