/*
 * Drills the choice between two degrees of an adjective: the comparative with than for two things,
 * and the superlative with the for one picked out of three or more. The rules go from regular
 * endings against more and most, to irregular words, to ways of saying how big a gap is, and last
 * to the article and the in or of that names the range. Each rule sets a typical wrong sentence
 * beside its mended form before the helper calls add exercises. The practice list returns to these
 * points and adds one question on as … as, whose explanation gives that pattern itself.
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
 * Where the article is part of what is tested, it sits inside the braces: {the deepest/deepest/the
 * deeper} lets one option fail for lack of the and another for the wrong degree. Where only the
 * form is tested, as in the {shortest/shorter/short}, the article stays outside. A sentence may
 * hold two blanks: your room is {much/very/too} {tidier/tidy} than mine gives 3 × 2 = 6
 * combinations with one right. Numbers in prompts must fit the answers: three sisters plus the
 * speaker make four, hence the youngest of the four. Table rows keep the header's cell count,
 * split by pipes.
 */
export const comparative_superlative: PointContent = {
  definition:
    '比较两个用比较级（更……），三个或更多里挑出第一名用最高级（最……）。短的形容词加 -er / -est，长的形容词前面加 more / most。',
  structure: `A + be + 比较级 + than + B
the + 最高级 + 名词 + in / of……`,
  usages: [
    [
      '两个相比',
      '比较级后面用 than，相当于中文的“比”。',
      'The train is cheaper than the plane.',
      '火车比飞机便宜。',
    ],
    [
      '挑出第一名',
      '最高级前面要有 the。',
      'This is the oldest tree in the park.',
      '这是公园里最老的树。',
    ],
    [
      '说差多少',
      '差得多用 much 或 a lot，差一点用 a bit。',
      'My new school is much bigger.',
      '我的新学校大多了。',
    ],
    [
      '越来越……',
      '把比较级说两遍，中间用 and。',
      'The days are getting longer and longer.',
      '白天越来越长了。',
    ],
  ],
  examples: [
    ['A snail is *slower than* a turtle.', '蜗牛比乌龟还慢。'],
    ["What's *the funniest* joke you know?", '你知道的最好笑的笑话是什么？'],
    ['Maths is *more difficult than* art for me.', '对我来说数学比美术难。'],
  ],
  tips: [
    'more 和 -er 只请一位：bigger 或 more expensive，没有 more bigger。',
    'good 和 bad 很特别：good–better–best，bad–worse–worst。',
    '“比我高很多”先说多少：much taller than me。',
  ],
  rules: [
    {
      rule: '短的形容词加 -er、-est，长的形容词前面加 more、most，两种方法不能一起用。',
      wrong: 'My bag is more heavier.',
      correct: 'My bag is heavier.',
      examples: ['hotter', 'more useful'],
      questions: [
        judge(
          'Your drums are {more louder>louder/loudest/the louder} than a plane!',
          'loud 很短，加 -er 就够了，前面不再用 more。',
        ),
        table(
          '填上比较级和最高级。',
          [
            '原级 | 比较级 | 最高级',
            'big | {bigger/biger/more big} | {the biggest/the bigest/the most big}',
            'easy | {easier/easyer/more easier} | {the easiest/the easyest/the most easy}',
            'famous | {more famous/famouser/more famouser} | {the most famous/the famousest/most famouser}',
          ],
          'big 双写 g；easy 变 y 为 i；famous 不加词尾，前面用 more 和 most。',
        ),
        correct(
          'Silk is {expensiver>more expensive/more expensiver/most expensive} than cotton.',
          'expensive 很长，比较级在前面加 more。',
        ),
        build(
          'tigers are {heavier/more heavy/heavyer} than lions',
          '老虎比狮子重。',
          '什么 + be + 比较级 + than + 什么',
          'heavy 以 y 结尾，变 y 为 i 再加 -er。',
        ),
      ],
    },
    {
      rule: 'good、bad、far 有自己的变法：better / best，worse / worst，further / furthest。',
      wrong: 'This song is gooder.',
      correct: 'This song is better.',
      examples: ['the best idea', 'much worse'],
      questions: [
        correct(
          "My handwriting is {badder>worse/worst/more bad} than a doctor's.",
          'bad 的比较级是 worse。',
        ),
        fill(
          "She's the {best/goodest/better} goalkeeper in the whole school.",
          'the 后面、全校范围里用最高级，good 的最高级是 best。',
        ),
        compare(
          'Do you feel {better/best} today than yesterday?',
          '和昨天相比是两个比较，用 better。',
          'That was the {worst} pizza of my life. It tasted like soap!',
          '一辈子里最糟的，用最高级 worst。',
        ),
        table(
          '不规则的比较级和最高级是哪个？',
          [
            '原级 | 比较级 | 最高级',
            'good | {better/gooder/best} | {the best/the goodest/the better}',
            'bad | {worse/badder/worst} | {the worst/the baddest/the worse}',
          ],
          '这两个词最常用，也最不听话，要直接记住。',
        ),
      ],
    },
    {
      rule: '“比”用 than；强调差得多用 much 或 a lot，不用 very。',
      wrong: 'I am very taller than you.',
      correct: 'I am much taller than you.',
      examples: ['a bit older', 'much colder'],
      questions: [
        judge(
          'Planes are {much faster than/very faster than/much faster as} trains.',
          '“快得多”用 much faster，“比”用 than。',
        ),
        choose(
          '你想说“今天比昨天冷多了”，哪一句对？',
          [
            'Today is much colder than yesterday.',
            'Today is very colder than yesterday.',
            'Today is much colder to yesterday.',
            'Today is much cold than yesterday.',
          ],
          '程度用 much 说明，cold 变成比较级 colder，后面用 than。',
        ),
        compare(
          'The green chair is {a bit/very} softer than this one.',
          '比较级前面表示“有一点”用 a bit，不用 very。',
          'This is {the} softest cushion in the shop.',
          '全店里最软的，最高级前面用 the。',
        ),
        order(
          'is a dolphin {cleverer/clever/cleverest} than a dog',
          '海豚比狗聪明吗？',
          'be + 什么 + 比较级 + than + 什么',
          '两种动物相比，用比较级加 than。',
        ),
        build(
          'your room is {much/very/too} {tidier/tidy} than mine',
          '你的房间比我的整洁多了。',
          '什么 + be + much + 比较级 + than + 谁的',
          '“多了”用 much 放在比较级前面，不能用 very 或 too。',
        ),
      ],
    },
    {
      rule: '最高级前面有 the；范围是地方用 in，是一群人或东西用 of。',
      wrong: 'He is tallest boy in our class.',
      correct: 'He is the tallest boy in our class.',
      examples: ['the longest river', 'the nicest of all'],
      questions: [
        fill(
          'What is {the deepest/deepest/the deeper} lake in the world?',
          '全世界范围里最深的，用 the 加最高级。',
        ),
        choose(
          '你有三个姐妹，你年龄最小。你怎么说？',
          [
            "I'm the youngest of the four.",
            "I'm the younger of the four.",
            "I'm youngest than the four.",
            "I'm the most young of the four.",
          ],
          '四个人里挑一个，用 the 加最高级；一群人前面用 of。',
        ),
        order(
          'February is the {shortest/shorter/short} month of the year',
          '二月是一年中最短的月份。',
          '什么 + be + the + 最高级 + 什么 + of……',
          '十二个月里最短的，用最高级 shortest，前面有 the。',
          'the shortest month of the year is February',
        ),
      ],
    },
  ],
  practice: [
    fill(
      "An elephant's brain is {bigger/biger/more big} than ours.",
      'big 是重读的短音节，双写 g 再加 -er。',
    ),
    fill(
      'This puzzle is {more difficult/difficulter/most difficult} than the last one.',
      'difficult 很长，比较级在前面加 more。',
    ),
    fill(
      'Who gets up {the earliest/the earlier/most early} in your family?',
      '全家人里最早的，用 the 加最高级。',
    ),
    fill(
      "It's getting {darker and darker/dark and dark/more and more darker}. Let's go home.",
      '“越来越黑”把比较级说两遍。',
    ),
    fill(
      'My little brother eats {more/much/most} than I do!',
      '和我相比是两个人比较，用 more；后面的 than 也是提示。',
    ),
    choose(
      '— Which is longer, the Nile or the Thames?\n— ___',
      [
        'The Nile is longer.',
        'The Nile is longest.',
        'The Nile is more long.',
        'The Nile is long than the Thames.',
      ],
      '只有两条河相比，用比较级；long 直接加 -er。',
    ),
    choose(
      '你吃过很多冰淇淋，这个排第一。你说：',
      [
        'This is the best ice cream ever!',
        'This is the better ice cream ever!',
        'This is the most good ice cream ever!',
        'This is best ice cream ever!',
      ],
      '所有冰淇淋里的第一名用最高级，good 变成 the best。',
    ),
    choose(
      '哪一句说两本书一样厚？',
      [
        'The red book is as thick as the blue one.',
        'The red book is thicker than the blue one.',
        "The red book isn't as thick as the blue one.",
        'The red book is the thickest of all.',
      ],
      '“和……一样”用 as 加原级加 as。',
    ),
  ],
};
