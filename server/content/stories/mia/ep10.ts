import { choose, listen, readAloud, talk, type EpisodeContent } from '../types';

export const EP10: EpisodeContent = {
  title: ['Not Lost Anymore', '不再迷路'],
  script: [
    [
      'narrator',
      'The school year is over. Your plane leaves in two hours.',
      '学期结束了。你的飞机两小时后起飞。',
    ],
    [
      'narrator',
      'You are at the airport, and you are looking for desk twelve.',
      '你在机场，正在找十二号柜台。',
    ],
    ['mia', 'Hey! You just walked past me three times.', '嘿！你已经从我面前走过三次了。'],
    ['mia', 'Are you lost, or is this your morning run?', '你是迷路了，还是在晨跑？'],
    [
      'narrator',
      'Everybody is there: Mia, Zoe, Noah, Leo, and a cactus with paper wings.',
      '大家都来了：Mia、Zoe、Noah、Leo，还有一盆插着纸翅膀的仙人掌。',
    ],
    [
      'Leo',
      'You only fell twice this month. I am going to miss you.',
      '你这个月只摔了两次。我会想你的。',
    ],
    [
      'narrator',
      'At desk twelve they ask: "Window or aisle?"',
      '十二号柜台的人问：“靠窗还是靠过道？”',
    ],
    choose(
      ['You want to see the clouds. What do you say?', '你想看窗外的云。你怎么说？'],
      ['A window seat, please.', 'An aisle seat, please.', 'Please open the window.'],
      [
        'The aisle is the way between the seats.',
        'window seat 是靠窗的座位，aisle seat 是靠过道的座位。aisle 里的 s 不发音。',
      ],
    ),
    ['Noah', 'Kevin made you a card. He wrote it himself.', 'Kevin 给你做了张卡片。是它自己写的。'],
    ['narrator', 'The card has a hundred little holes in it.', '卡片上有一百个小洞。'],
    [
      'mia',
      "And this is from me. Don't open it now. Open it on the plane.",
      '这个是我送你的。现在别打开，上了飞机再打开。',
    ],
    listen(
      ['When can you open the gift from Mia?', 'Mia 的礼物什么时候可以打开？'],
      ['On the plane', 'Right now', 'At home'],
    ),
    ['mia', "I'm not crying. It's the cactus. It's in my eye.", '我没哭。是仙人掌，扎到我眼睛了。'],
    talk(
      [
        'Say goodbye: thank Mia, and tell her that you will miss her.',
        '和 Mia 道别：谢谢她，并告诉她你会想她。',
      ],
      {
        expected: "Thank you for everything, Mia. I'll miss you!",
        hint: "Thank you for ... I'll ...",
        ideas: [
          ['谢谢她', /thanks?|thank you|thankful|grateful|thx|appreciate/],
          [
            '你会想她',
            /miss(ing)? (you|u|your|our|this|the(?! (cactus|plane|food|flight|pizza))|mia|all|everyone|everybody|everything)|(not|never) forget (you|u|mia|your)|(always )?(remember|think of|think about) (you|u|mia)/,
          ],
        ],
        unless: /you (will |are going to )?miss me|miss my/,
      },
    ),
    ['mia', "I'll miss you, too. I'll even miss your cake.", '我也会想你的。连你的蛋糕我都会想。'],
    readAloud("Let's keep in touch!"),
    [
      'narrator',
      'You hug everybody, but not the cactus. Then you turn left.',
      '你拥抱了每个人，仙人掌除外。然后你向左转。',
    ],
    ['mia', 'The other way! The planes are on the right!', '反了！飞机在右边！'],
    [
      'narrator',
      'High above the clouds, you open the gift. It is a new comic.',
      '飞到云层之上，你打开礼物。是一本新漫画。',
    ],
    [
      'narrator',
      'The last page is empty. "You draw the end," says a little note.',
      '最后一页是空白的。一张小纸条上写着：“结局由你来画。”',
    ],
    [
      'narrator',
      'Then something falls out of the comic. It is a copy of a plane ticket.',
      '这时，漫画里掉出一样东西。是一张机票的复印件。',
    ],
    [
      'narrator',
      "It is for July. It has Mia's name on it, and the name of your city.",
      '日期是七月。上面写着 Mia 的名字，还有你那座城市的名字。',
    ],
  ],
  points: [
    ['vocabulary', 'window seat', '靠窗的座位'],
    ['vocabulary', 'aisle', '过道'],
    ['expression', "I'll miss you.", '我会想你的。'],
    ['expression', 'keep in touch', '保持联系'],
  ],
  hook: 'July is only three weeks away. This time, Mia will be the one who gets lost!',
};
