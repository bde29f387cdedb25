/*
 * Teaches how English says "although" and "so that", two kinds of clause that Chinese speakers
 * tend to build on the pattern of their own language. Two rules deal with concession and two with
 * purpose, and both halves turn on the same question: does a full clause, a noun, an -ing form or
 * a bare verb follow? Wrong options are therefore mostly connectors of similar meaning that need a
 * different structure after them. The practice set mixes both halves, so the learner has to decide
 * on the meaning as well as the form.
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
 * Where the mistake is a surplus "but", the gap takes in the next words as well: {but we found>we
 * found/and we found} leaves "we found" as the answer, whereas a gap around "but" alone would have
 * nothing to put in its place. Arguments after the explanation in order and build are further word
 * orders that also count as right. They must use the same words as the main sentence: with
 * "although parrots can talk, they rarely listen" the clauses can swap, and so can "parrots" and
 * "they", which gives the four variants listed.
 */
export const adverbial_concession_purpose: PointContent = {
  definition: '让步从句说“虽然、即使”，后面是没想到的结果；目的从句说“为了、好让”。',
  structure: `Although / Though / Even though + 句子，主句
despite / in spite of + 名词或动词 -ing
主句 + so that + 主语 + can / could / will / would ……
in order to / to + 动词原形`,
  usages: [
    [
      '虽然……但是……',
      '用 although 或 even though，后面不加 but。',
      'Although he is ninety, he still rides a bike.',
      '虽然他九十岁了，还骑自行车。',
    ],
    [
      '尽管有某件事',
      '用 despite 加名词。',
      'We went out despite the rain.',
      '尽管下雨，我们还是出门了。',
    ],
    [
      '为了、好让',
      '用 so that 加句子，或者 to 加动词原形。',
      "I wrote it down so that I wouldn't forget.",
      '我写了下来，免得忘记。',
    ],
  ],
  examples: [
    ['*Even though* she was last, she smiled.', '尽管她是最后一名，她还是笑了。'],
    ['*Despite* the cold, they ate ice cream.', '尽管很冷，他们还是吃了冰淇淋。'],
    ['Speak up *so that* Grandpa *can* hear you.', '大声点，好让爷爷听见。'],
  ],
  tips: [
    '“虽然……但是……”，英语只说一个：有 although 就没有 but。',
    'despite 后面没有 of，in spite of 才有。',
  ],
  rules: [
    {
      rule: 'although、though、even though 和 but 只用一个。',
      wrong: 'Although it was late, but we kept talking.',
      correct: 'Although it was late, we kept talking.',
      examples: ['Though he is rich, he walks.', 'He is rich, but he walks.'],
      questions: [
        judge(
          'Although the map was upside down, {but we found>we found/and we found} the castle.',
          '前面已经有 although，后面不再加 but。',
        ),
        correct(
          'Even though the water was freezing, {but my aunt>my aunt/and my aunt/so my aunt} jumped straight in.',
          '前面已经有 even though，后面直接说主句。',
        ),
        choose(
          '你想说：虽然我学过钢琴，但是只会弹一首歌。',
          [
            'Although I took piano lessons, I can only play one song.',
            'Although I took piano lessons, but I can only play one song.',
            'I took piano lessons, although but I can only play one song.',
            'Despite I took piano lessons, I can only play one song.',
          ],
          'although 和 but 只用一个；despite 后面不能跟句子。',
        ),
        order(
          '{although/despite/but} parrots can talk, they rarely listen',
          '虽然鹦鹉会说话，但它们很少听别人说。',
          'although + 句子，主句',
          '后面跟一整句话，用 although。',
          'they rarely listen, although parrots can talk',
          'parrots can talk, although they rarely listen',
          'although they can talk, parrots rarely listen',
          'parrots rarely listen, although they can talk',
        ),
      ],
    },
    {
      rule: 'although 后面跟句子；despite 和 in spite of 后面跟名词或动词 -ing。',
      wrong: 'Despite he was ill, he came.',
      correct: 'Although he was ill, he came.',
      examples: ['despite the heat', 'in spite of feeling ill'],
      questions: [
        compare(
          '{Although/Despite of} my tooth hurt, I ate the toffee.',
          '后面是一整句话，用 although。',
          '{Despite} my sore tooth, I ate the toffee.',
          '后面只有名词，用 despite。',
        ),
        fill(
          '{Despite/Because/In spite} having three alarm clocks, Max is late every day.',
          '后面是 having，动词 -ing，用 despite。',
        ),
        correct(
          'The plane landed safely {despite of>despite/although/in spite} the strong wind.',
          'despite 后面没有 of；in spite of 才有。',
        ),
        table(
          '后面接什么？',
          [
            '连接词 | 后面',
            'although | {the test was hard/the hard test}',
            'despite | {the hard test/the test was hard}',
            'in spite of | {the hard test/the test was hard}',
          ],
          'although 后面跟句子，despite 和 in spite of 后面跟名词。',
        ),
        build(
          'we slept well {despite/although/even} the noisy frogs',
          '尽管青蛙很吵，我们还是睡得很好。',
          '谁 + 动词 + 怎么样 + despite + 什么',
          'the noisy frogs 是名词，用 despite。',
          'despite the noisy frogs, we slept well',
        ),
      ],
    },
    {
      rule: '“好让……能……”用 so that，后面跟主语和 can、could、will、would。',
      wrong: 'I opened the window for the cat can come in.',
      correct: 'I opened the window so that the cat could come in.',
      examples: ['so that we can see', "so that it wouldn't break"],
      questions: [
        compare(
          'I whispered {so that/in order} the baby could sleep.',
          '后面是一整句话，说目的用 so that。',
          'I whispered {in order to} keep the secret.',
          '后面是动词原形，用 in order to。',
        ),
        judge(
          'Leave the door open {so that/for that/in order} the dog can get in.',
          '后面是一整句话，说目的用 so that。',
        ),
        choose(
          '你给奶奶的手机换了大字体，好让她看清楚。',
          [
            'I made the letters bigger so that Grandma could read them.',
            'I made the letters bigger for Grandma could read them.',
            'I made the letters bigger in order Grandma read them.',
            'I made the letters bigger to Grandma could read them.',
          ],
          '说目的，后面又有主语 Grandma，用 so that 加 could。',
        ),
        build(
          'he wore a bell {so that/for/despite} we could find him',
          '他戴了个铃铛，好让我们能找到他。',
          '谁 + 戴了什么 + so that + 谁 + could + 动词原形',
          '说目的，后面是一整句话，用 so that。',
          'so that we could find him he wore a bell',
        ),
      ],
    },
    {
      rule: '目的和主句是同一个人做，用 to 或 in order to 加动词原形，不用 for。',
      wrong: 'I went to the shop for buy milk.',
      correct: 'I went to the shop to buy milk.',
      examples: ['to save time', 'in order not to fall'],
      questions: [
        table(
          '选出说目的的词。',
          [
            '主句 | 目的',
            'She runs every day | {to stay healthy./for stay healthy./so that stay healthy.}',
            'She ran | {so that she could catch the bus./for she could catch the bus./to she could catch the bus.}',
          ],
          '后面是动词原形，用 to；后面是一整句话，用 so that。',
        ),
        fill(
          'We walked slowly {so as not to/for not/so that not} scare the deer.',
          '“为了不”可以说 so as not to，后面用动词原形。',
        ),
        order(
          'I took off my shoes {in order not to/for not to/so that not} wake the baby',
          '我脱了鞋，免得吵醒宝宝。',
          '谁 + 脱了什么 + in order not to + 动词原形 + 谁',
          '“为了不”用 in order not to 加动词原形。',
          'in order not to wake the baby I took off my shoes',
          'I took my shoes off in order not to wake the baby',
          'in order not to wake the baby I took my shoes off',
        ),
      ],
    },
  ],
  practice: [
    fill(
      '{Even though/Despite/But} penguins are birds, they swim better than they walk.',
      '后面是一整句话，用 even though。',
    ),
    fill('My brother passed the exam in spite {of/from/to} his cold.', '固定说法是 in spite of。'),
    fill(
      "Put the biscuits on the top shelf so {that/for/to} the children can't reach them.",
      '后面是一整句话，说目的用 so that。',
    ),
    fill('I set two alarms {to/for/so that} make sure I woke up.', '后面是动词原形，说目的用 to。'),
    choose(
      '— Why do you write with a green pen?\n— ___',
      [
        'So that people notice my notes.',
        'For people notice my notes.',
        'Despite people notice my notes.',
        'In order people notice my notes.',
      ],
      '说目的，后面有主语 people，用 so that。',
    ),
    choose(
      '尽管下着大雪，邮递员还是来了。哪一句对？',
      [
        'The postman came despite the heavy snow.',
        'The postman came despite of the heavy snow.',
        'The postman came although the heavy snow.',
        'The postman came despite it was snowing heavily.',
      ],
      '后面只有名词 the heavy snow，用 despite，没有 of。',
    ),
    choose(
      '你想说：虽然这条裙子很便宜，但是质量很好。',
      [
        'Although the dress was cheap, it is very well made.',
        'Although the dress was cheap, but it is very well made.',
        'Despite the dress was cheap, it is very well made.',
        'The dress was cheap, although but very well made.',
      ],
      'although 和 but 只用一个，despite 后面不能跟句子。',
    ),
    choose(
      '— Why did you go back home?\n— ___',
      [
        'To get my umbrella.',
        'For get my umbrella.',
        'For to get my umbrella.',
        'So that get my umbrella.',
      ],
      '说目的，用 to 加动词原形。',
    ),
  ],
};
