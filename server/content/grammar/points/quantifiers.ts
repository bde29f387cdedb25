/*
 * Lesson data on quantity words, built around two decisions: whether the noun can be counted, and
 * whether the sentence is a statement, a negative, a question or an offer. The first rule drills
 * the noun test alone, the second adds sentence type, the third adds the shift in meaning between
 * "few" and "a few", and the fourth covers where "every", "each", "enough" and "all" stand. The
 * practice list then draws on these decisions without naming the rule. The helpers turn the
 * strings into question entries at load time, and the result is a single exported constant with no
 * functions or state of its own.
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
 * Several quantity words can fit one noun, so the surrounding words must leave a single answer. In
 * {few/a few/little} students, "little" fails because students can be counted, but "a few" fails
 * only because the sentence ends with two out of sixty; without that ending two answers would
 * stand. The frogs item offers "a lot of", "much" and "a little" but not "many", which would also
 * be correct, and the rice item leaves out "any" for the same reason. Check a new distractor
 * against the whole sentence, not just the noun. In table rows the pipe divides the columns and
 * the first row holds the headings.
 */
export const quantifiers: PointContent = {
  definition:
    '说数量时要看名词能不能数：many、few 跟可以数的复数名词，much、little 跟不能数的名词。some 多用于肯定句，any 多用于否定句和问句。',
  structure: `many / few / a few + 复数名词
much / little / a little + 不可数名词
some / any / a lot of / enough + 两种都可以`,
  usages: [
    [
      '很多',
      'many 和 much 常用在否定句和问句里；a lot of 到处都能用。',
      "We don't have much time.",
      '我们没有多少时间了。',
    ],
    [
      '一些',
      '肯定句用 some，否定句和一般问句用 any。',
      "There aren't any seats left.",
      '没有座位了。',
    ],
    [
      '有一点和几乎没有',
      '有 a 是“有一些”，没有 a 是“几乎没有”。',
      "I have a few coins. Let's buy a drink.",
      '我有几个硬币，我们买瓶喝的吧。',
    ],
    [
      '请客用 some',
      '请别人吃东西或者向人要东西时，问句也用 some。',
      'Would you like some soup?',
      '你要来点汤吗？',
    ],
  ],
  examples: [
    ['How *many* cousins do you have?', '你有多少个表兄弟姐妹？'],
    ["There's *too much* salt in this soup.", '这汤里盐太多了。'],
    ['*Few* people know this secret beach.', '很少有人知道这片秘密海滩。'],
  ],
  tips: [
    'many 和 few 是一家，只认能数的；much 和 little 是一家，只认不能数的。',
    'a few 想的是“还有几个，不错”，few 想的是“太少了”。',
    '拿不准就用 a lot of，两种名词都能跟。',
  ],
  rules: [
    {
      rule: 'many 后面跟复数名词，much 后面跟不可数名词。',
      wrong: 'How much friends do you have?',
      correct: 'How many friends do you have?',
      examples: ['many ideas', 'much rain'],
      questions: [
        judge(
          "There isn't {many>much/few/a few} water in the swimming pool today.",
          'water 不可数，用 much。',
        ),
        correct('Too {much>many/little/a lot} cooks spoil the soup.', 'cooks 是复数，用 many。'),
        compare(
          'How {much/far} homework do you get at weekends?',
          'homework 不可数，用 much。',
          'How {many} pages have you read?',
          'pages 是复数，用 many。',
        ),
        table(
          '和哪个词搭配？',
          [
            '名词 | 说“太多”',
            'noise | {too much/too many}',
            'mosquitoes | {too many/too much}',
            'sugar | {too much/too many}',
            'questions | {too many/too much}',
          ],
          'noise 和 sugar 不可数，用 too much；mosquitoes 和 questions 是复数，用 too many。',
        ),
        order(
          'my cousin spends too {much/many/few} money on shoes',
          '我表姐在鞋子上花太多钱。',
          '谁 + 花 + 太多 + 什么 + on + 什么',
          'money 不可数，“太多”是 too much。',
        ),
      ],
    },
    {
      rule: '肯定句多用 some，否定句和一般问句多用 any；请客和请求时问句也用 some。',
      wrong: "I don't have some money.",
      correct: "I don't have any money.",
      examples: ['some milk', 'not any milk'],
      questions: [
        judge(
          "The fridge is empty. We don't have {any/some/no} eggs.",
          "否定句里用 any；don't 后面也不能再用 no。",
        ),
        choose(
          '客人口渴了，你端来柠檬水。你问：',
          [
            'Can I offer you some lemonade?',
            'Can I offer you many lemonade?',
            'Can I offer you a few lemonade?',
            'Can I offer you few lemonade?',
          ],
          '请客时用 some；lemonade 不可数，不能用 many 和 few。',
        ),
        compare(
          'Look, I found {some/much} old photos in the attic!',
          '肯定句里说“一些”用 some；photos 是复数，不能用 much。',
          "There weren't {any} photos of you.",
          '否定句里用 any。',
        ),
        order(
          "there isn't {any/some/no} cheese in this cheese sandwich",
          '这个奶酪三明治里一点奶酪也没有。',
          "there isn't + any + 什么 + 在哪里",
          "isn't 是否定，后面用 any。",
          "in this cheese sandwich there isn't any cheese",
        ),
        build(
          'did you see {any/much/a little} dolphins on your trip',
          '旅途中你看到海豚了吗？',
          'did + 谁 + 看见 + 什么 + 在什么时候',
          '问句里用 any。',
          'on your trip did you see any dolphins',
        ),
      ],
    },
    {
      rule: 'a few、a little 是“有一些”；few、little 是“几乎没有”。',
      wrong: "I have few friends, so I'm never lonely.",
      correct: "I have a few friends, so I'm never lonely.",
      examples: ['a little help', 'few chances'],
      questions: [
        fill(
          'The exam was so hard that {few/a few/little} students passed, only two out of sixty.',
          '六十个人只有两个通过，是“几乎没有”；students 可以数，用 few。',
        ),
        fill(
          "We still have {a little/little/a few} time, so let's have some ice cream.",
          '还有一点时间，可以吃冰淇淋；time 不可数，用 a little。',
        ),
        table(
          '选出合适的词。',
          [
            '意思 | 说法',
            '还有几个苹果，够吃了 | {a few apples/few apples/a little apples}',
            '几乎没有希望了 | {little hope/a little hope/few hope}',
            '一点点盐就行 | {a little salt/a few salt/little salt}',
          ],
          '有 a 表示有一些，没有 a 表示几乎没有；可数用 few，不可数用 little。',
        ),
        choose(
          '哪一句的意思是“图书馆里几乎没人”？',
          [
            'There are few people in the library.',
            'There are a few people in the library.',
            'There are many people in the library.',
            'There are enough people in the library.',
          ],
          'few 前面没有 a，意思是“几乎没有”。',
        ),
      ],
    },
    {
      rule: 'every 和 each 后面跟单数；enough 放在名词前面；all 后面跟复数或不可数名词。',
      wrong: 'Every students have a locker.',
      correct: 'Every student has a locker.',
      examples: ['each day', 'enough chairs'],
      questions: [
        correct(
          'Every {rooms have>room has/rooms has/room have} a view of the sea.',
          'every 后面跟单数名词，动词也用单数。',
        ),
        build(
          "we don't have {enough/much/a little} plates for {all/every} the guests",
          '我们的盘子不够所有客人用。',
          "谁 + don't have + 足够的 + 什么 + 给谁",
          'enough 放在名词前面；the guests 是复数，用 all。',
        ),
      ],
    },
  ],
  practice: [
    fill('How {much/many/few} does this watermelon weigh?', '问重量、价钱这样的量，用 how much。'),
    fill(
      'Only {a few/a little/much} leaves are left on the tree.',
      'only 后面说“只剩几片”，leaves 可以数，用 a few。',
    ),
    fill(
      'Would you like {some/many/a few} more rice?',
      '请客用 some；rice 不可数，不能用 many 和 a few。',
    ),
    fill(
      'There are {a lot of/much/a little} frogs in our pond.',
      'frogs 是复数，a lot of 可以跟可数名词。',
    ),
    fill(
      'I have {no/any/none} idea where my glasses are.',
      '动词没有 not，用 no 表示“没有”；none 后面不能直接跟名词。',
    ),
    choose(
      '— Is there any juice left?\n— ___ You can have a small glass.',
      ['Yes, a little.', 'Yes, a few.', 'No, few.', 'Yes, many.'],
      '还有一小杯；juice 不可数，用 a little。',
    ),
    choose(
      '你的箱子装不下了，因为衣服太多。你说：',
      [
        "I've packed too many clothes.",
        "I've packed too much clothes.",
        "I've packed too few clothes.",
        "I've packed enough of clothes.",
      ],
      'clothes 是复数，“太多”是 too many。',
    ),
    choose(
      '老师给每个孩子一块糖。哪一句对？',
      [
        'Each child got a sweet.',
        'Each children got a sweet.',
        'Every children got a sweet.',
        'All child got a sweet.',
      ],
      'each 后面跟单数名词。',
    ),
  ],
};
