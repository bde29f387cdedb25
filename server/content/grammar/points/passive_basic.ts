/*
 * Teaches the basic passive, be plus past participle, to Chinese-speaking learners, as one
 * constant whose questions come from the authoring helpers. Those helpers run while the object
 * literal is evaluated, once at module load, so importers share a single finished object;
 * PointContent is a type-only import and leaves nothing at runtime. The content moves from meaning
 * and sentence pattern to rules with a wrong and correct pair and their own questions, then to
 * practice that mixes the rules. Helper calls take only literals and none uses another's result,
 * so array position alone sets the sequence.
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
 * Braces hold a question's alternatives, split by slashes, with the right one first: in
 * {by/from/of} the explanation supports by, so reordering them would contradict it. A > puts a
 * mistake before its repair: {found>was found/was find} marks found as wrong, was found as the
 * answer and was find as another wrong form. A judge string without >, such as {Are/Do/Does}, is a
 * sentence that is already right. The last rule's parcel table deliberately mixes voices: arrived
 * and appeared stay active, while was opened is passive, so choosing one voice for every row
 * fails.
 */
export const passive_basic: PointContent = {
  definition: '被动语态把重点放在“承受动作的人或东西”上：不说谁做的，而说什么被做了。',
  structure: `主语 + am / is / are / was / were + 过去分词（+ by + 做事的人）
否定：be + not + 过去分词
疑问：Be + 主语 + 过去分词？`,
  usages: [
    [
      '不知道是谁做的',
      '做事的人不清楚，就不用说出来。',
      'My bike was stolen last night.',
      '我的自行车昨晚被偷了。',
    ],
    [
      '谁做的不重要',
      '大家关心的是事情本身。',
      'The bins are emptied on Mondays.',
      '垃圾桶每周一清空。',
    ],
    [
      '介绍作品和产品',
      '常用来说东西是哪里做的、谁写的。',
      'This song was written by a twelve-year-old girl.',
      '这首歌是一个十二岁的女孩写的。',
    ],
  ],
  examples: [
    ['Rice *is grown* in the south of China.', '中国南方种水稻。'],
    ['The winners *were chosen* by the children.', '获奖者是孩子们选出来的。'],
    ['*Was* anyone *hurt*?', '有人受伤吗？'],
  ],
  tips: [
    '中文常常不说“被”：“信寄出去了。”英语却要说 The letter was sent.',
    '先问一句：主语自己会做这个动作吗？信不会自己寄，所以用被动。',
  ],
  rules: [
    {
      rule: '被动语态是 be 加过去分词，两样都不能少。',
      wrong: 'The window broken by a ball.',
      correct: 'The window was broken by a ball.',
      examples: ['Cheese is made from milk.', 'We were invited.'],
      questions: [
        correct(
          'This soup is {make>made/making/makes} with pumpkin and ginger.',
          'is 后面用过去分词，make 的过去分词是 made。',
        ),
        judge(
          'My wallet {found>was found/was find} on the bus by a kind stranger.',
          '钱包不会自己找，是被找到的，用 was 加过去分词 found。',
        ),
        compare(
          'My uncle {built/builded} this boat in his garage.',
          '船是叔叔造的，他自己动手，用主动的 built。',
          'This bridge {was built} five hundred years ago.',
          '桥是被人建起来的，用 was built。',
        ),
        table(
          '选出被动的形式。',
          [
            '主动 | 被动',
            'They clean the rooms. | {The rooms are cleaned./The rooms clean./The rooms are clean by them.}',
            'Someone ate the cake. | {The cake was eaten./The cake was ate./The cake is eat.}',
          ],
          '被动句里，原来的“什么”变成主语，后面用 be 加过去分词。',
        ),
        build(
          'our school {was opened/opened/was open} by a famous scientist',
          '我们学校是由一位著名科学家揭幕的。',
          '什么 + was + 过去分词 + by + 谁',
          '学校是被揭幕的，用 was opened。',
        ),
      ],
    },
    {
      rule: '要说出做事的人，用 by；人不重要就不说。',
      wrong: 'The picture was painted from my sister.',
      correct: 'The picture was painted by my sister.',
      examples: ['written by a child', 'chased by a goose'],
      questions: [
        fill(
          'The sheep are looked after {by/from/of} two clever dogs.',
          '照顾羊的是两条狗，做事的一方用 by 引出。',
        ),
        correct(
          'I was woken up {from>by/of/to} a tiny mosquito, and then I lay awake for hours.',
          '“被蚊子吵醒”，做这件事的蚊子用 by 引出。',
        ),
        choose(
          '你要介绍：这本书是我奶奶写的。哪一句对？',
          [
            'This book was written by my grandma.',
            'This book wrote by my grandma.',
            'This book was wrote from my grandma.',
            'This book is written from my grandma.',
          ],
          '书是被写的，用 was written，写书的人用 by 引出。',
        ),
        order(
          'the baby panda was named {by/from/with} thousands of children',
          '这只熊猫宝宝的名字是成千上万的孩子起的。',
          '谁 + was + 过去分词 + by + 谁',
          '起名字的人放在 by 后面。',
        ),
      ],
    },
    {
      rule: '否定句把 not 放在 be 后面，问句把 be 放到主语前面，不用 do。',
      wrong: 'Did your phone repaired?',
      correct: 'Was your phone repaired?',
      examples: ["It isn't sold here.", 'Were you invited?'],
      questions: [
        judge(
          '{Are/Do/Does} these toys made of wood?',
          '玩具是被做出来的，用 be 提问；toys 是复数，用 Are。',
        ),
        fill(
          "The lights {weren't/didn't/wasn't} switched off, so they burned all weekend.",
          "灯是被关的，否定用 be 加 not；lights 是复数，所以是 weren't。",
        ),
        compare(
          '{Did/Do} the chef taste the soup yesterday?',
          '厨师自己尝汤，是主动的，用 Did 提问。',
          '{Was} the soup tasted yesterday?',
          '汤是被尝的，后面有过去分词 tasted，用 Was 提问。',
        ),
        build(
          'where {were/did/was} these photos taken',
          '这些照片是在哪里拍的？',
          '疑问词 + were + 什么 + 过去分词',
          '照片是被拍的，photos 是复数，用 were 提问。',
        ),
      ],
    },
    {
      rule: 'happen、appear、arrive、disappear 这类动词没有被动。',
      wrong: 'The accident was happened at noon.',
      correct: 'The accident happened at noon.',
      examples: ['What happened?', 'The cat disappeared.'],
      questions: [
        choose(
          '同学眼睛红红的。你关心地问：',
          ['What happened?', 'What was happened?', 'What did happened?', 'What is happen?'],
          '“发生”是事情自己发生，happen 没有被动形式。',
        ),
        table(
          '哪些动词能用被动？',
          [
            '意思 | 英语',
            '包裹到了 | {the parcel arrived/the parcel was arrived}',
            '包裹打开了 | {the parcel was opened/the parcel was open by us}',
            '月亮出现了 | {the moon appeared/the moon was appeared}',
          ],
          'arrive 和 appear 没有被动；包裹是被人打开的，用 was opened。',
        ),
        order(
          'a rainbow {appeared/was appeared/appear} above the lake',
          '湖面上出现了一道彩虹。',
          '什么 + 出现了 + 在哪里',
          '彩虹自己出现，appear 没有被动形式。',
          'above the lake appeared a rainbow',
          'above the lake a rainbow appeared',
        ),
      ],
    },
  ],
  practice: [
    fill(
      'English is {spoken/spoke/speaking} in many countries.',
      'is 后面用过去分词，speak 的过去分词是 spoken。',
    ),
    fill(
      'All the biscuits {were eaten/ate/were eat} before I got home.',
      '饼干是被吃掉的，用 were 加过去分词。',
    ),
    fill(
      'Something strange {happened/was happened/is happened} at the bus stop yesterday.',
      'happen 没有被动，事情是自己发生的。',
    ),
    fill(
      'Honey {is made/makes/is making} by bees, not by butterflies!',
      '蜂蜜是被蜜蜂做出来的，用 is made。',
    ),
    choose(
      '— Who took this lovely photo?\n— ___',
      [
        'It was taken by my dad.',
        'It took by my dad.',
        'It was took by my dad.',
        'It was taken from my dad.',
      ],
      '照片是被拍的，用 was taken，拍的人用 by 引出。',
    ),
    choose(
      '商店门口的牌子要写：本店不卖塑料袋。哪一句对？',
      [
        'Plastic bags are not sold here.',
        'Plastic bags do not sold here.',
        'Plastic bags not sell here.',
        'Plastic bags are not selling by here.',
      ],
      '袋子是被卖的，用 are not 加过去分词 sold。',
    ),
    choose(
      '— Why are you all wet?\n— ___',
      [
        'I was caught in the rain.',
        'I caught in the rain.',
        'I was catch in the rain.',
        'I am catching by the rain.',
      ],
      '“被雨淋到”是 be caught in the rain，要有 was 和过去分词。',
    ),
    choose(
      '哪一句说的是小猫被救了？',
      [
        'The kitten was saved by a firefighter.',
        'The kitten saved a firefighter.',
        'A firefighter was saved by the kitten.',
        'The kitten watched a firefighter.',
      ],
      '小猫是被救的一方，所以做主语，后面用 was saved。',
    ),
  ],
};
