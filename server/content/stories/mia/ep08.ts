/*
 * Clears up the misunderstanding within Mia's five minutes and then opens the next plot, the
 * school show. The choice settles the tone, Mia quotes what she overheard, and the talk corrects
 * it. Her "Your cake? What cake?" works only after an answer that names the cake, so the talk must
 * stay between the quote and that line. The photo, the laughter and the apology follow from it.
 * The later half moves from the comic to the stage, and Mia's white face at the end leads to her
 * stage fright in EP09.
 */
import { choose, listen, readAloud, talk, type EpisodeContent } from '../types';

export const EP08: EpisodeContent = {
  title: ['Five Minutes', '五分钟'],
  script: [
    [
      'narrator',
      "Four o'clock. Mia is already there. So is her kitchen timer.",
      '四点整。Mia 已经到了，还带着厨房计时器。',
    ],
    ['mia', 'Five minutes. Go.', '五分钟。开始。'],
    choose(
      ['What is the best way to begin?', '怎样开头最好？'],
      [
        'Thanks for coming. I think you misunderstood me.',
        'You are wrong again, and I can prove it.',
        "Calm down, Mia. It's only a silly comic.",
      ],
      [
        'Thank the other person first. "Calm down" usually makes people angrier.',
        '先谢谢对方愿意来，再说有误会。对生气的人说 “Calm down”，往往是火上浇油。',
      ],
    ),
    [
      'mia',
      'I heard every word. "It\'s terrible. Nobody should ever see it."',
      '我每个字都听见了。“太糟糕了。谁都不该看到它。”',
    ],
    talk(
      [
        'Explain to Mia that you were talking about your cake.',
        '向 Mia 解释，你当时说的是你的蛋糕。',
      ],
      {
        expected: 'I was talking about my cake, not your comic!',
        hint: 'I was talking about ...',
        ideas: [['你说的是蛋糕', /cakes?/]],
        unless:
          /(your|her|his) cake|(zoe|noah|mia|leo) (made|baked)|(ate|bought) (\w+ )?cake|like (\w+ )?cakes?|(want|eat|buy|order|draw|bring|have) (\w+ ){0,3}cakes?|(?<!not )(talk|talked|talking) about your comic|(good as|(better|nicer|worse) than) (a|the|any) cake|cakes? for you(r)?|cakes? (is|was) (\w+ )?(delicious|good|great|nice|tasty|yummy|sweet)/,
      },
    ),
    ['mia', 'Your cake? What cake?', '你的蛋糕？什么蛋糕？'],
    [
      'narrator',
      'You show her a photo. The cake looks like a wet shoe with candles.',
      '你给她看照片。蛋糕像一只插着蜡烛的湿鞋子。',
    ],
    [
      'narrator',
      'Mia looks at it for a long time. Then she laughs so hard that she cries.',
      'Mia 盯着看了好久，然后笑得眼泪都出来了。',
    ],
    [
      'mia',
      "Oh, you're right. Nobody should ever see that!",
      '哦，你说得对。那玩意儿真的谁都不该看到！',
    ],
    readAloud('I would never say that about your comic.'),
    [
      'mia',
      "I'm sorry. I should have asked you. Friends again?",
      '对不起，我应该先问问你的。还是朋友吧？',
    ],
    [
      'narrator',
      'The timer rings. Mia drops it into her bag and orders two hot chocolates.',
      '计时器响了。Mia 把它丢进包里，点了两杯热巧克力。',
    ],
    [
      'mia',
      'You still have my comic? Then read it! It is about a girl with magic shoes.',
      '我的漫画还在你那儿？那就快看！讲的是一个有魔法鞋的女孩。',
    ],
    [
      'mia',
      'On page three she meets a new friend. The friend always gets lost.',
      '在第三页，她认识了一个新朋友。这个朋友总是迷路。',
    ],
    listen(
      ["What is the new friend's problem?", '这个新朋友有什么毛病？'],
      [
        'The friend always gets lost.',
        'The friend always loses things.',
        'The friend is always late.',
      ],
    ),
    [
      'narrator',
      'You know this friend. You see the face in the mirror every morning.',
      '你认识这个朋友。你每天早上都在镜子里看到这张脸。',
    ],
    ['narrator', 'The door flies open. Zoe and Noah run in.', '门猛地开了。Zoe 和 Noah 跑了进来。'],
    [
      'Zoe',
      'Mr Johnson saw photos of your comic! He wants to make it into the school show!',
      'Johnson 老师看到了你漫画的照片！他想把它改编成学校演出！',
    ],
    ['mia', 'What? Who took photos?', '什么？谁拍的照片？'],
    ['Noah', 'It was Kevin.', '是 Kevin 干的。'],
    [
      'Zoe',
      'And you, Mia, will play the girl with the magic shoes!',
      '还有，Mia，你来演那个有魔法鞋的女孩！',
    ],
    [
      'narrator',
      'Mia stops laughing. Her face turns as white as her cup.',
      'Mia 不笑了。她的脸变得和杯子一样白。',
    ],
  ],
  points: [
    ['vocabulary', 'misunderstood', '误会了（misunderstand 的过去式）'],
    ['expression', 'I should have asked you.', '我本该问问你的。'],
    ['expression', 'gets lost', '迷路（get lost）'],
    ['expression', 'Friends again?', '还是朋友吧？（和好时说）'],
  ],
  hook: 'Mia can jump over six stairs. But can she stand on a stage?',
};
