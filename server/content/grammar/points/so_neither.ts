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

export const so_neither: PointContent = {
  definition: '别人说了一件事，你想说“我也是”或“我也不”，就用 so 或 neither 加帮手动词。',
  structure: `附和肯定句：So + 帮手动词 + 主语（So do I.）
附和否定句：Neither + 帮手动词 + 主语（Neither do I.）
帮手动词跟着对方的句子走`,
  usages: [
    ['“我也是”', '对方说的是肯定句。', '"I love rain." "So do I."', '“我喜欢下雨。”“我也是。”'],
    [
      '“我也不”',
      '对方说的是否定句。',
      '"I can\'t whistle." "Neither can I."',
      '“我不会吹口哨。”“我也不会。”',
    ],
    [
      '说别人也一样',
      '主语可以换成任何人。',
      'Ali is from Egypt, and so is his wife.',
      '阿里来自埃及，他妻子也是。',
    ],
  ],
  examples: [
    ['"I\'m tired." "*So am I*."', '“我累了。”“我也是。”'],
    ['"We didn\'t win." "*Neither did we*."', '“我们没赢。”“我们也没赢。”'],
    ['My sister plays the flute, and *so does my cousin*.', '我姐姐吹长笛，我表妹也吹。'],
  ],
  tips: [
    '三步：肯定还是否定？帮手是哪个？最后说主语。',
    '不想那么多的时候，可以说 Me too.（我也是）和 Me neither.（我也不）。',
  ],
  rules: [
    {
      rule: '附和肯定句用 so，附和否定句用 neither。',
      wrong: '"I don\'t ski." "So do I."',
      correct: '"I don\'t ski." "Neither do I."',
      examples: ['I do. → So do I.', "I don't. → Neither do I."],
      questions: [
        choose(
          "— I don't like horror films.\n— ___ They give me bad dreams.",
          ['Neither do I.', 'So do I.', "I also don't too.", 'Neither I do.'],
          "对方用了 don't，是否定句，附和用 neither；后面先说 do，再说 I。",
        ),
        compare(
          "Ben can't drive, and {neither/either} can his wife.",
          "前面是 can't，否定句，用 neither。",
          'Ben can cook, and {so} can his wife.',
          '前面是 can，肯定句，用 so。',
        ),
        judge(
          "My parents weren't at home, and {so>neither/either} were the neighbours.",
          "前面是 weren't，否定句，用 neither。",
        ),
        table(
          '怎么附和？',
          [
            '对方说 | 你说',
            'I have a cold. | {So do I./Neither do I./So am I.}',
            "I haven't slept. | {Neither have I./So have I./Neither do I.}",
            "I'm not hungry. | {Neither am I./So am I./Neither do I.}",
          ],
          '对方肯定用 so，否定用 neither；帮手动词跟着对方的句子走。',
        ),
      ],
    },
    {
      rule: 'so 或 neither 后面先说帮手动词，再说主语。',
      wrong: '"I like tea." "So I like too."',
      correct: '"I like tea." "So do I."',
      examples: ['So is she.', 'Neither will we.'],
      questions: [
        correct(
          "I've never eaten snails, and neither {my husband has>has my husband/my husband/is my husband}.",
          'neither 后面先说 has，再说 my husband。',
        ),
        order(
          "the cat won't get up, and {neither/so/either} will the dog",
          '猫不肯起来，狗也不肯。',
          "谁 + won't + 做什么 + and neither + will + 谁",
          "前面是 won't，用 neither，后面先说 will，再说主语。",
          "the dog won't get up, and neither will the cat",
        ),
        build(
          'my boots are wet, and so {are my socks/my socks are/do my socks}',
          '我的靴子湿了，袜子也湿了。',
          '什么 + are + 怎么样 + and so + are + 什么',
          'so 后面先说 are，再说 my socks。',
        ),
        choose(
          "同事说：“I'm from Chengdu.” 你也是成都人，惊喜地说：",
          ['So am I!', 'So do I!', 'So I too!', 'I am so!'],
          '对方用了 am，所以附和也用 am，顺序是 So am I。',
        ),
      ],
    },
    {
      rule: '帮手动词跟着前面的句子：is、can、have、will 照用；普通动词用 do、does、did。',
      wrong: '"She sings well." "So is he."',
      correct: '"She sings well." "So does he."',
      examples: ['He left. → So did I.', "I'll go. → So will I."],
      questions: [
        fill(
          'Grandma laughed until she cried, and so {did/was/does} Grandpa.',
          'laughed 是普通动词的过去式，所以用 did。',
        ),
        judge(
          'Water freezes in winter, and so {does/is/do} juice.',
          'freezes 是普通动词，juice 相当于 it，所以用 does。',
        ),
        correct(
          'Emma has passed her driving test, and so {does>has/is/have} her dad, at last.',
          '前面是 has passed，所以附和也用 has。',
        ),
        compare(
          'Owls hunt at night, and so {do/are} foxes.',
          'hunt 是普通动词，foxes 是复数，用 do。',
          'My alarm clock broke, and so {did} my watch.',
          'broke 是过去式，用 did。',
        ),
        table(
          '选出帮手动词。',
          [
            '前面的句子 | 后面',
            'Tom is shy, | {and so is Kim./and so does Kim./and so Kim is.}',
            'Tom snores, | {and so does Kim./and so is Kim./and so Kim does.}',
            'Tom will help, | {and so will Kim./and so does Kim./and so is Kim.}',
          ],
          'is 和 will 照用；snores 是普通动词，用 does。',
        ),
      ],
    },
    {
      rule: '“也不”还可以说 not … either；句尾不用 too 或 neither。',
      wrong: "I don't know too.",
      correct: "I don't know either.",
      examples: ["I can't either.", "She isn't either."],
      questions: [
        fill(
          "My brother doesn't eat mushrooms, and I don't {either/too/neither}.",
          "前面已经有 don't，句尾的“也”用 either。",
        ),
        order(
          "my phone {isn't/doesn't/not} working either",
          '我的手机也不能用了。',
          "什么 + isn't + working + either",
          '否定句的“也”用 either，放在句尾。',
        ),
        build(
          "the teacher doesn't know the answer {either/too/neither}",
          '老师也不知道答案。',
          "谁 + doesn't + 动词 + 什么 + either",
          "前面有 doesn't，句尾的“也”用 either。",
        ),
      ],
    },
  ],
  practice: [
    fill(
      '— I finished my homework early.\n— So {did/do/was} I.',
      'finished 是普通动词的过去式，附和用 did。',
    ),
    fill('— I would love a holiday.\n— So {would/do/am} I!', '对方用了 would，附和也用 would。'),
    fill(
      "The lift isn't working, and {neither/so/either} are the lights.",
      "前面是 isn't，否定句，用 neither。",
    ),
    fill(
      'Lucy speaks Arabic, and so {does/is/do} her little sister.',
      'speaks 是普通动词，her little sister 相当于 she，用 does。',
    ),
    choose(
      "— I went to the zoo on Saturday.\n— Really? ___ I didn't see you!",
      ['So did I.', 'So was I.', 'So I went.', 'Neither did I.'],
      'went 是普通动词的过去式，附和用 So did I。',
    ),
    choose(
      "— I can't hear the teacher.\n— ___ Let's sit at the front.",
      ['Neither can I.', 'So can I.', "I can't too.", 'Neither I can.'],
      "对方用了 can't，附和用 Neither can I。",
    ),
    choose(
      '— I was so nervous before the show.\n— ___',
      ['So was I.', 'So did I.', 'So I was too.', 'So am I.'],
      '对方用了 was，附和也用 was。',
    ),
    choose(
      "朋友说：“I'm not a morning person.” 你也起不来。哪一句对？",
      ["I'm not either.", "I'm not too.", "I'm either not.", 'So am I.'],
      '否定句的“也”用 either，放在句尾。',
    ),
  ],
};
