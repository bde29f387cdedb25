/*
 * Supplies one grammar lesson for Chinese-speaking learners of English, contrasting will be doing
 * (under way at a moment) with will have done (finished by a deadline). The object starts with
 * reference text, then leads each rule from a wrong and a right sentence into its own questions,
 * and closes with mixed practice. The helper calls run while the module loads, and their results
 * land in the questions and practice arrays in the order written. Nothing here passes from one
 * call to another, so a question can be edited alone, provided its Chinese hint still fits the
 * rule above it.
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
 * Inside braces, slashes separate the forms and the right one stands first: {found/find/finding}
 * expects found. A > puts a faulty form in front, so {grow>grown/grew/growing} shows grow and is
 * mended by grown. choose keeps the same order with whole replies, so its first option must stay
 * the correct one. The time words decide the tense: at eight calls for will be having, by six for
 * will have eaten, so swapping at and by means redoing forms and hint. Sentences after an order or
 * build hint are other valid word orders, for example tomorrow at noon beside at noon tomorrow.
 */
export const future_continuous_perfect: PointContent = {
  definition: '将来进行时说“到时候正在做什么”，将来完成时说“到时候已经做完什么”。',
  structure: `将来进行时：will be + 动词 -ing
将来完成时：will have + 过去分词
常用时间：at six tomorrow（在那一刻）；by six tomorrow（到那时为止）`,
  usages: [
    [
      '将来某一刻正在做',
      '常和 this time tomorrow、at nine 一起用。',
      'This time tomorrow I will be lying on a beach.',
      '明天这个时候，我正躺在沙滩上。',
    ],
    [
      '到将来某一刻已经做完',
      '常和 by 一起用。',
      "I'll have finished by six.",
      '到六点我就做完了。',
    ],
    [
      '客气地问别人的安排',
      '用 Will you be doing …?',
      'Will you be using the car tonight?',
      '你今晚用车吗？',
    ],
  ],
  examples: [
    ["Don't call at eight. We *will be eating*.", '别在八点打来，我们那时正在吃饭。'],
    ['By Friday she *will have read* the whole book.', '到星期五，她就读完整本书了。'],
    ['In June they *will have been* married for fifty years.', '到六月，他们结婚就五十年了。'],
  ],
  tips: [
    'at 看那一刻的画面：正在做，用 will be doing。',
    'by 看截止时间：已经做完，用 will have done。',
  ],
  rules: [
    {
      rule: '将来某一刻正在做，用 will be 加动词 -ing。',
      wrong: 'This time tomorrow I will fly over the sea.',
      correct: 'This time tomorrow I will be flying over the sea.',
      examples: ["I'll be working then.", "She'll be sleeping at ten."],
      questions: [
        correct(
          'At midnight the bakers will be {make>making/made/to make} bread for the whole town.',
          '到时候正在做，will be 后面用动词 -ing。',
        ),
        judge(
          'This time next week we {will be climbing/will have climb/will climbing} a volcano.',
          '下周这个时候正在爬，用 will be 加动词 -ing。',
        ),
        compare(
          "I can't answer the phone at six o'clock. I {will be cooking/will cooking} dinner.",
          '六点那一刻正在做饭，用 will be cooking。',
          'Dinner is at seven sharp. By then I {will have cooked} everything.',
          '到七点已经做好，用 will have cooked。',
        ),
        choose(
          '朋友想明晚八点给你打电话，可你那时正在上课。你说：',
          [
            "Don't call at eight. I'll be having a lesson.",
            "Don't call at eight. I'll have had a lesson.",
            "Don't call at eight. I'll be have a lesson.",
            "Don't call at eight. I'll having a lesson.",
          ],
          '八点那一刻正在上课，用 will be 加动词 -ing。',
        ),
        order(
          'at noon tomorrow we {will be sitting/will have sit/will sitting} on the plane',
          '明天中午我们正坐在飞机上。',
          '什么时候 + 谁 + will be + 动词 -ing + 在哪里',
          '明天中午那一刻正坐着，用 will be sitting。',
          'we will be sitting on the plane at noon tomorrow',
          'tomorrow at noon we will be sitting on the plane',
          'we will be sitting on the plane tomorrow at noon',
        ),
      ],
    },
    {
      rule: '到将来某个时间已经做完，用 will have 加过去分词，常和 by 一起用。',
      wrong: 'By Friday I will finished the report.',
      correct: 'By Friday I will have finished the report.',
      examples: ["I'll have left by then.", 'They will have eaten.'],
      questions: [
        correct(
          'By summer the puppy will have {grow>grown/grew/growing} bigger than our sofa.',
          'will have 后面用过去分词，grow 的过去分词是 grown。',
        ),
        judge(
          "Don't worry. The paint {will have dry>will have dried/will has dried} by the time the guests come.",
          '到时候已经干了，will have 后面用过去分词 dried。',
        ),
        fill(
          'Dad gets home at six. We {will have eaten/will have ate/will eating} all the biscuits by then.',
          '到六点已经吃完，用 will have 加过去分词 eaten。',
        ),
        table(
          '到时候是什么情况？',
          [
            '句子 | 意思',
            "At ten I'll be packing. | {十点正在收拾/十点已经收拾好}",
            "By ten I'll have packed. | {十点已经收拾好/十点正在收拾}",
          ],
          'will be doing 是“正在做”，will have done 是“已经做完”。',
        ),
        build(
          'by ten tonight I {will have written/will have wrote/will written} my speech',
          '到今晚十点，我就写完演讲稿了。',
          'by + 时间 + 谁 + will have + 过去分词 + 什么',
          '到十点已经写完，用 will have written。',
          'I will have written my speech by ten tonight',
          'I will have written my speech tonight by ten',
          'tonight by ten I will have written my speech',
        ),
        order(
          'the painters {will have left/will has left/will have leave} by Friday',
          '到星期五，油漆工就已经走了。',
          '谁 + will have + 过去分词 + by + 时间',
          '到星期五已经走了，用 will have left。',
          'by Friday the painters will have left',
        ),
      ],
    },
    {
      rule: 'by the time 后面说将来的事，用一般现在时，不用 will。',
      wrong: 'By the time you will wake up, I will have left.',
      correct: 'By the time you wake up, I will have left.',
      examples: ['by the time it opens', 'by the time she is ten'],
      questions: [
        compare(
          'By the time you {read/will reading} this letter, I will be in Peru.',
          'by the time 后面说将来的事，用一般现在时 read。',
          'I love your letters. By Sunday I {will have read} them all twice.',
          '到星期天已经读完，用 will have read。',
        ),
        fill(
          'By the time the cake {is/will be/was} ready, the children will have fallen asleep.',
          'by the time 后面说将来的事，用一般现在时 is。',
        ),
      ],
    },
    {
      rule: '客气地问别人的安排，用 Will you be 加动词 -ing。',
      wrong: 'Will you using the car tonight?',
      correct: 'Will you be using the car tonight?',
      examples: ['Will you be eating here?', 'Will she be joining us?'],
      questions: [
        choose(
          '酒店前台想客气地问客人住几晚。哪一句对？',
          [
            'How many nights will you be staying?',
            'How many nights will you staying?',
            'How many nights will you be stay?',
            'How many nights you will be staying?',
          ],
          'will 放在 you 前面，后面用 be 加动词 -ing。',
        ),
        build(
          'will you {be using/using/be use} the printer this afternoon',
          '你今天下午会用打印机吗？',
          'will you be + 动词 -ing + 什么 + 什么时候',
          '客气地问安排，用 will you be using。',
          'this afternoon will you be using the printer',
        ),
        table(
          '选出合适的说法。',
          [
            '时间 | 句子',
            'at nine tomorrow | {I will be working./I will have working./I will be work.}',
            'by nine tomorrow | {I will have finished./I will be finished it./I will have finish.}',
            'tomorrow? | {Will you be coming?/Will you coming?/Will you be come?}',
          ],
          'at 看那一刻正在做什么，by 看到那时做完了没有；问安排用 will you be doing。',
        ),
      ],
    },
  ],
  practice: [
    fill(
      "At this time tomorrow, I'll be {swimming/swum/swim} with turtles!",
      '明天这个时候正在游，用 will be 加动词 -ing。',
    ),
    fill(
      'By 2050 scientists will have {found/find/finding} many new kinds of fish.',
      '到 2050 年已经发现，will have 后面用过去分词。',
    ),
    fill(
      'Please be quiet when you come in at eleven. The baby will be {sleeping/slept/sleep}.',
      '十一点那一刻正在睡，用 will be 加动词 -ing。',
    ),
    fill(
      'In May my parents will {have been/be been/had been} married for twenty years.',
      '到五月结婚满二十年，用 will have been。',
    ),
    choose(
      '— Can I borrow your bike at five?\n— Sorry, ___',
      ["I'll be riding it.", "I'll riding it.", "I'll be ride it.", "I'll have ride it."],
      '五点那一刻正在骑，用 will be 加动词 -ing。',
    ),
    choose(
      '哪一句说明到星期一房子已经卖掉了？',
      [
        'They will have sold the house by Monday.',
        'They will be selling the house on Monday.',
        'They hope to sell the house on Monday.',
        'They will start selling the house on Monday.',
      ],
      'will have sold 说的是到那时已经卖完。',
    ),
    choose(
      '— Shall I come at eight?\n— Come at nine. By then ___',
      [
        "I'll have finished my homework.",
        "I'll have finish my homework.",
        "I'll finished my homework.",
        "I'll be finish my homework.",
      ],
      '到九点已经做完，用 will have 加过去分词。',
    ),
    choose(
      '你想客气地问邻居明天去不去市场。',
      [
        'Will you be going to the market tomorrow?',
        'Will you be go to the market tomorrow?',
        'Will you going to the market tomorrow?',
        'Will be you going to the market tomorrow?',
      ],
      '客气地问安排，用 will you be 加动词 -ing。',
    ),
  ],
};
