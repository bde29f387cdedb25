/*
 * Lesson data that teaches Chinese speakers to choose between the past simple and the present
 * perfect for ideas that Chinese marks with 了 or 过. Explanatory text comes first, then four rules
 * that pair a wrong sentence with a corrected one and carry their own questions, then a practice
 * list that mixes the rules. The authoring helpers are called while the module loads, and what
 * they return becomes part of the exported object, so a helper that throws would make the import
 * fail. No state is kept here. The strings carry a small notation of braces, slashes and pipes, so
 * punctuation inside them is structure as well as text.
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
 * Inside braces a slash separates the choices and the right one is written first; the option
 * arrays given to choose follow the same order, even where the question asks for the faulty
 * sentence. Text before > is the mistake on show: {have moved>moved/have move/has moved} presents
 * "have moved", takes "moved" as the answer and leaves two distractors. A judge sentence with no
 * >, such as {have had/had have/has had}, is already correct. Each time phrase is what makes one
 * choice right: drop "in 1969" from the moon sentence and "has walked" is no longer ruled out.
 * Keep the phrase, the answer and the explanation in step.
 */
export const present_perfect_vs_past: PointContent = {
  definition:
    '中文的“了”和“过”在英语里有两种说法。有明确的过去时间，用一般过去时；没说什么时候，重点是现在的结果或经历，用现在完成时。',
  structure: `过去的时间（yesterday、in 2010、ago）→ 一般过去时
到现在为止（so far、since、ever）→ 现在完成时`,
  usages: [
    [
      '时间已经结束',
      '昨天、去年、小时候都结束了，用一般过去时。',
      'I broke my arm in 2018.',
      '我 2018 年摔断过胳膊。',
    ],
    [
      '时间还没结束',
      '到现在为止，用现在完成时。',
      "I've read six books so far this month.",
      '这个月到现在我读了六本书。',
    ],
    [
      '先说消息，再说细节',
      '消息用完成时，什么时候、怎么发生用过去时。',
      "I've found your ring! It was under the sofa.",
      '我找到你的戒指了！它在沙发下面。',
    ],
    [
      '人已经不在了',
      '去世的人做过的事，用一般过去时。',
      'My great-grandfather built this house.',
      '我曾祖父建了这座房子。',
    ],
  ],
  examples: [
    ["We *have been* to Xi'an. We *went* there last spring.", '我们去过西安，是去年春天去的。'],
    ['*Did* you *sleep* well last night?', '你昨晚睡得好吗？'],
    ['She *has worked* here since she *left* school.', '她毕业后就一直在这里工作。'],
  ],
  tips: [
    '能回答“什么时候”，就用过去时。',
    'when 提问用 did，不用 have：When did you…?',
    'since 后面的从句常用过去时，前面的主句用完成时。',
  ],
  rules: [
    {
      rule: '有 yesterday、last week、ago、in 2010 这样的过去时间，用一般过去时，不用完成时。',
      wrong: 'I have seen him yesterday.',
      correct: 'I saw him yesterday.',
      examples: ['We met in 2010.', 'She left an hour ago.'],
      questions: [
        judge(
          'We {have moved>moved/have move/has moved} into this flat two years ago.',
          'two years ago 是过去的时间，用一般过去时。',
        ),
        correct(
          'My cousin {has won>won/have won/win} a cooking competition last Saturday.',
          'last Saturday 已经过去，用一般过去时。',
        ),
        fill(
          'The first person {walked/has walked/have walked} on the moon in 1969.',
          '1969 年是过去的时间，用一般过去时。',
        ),
        order(
          'the museum {opened/has opened/open} its doors a century ago',
          '这座博物馆一百年前开门迎客。',
          '什么 + 动词 + 什么 + 多久以前',
          'a century ago 是过去的时间，用一般过去时。',
          'a century ago the museum opened its doors',
        ),
      ],
    },
    {
      rule: '到现在为止（so far、since、for…到现在），用现在完成时。',
      wrong: 'I know her since 2015.',
      correct: 'I have known her since 2015.',
      examples: ['so far', 'since last week'],
      questions: [
        judge(
          'We {have had/had have/has had} three tests so far this week.',
          'so far 是到现在为止，用现在完成时；主语是 we，用 have。',
        ),
        correct(
          'I {am>have been/has been/be} afraid of dogs since I was four.',
          '从四岁一直到现在，用现在完成时。',
        ),
        compare(
          'She {has played/playing} the harp since she was six.',
          '从六岁到现在，用现在完成时。',
          'She {played} at my wedding in 2012.',
          '2012 年是过去的时间，用一般过去时。',
        ),
        build(
          'nobody {has lived/lives/living} in that house since the war',
          '战争以后就没人住过那座房子。',
          '没有人 + has + 过去分词 + 在哪里 + since + 什么时候',
          '从战争到现在，用现在完成时。',
          'since the war nobody has lived in that house',
        ),
        table(
          '用哪个时态？',
          [
            '时间 | 动词',
            'last night | {I slept/I have slept}',
            'since Monday | {I have slept badly/I slept badly}',
            'in 2009 | {I was born/I have been born}',
          ],
          '过去的时间用一般过去时，到现在为止用完成时。',
        ),
      ],
    },
    {
      rule: '问“什么时候”用 did，不用 have。',
      wrong: 'When have you bought it?',
      correct: 'When did you buy it?',
      examples: ['When did it start?', 'What time did you leave?'],
      questions: [
        choose(
          '朋友说他去过埃及。你想知道是哪一年。',
          [
            'When did you go there?',
            'When have you gone there?',
            'When have you been there?',
            'When you went there?',
          ],
          '问什么时候，用 did 加动词原形。',
        ),
        order(
          'what time {did/have/has} the party finish',
          '聚会几点结束的？',
          '疑问词 + did + 什么 + 动词原形',
          '问过去的时间，用 did，后面的 finish 用原形。',
        ),
        compare(
          '{Have/Are} you ever flown in a balloon?',
          '问到现在为止的经历，用 Have。',
          '{Did} you enjoy the balloon trip yesterday?',
          'yesterday 是过去的时间，用 Did。',
        ),
      ],
    },
    {
      rule: '先用完成时说消息或经历，再用过去时说细节。',
      wrong: "I've been to Rome. I have gone there in May.",
      correct: "I've been to Rome. I went there in May.",
      examples: ["I've met her. She was kind.", "It's broken. Who dropped it?"],
      questions: [
        choose(
          "— I've lost my glasses.\n— ___",
          [
            'Where did you last see them?',
            'Where have you last see them?',
            'Where do you last saw them?',
            'Where you last saw them?',
          ],
          '问过去那一次的细节，用 did 加动词原形。',
        ),
        fill(
          "I've tried snails. I {had/have had/has had} them in France when I was ten.",
          '十岁那年是过去的时间，说细节用一般过去时。',
        ),
        table(
          '选出合适的下一句。',
          [
            '前一句 | 下一句',
            "I've seen that film. | {I saw it on Friday./I have seen it on Friday.}",
            "She's broken her leg. | {She fell off a ladder./She has fallen off a ladder yesterday.}",
          ],
          '说了消息以后，什么时候、怎么发生的用一般过去时。',
        ),
        build(
          "I've met him once but I {forgot/have forget/forgets} to {ask/asked} his name",
          '我见过他一次，但是忘了问他的名字。',
          '我 + 见过 + 谁 + 一次 + but + 我 + 忘了 + to + 做什么',
          '经历用完成时；见面那一次忘了问，用一般过去时 forgot。',
        ),
      ],
    },
  ],
  practice: [
    fill(
      'My grandparents {got/have got/get} married in 1968.',
      '1968 年是过去的时间，用一般过去时。',
    ),
    fill(
      "I {haven't seen/didn't saw/don't see} my cousin since Christmas.",
      'since 后面是开始的时间，到现在为止用现在完成时。',
    ),
    fill(
      'Shakespeare {wrote/has written/have written} more than thirty plays.',
      '他早已去世，他做的事用一般过去时。',
    ),
    fill(
      'How many countries {have you visited/did you visited/have you visit} so far?',
      'so far 是到现在为止，用现在完成时。',
    ),
    fill(
      'The phone rang, but nobody {answered/has answered/answers}.',
      'rang 说明是过去的事，后面也用一般过去时。',
    ),
    choose(
      '哪一句里的时间词用错了？',
      [
        "I've finished it yesterday.",
        "I've just finished it.",
        'I finished it yesterday.',
        "I've already finished it.",
      ],
      'yesterday 是过去的时间，不能和现在完成时一起用。',
    ),
    choose(
      '你从上星期开始感冒，现在还没好。',
      [
        "I've had a cold since last week.",
        'I had a cold since last week.',
        'I have a cold since last week.',
        "I'm having a cold since last week.",
      ],
      '从上星期到现在，用现在完成时加 since。',
    ),
    choose(
      '— Have you ever broken a bone?\n— Yes, ___',
      [
        'I broke my arm when I was eight.',
        "I've broken my arm when I was eight.",
        'I have break my arm when I was eight.',
        'I break my arm when I was eight.',
      ],
      '说了具体的时间，用一般过去时。',
    ),
  ],
};
