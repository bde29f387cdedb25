/*
 * Holds the lesson on am, is, are, was and were, aimed at learners whose language puts an
 * adjective straight after the subject. The first two rules form a pair, since one adds be before
 * adjectives and the other removes it before ordinary verbs; the next two cover agreement in the
 * present and then in the past. Questions are created by the imported helpers while the object is
 * being built and are kept under the rule they exercise. Practice then combines agreement, tense,
 * contractions and the choice between be and a full verb.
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
 * Tense needs a cue before a form from the other tense can serve as a distractor. "last night"
 * makes is wrong in {was/is/were}, but "the circus tickets {were/was/did} not expensive" has no
 * English time word, so offering are would create a second correct answer. For the same reason the
 * wet socks item offers no were. The present and past table has three columns and two blanks per
 * row: for "the bus" the answers are is and then was, each first in its own braces. Rows need as
 * many cells as the header, or answers would no longer line up with their column.
 */
export const be_verb: PointContent = {
  definition:
    'be 动词相当于中文的“是”，也用来说人或东西怎么样、在哪里。它会跟着主语和时间变：现在用 am / is / are，过去用 was / were。',
  structure: `主语 + am / is / are（过去 was / were）+ 名词、形容词或地点
否定：在 be 后面加 not
疑问：把 be 放到主语前面`,
  usages: [
    ['说是谁、是什么', '后面跟名词。', 'My neighbour is a firefighter.', '我的邻居是消防员。'],
    [
      '说怎么样',
      '后面跟形容词。中文不说“是”，英语也要有 be。',
      'The water is freezing!',
      '水冰凉！',
    ],
    ['说在哪里', '后面跟地点。', 'Your glasses are on your head.', '你的眼镜就在你头上。'],
    [
      '说过去的情况',
      'am 和 is 变成 was，are 变成 were。',
      'We were so proud of you yesterday.',
      '昨天我们真为你骄傲。',
    ],
  ],
  examples: [
    ['I *am* ten and my sister *is* twelve.', '我十岁，我姐姐十二岁。'],
    ['The kittens *are* asleep in the laundry basket.', '小猫们在洗衣篮里睡着了。'],
    ['*Were* you nervous before the show?', '演出前你紧张吗？'],
  ],
  tips: [
    '口诀：我用 am，你用 are，is 连着他她它，人多东西多都用 are。',
    '说“我很累”时想一想：句子里没有别的动词，就请 be 来帮忙，I am tired。',
    '一个简单句里，be 和动词原形不能挤在一起：I am agree 是错的。',
  ],
  rules: [
    {
      rule: '形容词前面要有 be 动词，不能像中文那样直接说“她很高”。',
      wrong: 'She very tall.',
      correct: 'She is very tall.',
      examples: ["I'm hungry.", "It's cold."],
      questions: [
        judge(
          'This soup {too salty>is too salty/are too salty}.',
          'salty 是形容词，前面要有 be 动词；一份汤用 is。',
        ),
        choose(
          '你一天没吃饭了，该怎么说？',
          ["I'm so hungry.", 'I so hungry.', 'I have so hungry.', 'I do so hungry.'],
          "hungry 是形容词，要说 I am，缩写成 I'm。",
        ),
        order(
          'your new puppy {is/are/be} so clever',
          '你的新小狗真聪明。',
          '谁 + be + 怎么样',
          'clever 是形容词，前面要有 be；一只小狗用 is。',
        ),
      ],
    },
    {
      rule: '句子里已经有动词时，不要再加 be。',
      wrong: 'I am agree with you.',
      correct: 'I agree with you.',
      examples: ['They live here.', 'It depends.'],
      questions: [
        correct(
          'We {are live>live/is live/lives} near a noisy train station.',
          'live 本身就是动词，前面不用 be；主语 we 后面用原形。',
        ),
        judge(
          'My cousins {speak/are speak/speaks} three languages at home.',
          'speak 是动词，直接跟在主语后面，不用 be。',
        ),
        build(
          'I {agree/am agree/agrees} with your mother',
          '我同意你妈妈的看法。',
          '我 + 同意 + with + 谁',
          'agree 是动词，不是形容词，所以不说 am agree。',
        ),
        choose(
          '哪一句是对的？',
          [
            'The baby wakes up at five.',
            'The baby is wake up at five.',
            'The baby is wakes up at five.',
            'The baby wake up at five.',
          ],
          'wake up 是动词，前面不加 is；一个婴儿相当于 it，动词加 -s。',
        ),
      ],
    },
    {
      rule: '现在：I 用 am，单数用 is，you 和复数用 are；否定和提问都不用 do。',
      wrong: 'Do you tired?',
      correct: 'Are you tired?',
      examples: ['Is it far?', "We aren't ready."],
      questions: [
        fill('My football socks {are/is/am} still wet.', 'socks 是复数，所以用 are。'),
        correct(
          'My best friends {is>are/am/be} on the same basketball team.',
          'friends 是复数，be 动词要用 are。',
        ),
        compare(
          '{Am/Do} I too late for dinner?',
          'late 是形容词，要用 be 提问；主语是 I，所以用 Am。',
          '{Are} you the new music teacher?',
          '主语是 you，把 are 放到前面来提问。',
        ),
        table(
          '选出正确的缩写。',
          [
            '完整形式 | 缩写',
            "she is not | {she isn't/she doesn't/she amn't}",
            "I am not | {I'm not/I amn't/I don't}",
            "they are not | {they aren't/they don't/they isn't}",
          ],
          "be 的否定直接加 not。I am not 只能缩写成 I'm not。",
        ),
      ],
    },
    {
      rule: '说过去的情况：I、he、she、it 用 was，you、we、they 用 were。',
      wrong: 'We was at the beach yesterday.',
      correct: 'We were at the beach yesterday.',
      examples: ['I was ill.', 'Were they late?'],
      questions: [
        fill(
          'It {was/is/were} so cold last night that the lake froze.',
          'last night 是过去，主语是 it，所以用 was。',
        ),
        compare(
          'Lily {was/be} absent on Monday.',
          'Lily 是一个人，过去用 was。',
          "Her twin brothers {were} at the dentist's.",
          'brothers 是复数，过去用 were。',
        ),
        table(
          '现在和过去各用哪个 be？',
          [
            '主语 | 现在 | 过去',
            'I | {am/is/are} | {was/were/am}',
            'the bus | {is/are/am} | {was/were/is}',
            'the shoes | {are/is/am} | {were/was/are}',
          ],
          'am 和 is 的过去式是 was，are 的过去式是 were。',
        ),
        order(
          'where {were/was/did} you at lunchtime',
          '午饭时间你在哪儿？',
          '疑问词 + be + 谁 + 什么时候',
          '说的是过去，主语是 you，所以用 were；be 提问不用 did。',
          'at lunchtime where were you',
        ),
        build(
          'the circus tickets {were/was/did} not expensive',
          '马戏团的票当时不贵。',
          '什么 + be + not + 怎么样',
          'tickets 是复数，说的是过去，所以用 were，后面直接加 not。',
        ),
      ],
    },
  ],
  practice: [
    fill('Hello! We {are/is/am} your new neighbours.', '主语是 we，用 are。'),
    fill("Where {is/are/am} my umbrella? It's raining!", 'umbrella 是一把伞，用 is。'),
    fill(
      'The twins {were/was/are} only three years old in 2015.',
      '2015 年是过去，twins 是复数，所以用 were。',
    ),
    fill('Nobody {is/are/am} at the front desk right now.', 'nobody 当作一个人看，用 is。'),
    choose(
      "— Are you from Hangzhou?\n— ___ I'm from Ningbo.",
      ["No, I'm not.", "No, I don't.", "No, I amn't.", "No, I aren't."],
      "用 be 提问，也用 be 回答；I am not 缩写成 I'm not。",
    ),
    choose(
      '你想说“那部电影很无聊”，哪一句对？',
      [
        'That film was boring.',
        'That film boring.',
        'That film did boring.',
        'That film were boring.',
      ],
      'boring 是形容词，前面要有 be；一部电影、过去看的，用 was。',
    ),
    choose(
      '— Whose boots are these?\n— ___',
      ["They're mine.", 'They mine.', "They's mine.", 'They is mine.'],
      "boots 是复数，用 they are，缩写成 they're。",
    ),
    choose(
      '哪一句需要加上 be 动词？',
      ['My hands very cold.', 'My hands hurt.', 'My hands shake.', 'My hands need soap.'],
      'cold 是形容词，要说 My hands are very cold；其他三句已经有动词。',
    ),
  ],
};
