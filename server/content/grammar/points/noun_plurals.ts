/*
 * Teaches how English nouns show more than one, a change that the Chinese noun in the learner's
 * own language does not make. The helpers imported here are called while the constant is being
 * built, so the finished content exists as soon as the module has loaded, and no later call is
 * needed. The rules go from plain -s to spelling changes, then irregular words, then things such
 * as scissors that take a plural verb. Sixteen questions sit under those rules, and eight practice
 * items follow that draw on them without saying which rule applies.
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
 * The wrong forms are mostly a rule applied to the wrong word, so a new item needs a right form
 * first and near misses after it. For monkey the list is {monkeys/monkies/monkeyes}: a vowel
 * stands before the y, so only -s is added, while party in the row above becomes parties. Do not
 * assume that the answer is a plural: "one {pencil/pencils/penciles}" wants the singular, and
 * sheep keeps its form. In toothbrush only the end changes, so "teethbrushes" is a wrong option.
 * The structure text is a template literal, so its line breaks belong to the string, and indenting
 * its later lines would add spaces to it.
 */
export const noun_plurals: PointContent = {
  definition: '英语的名词要说清楚是一个还是不止一个。不止一个时，名词要变成复数，多数在词尾加 -s。',
  structure: `一般加 -s：book → books
以 s、x、ch、sh 结尾加 -es：box → boxes
辅音字母 + y 结尾，y 变 -ies：baby → babies
少数词有自己的变法：child → children`,
  usages: [
    [
      '数词后面',
      'two、three、many 等词后面用复数。中文的“三本书”没有变化，英语有。',
      'I borrowed three books from the library.',
      '我从图书馆借了三本书。',
    ],
    [
      '泛指一类',
      '说所有的狗、所有的苹果时用复数，不加 the。',
      'Elephants never forget.',
      '大象从不忘事。',
    ],
    [
      '不规则的复数',
      '这些词很常用，要一个一个记。',
      'The children brushed their teeth.',
      '孩子们刷了牙。',
    ],
    [
      '成双成对的东西',
      '裤子、剪刀、眼镜总是复数。',
      'These jeans are too tight.',
      '这条牛仔裤太紧了。',
    ],
  ],
  examples: [
    ['We picked two *boxes* of strawberries.', '我们摘了两盒草莓。'],
    ['The *mice* ate all the cheese.', '老鼠把奶酪全吃光了。'],
    ['Ten *people* are waiting at the bus stop.', '有十个人在公交站等车。'],
  ],
  tips: [
    '看到大于一的数，就低头看看名词有没有 -s。',
    'oo 变 ee：foot → feet，tooth → teeth，goose → geese。',
    'fish 和 sheep 很懒，一只和一百只写法一样。',
  ],
  rules: [
    {
      rule: '不止一个的时候，名词要用复数，一般加 -s。',
      wrong: 'I have two brother.',
      correct: 'I have two brothers.',
      examples: ['five minutes', 'many friends'],
      questions: [
        judge(
          'There are seven {day>days/daies} in a week.',
          'seven 大于一，所以 day 要变成复数 days。',
        ),
        fill('I need four {eggs/egg/egges} for this cake.', 'four 后面用复数，egg 直接加 -s。'),
        choose(
          '哪一句是对的？',
          [
            'Both of my parents are doctors.',
            'Both of my parents are doctor.',
            'Both of my parent are doctors.',
            'Both of my parent are doctor.',
          ],
          '父母是两个人，职业也要用复数 doctors。',
        ),
        order(
          'my sister has about forty {dolls/doll/dolles}',
          '我妹妹有大约四十个洋娃娃。',
          '谁 + 有 + 多少 + 什么',
          'forty 后面的名词用复数，doll 加 -s。',
        ),
      ],
    },
    {
      rule: '以 s、x、ch、sh 结尾加 -es；辅音字母加 y 结尾，y 变 -ies；很多以 f、fe 结尾的词变 -ves。',
      wrong: 'She has two babys.',
      correct: 'She has two babies.',
      examples: ['buses', 'cities', 'leaves'],
      questions: [
        table(
          '写出复数。',
          [
            '一个 | 几个',
            'sandwich | {sandwiches/sandwichs/sandwichies}',
            'party | {parties/partys/partyes}',
            'monkey | {monkeys/monkies/monkeyes}',
            'knife | {knives/knifes/knifees}',
          ],
          'ch 后面加 -es；辅音字母加 y 变 -ies，元音字母加 y 只加 -s；knife 变成 knives。',
        ),
        correct(
          'Please wash these dirty {dishs>dishes/dish/dishies} before Dad comes home.',
          'dish 以 sh 结尾，复数加 -es。',
        ),
        compare(
          'In autumn the {leaves/leafs} fall off the trees.',
          'leaf 的 f 变成 v，再加 -es，所以是 leaves。',
          'Big {cities} need good buses.',
          'city 是辅音字母加 y，y 变成 i，再加 -es，所以是 cities。',
        ),
        build(
          'we met two {ladies/ladys/lady} with tiny dogs',
          '我们遇到了两位带着小狗的女士。',
          '谁 + 遇到 + 多少 + 什么人',
          'lady 是辅音字母加 y，复数是 ladies。',
        ),
      ],
    },
    {
      rule: '有些常用词不加 -s：man → men，child → children，foot → feet，person → people。',
      wrong: 'The childs are playing.',
      correct: 'The children are playing.',
      examples: ['two women', 'three mice'],
      questions: [
        table(
          '这些词怎么变成复数？',
          [
            '一个 | 几个',
            'tooth | {teeth/tooths/teeths}',
            'woman | {women/womans/womens}',
            'sheep | {sheep/sheeps/sheepes}',
          ],
          'oo 变成 ee，a 变成 e；sheep 的单数和复数一样。',
        ),
        judge('My {feet/foots/feets} hurt after the long walk.', 'foot 的复数是 feet，不加 -s。'),
        correct(
          'Two {mouses>mice/mouse/mices} live behind our fridge.',
          '住在冰箱后面的是老鼠，mouse 的复数是 mice。',
        ),
        fill(
          'How many {people/peoples/persones} fit into this lift?',
          'person 的复数通常用 people，它本身就是复数，不再加 -s。',
        ),
        build(
          'the {children/childs/childrens} built a huge snowman',
          '孩子们堆了一个巨大的雪人。',
          '谁 + 堆了 + 什么',
          'child 的复数是 children，后面不再加 -s。',
        ),
      ],
    },
    {
      rule: '裤子、剪刀、眼镜这类东西总是复数，要和 are、these 搭配。',
      wrong: 'My trouser is wet.',
      correct: 'My trousers are wet.',
      examples: ['these scissors', 'a pair of jeans'],
      questions: [
        choose(
          '你找不到眼镜了，该怎么问？',
          [
            'Where are my glasses?',
            'Where is my glasses?',
            'Where is my glass?',
            'Where are my glass?',
          ],
          '眼镜有两片镜片，总是用复数 glasses，所以用 are。',
        ),
        compare(
          'Be careful! Those {scissors/scissor} are sharp.',
          '剪刀有两片刀刃，总是用复数 scissors。',
          "He can't close the zip of his {trousers}.",
          '裤子有两条裤腿，总是用复数 trousers。',
        ),
        order(
          'these {pyjamas/pyjama/pyjames} are too short for me',
          '这套睡衣我穿太短了。',
          '什么 + be + 怎么样 + 对谁',
          '睡衣由上衣和裤子组成，总是用复数 pyjamas，和 these、are 搭配。',
        ),
      ],
    },
  ],
  practice: [
    fill('Our hotel room has two {beds/bed/bedes}.', 'two 后面用复数，bed 加 -s。'),
    fill('The farmer keeps ducks and {geese/gooses/geeses}.', 'goose 的复数是 geese，oo 变成 ee。'),
    fill(
      'Peel three {potatoes/potatos/potato} and cut them into pieces.',
      'potato 的复数加 -es；tomato 也是这样。',
    ),
    fill('Each student gets one {pencil/pencils/penciles}.', 'one 表示一个，名词用单数。'),
    fill('Cats are said to have nine {lives/lifes/life}.', 'life 的 f 变成 v，复数是 lives。'),
    choose(
      '超市里写着 3 for 2。你要买三把牙刷，怎么说？',
      [
        'Three toothbrushes, please.',
        'Three toothbrush, please.',
        'Three teethbrushes, please.',
        'Three toothbrushs, please.',
      ],
      'toothbrush 以 sh 结尾，复数在词尾加 -es，中间的 tooth 不变。',
    ),
    choose(
      '哪个词的单数和复数写法一样？',
      ['deer', 'bear', 'tiger', 'horse'],
      '一头鹿是 a deer，两头鹿是 two deer；其他三个词都要加 -s。',
    ),
    choose(
      '— What are you afraid of?\n— ___',
      ['Spiders!', 'Spider!', 'A spiders!', 'Spideres!'],
      '说害怕一类东西时，用复数，前面不加冠词。',
    ),
  ],
};
