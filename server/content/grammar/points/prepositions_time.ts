/*
 * Teaches Chinese speakers to pick at, on, in or nothing at all before a time expression. Those
 * four outcomes give the lesson its shape: the pattern text lists them, each of the four rules
 * drills one of them, and the practice list mixes them so that the heading no longer gives the
 * answer away. Questions are written as marked-up strings and handed to the imported builders
 * while the object literal is evaluated, so importers receive the builders' results. The practice
 * also reaches slightly past the rules, with a century and with "during the night".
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
 * When a time phrase fits several rules, the more specific sign wins. A word such as last or every
 * removes the preposition, so "last Sunday" takes none although Sunday alone takes on. A named day
 * then outranks the part of the day: "the morning" takes in, but "Monday morning" takes on. Clock
 * times, noon, midnight and night take at, while months, seasons and years take in. The museum
 * sentence tests this: "the first day of the month" ends in a month word but names a day, so the
 * answer stays on.
 */
export const prepositions_time: PointContent = {
  definition:
    '说时间时，中文常常什么都不加，英语要选 at、on 或 in。时间越短越具体用 at，一天用 on，更长的时间用 in。',
  structure: `at + 几点、某一刻：at six o'clock
on + 某一天：on Monday
in + 月、季节、年、上午：in May
next / last / this / every 前面什么都不加`,
  usages: [
    [
      'at：一个时间点',
      '几点几分、noon、midnight、night 前面用 at。',
      'The shop closes at nine.',
      '商店九点关门。',
    ],
    [
      'on：某一天',
      '星期几、几月几日、某一天的上午都用 on。',
      'Her birthday is on 3 June.',
      '她的生日是六月三日。',
    ],
    [
      'in：一段时间',
      '月份、季节、年份，以及上午、下午、晚上用 in。',
      "It's lovely here in spring.",
      '这里春天很美。',
    ],
    [
      'in：多久以后',
      '从现在算起，过多久会发生。',
      'Dinner will be ready in ten minutes.',
      '再过十分钟晚饭就好了。',
    ],
  ],
  examples: [
    ['The match starts *at half past two*.', '比赛两点半开始。'],
    ['We have art *on Wednesday afternoon*.', '我们星期三下午有美术课。'],
    ['My grandmother was born *in 1950*.', '我奶奶生于 1950 年。'],
  ],
  tips: [
    '想象三个圈：in 最大，on 是中间的一天，at 是正中心的一个点。',
    '早上、下午、晚上用 in，只有夜里 at night 不一样。',
    '看到 next、last、this、every，就把介词收起来。',
  ],
  rules: [
    {
      rule: '几点几分和 noon、midnight、night 前面用 at。',
      wrong: "I get up in six o'clock.",
      correct: "I get up at six o'clock.",
      examples: ['at noon', 'at 7:15'],
      questions: [
        judge(
          'Owls hunt {in night>at night/on night/at the night} and sleep all day.',
          'night 前面用 at，是固定说法。',
        ),
        fill(
          'The fireworks begin {at/in/on} midnight, so drink some tea!',
          'midnight 是一个时间点，用 at。',
        ),
        compare(
          'Our plane lands {at/to} 5:40.',
          '几点几分是时间点，用 at。',
          'I always read {in} the evening.',
          '在晚上这一段时间里，用 in the evening。',
        ),
        order(
          "does the bakery open {at/in/on} seven o'clock",
          '面包店七点开门吗？',
          'does + 什么 + 开门 + at + 几点',
          '几点钟前面用 at。',
        ),
      ],
    },
    {
      rule: '某一天和某一天的上午、下午、晚上，前面用 on。',
      wrong: 'See you in Friday morning.',
      correct: 'See you on Friday morning.',
      examples: ['on Sunday', 'on 1 May'],
      questions: [
        correct(
          'Please come to our school play {in>on/at/to} 12 October.',
          '具体的一天前面用 on。',
        ),
        choose(
          '朋友问你们什么时候练球，是星期六早上。',
          [
            'On Saturday morning.',
            'In Saturday morning.',
            'At Saturday morning.',
            'In the Saturday morning.',
          ],
          'morning 前面有星期六，说的是某一天的早上，用 on。',
        ),
        compare(
          "What do you eat {on/at} New Year's Day?",
          "New Year's Day 是一天，用 on。",
          "We don't go to school {in} August.",
          '月份是一段时间，用 in。',
        ),
        table(
          '选出正确的介词。',
          [
            '时间 | 介词',
            '... a rainy day | {on/in/at}',
            '... the morning | {in/on/at}',
            '... Monday morning | {on/in/at}',
          ],
          '一天用 on；单说早上用 in；前面加了星期几，又变回 on。',
        ),
        build(
          'the museum is free {on/in/at} the first day of the month',
          '博物馆每月第一天免费。',
          '什么 + be + 免费 + on + 哪一天',
          '说的是某一天，用 on，后面有 month 也不变。',
          'on the first day of the month the museum is free',
        ),
      ],
    },
    {
      rule: '月份、季节、年份前面用 in；“多久以后”也用 in。',
      wrong: 'It snows here on January.',
      correct: 'It snows here in January.',
      examples: ['in 2008', 'in two days'],
      questions: [
        judge('Swallows fly south {in/on/at} autumn.', '季节是一段比较长的时间，用 in。'),
        fill(
          "Wait for me! I'll be ready {in/after/at} five minutes.",
          '从现在算起过多久，用 in，不用 after。',
        ),
        table(
          '这些时间前面用什么？',
          [
            '时间 | 介词',
            '... 1999 | {in/on/at}',
            '... 1 April | {on/in/at}',
            '... noon | {at/in/on}',
            '... winter | {in/on/at}',
          ],
          '年份和季节用 in，具体的一天用 on，时间点用 at。',
        ),
        build(
          'the first modern Olympics took place {in/on/at} 1896',
          '第一届现代奥运会于 1896 年举行。',
          '什么 + 举行 + in + 年份',
          '年份前面用 in。',
          'in 1896 the first modern Olympics took place',
        ),
      ],
    },
    {
      rule: 'next、last、this、every 和 tomorrow、yesterday 前面不加介词。',
      wrong: 'I met her on last Sunday.',
      correct: 'I met her last Sunday.',
      examples: ['next year', 'every day'],
      questions: [
        correct(
          "We're going camping {on next weekend>next weekend/in next weekend/at next weekend}.",
          'next 前面不加介词。',
        ),
        choose(
          '你想说“我上个月学会了游泳”，哪一句对？',
          [
            'I learned to swim last month.',
            'I learned to swim in last month.',
            'I learned to swim on last month.',
            'I learned to swim at last month.',
          ],
          'last 前面不加介词。',
        ),
        order(
          'my uncle plays chess in the park {every Sunday/on every Sunday/in every Sunday}',
          '我叔叔每个星期天在公园下棋。',
          '谁 + 做什么 + 在哪里 + 什么时候',
          'every 前面不加介词。',
          'every Sunday my uncle plays chess in the park',
        ),
      ],
    },
  ],
  practice: [
    fill(
      'Leonardo painted this picture {in/on/at} the sixteenth century.',
      '世纪是很长的一段时间，用 in。',
    ),
    fill("Let's meet {at/on/in} lunchtime by the fountain.", 'lunchtime 当作时间点，用 at。'),
    fill(
      'It was so hot {on/in/at} Tuesday afternoon that the chocolate melted.',
      '某一天的下午用 on。',
    ),
    fill(
      'The baby woke up three times {during/at/by} the night.',
      '“在夜里这段时间当中”用 during the night；只有不带 the 时才说 at night。',
    ),
    fill(
      'My mum drinks coffee {in/on/at} the morning and tea after lunch.',
      '单说在早上，用 in the morning。',
    ),
    choose(
      '— When did you lose your tooth?\n— ___',
      [
        'Yesterday evening.',
        'In yesterday evening.',
        'On yesterday evening.',
        'At yesterday evening.',
      ],
      'yesterday 前面不加介词。',
    ),
    choose(
      '哪一个时间前面用 on？',
      ['my tenth birthday', 'half past ten', 'October', 'the afternoon'],
      '生日是一天，用 on；时间点用 at，月份和下午用 in。',
    ),
    choose(
      '火车再过一个小时就开。你怎么告诉朋友？',
      [
        'It leaves in an hour.',
        'It leaves after an hour.',
        'It leaves at an hour.',
        'It leaves on an hour.',
      ],
      '从现在算起一小时以后，用 in an hour。',
    ),
  ],
};
