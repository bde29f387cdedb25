/*
 * Explains the uses of it that do not point to a thing: as subject for weather, time and distance,
 * and as a placeholder when the real content comes later as to plus a verb. The rules move from
 * the simple subject, through adjective patterns and time spent, to it standing in the object
 * place after find, think and make. Near neighbours are set side by side so that the limits show,
 * such as there was for what exists somewhere, and spend for a person as subject. The mixed
 * practice ends by asking which it really does name an object, tying the lesson back to its
 * definition.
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

/**
 * LEVEL_2 picks this up under the constant's own name. A sentence may hold more than one gap: "it
 * was kind {of/for/to} you {to help/helping/help} the old man" resolves to of and to help, each
 * gap listing its answer first. Choices between for and of rest on meaning: easy describes the
 * task and takes for me, kind describes the person and takes of you. In the last choose question
 * the other three sentences are correct English; they lose because their it is a placeholder,
 * whereas "Dad found it" means the hat. Its explanation calls the answer the first sentence, so
 * the order matters.
 */
export const it_usage: PointContent = {
  definition:
    'it 不只是“它”。说天气、时间、距离时它当主语；句子真正的主语太长时，它先站在前面占位置。',
  structure: `It is + 天气 / 时间 / 距离
It is + 形容词 + (for 某人) + to do
It takes + 某人 + 时间 + to do
find / think / make + it + 形容词 + to do`,
  usages: [
    [
      '天气、时间、距离',
      '中文常常不说主语，英语用 it。',
      "It's two kilometres to the beach.",
      '到海边有两公里。',
    ],
    [
      '占住主语的位置',
      '真正要说的事放在后面，用 to 引出。',
      "It's fun to sleep in a tent.",
      '睡帐篷很好玩。',
    ],
    [
      '说花多少时间',
      'It takes 后面说人、时间和要做的事。',
      'It took me an hour to find my socks.',
      '我花了一个小时才找到袜子。',
    ],
    [
      '占住宾语的位置',
      'find、think、make 后面用 it 代替后面的 to do。',
      'I find it hard to get up early.',
      '我觉得早起很难。',
    ],
  ],
  examples: [
    ["*It's* easy *to make* new friends here.", '在这里很容易交到新朋友。'],
    ['*It took* them three years *to build* the bridge.', '他们花了三年建这座桥。'],
    ['*It seems that* nobody is at home.', '看来没人在家。'],
  ],
  tips: [
    "中文“学游泳很容易”先说事情，英语常常先说 It's easy，再说 to swim。",
    '花时间有三种说法：It takes me…、I spend…、不能说 I take。',
    "It's kind of you 里用 of，因为 kind 说的是人；It's hard for me 用 for。",
  ],
  rules: [
    {
      rule: '说天气、时间、距离时，用 it 当主语。',
      wrong: 'Outside is raining.',
      correct: "It's raining outside.",
      examples: ["It's noon.", "It's far."],
      questions: [
        judge(
          '{There>It/This/That} is three hundred metres from here to the bakery.',
          '说距离用 it 当主语。',
        ),
        fill('{It/There/That} gets dark very early in December.', '说天色用 it 当主语。'),
        choose(
          '朋友想知道你们那里冷不冷。他问：',
          ['Is it cold there?', 'Is there cold?', 'Does it cold there?', 'Is cold there?'],
          '问天气用 it 当主语，把 is 放到前面。',
        ),
        compare(
          '{It/They} was snowing when we landed.',
          '说天气用 It。',
          '{There} was snow on all the roofs.',
          '说哪里有什么用 There was。',
        ),
      ],
    },
    {
      rule: '“做某事怎么样”常说 It is + 形容词 + to do；“对谁来说”用 for。',
      wrong: 'Is important to drink water.',
      correct: "It's important to drink water.",
      examples: ["It's nice to see you.", "It's hard to say."],
      questions: [
        judge(
          "It's dangerous {to swim/swim/for swim} near the waterfall.",
          "It's 加形容词，后面用 to 加动词原形。",
        ),
        correct("It's impossible {of>for/to/with} a fish to climb a tree.", '“对鱼来说”用 for。'),
        order(
          "it's rude {to/for/of} talk with your mouth full",
          '嘴里塞满东西说话不礼貌。',
          "it's + 形容词 + to + 动词原形 + 怎样",
          '真正要说的事放在后面，用 to 加动词原形。',
        ),
        build(
          'it was kind {of/for/to} you {to help/helping/help} the old man',
          '你帮助那位老人，真好心。',
          'it was + 形容词 + of + 谁 + to + 做什么',
          'kind 说的是人的品质，用 of you。',
        ),
        table(
          '用 for 还是 of？',
          [
            '形容词 | 后面',
            "It's easy ... me | {for/of}",
            "It's nice ... you | {of/for}",
            "It's clever ... her | {of/for}",
          ],
          '说事情容不容易用 for；夸人好、聪明用 of。',
        ),
      ],
    },
    {
      rule: '“花某人多少时间”是 It takes someone + 时间 + to do。',
      wrong: 'It spends me an hour to cook.',
      correct: 'It takes me an hour to cook.',
      examples: ['It took a week.', 'It takes time.'],
      questions: [
        correct(
          'It {spends>takes/needs/uses} me ten minutes to walk to school.',
          '以 It 开头说花时间，用 takes；spend 的主语是人。',
        ),
        compare(
          'It {took/paid} the painter a month to finish the ceiling.',
          'It 开头说花时间用 take，过去式是 took。',
          'He {spent} a whole day on one tiny angel.',
          '主语是人，说花时间用 spend，过去式是 spent。',
        ),
        build(
          'how long does it {take/spend/pay} to boil an egg',
          '煮一个鸡蛋要多长时间？',
          'how long + does it take + to + 做什么',
          '问做一件事要多久，用 How long does it take。',
        ),
        order(
          'it took us all day {to clean/cleaning/clean} the garage',
          '我们花了一整天打扫车库。',
          'it took + 谁 + 多久 + to + 做什么',
          '时间后面用 to 加动词原形。',
        ),
      ],
    },
    {
      rule: 'find、think、make 后面先放 it 和形容词，再说 to do。',
      wrong: 'I find hard to wake up.',
      correct: 'I find it hard to wake up.',
      examples: ['I think it best to wait.', 'Make it easy.'],
      questions: [
        fill(
          'The thick fog made {it/that/there} difficult to see the road.',
          'made 后面先用 it 占位置，真正的内容是 to see the road。',
        ),
        choose(
          '你觉得记名字很难。怎么说？',
          [
            'I find it hard to remember names.',
            'I find hard to remember names.',
            'I find it hard remember names.',
            'I find that hard to remember names.',
          ],
          'find 后面用 it 占位置，后面是形容词和 to do。',
        ),
        table(
          '哪里需要 it？',
          [
            '中文 | 英语',
            '我觉得说不很难 | {I find it hard to say no/I find hard to say no}',
            '我觉得这本书很难 | {I find this book hard/I find it this book hard}',
          ],
          '真正的内容是 to do 时，前面用 it 占位置；已经有 this book，就不用 it 了。',
        ),
      ],
    },
  ],
  practice: [
    fill('What time is {it/there/that} in Beijing now?', '问时间用 it。'),
    fill(
      "It's never too late {to learn/learn/for learn} a new skill.",
      "It's 加形容词，后面用 to 加动词原形。",
    ),
    fill('It was brave {of/for/to} the girl to jump in after the dog.', 'brave 夸的是人，用 of。'),
    fill("{It/There/He} seems that the bus isn't coming.", '“看来”是 It seems that。'),
    fill(
      'My broken arm makes it hard {to tie/tying/tie} my shoes.',
      'make it 加形容词，后面用 to 加动词原形。',
    ),
    choose(
      '敲门声响了，你问是谁。门外的妹妹回答：',
      ["It's me!", "There's me!", "I'm me!", 'That me!'],
      '不知道是谁时，用 it 指门外的人。',
    ),
    choose(
      '你花了三天才拼完拼图。怎么说？',
      [
        'It took me three days to finish the puzzle.',
        'I took me three days to finish the puzzle.',
        'It spent me three days to finish the puzzle.',
        'It took me three days finish the puzzle.',
      ],
      'It took 加人、加时间，再加 to do。',
    ),
    choose(
      '哪一句里的 it 真的指一样东西？',
      [
        'I lost my hat, but Dad found it.',
        "It's Tuesday today.",
        "It's easy to get lost here.",
        'It takes an hour by train.',
      ],
      '第一句的 it 指帽子；其他三句的 it 只是占位置。',
    ),
  ],
};
