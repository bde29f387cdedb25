import type { ArticleStudy } from '../types';

export const BEGINNER_STUDY: Record<string, ArticleStudy> = {
  'the-cat-at-the-station': {
    words: [
      ['station', 'n.', '车站'],
      ['next to', 'prep.', '在……旁边'],
      ['ticket', 'n.', '票'],
      ['hurry', 'n.', '匆忙'],
      ['moment', 'n.', '片刻'],
      ['a little', 'det.', '一点儿（不可数）'],
      ['late', 'adj.', '晚点的，迟到的'],
      ['angry', 'adj.', '生气的'],
    ],
    lesson: [
      [
        'An orange cat lives',
        '第一句用一般现在时 lives，说的是一直如此的事，不是今天才发生的事。主语是一只猫，所以动词要加 s。',
      ],
      [
        'Nobody knows where',
        '注意 where it came from 的语序。问句放进另一句话里，就不再倒装：不说 where did it come from。',
      ],
      [
        'Most people are in a hurry',
        'in a hurry 是“赶时间”。它和 be 动词连用，不能说 people hurry in。',
      ],
      [
        'A boy gives it a little milk',
        'a little 用在不可数的东西前面，意思是有一点儿。如果去掉 a，说 little milk，就变成“几乎没有奶”了。on Fridays 带 s，表示每个星期五。',
      ],
      [
        'The trains are still late',
        'still 是“仍然”。站长先承认火车还是会晚点，下一句才说出重点：猫没有让火车变快，却让等车的人心情变好了。',
      ],
    ],
    questions: [
      {
        ask: ['Where does the cat sit every morning?', '猫每天早上坐在哪里？'],
        options: ['Next to the ticket window', 'On a train', 'In front of a shop', 'Under a tree'],
        why: '第一段说它 sits next to the ticket window，就在售票窗口旁边。',
      },
      {
        ask: ['Who knows where the cat came from?', '谁知道猫是从哪里来的？'],
        options: [
          'Nobody',
          'The station master',
          'The boy with the milk',
          'Everybody at the station',
        ],
        why: '原文是 Nobody knows where it came from，没有人知道。',
      },
      {
        ask: ['What do most people do when they see the cat?', '大多数人看到猫时会怎么做？'],
        options: [
          'They stop for a moment',
          'They take it home',
          'They buy it some fish',
          'They walk faster',
        ],
        why: '虽然赶时间，他们还是 stop for a moment，停下片刻。',
      },
      {
        ask: ['When does the boy bring milk?', '男孩什么时候带牛奶来？'],
        options: ['On Fridays', 'Every morning', 'On Sundays', 'When the train is late'],
        why: 'on Fridays 表示每逢星期五。',
      },
      {
        ask: ['What has the cat changed?', '猫带来了什么变化？'],
        options: [
          'Nobody is angry now',
          'The trains are on time',
          'Tickets are cheaper',
          'More trains stop here',
        ],
        why: '站长说火车有时还是晚点，“但现在没有人生气了”。变的是人的心情，不是火车。',
      },
    ],
  },
};
