/*
 * Takes up the missing gift at Noah's door and ends with a misunderstanding that the next two
 * episodes live on. The learner greets Noah, hears where the cactus was, admits that it was the
 * gift, and reads a birthday phrase aloud. After that come no more questions, and the last lines
 * set the trap: words about a cake, a noise in the hall, a comic on the floor. Mia repeats
 * "terrible" and "nobody should ever see it" in EP07 and EP08, so a change to that sentence has to
 * be made in three places.
 */
import { choose, listen, readAloud, talk, type EpisodeContent } from '../types';

/**
 * The word gift alone is enough for the idea, so its lookarounds sort out other uses: "where is
 * the gift" and "a gift for mia" do not count. Unless catches answers that have the idea but mean
 * something else: "thank you for the gift" treats Noah as the giver, and "the cake is our gift"
 * names the wrong thing. "We bought you a little cactus as a gift" gets through, because little is
 * among the exceptions after "bought you a". The wordings also take kevin for the cactus. The
 * point "Thanks for inviting us." stands nowhere but in the first option of the choice, and "make
 * a wish" nowhere but in the sentence read aloud.
 */
export const EP06: EpisodeContent = {
  title: ['The Lost Gift', '丢失的礼物'],
  script: [
    [
      'narrator',
      "You and Mia stand at Noah's door. You have no gift, only a cake.",
      '你和 Mia 站在 Noah 家门口。礼物没了，只有一个蛋糕。',
    ],
    [
      'narrator',
      'You made the cake yourself. It looks like a wet shoe.',
      '蛋糕是你亲手做的，看起来像一只湿鞋子。',
    ],
    [
      'mia',
      'We have to tell him the truth. And by "we" I mean you.',
      '我们得跟他说实话。我说的“我们”就是你。',
    ],
    ['narrator', 'The door opens. Noah is wearing a paper hat.', '门开了。Noah 戴着一顶纸帽子。'],
    choose(
      ['What do you say to Noah first?', '你先对 Noah 说什么？'],
      [
        'Happy birthday! Thanks for inviting us.',
        'Happy birthday! Thanks for invite us.',
        'Good birthday! Thanks to invite us.',
      ],
      [
        'After "thanks for", the verb ends in -ing.',
        '“Thanks for” 后面的动词要加 -ing：inviting。生日祝福说 “Happy birthday”。',
      ],
    ),
    ['Noah', 'Come in. I have to show you something.', '进来吧。我得给你们看样东西。'],
    [
      'narrator',
      'On his desk stands a little cactus. One arm is up. He is waving.',
      '他的书桌上放着一盆小仙人掌，举着一只胳膊，像在招手。',
    ],
    [
      'Noah',
      'I found him in the library, behind the dictionaries. All alone!',
      '我在图书馆的词典后面发现了它。就它自己！',
    ],
    listen(
      ['Where did Noah find the cactus?', 'Noah 在哪里发现了仙人掌？'],
      ['In the library', 'In the flower shop', 'In the cafeteria'],
    ),
    ['Noah', 'Who leaves a little cactus alone?', '谁会把一盆小仙人掌丢下不管呢？'],
    talk(
      [
        'Tell Noah the truth: the cactus is your gift for him.',
        '告诉 Noah 真相：仙人掌是你们送他的礼物。',
      ],
      {
        expected: 'We did. The cactus is your birthday gift!',
        hint: 'The cactus is ...',
        ideas: [
          [
            '这是送给他的礼物',
            /(?<!have a |want a |need a |get a |where is the )(gifts?|presents?)(?! for (me|us|mia|him|her))|(to )?give (it|him) to you|(hid|left|put) (it|him) (there )?for you|give you (the|this|that|a) (\w+ )?(cactus|kevin)|(we|i) (bought|got|chose) (it|him|this|that|the) ?(cactus)?|(is|was) (ours|from)|our cactus|(is|was|are) (\w+ )?for (you|your birthday)|(bought|got|chose|picked|wanted|prepared|buy) (\w+ ){0,4}for you|from us|(it|he) is yours|surprise/,
          ],
        ],
        unless:
          /can i have|(gift|present) for (me|us|mia|zoe|her)|(bought|got) you a (?!little|new|cactus|small)|forgot to|i will buy|tomorrow|cake is|(thanks|thank you) for (your|the|this|my)/,
      },
    ),
    [
      'narrator',
      'Noah looks at you. He looks at the cactus. Then he laughs and laughs.',
      'Noah 看看你，又看看仙人掌，然后笑个不停。',
    ],
    [
      'Noah',
      'So I found my own gift! Best birthday ever.',
      '所以我自己找到了自己的礼物！这是最棒的生日。',
    ],
    [
      'Zoe',
      'He is talking! Quick, light the candles on the big cake!',
      '他说话了！快，把大蛋糕上的蜡烛点上！',
    ],
    readAloud('Close your eyes and make a wish.'),
    [
      'narrator',
      'Later, you are in the kitchen with Zoe. She sees your cake.',
      '后来，你和 Zoe 在厨房里。她看到了你的蛋糕。',
    ],
    ['Zoe', 'Did you make this? Can I show it to everybody?', '这是你做的？我能拿给大家看吗？'],
    [
      'narrator',
      '"Please don\'t," you say. "It\'s terrible. Nobody should ever see it."',
      '你说：“千万别。太糟糕了。谁都不该看到它。”',
    ],
    [
      'narrator',
      'Something falls in the hall. Then the front door closes.',
      '走廊里有东西掉在地上。接着，大门关上了。',
    ],
    [
      'narrator',
      'On the floor is a comic. On it are the words: "By Mia. Please be nice."',
      '地上有一本漫画，上面写着：“作者：Mia。请嘴下留情。”',
    ],
    [
      'Zoe',
      'Mia left without any cake? Mia never leaves without cake.',
      'Mia 没吃蛋糕就走了？Mia 从来不会没吃蛋糕就走。',
    ],
  ],
  points: [
    ['expression', 'Thanks for inviting us.', '谢谢你邀请我们。'],
    ['vocabulary', 'truth', '真相；实话'],
    ['expression', 'make a wish', '许愿'],
    ['expression', 'Best birthday ever.', '有史以来最棒的生日。'],
  ],
  hook: 'What did Mia hear, and why did she run away?',
};
