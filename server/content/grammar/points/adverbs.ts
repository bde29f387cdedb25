/*
 * Builds the lesson on English adverbs for Chinese-speaking learners as one exported object.
 * Explanations, usage rows and example sentences are plain data, while the exercises come from
 * helper calls that run as the object literal is evaluated, so an exception thrown by one of them
 * would stop the module from loading. The lesson goes from a definition and sentence patterns to
 * four rules, each pairing a wrong sentence with its corrected form and carrying its own
 * questions, and ends with a mixed practice set. Nothing here changes after load, and importers
 * share the same object.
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
 * Braces mark a blank and slashes part its options; the first option is the answer that the
 * explanation supports, so reordering options changes the key. With an arrow, the text before it
 * is the mistake and the answer comes right after: {kind>kindly/kinds/kindness} turns "spoke very
 * kind" into "spoke very kindly". A judge item without an arrow, such as
 * {early/earlily/earliness}, presents a sentence with no mistake. In choose, the first array entry
 * is the answer. Trailing sentences in build and order list other valid word orders: happily may
 * also follow jumped, end the sentence or open it.
 */
export const adverbs: PointContent = {
  definition:
    '副词说明怎样做、什么时候做、多经常、到什么程度。很多副词是形容词加 -ly，但有些不加，位置也有讲究。',
  structure: `动词 + 宾语 + 怎样：She closed the door quietly.
频率副词放在普通动词前、be 动词后：He always smiles. He is always late.
程度副词 + 形容词：very cold / cold enough`,
  usages: [
    [
      '说怎样做',
      '放在动词或宾语后面。',
      'The old man walked slowly up the hill.',
      '老人慢慢走上山坡。',
    ],
    [
      '说多经常',
      'always、often、never 放在普通动词前，be 动词后。',
      'My cat is never hungry in the morning.',
      '我的猫早上从来不饿。',
    ],
    [
      '说到什么程度',
      'very、quite、too 放在形容词前，enough 放在后。',
      'This box is strong enough for the books.',
      '这个箱子够结实，能装那些书。',
    ],
  ],
  examples: [
    ['The rain fell *heavily* on the tent.', '雨重重地打在帐篷上。'],
    ['He plays chess *well*, but he *hardly* ever wins.', '他棋下得好，却几乎没赢过。'],
    ["*Luckily*, the dog wasn't hurt.", '幸好狗没受伤。'],
  ],
  tips: [
    'good 说人或东西，well 说动作：a good cook cooks well。',
    'hard 是“努力地”，hardly 是“几乎不”，差一个 -ly 差很多。',
    '动词和宾语关系好，别站在它们中间：speak English well。',
  ],
  rules: [
    {
      rule: '说明动作用副词，多数是形容词加 -ly：quick → quickly，happy → happily。',
      wrong: 'She sings beautiful.',
      correct: 'She sings beautifully.',
      examples: ['drive carefully', 'smile happily'],
      questions: [
        judge(
          'The nurse spoke very {kind>kindly/kinds/kindness} to the frightened boy.',
          '说明怎样说话，用副词 kindly。',
        ),
        table(
          '写出副词。',
          [
            '形容词 | 副词',
            'easy | {easily/easyly/easely}',
            'gentle | {gently/gentlely/gentley}',
            'angry | {angrily/angryly/angerly}',
          ],
          '辅音字母加 y 结尾，y 变 i 再加 -ly；以 -le 结尾，去掉 e 加 y。',
        ),
        compare(
          'Be {quiet/quietness}! The deer can hear us.',
          'be 后面说明怎么样，用形容词 quiet。',
          'We walked {quietly} through the forest.',
          '说明怎样走，用副词 quietly。',
        ),
        build(
          'the children {happily/happy/happiness} jumped into the leaves',
          '孩子们高高兴兴地跳进树叶堆里。',
          '谁 + 怎样 + 跳 + 进哪里',
          '说明怎样跳，用副词 happily。',
          'the children jumped happily into the leaves',
          'the children jumped into the leaves happily',
          'happily the children jumped into the leaves',
        ),
      ],
    },
    {
      rule: '有些副词不加 -ly：good 变 well，fast、hard、late、early 不变；hardly 是“几乎不”。',
      wrong: 'He works hardly every day.',
      correct: 'He works hard every day.',
      examples: ['run fast', 'sleep well'],
      questions: [
        correct(
          'My grandmother drives very {good>well/goodly/best} for her age.',
          '说明开车开得怎样，用 good 的副词 well。',
        ),
        judge(
          'We got up {early/earlily/earliness} to see the sunrise.',
          'early 既是形容词又是副词，写法不变。',
        ),
        compare(
          'She practised {hard/harden} and won the gold medal.',
          '“努力地”是 hard。',
          'It was so foggy that I could {hardly} see my own feet.',
          '“几乎看不见”用 hardly。',
        ),
        table(
          '选出合适的词。',
          [
            '意思 | 说法',
            '跑得快 | {run fast/run fastly}',
            '几乎不吃 | {hardly eat/hard eat}',
            '来晚了 | {come late/come lately}',
          ],
          'fast 和 late 做副词时不加 -ly；hardly 是“几乎不”，lately 是“最近”。',
        ),
        fill(
          'The team played {well/good/goodly}, but they lost.',
          '说明比赛打得怎样，用副词 well。',
        ),
      ],
    },
    {
      rule: 'always、often、never 放在普通动词前面、be 动词后面；不要把副词放在动词和宾语中间。',
      wrong: 'I like very much pizza.',
      correct: 'I like pizza very much.',
      examples: ["She's always late.", 'I never cry.'],
      questions: [
        choose(
          '哪一句的语序对？',
          [
            'Our bus is often late.',
            'Our bus late often is.',
            'Our often bus is late.',
            'Often our bus late is.',
          ],
          '频率副词放在 be 动词后面。',
        ),
        correct(
          "My aunt {speaks fluently Russian>speaks Russian fluently/speaks Russian fluent/fluent speaks Russian}, but she's never been to Moscow.",
          '副词不能插在动词和宾语中间，要放在 Russian 后面。',
        ),
        order(
          'he {carefully/careful/care} cleaned the old painting',
          '他仔细地清洁了那幅旧画。',
          '谁 + 怎样 + 动词 + 什么',
          '说明怎样清洁用副词 carefully；不能放在动词和宾语中间。',
          'he cleaned the old painting carefully',
          'carefully he cleaned the old painting',
        ),
        order(
          'my neighbours are always {friendly/friend/friends} to us',
          '我的邻居对我们总是很友好。',
          '谁 + be + always + 怎么样 + 对谁',
          'always 放在 be 后面；friendly 虽然以 -ly 结尾，却是形容词。',
        ),
      ],
    },
    {
      rule: 'very、too、quite 放在形容词前面，enough 放在形容词后面。',
      wrong: "He isn't enough tall.",
      correct: "He isn't tall enough.",
      examples: ['too hot', 'old enough'],
      questions: [
        fill(
          'Is the water {warm enough/enough warm/warmly enough} to swim in?',
          'enough 放在形容词后面。',
        ),
        choose(
          '汤太烫了，你喝不了。怎么说？',
          [
            "It's too hot to drink.",
            "It's hot too to drink.",
            "It's enough hot to drink.",
            "It's so hot to drink.",
          ],
          '“太……以至于不能”用 too…to。',
        ),
        build(
          "you aren't {old enough/enough old/oldly enough} to drive a bus",
          '你年龄还不够，不能开公交车。',
          '谁 + be not + 形容词 + enough + to + 做什么',
          'enough 放在形容词 old 后面。',
        ),
      ],
    },
  ],
  practice: [
    fill(
      'The snail moved so {slowly/slow/slowness} that the leaf dried up.',
      '说明怎样移动，用副词。',
    ),
    fill('Speak up! I can {hardly/hard/harder} hear you.', '“几乎听不见”用 hardly。'),
    fill(
      'This cheese smells {strong/strongly/strength}.',
      'smell 在这里是“闻起来”，后面用形容词。',
    ),
    fill(
      '{Suddenly/Sudden/Suddenness}, all the lights went out.',
      '说明整件事来得突然，用副词放在句首。',
    ),
    fill('How {well/good/nice} does your aunt speak Japanese?', '问说得怎样，用副词 well。'),
    choose(
      '你非常喜欢这本书。哪一句对？',
      [
        'I like this book very much.',
        'I very like this book.',
        'I like very much this book.',
        'I very much this book like.',
      ],
      'very much 放在宾语后面，不能插在动词和宾语中间。',
    ),
    choose(
      '哪个词是形容词，不是副词？',
      ['lovely', 'quickly', 'badly', 'slowly'],
      'lovely 是“可爱的”，虽然以 -ly 结尾，却是形容词。',
    ),
    choose(
      '— Do you ever eat snails?\n— ___',
      ['No, never.', 'No, ever.', 'No, always.', 'No, hard.'],
      '“从来不”用 never。',
    ),
  ],
};
