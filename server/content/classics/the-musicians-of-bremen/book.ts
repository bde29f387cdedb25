import type { BookFacts } from '../types';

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
      shapes: '',
    },
  },
};
