/*
 * Teaches clauses of time and condition, above all that English uses the present tense in them
 * where the meaning is future. Four rules move from tense to the choice between time connectors,
 * then to "unless" against "as long as", and end with the subject that Chinese may drop but the
 * English clause needs. Questions within a rule go through different kinds of task, so the same
 * decision is met by spotting, correcting, choosing and ordering. Sentences are kept apart from
 * those of the other points, as the tests reject a question text that occurs twice.
 */
import {
  build,
  choose,
  compare,
  correct,
  fill,
  judge,
  order,
  table,
  type PointContent,
} from '../authoring';

export const adverbial_time_condition: PointContent = {
  definition:
    '时间从句说“什么时候”，条件从句说“在什么情况下”。它们可以放在主句前面，也可以放在后面。',
  structure: `When / While / As soon as / Until / Before + 句子，主句
If / Unless / As long as + 句子，主句
从句在前，中间加逗号；从句在后，不加逗号`,
  usages: [
    [
      '两件事同时或先后',
      '用 when、while、as soon as、before、after。',
      'The baby woke up as soon as I sat down.',
      '我一坐下，宝宝就醒了。',
    ],
    ['到什么时候为止', '用 until。', 'We waited until the rain stopped.', '我们一直等到雨停。'],
    [
      '在什么条件下',
      '用 if、unless（除非）、as long as（只要）。',
      'You can borrow it as long as you bring it back.',
      '只要你还回来，就可以借。',
    ],
  ],
  examples: [
    [
      '*While* Dad was singing, the neighbours closed their windows.',
      '爸爸唱歌的时候，邻居们关上了窗户。',
    ],
    ["I won't leave *until you say sorry*.", '你不道歉我就不走。'],
    ["We'll be late *unless we run*.", '除非跑着去，不然我们要迟到了。'],
  ],
  tips: ['说将来的事，时间和条件从句里不用 will。', 'unless 自己就是“如果不”，后面不再加 not。'],
  rules: [
    {
      rule: '说将来的事，when、as soon as、until、if 后面用一般现在时，不用 will。',
      wrong: "I'll call you when I will arrive.",
      correct: "I'll call you when I arrive.",
      examples: ['as soon as it stops', 'before she leaves'],
      questions: [
        judge(
          "We'll start dinner as soon as Grandpa {will finish>finishes/finish} his crossword.",
          'as soon as 后面说将来的事，用一般现在时；Grandpa 相当于 he，加 -es。',
        ),
        correct(
          "Don't open the oven until the bell {will ring>rings/ring/rang}.",
          'until 后面说将来的事，用一般现在时 rings。',
        ),
        compare(
          'We will eat as soon as the pizza {comes/came}.',
          'as soon as 后面说将来的事，用一般现在时 comes。',
          "Wait here. I'm sure somebody {will come} to help you soon.",
          '这里没有 when 或 as soon as，说将来的事用 will。',
        ),
        order(
          "I'll feed your fish while you {are/will be/were} away",
          '你不在的时候，我会喂你的鱼。',
          '谁 + will + 做什么 + while + 谁 + are + 怎么样',
          'while 后面说将来的事，用现在时 are，不用 will。',
          "while you are away, I'll feed your fish",
        ),
      ],
    },
    {
      rule: 'while 说“在……的过程中”，as soon as 说“一……就……”，until 说“一直到……为止”。',
      wrong: 'I will wait here by you come back.',
      correct: 'I will wait here until you come back.',
      examples: ['until it gets dark', 'as soon as I can'],
      questions: [
        fill(
          'Grandpa drove his old car {until/by/to} the wheels fell off.',
          '一直开到轮子掉了为止，用 until。',
        ),
        fill(
          'I found a coin {while/until/during} I was looking for my glasses.',
          '找眼镜的过程中，用 while；during 后面不能跟句子。',
        ),
        compare(
          'We sat under a tree {until/by} the rain stopped.',
          '一直坐到雨停为止，用 until。',
          'Somebody took my seat {while} I was buying popcorn.',
          '买爆米花的过程中，用 while。',
        ),
        choose(
          '妈妈一看到你的成绩单就笑了。哪一句对？',
          [
            'Mum smiled as soon as she saw my report.',
            'Mum smiled until she saw my report.',
            'Mum as soon as saw my report smiled.',
            'Mum smiled as soon as saw my report.',
          ],
          '“一……就……”用 as soon as，后面要有主语 she。',
        ),
        build(
          "the shop doesn't open {until/by/while} nine",
          '这家店九点才开门。',
          "什么 + doesn't + 动词 + until + 几点",
          '“到九点才开”用 not … until。',
          "until nine the shop doesn't open",
        ),
      ],
    },
    {
      rule: 'unless 是“除非、如果不”，后面不加 not；as long as 是“只要”。',
      wrong: "Unless you don't hurry, you'll miss it.",
      correct: "Unless you hurry, you'll miss it.",
      examples: ['unless it rains', 'as long as you try'],
      questions: [
        judge(
          "The dog won't eat {unless/without/until that} you say please.",
          'unless 是“除非”：你不说“请”，它就不吃。',
        ),
        correct(
          "You can't borrow my bike {if not>unless/as long as/while} you promise to wear a helmet.",
          '不答应就不借，“除非”用 unless。',
        ),
        choose(
          '你想说：只要你安静，就可以留下。',
          [
            'You can stay as long as you are quiet.',
            'You can stay unless you are quiet.',
            'You can stay as long as you will quiet.',
            'You can stay so long you are quiet.',
          ],
          '“只要”用 as long as，后面用现在时 are。',
        ),
        table(
          '选出合适的连接词。',
          [
            '前半句 | 后半句',
            "I'll come | {as long as I'm not ill./unless I'm not ill./until I'm not ill.}",
            "I'll come | {unless I'm ill./as long as I'm ill./until I'm ill.}",
            "We can't play | {unless we have a ball./as long as we have a ball./if we have a ball.}",
          ],
          'as long as 是“只要”，unless 是“除非”。',
        ),
        build(
          'nothing grows here {unless/if/while} we water it',
          '除非我们浇水，否则这里什么都长不出来。',
          '什么 + 动词 + 哪里 + unless + 谁 + 做什么',
          '“除非”用 unless。',
          'unless we water it, nothing grows here',
        ),
      ],
    },
    {
      rule: '中文常说“回到家，……”，英语的从句里一定要有自己的主语。',
      wrong: 'When finished my work, I went home.',
      correct: 'When I finished my work, I went home.',
      examples: ['before I left', 'after she ate'],
      questions: [
        table(
          '选出完整的从句。',
          [
            '从句 | 主句',
            '{When I got home,/When got home,/When I got home, and} | the door was open.',
            '{After we ate,/After ate,/After we ate, then and} | we washed the dishes.',
          ],
          '从句要有自己的主语，后面不再加 and。',
        ),
        order(
          'before {I could/could/could I} say a word, she gave me a hug',
          '我还没来得及说话，她就抱住了我。',
          'before + 谁 + could + 动词 + 什么 + 主句',
          '从句要有自己的主语，顺序是 I could。',
          'she gave me a hug before I could say a word',
        ),
      ],
    },
  ],
  practice: [
    fill("I'll believe it when I {see/will see/saw} it.", 'when 后面说将来的事，用一般现在时。'),
    fill(
      "You won't get better {unless/if/as long as} you take your medicine.",
      '不吃药就好不了，“除非”用 unless。',
    ),
    fill(
      'The phone rang {while/until/unless} I was washing my hair.',
      '洗头的过程中电话响了，用 while。',
    ),
    fill('They danced {until/by/unless} the sun came up.', '一直跳到太阳升起为止，用 until。'),
    choose(
      '— When can I have some cake?\n— ___',
      [
        'As soon as you wash your hands.',
        'As soon as you will wash your hands.',
        'As soon as wash your hands.',
        'Until you wash your hands.',
      ],
      '“一……就……”用 as soon as，后面有主语，用一般现在时。',
    ),
    choose(
      '— Can we go swimming?\n— Yes, ___',
      [
        'as long as the water is warm.',
        'unless the water is warm.',
        'as long as the water will be warm.',
        'until the water is warm.',
      ],
      '水暖和就可以去，“只要”用 as long as，后面不用 will。',
    ),
    choose(
      '你直到昨天才知道这件事。哪一句对？',
      [
        "I didn't know about it until yesterday.",
        'I knew about it until yesterday.',
        "I didn't know about it by yesterday.",
        'Until yesterday I knew about it.',
      ],
      '“直到……才”用 not … until。',
    ),
    choose(
      '你要提醒弟弟：出门前把灯关掉。',
      [
        'Turn off the lights before you go out.',
        'Turn off the lights before you will go out.',
        'Turn off the lights before you went out.',
        'Before turn off the lights, go out.',
      ],
      'before 后面说将来的事，用一般现在时。',
    ),
  ],
};
