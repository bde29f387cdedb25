/*
 * Teaches how English links a cause to its result, from "because" and "because of" to "so ...
 * that" and "such ... that". The rules build on each other: first one connector per sentence, then
 * clause against noun after it, then adjective against noun phrase, and last the quantity words,
 * which look like an exception to the rule before them. Each question comes with a Chinese
 * explanation that points to the word deciding the choice, so the learner is sent back to what
 * follows the gap. Practice then repeats these decisions with fresh sentences, some as short
 * dialogues.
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
 * Several questions keep the sentence nearly still and change only what decides the answer. "He
 * missed the bus" stands in two table rows, once before "his sister" and once before "his sister
 * hid his shoes", so "because of" is right in one and wrong in the other. The same holds for "such
 * a boring speech" and "so boring". The "many" rule needs its own place because "so many tourists"
 * ends in a noun and yet takes "so". The second gap of a compare holds its right word alone, as in
 * {because}, while the first also carries a wrong option.
 */
export const adverbial_reason_result: PointContent = {
  definition: '原因从句说“为什么”，结果从句说“所以怎么样”。',
  structure: `主句 + because + 句子；because of + 名词
Since / As + 句子，主句（既然、因为）
so + 形容词 / 副词 + that + 句子（如此……以至于）
such + (a) + 形容词 + 名词 + that + 句子`,
  usages: [
    [
      '说明原因',
      'because 最常用，since 和 as 说大家都知道的原因。',
      "Since it's your birthday, you can choose the film.",
      '既然是你的生日，你来选电影吧。',
    ],
    [
      '原因只有一个名词',
      '用 because of。',
      'School was closed because of the snow.',
      '学校因为下雪关门了。',
    ],
    [
      '程度带来的结果',
      '用 so … that 或 such … that。',
      'The soup was so hot that I cried.',
      '汤太辣了，我都流泪了。',
    ],
  ],
  examples: [
    ['I took a taxi *because I was late*.', '我打了车，因为我迟到了。'],
    ['He is *so* tall *that* he can touch the ceiling.', '他高得能摸到天花板。'],
    ['It was *such* a good book *that* I read it twice.', '这本书太好看了，我读了两遍。'],
  ],
  tips: [
    '“因为……所以……”，英语只说一个：有 because 就没有 so。',
    'so 后面是形容词，such 后面有名词。',
  ],
  rules: [
    {
      rule: 'because 和 so 只用一个。',
      wrong: 'Because I was ill, so I stayed at home.',
      correct: 'Because I was ill, I stayed at home.',
      examples: ['I was ill, so I slept.', 'I slept because I was ill.'],
      questions: [
        judge(
          'Because the road was icy, {so the bus drove>the bus drove/and the bus drove} very slowly.',
          '前面已经有 because，后面不再加 so 或 and。',
        ),
        correct(
          'Because Leo forgot his lunch, {so we>we/and we/therefore so we} shared ours with him.',
          '前面已经有 because，后面直接说主句。',
        ),
        choose(
          '你想说：因为灯坏了，我们点了蜡烛。',
          [
            'Because the lamp was broken, we lit candles.',
            'Because the lamp was broken, so we lit candles.',
            'The lamp was broken because we lit candles.',
            'The lamp was broken, because so we lit candles.',
          ],
          '灯坏是原因，放在 because 后面；有 because 就没有 so。',
        ),
        order(
          "{since/despite/because of} you're taller than me, can you reach that box",
          '既然你比我高，你能拿到那个盒子吗？',
          'since + 原因，can you + 做什么',
          '“既然”用 since，后面跟一整句话。',
          "can you reach that box, since you're taller than me",
        ),
      ],
    },
    {
      rule: 'because 后面跟句子，because of 后面跟名词。',
      wrong: 'We stopped because the rain.',
      correct: 'We stopped because of the rain.',
      examples: ['because it rained', 'because of the rain'],
      questions: [
        compare(
          "I couldn't sleep {because of/since of} the noise.",
          'the noise 是名词，用 because of。',
          "I couldn't sleep {because} a frog was singing under my window.",
          '后面是一整句话，用 because。',
        ),
        fill(
          'The match was cancelled {because of/because/so} the storm.',
          'the storm 是名词，用 because of。',
        ),
        table(
          '选出合适的说法。',
          [
            '结果 | 原因',
            'He missed the bus | {because of his sister./because his sister./so his sister.}',
            'He missed the bus | {because his sister hid his shoes./because of his sister hid his shoes./so that his sister hid his shoes.}',
          ],
          '后面是名词，用 because of；后面是一整句话，用 because。',
        ),
        build(
          'the picnic was moved {because of/because/so} the wasps',
          '野餐因为黄蜂换了地方。',
          '什么 + was moved + because of + 什么',
          'the wasps 是名词，用 because of。',
          'because of the wasps the picnic was moved',
        ),
      ],
    },
    {
      rule: 'so 加形容词或副词，such 加名词（前面常有形容词），后面用 that 说结果。',
      wrong: 'It was so good film that I cried.',
      correct: 'It was such a good film that I cried.',
      examples: ['so cold that …', 'such a cold day that …'],
      questions: [
        judge(
          'The suitcase was {so heavy/such heavy/very heavier} that the handle came off.',
          'heavy 后面没有名词，用 so。',
        ),
        correct(
          'They had {so>such/very/too} bad luck that their boat sank in the car park.',
          'bad luck 里有名词，用 such。',
        ),
        compare(
          'It was {such/very} a boring speech that the speaker fell asleep.',
          'a boring speech 里有名词，用 such。',
          'The speech was {so} boring that the speaker fell asleep.',
          'boring 后面没有名词，用 so。',
        ),
        build(
          'she spoke {so/such/very} quietly that nobody heard her',
          '她说话声音太小，没有人听见。',
          '谁 + 动词 + so + 副词 + that + 结果',
          'quietly 是副词，前面用 so。',
        ),
        order(
          'it was {such/so/very} a hot day that the chocolate melted',
          '那天太热了，巧克力都化了。',
          'it was + such a + 形容词 + 名词 + that + 结果',
          'a hot day 里有名词，用 such。',
        ),
      ],
    },
    {
      rule: '“这么多”用 so many（可数）或 so much（不可数），不用 such。',
      wrong: 'There were such many people that we left.',
      correct: 'There were so many people that we left.',
      examples: ['so many questions', 'so much rain'],
      questions: [
        table(
          '用 so 还是 such？',
          [
            '后面的词 | 用哪个',
            'many tourists | {so many tourists/such many tourists}',
            'much homework | {so much homework/such much homework}',
            'a long queue | {such a long queue/so a long queue}',
          ],
          'many 和 much 前面用 so；a long queue 里有名词，前面用 such。',
        ),
        fill(
          "My cousin has {so/such/very} many stickers that you can't see her door.",
          'many 前面用 so，后面用 that 说结果。',
        ),
        choose(
          '你拍了很多照片，手机都满了。哪一句对？',
          [
            'I took so many photos that my phone was full.',
            'I took such many photos that my phone was full.',
            'I took so much photos that my phone was full.',
            'I took very many photos that my phone was full.',
          ],
          'photos 可数，用 so many，后面用 that 说结果。',
        ),
      ],
    },
  ],
  practice: [
    fill(
      'The stars were {so/such/very} bright that we turned off our torches.',
      'bright 后面没有名词，用 so。',
    ),
    fill('Flights were late {because of/because/so} the fog.', 'the fog 是名词，用 because of。'),
    fill(
      'He told {such/so/very} funny jokes that I fell off my chair.',
      'funny jokes 里有名词，用 such。',
    ),
    fill(
      "{Since/Despite/Because of} nobody wants the last dumpling, I'll eat it.",
      '“既然”用 since，后面跟一整句话。',
    ),
    choose(
      '— Why is the baby covered in paint?\n— ___',
      [
        'Because I left the room for a minute.',
        'Because of I left the room for a minute.',
        'So I left the room for a minute.',
        'Because left the room for a minute.',
      ],
      '后面是一整句话，用 because，主语 I 不能少。',
    ),
    choose(
      '你只是因为天气不好才没去。哪一句对？',
      [
        "I didn't go because of the weather.",
        "I didn't go because the weather.",
        "I didn't go so the weather.",
        "I didn't go because of the weather was bad.",
      ],
      'the weather 是名词，用 because of。',
    ),
    choose(
      '作业太多，他做到半夜。哪一句对？',
      [
        'He had so much homework that he worked until midnight.',
        'He had such much homework that he worked until midnight.',
        'He had so many homework that he worked until midnight.',
        'He had too much homework that he worked until midnight.',
      ],
      'homework 不可数，用 so much，后面用 that 说结果。',
    ),
    choose(
      '— Did you enjoy the concert?\n— It was ___ that I bought another ticket!',
      ['so good', 'such good', 'very good', 'so a good'],
      'good 后面没有名词，用 so，后面用 that 说结果。',
    ),
  ],
};
