/*
 * Goes beyond more and most to equality with as … as, multiples such as twice, paired the … the
 * clauses, and comparing like with like through that of and those of. The second rule rests on the
 * first, because a multiple is put in front of the same as … as frame and leaves the plain
 * adjective unchanged. The third needs a comparative on both sides, and the last keeps the two
 * compared things of one kind, with by far plus a superlative as an added question. Each exercise
 * carries its own Chinese explanation, so a changed sentence needs its explanation changed too.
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
 * The noun beside a blank often decides the answer, so swapping it can flip the right option:
 * clocks takes many, homework takes twice as much, population and neck take that, legs takes
 * those. A judge sentence works both ways: {heavy/heavier/heaviest} has no >, so the sentence is
 * right with heavy, while {the more we got hungry>the hungrier we got/hungrier we got} starts from
 * a wrong one. A compare call takes two sentences, each followed by its reason; the first offers
 * two options, the second names one answer. Indenting later lines of the structure template would
 * put spaces into its text.
 */
export const comparison_structures: PointContent = {
  definition: '除了“更”和“最”，还可以说“一样……”“没有那么……”“是几倍”“越……越……”。',
  structure: `as + 原级 + as（和……一样）；not as + 原级 + as（不如）
twice / three times + as + 原级 + as（是……的几倍）
the + 比较级 ……，the + 比较级 ……（越……越……）`,
  usages: [
    [
      '一样或者不如',
      '用 as … as 和 not as … as。',
      "My bike isn't as fast as yours.",
      '我的自行车没有你的快。',
    ],
    [
      '说是几倍',
      '倍数放在 as … as 前面。',
      'This bag is twice as heavy as that one.',
      '这个包是那个包的两倍重。',
    ],
    [
      '越……越……',
      '两边都用 the 加比较级。',
      'The more you read, the more you know.',
      '读得越多，知道得越多。',
    ],
  ],
  examples: [
    ['She is *as brave as* a lion.', '她像狮子一样勇敢。'],
    ['*The hotter* it is, *the slower* I work.', '天越热，我干活越慢。'],
    ['This is *by far the best* soup in town.', '这是城里最好喝的汤，别的都比不上。'],
  ],
  tips: [
    'as 和 as 中间用原级：as tall as，不是 as taller as。',
    '“越……越……”里，两个 the 都不能少。',
  ],
  rules: [
    {
      rule: 'as 和 as 中间用形容词或副词的原级，也可以用 many / much 加名词。',
      wrong: 'He is as taller as me.',
      correct: 'He is as tall as me.',
      examples: ['as quickly as I can', 'as many as you like'],
      questions: [
        correct(
          'On her new bike, my grandma is as {faster>fast/fastest/more fast} as a bus.',
          'as 和 as 中间用原级 fast。',
        ),
        judge(
          'This parcel is not as {heavy/heavier/heaviest} as it looks.',
          'as 和 as 中间用原级 heavy。',
        ),
        fill(
          'My neighbour has as {many/much/more} clocks as a museum.',
          'clocks 可数，as 和 as 中间用 many。',
        ),
        order(
          "the film wasn't as {good/better/best} as the book",
          '电影没有书好看。',
          "什么 + wasn't + as + 原级 + as + 什么",
          'as 和 as 中间用原级 good。',
        ),
      ],
    },
    {
      rule: '说几倍，把 twice、three times 放在 as … as 前面。',
      wrong: 'My room is two times big than yours.',
      correct: 'My room is twice as big as yours.',
      examples: ['half as long as', 'three times as much as'],
      questions: [
        build(
          'this tree is three times {as tall as/tall as/as taller than} our house',
          '这棵树是我们家房子的三倍高。',
          '什么 + is + 几倍 + as + 原级 + as + 什么',
          '倍数后面用 as tall as，两个 as 都不能少。',
        ),
        table(
          '选出正确的说法。',
          [
            '中文 | 英语',
            '两倍大 | {twice as big as/twice big than/two times big as}',
            '一样重 | {as heavy as/as heavier as/same heavy as}',
            '没有那么贵 | {not as expensive as/not as expensive than/not expensive as}',
          ],
          '“一样、几倍、没有那么”都用 as + 原级 + as。',
        ),
        choose(
          '你的作业是弟弟的两倍。哪一句对？',
          [
            'I have twice as much homework as my brother.',
            'I have twice as many homework as my brother.',
            'I have twice much homework than my brother.',
            'I have as twice much homework as my brother.',
          ],
          'homework 不可数，用 twice as much … as。',
        ),
      ],
    },
    {
      rule: '“越……越……”两边都用 the 加比较级，放在最前面。',
      wrong: 'More you practise, more good you get.',
      correct: 'The more you practise, the better you get.',
      examples: ['the sooner, the better', 'the older, the wiser'],
      questions: [
        correct(
          'The more Dad explains the rules, {I understand less>the less I understand/less I understand/the less understand I}.',
          '“越……越……”两边都用 the 加比较级，后面先主语后动词。',
        ),
        judge(
          'The longer we waited for dinner, {the more we got hungry>the hungrier we got/hungrier we got}.',
          'hungry 的比较级是 hungrier，和 the 一起放在最前面。',
        ),
        compare(
          'The {more/much} you laugh, the better you feel.',
          '“越……越……”用 the 加比较级 more。',
          'Of all my friends, Leo laughs the {most}.',
          '在所有朋友里比，用最高级 most。',
        ),
        build(
          '{the earlier/earlier/the early} we leave, the less traffic there is',
          '我们出发得越早，车就越少。',
          'the + 比较级 + 谁 + 动词，the + 比较级 + 什么 + there is',
          '“越早”用 the 加比较级 earlier。',
        ),
        order(
          'the less I {sleep/slept/sleeping}, the more coffee I drink',
          '我睡得越少，喝的咖啡就越多。',
          'the + 比较级 + 谁 + 动词，the + 比较级 + 什么 + 谁 + 动词',
          '两边说的都是习惯，和 drink 一样用现在时 sleep。',
        ),
      ],
    },
    {
      rule: '比较要同类比：用 that of 代替单数名词，用 those of 代替复数名词。',
      wrong: 'The ears of a rabbit are longer than a cat.',
      correct: 'The ears of a rabbit are longer than those of a cat.',
      examples: ['than that of Japan', 'than those of my sister'],
      questions: [
        fill(
          'The population of China is larger than {that/those/it} of Canada.',
          '和加拿大的“人口”比，population 是单数，用 that。',
        ),
        compare(
          'The legs of a giraffe are longer than {those/them} of a horse.',
          '和马的“腿”比，legs 是复数，用 those。',
          'The neck of a giraffe is longer than {that} of a horse.',
          '和马的“脖子”比，neck 是单数，用 that。',
        ),
        table(
          '后面用哪个？',
          [
            '前面 | 后面',
            'The streets of Venice are narrower than | {those of Rome./that of Rome./Rome.}',
            'The weather in May is nicer than | {that in March./those in March./March weather it.}',
          ],
          '街道和街道比，复数用 those；天气和天气比，单数用 that。',
        ),
        choose(
          '在这家店所有的蛋糕里，这个好吃得多。你说：',
          [
            'This is by far the best cake in the shop.',
            'This is by far the better cake in the shop.',
            'This is by far the most good cake in the shop.',
            'This is very much best cake in the shop.',
          ],
          '在所有蛋糕里比，用最高级 the best；by far 加强语气。',
        ),
      ],
    },
  ],
  practice: [
    fill(
      'I ran as {fast/faster/fastest} as I could, but the goose was still behind me.',
      'as 和 as 中间用原级 fast。',
    ),
    fill(
      'The {darker/dark/darkest} it gets, the louder the frogs sing.',
      '“越……越……”用 the 加比较级 darker。',
    ),
    fill('A blue whale can be twice as long {as/than/like} a bus.', '几倍用 as + 原级 + as。'),
    fill(
      'These shoes cost three {times/time/twice} as much as my old ones.',
      '三倍是 three times，time 要加 -s。',
    ),
    choose(
      '— When do you need the money?\n— ___',
      [
        'The sooner, the better.',
        'The soon, the good.',
        'Sooner, better the.',
        'The soonest, the best of.',
      ],
      '“越快越好”两边都用 the 加比较级。',
    ),
    choose(
      '你没有姐姐那么会唱歌。哪一句对？',
      [
        "I don't sing as well as my sister.",
        "I don't sing as good as than my sister.",
        "I don't sing as better as my sister.",
        "I don't sing so well than my sister.",
      ],
      '“没有那么……”用 not as + 原级 + as；说唱得怎么样用 well。',
    ),
    choose(
      '哪一句的意思是“两个包一样重”？',
      [
        'My bag is as heavy as yours.',
        "My bag isn't as heavy as yours.",
        'My bag is twice as heavy as yours.',
        'My bag is heavier than yours.',
      ],
      'as heavy as 是“一样重”。',
    ),
    choose(
      '你想说：我越想这件事，越觉得好笑。',
      [
        'The more I think about it, the funnier it is.',
        'The more I think about it, the more it is funny than.',
        'More I think about it, funnier it is.',
        'I think about it more, it is the funniest.',
      ],
      '两边都用 the 加比较级，funny 的比较级是 funnier。',
    ),
  ],
};
