/*
 * Teaches Chinese-speaking learners when to use had plus a past participle, as one data object of
 * explanations and exercises. The first rule settles the form, the next two say when it is needed,
 * and the last shows where the simple past is enough, so learners don't put had everywhere. Each
 * rule sets a wrong sentence against its correction and carries its own questions, and the closing
 * practice set mixes the rules. The authoring helpers are called while the module loads, so an
 * error thrown by one of them would stop this point from being exported at all.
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
 * Braces hold the answer choices with the right one first. In {ate>eaten/eat/eating} the text
 * before > is the mistake on show and eaten is the answer; {seen/saw/see} has no mistake, so seen
 * is the answer. Sorting the options would therefore change the key, and choose lists put their
 * answer first too. Some wrong choices are good English that only the prompt rules out: "everyone
 * was leaving" fails because the question asks for people already gone. Strings after an order or
 * build note give other word orders of the same sentence, so reword them together, as with the
 * magician's three.
 */
export const past_perfect: PointContent = {
  definition: '过去完成时说的是“过去的过去”：两件事都发生在过去，更早的那件用 had 加过去分词。',
  structure: `主语 + had + 过去分词
否定：hadn't + 过去分词
更早的事（had done）+ 后来的事（did）`,
  usages: [
    [
      '比另一件过去的事更早',
      '后来的事用一般过去时，更早的事用过去完成时。',
      'When we arrived, the film had started.',
      '我们到的时候，电影已经开始了。',
    ],
    [
      '说明原因',
      '更早发生的事，解释了后来的情况。',
      'I was tired because I had slept badly.',
      '我很累，因为我没睡好。',
    ],
    [
      '到过去某一刻为止',
      '常和 by、already、never…before 一起用。',
      'By noon we had eaten all the sandwiches.',
      '到中午，我们已经把三明治吃光了。',
    ],
  ],
  examples: [
    ['The ground was white. It *had snowed* all night.', '地上一片白，下了一整夜的雪。'],
    ['She *had* never *flown* before that trip.', '那次旅行之前，她从来没坐过飞机。'],
    ['I realised I *had left* my ticket at home.', '我发现我把票忘在家里了。'],
  ],
  tips: [
    '画一条时间线：现在、过去、更早的过去。最左边的那件事用 had。',
    '只有一件过去的事，用一般过去时就够了。',
    'had 对谁都一样：I had、she had、they had。',
  ],
  rules: [
    {
      rule: '过去完成时是 had 加过去分词，所有主语都用 had。',
      wrong: 'She has already left when I arrived.',
      correct: 'She had already left when I arrived.',
      examples: ['We had eaten.', "He hadn't slept."],
      questions: [
        correct(
          'By the time we found the cake, the ants had {ate>eaten/eat/eating} half of it.',
          'had 后面用过去分词，eat 的过去分词是 eaten。',
        ),
        table(
          '填上过去分词。',
          [
            '原形 | had + ...',
            'go | {gone/went/goed}',
            'begin | {begun/began/beginned}',
            'forget | {forgotten/forgot/forgetted}',
            'steal | {stolen/stole/stealed}',
          ],
          'had 后面用过去分词，不用过去式。',
        ),
        fill(
          'I recognised the actor because I had {seen/saw/see} him on TV.',
          'had 后面用过去分词 seen。',
        ),
        order(
          'the boys had {hidden/hid/hiding} the broken vase under the bed',
          '男孩们把打碎的花瓶藏在了床底下。',
          '谁 + had + 过去分词 + 什么 + 在哪里',
          'had 后面用过去分词，hide 的过去分词是 hidden。',
          'under the bed the boys had hidden the broken vase',
        ),
      ],
    },
    {
      rule: '两件过去的事，更早的那件用 had 加过去分词。',
      wrong: 'The train has left when we got to the station.',
      correct: 'The train had left when we got to the station.',
      examples: ['It had stopped raining.', 'They had gone.'],
      questions: [
        judge(
          'When I opened my lunch box, I saw that my brother {has eaten>had eaten/have eaten/had ate} everything!',
          '我打开饭盒之前弟弟就吃了，更早的事用 had eaten。',
        ),
        judge(
          'The garden was wet because it {had rained/has rained/rains} in the night.',
          '下雨在前，花园湿了在后，更早的事用 had rained。',
        ),
        compare(
          'We {had waited/have wait} for two hours when the bus finally came.',
          '等车在前，更早的事用 had waited。',
          'The driver {said} sorry and gave us sweets.',
          '这是后来的事，和 gave 一样用一般过去时。',
        ),
        choose(
          '你到家门口才发现钥匙丢了。哪一句对？',
          [
            'I realised that I had lost my key.',
            'I realised that I have lost my key.',
            'I realised that I had lose my key.',
            'I had realised that I lose my key.',
          ],
          '丢钥匙在前，发现在后，更早的事用 had lost。',
        ),
        table(
          '哪件事先发生？',
          [
            '句子 | 先发生的事',
            'I had eaten when she called. | {eating/calling}',
            'When he sat down, we had finished. | {finishing/sitting down}',
          ],
          'had 加过去分词说的是更早的事。',
        ),
        build(
          'the thief {had gone/has gone/have gone} before the police came',
          '警察来之前，小偷已经走了。',
          '谁 + had + 过去分词 + before + 谁 + 动词过去式',
          '小偷走在前，用 had gone。',
          'before the police came the thief had gone',
        ),
      ],
    },
    {
      rule: 'by the time、never…before 说到过去某一刻为止，常用过去完成时。',
      wrong: 'I have never seen snow before I moved to Harbin.',
      correct: 'I had never seen snow before I moved to Harbin.',
      examples: ['by midnight', 'never before that day'],
      questions: [
        correct(
          'By the time she was twelve, she {has learned>had learned/have learned/had learn} four languages.',
          '到过去的十二岁为止，用过去完成时。',
        ),
        fill(
          'Dad had {never/ever/yet} cooked before, so the kitchen was full of smoke.',
          '“以前从来没有”用 never。',
        ),
        build(
          'we {had never met/have never met/never meet} before that day',
          '那天之前我们从没见过面。',
          '谁 + had + never + 过去分词 + before + 哪天',
          '说到过去的那天为止，用过去完成时。',
          'before that day we had never met',
        ),
      ],
    },
    {
      rule: '事情按顺序一件件说，或者只有一件过去的事，用一般过去时就够了。',
      wrong: 'I had been born in 1990.',
      correct: 'I was born in 1990.',
      examples: ['He got up and left.', 'We won yesterday.'],
      questions: [
        choose(
          '他喝完汤，然后出了门。哪一句对？',
          [
            'He finished his soup and went out.',
            'He finished his soup and had gone out.',
            'He had finish his soup and went out.',
            'He has finished his soup and went out.',
          ],
          '按顺序说的两件事，都用一般过去时就够了。',
        ),
        order(
          'the magician {took/takes/taking} off his hat and pulled out a rabbit',
          '魔术师摘下帽子，拿出了一只兔子。',
          '谁 + 摘下 + 什么 + and + 拿出 + 什么',
          '按顺序说的两件事，都用一般过去时。',
          'the magician took his hat off and pulled out a rabbit',
          'the magician took off his hat and pulled a rabbit out',
          'the magician took his hat off and pulled a rabbit out',
        ),
        compare(
          'Our team {had lost/have lost} every match before the new coach came.',
          '输球在新教练来之前，用过去完成时。',
          'After that, we {stopped} losing.',
          '这是后来的事，用一般过去时。',
        ),
      ],
    },
  ],
  practice: [
    fill(
      'My shoes were full of sand because I {had walked/have walked/walk} along the beach.',
      '走路在前，更早的事用过去完成时。',
    ),
    fill(
      'The old man told us that he {had been/has been/is} a sailor in his youth.',
      '他年轻时的事比“告诉我们”更早，用 had been。',
    ),
    fill(
      'Hardly anyone {had/has/have} heard of the band before this song made them famous in 2010.',
      '2010 年之前的事，用 had 加过去分词。',
    ),
    fill(
      "She couldn't get in because she {hadn't/hasn't/haven't} brought her ticket.",
      "没带票在前，进不去在后，用 hadn't。",
    ),
    fill(
      'Had you {finished/finish/finishing} breakfast when the parcel came?',
      'Had 提问，后面用过去分词。',
    ),
    choose(
      '— Why was the baby crying?\n— ___',
      [
        'She had dropped her toy.',
        'She has dropping her toy.',
        'She have dropped her toy.',
        'She had drop her toy.',
      ],
      '掉玩具在前，哭在后，用 had 加过去分词。',
    ),
    choose(
      '哪一句说明我到的时候，大家已经不在了？',
      [
        'When I arrived, everyone had left.',
        'When I arrived, everyone was leaving.',
        'When I arrived, everyone stood up.',
        'I left before everyone arrived.',
      ],
      'had left 说明“离开”比“我到”更早。',
    ),
    choose(
      '昨天你第一次吃寿司。你说：',
      [
        'I had never eaten sushi before yesterday.',
        'I never have eat sushi before yesterday.',
        'I had never ate sushi before yesterday.',
        'I had never eat sushi before yesterday.',
      ],
      '到昨天为止从来没吃过，用 had never 加过去分词。',
    ),
  ],
};
