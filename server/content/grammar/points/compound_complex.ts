/*
 * Teaches how to join English clauses without the chains of commas that Chinese allows. The rules
 * first ask for a conjunction between two full sentences, then tie a because, although or when
 * clause to a main clause, then set however and therefore apart by their punctuation, and last
 * keep parts joined by and or or in one form. They depend on one another: a learner must tell a
 * full sentence from a clause before the marks around however make sense. The practice list brings
 * all four back, including the rule that although and but, or because and so, do not share a
 * sentence.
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
 * Punctuation is part of the answer here, so the braces reach over it: {closed, we>closed, so
 * we/closed we/closed, because we} changes the comma and the conjunction together. Commas are
 * therefore plain text inside a blank, and only slashes split options. Because we fails there by
 * meaning, since the zoo trip is the result of the closure. The dentist drill ends with two
 * further sentences. One moves the although clause to the end, where its comma goes. The other
 * uses but, a wrong option in the blank, because he is a dentist but he eats sweets all day is
 * correct in that order.
 */
export const compound_complex: PointContent = {
  definition:
    '并列句用 and、but、so 连接两个平等的句子；复合句用 because、although、when 等带一个从句。',
  structure: `并列句：句子，and / but / so / or + 句子
复合句：主句 + because / although / when / if + 从句
句子. However, / Therefore, + 句子.`,
  usages: [
    [
      '连接两个平等的句子',
      '逗号加 and、but、so、or。',
      'I called twice, but nobody answered.',
      '我打了两次电话，但是没人接。',
    ],
    [
      '一个为主，一个为辅',
      '从句说明原因、时间、条件。',
      'I stayed because the story was good.',
      '我留了下来，因为故事很好听。',
    ],
    [
      '用 however 转折',
      '前面用句号或分号，后面用逗号。',
      'It was late. However, nobody was tired.',
      '时间很晚了，可是没有人困。',
    ],
  ],
  examples: [
    ['The sun came out, *so* we had lunch outside.', '太阳出来了，所以我们在外面吃午饭。'],
    ['*When* the bell rang, everyone ran.', '铃一响，大家都跑了。'],
    ['He is rich. *However*, he lives in a tent.', '他很有钱，却住在帐篷里。'],
  ],
  tips: [
    '中文一个逗号接着一个逗号，英语不行：两个句子之间要有连接词或者句号。',
    '写完数一数动词：有几个“主语 + 动词”，就要有足够的连接词。',
  ],
  rules: [
    {
      rule: '两个完整的句子不能只用逗号连接，要加 and、but、so 等连接词。',
      wrong: 'It was raining, we stayed at home.',
      correct: 'It was raining, so we stayed at home.',
      examples: ['I ran, but I was late.', 'She sang, and we danced.'],
      questions: [
        correct(
          'The museum was {closed, we>closed, so we/closed we/closed, because we} went to the zoo.',
          '两个完整的句子要有连接词；去动物园是结果，用 so。',
        ),
        judge(
          'My torch was {dead, I>dead, so I/dead I} used the light of my phone.',
          '两个完整的句子不能只用逗号连接，结果用 so。',
        ),
        fill(
          'My sister keeps snakes, {but/however/despite} I prefer something with legs.',
          '两个句子意思相反，逗号后面用 but。',
        ),
        choose(
          '哪一句写对了？',
          [
            'I was hungry, so I made a sandwich.',
            'I was hungry, I made a sandwich.',
            'I was hungry, therefore I made, a sandwich.',
            'I was hungry I made a sandwich.',
          ],
          '两个完整的句子之间要有连接词 so。',
        ),
      ],
    },
    {
      rule: 'because、although、when 带的从句不能单独成句，要和主句连在一起；有 although 就没有 but。',
      wrong: 'I was late. Because the bus broke down.',
      correct: 'I was late because the bus broke down.',
      examples: ['When it rains, I read.', "I'll go if you go."],
      questions: [
        correct(
          'I love this {café. Because>café because/café, because of/café so that} the owner sings while he cooks.',
          'because 带的从句不能单独成句，要和主句连在一起。',
        ),
        judge(
          'Although the sign said "No dogs", {the goat walked in/but the goat walked in/and the goat walked in}.',
          '前面已经有 although，后面不再加 but 或 and。',
        ),
        table(
          '是不是完整的句子？',
          [
            '写法 | 完整吗',
            'Because the bus was late. | {不完整/完整}',
            'The bus was late again. | {完整/不完整}',
            'When the bus finally arrived. | {不完整/完整}',
          ],
          'because 和 when 带的从句要有主句，单独写就不完整。',
        ),
        order(
          'when the lights went out, the dog {started/starts/starting} to sing',
          '灯灭的时候，狗开始唱歌。',
          'when + 从句，谁 + started to + 动词原形',
          '两件事都在过去，主句用过去式 started。',
          'the dog started to sing when the lights went out',
        ),
        build(
          '{although/despite/but} he is a dentist, he eats sweets all day',
          '虽然他是牙医，却整天吃糖。',
          'although + 从句，主句',
          '“虽然”用 although，后面跟一整句话。',
          'he eats sweets all day although he is a dentist',
          'he is a dentist but he eats sweets all day',
        ),
      ],
    },
    {
      rule: 'however 和 therefore 不是连接词：前面用句号或分号，后面用逗号。',
      wrong: 'It was cold, however we swam.',
      correct: 'It was cold. However, we swam.',
      examples: ['It broke; therefore, I left.', 'However, it works.'],
      questions: [
        compare(
          'The room was tiny. {However/Because}, it had a lovely view.',
          '后面有逗号，意思转折，用 however。',
          'We liked the room. {Although} it was tiny, it had a lovely view.',
          '后面带一个从句，意思是“虽然”，用 although。',
        ),
        fill(
          'The bakery was closed. {Therefore/Because/Although}, we went home without a cake.',
          '后面有逗号，说的是结果，用 therefore。',
        ),
        choose(
          '你想写：我想游泳，可是海里都是水母。哪一句的标点对？',
          [
            'I wanted to swim. However, the sea was full of jellyfish.',
            'I wanted to swim, however, the sea was full of jellyfish.',
            'I wanted to swim however the sea, was full of jellyfish.',
            'I wanted to swim, however. The sea full of jellyfish.',
          ],
          'however 前面用句号或分号，后面用逗号。',
        ),
      ],
    },
    {
      rule: 'and、or 连接的几个部分，形式要一样。',
      wrong: 'She likes dancing, cooking and to read.',
      correct: 'She likes dancing, cooking and reading.',
      examples: ['kind, funny and brave', 'He came, saw and left.'],
      questions: [
        compare(
          'My aunt enjoys climbing, diving and {camping/camps}.',
          '前面是 climbing 和 diving，形式要一样，用 camping。',
          'My aunt can climb, dive and {camp} in the snow.',
          'can 后面都是动词原形，形式要一样，用 camp。',
        ),
        table(
          '选出形式一样的词。',
          [
            '前面 | 后面',
            'He is kind, funny and | {patient./patience./patiently.}',
            'He spoke slowly and | {clearly./clear./clearness.}',
            'He came in, sat down and | {smiled./smiling./smile.}',
          ],
          'and 前面是什么形式，后面也用什么形式。',
        ),
        order(
          'she opened the old box and {found/finds/finding} a tiny crown',
          '她打开旧盒子，发现了一顶小小的王冠。',
          '谁 + 打开 + 什么 + and + 动词 + 什么',
          '和前面的 opened 一样，用过去式 found。',
        ),
        build(
          'we spent the day swimming and {eating/eats/to eat} ice cream',
          '我们一整天都在游泳和吃冰淇淋。',
          '谁 + spent the day + 动词 -ing + and + 动词 -ing + 什么',
          '和前面的 swimming 一样，用 eating。',
          'we spent the day eating ice cream and swimming',
        ),
      ],
    },
  ],
  practice: [
    fill('Take an umbrella, {or/so/unless} you will get wet.', '“不然的话”用 or。'),
    fill(
      'The cat was asleep on my chair, {so/or/because} I sat on the floor.',
      '坐地上是结果，用 so。',
    ),
    fill(
      '{Although/However/But} the recipe was easy, the cake looked like a brick.',
      '“虽然”用 although，后面带一个从句。',
    ),
    fill(
      'The path was closed; {however/although/because}, we found another way up.',
      '前面是分号，后面是逗号，意思转折，用 however。',
    ),
    choose(
      '哪一句是完整的句子？',
      [
        'She left early because she had a cold.',
        'Because she had a cold and left early.',
        'When she left early because of a cold.',
        'Although she left early with a cold.',
      ],
      'because 带的从句前面要有主句 she left early。',
    ),
    choose(
      '你想说：他跑得很快，可是没赶上火车。',
      [
        'He ran fast, but he missed the train.',
        'He ran fast, he missed the train.',
        'Although he ran fast, but he missed the train.',
        'He ran fast, but missed he the train.',
      ],
      '两个句子意思相反，用 but 连接；有 although 就没有 but。',
    ),
    choose(
      '哪一句的 and 用得对？',
      [
        'He washed the dishes and swept the floor.',
        'He washed the dishes and sweeping the floor.',
        'He washed the dishes and to sweep the floor.',
        'He washed the dishes and sweeps the floor yesterday.',
      ],
      'and 前面是过去式 washed，后面也用过去式 swept。',
    ),
    choose(
      '— Why is your essay only one page?\n— ___',
      [
        'The printer broke, so I wrote it by hand.',
        'The printer broke, I wrote it by hand.',
        'Because the printer broke, so I wrote it by hand.',
        'The printer broke, wrote it by hand so.',
      ],
      '两个完整的句子要有连接词；so 和 because 只用一个。',
    ),
  ],
};
