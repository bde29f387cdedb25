/*
 * Provides the lesson on can and could: ability now, ability in the past, permission, polite
 * requests and the future form be able to. The opening rule fixes the bare verb after the modal,
 * and the later rules rely on it when they vary tense or politeness. The helpers turn marked-up
 * sentences into questions as the module loads, and those results are nested under their rules or
 * collected in the practice list. Explanations are in Chinese, while the sentences to be solved
 * are in English, with a translation supplied where learners must put words in order.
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
 * Context decides between can and could, so keep the cues when editing. In "we couldn't hear you
 * because of the rain", can't would also be grammatical, and it is the Chinese translation's word
 * for "at that time" that makes couldn't the answer. In a compare item the second sentence shows
 * just its own answer, and that answer is not repeated in the first list: {can/cans} is paired
 * with {could}. Options may be phrases or full replies, such as "be able to" or "Yes, you can.",
 * because only the slash divides them. Template text in structure starts at the left margin, since
 * indentation would become part of the string.
 */
export const can_could: PointContent = {
  definition: 'can 表示会做、能做或者可以做。could 是 can 的过去式，也用来更客气地提要求。',
  structure: `主语 + can / could + 动词原形
否定：can't / couldn't + 动词原形
疑问：Can / Could + 主语 + 动词原形？`,
  usages: [
    [
      '会不会、能不能',
      '说现在的能力用 can。',
      'My grandma can stand on her head.',
      '我奶奶会倒立。',
    ],
    [
      '过去的能力',
      "以前会或者不会，用 could / couldn't。",
      'Mozart could write music when he was five.',
      '莫扎特五岁就会写曲子。',
    ],
    ['可不可以', '问别人允不允许自己做。', 'Can I open the window?', '我可以开窗吗？'],
    [
      '客气地请人帮忙',
      'Could you 比 Can you 更有礼貌。',
      'Could you hold the door, please?',
      '请帮我扶一下门好吗？',
    ],
  ],
  examples: [
    ['Bats *can see* in the dark with their ears.', '蝙蝠能用耳朵在黑暗中“看见”。'],
    ["I *couldn't find* the light switch.", '我找不到电灯开关。'],
    ['*Could you speak* more slowly, please?', '请您说慢一点好吗？'],
  ],
  tips: [
    'can 对谁都一样：he can，没有 he cans。',
    'can 后面不要 to：I can swim，不是 I can to swim。',
    'can 没有将来的形式，“将来能”说 will be able to。',
  ],
  rules: [
    {
      rule: 'can 和 could 后面直接用动词原形，不加 to，也不加 -s。',
      wrong: 'She can to speak French.',
      correct: 'She can speak French.',
      examples: ['He can dance.', "I can't sleep."],
      questions: [
        judge(
          'This parrot can {says>say/to say/saying} my name backwards.',
          'can 后面用动词原形，主语是单数也不加 -s。',
        ),
        correct(
          'Camels can {to live>live/lives/living} for weeks without water.',
          'can 后面直接用动词原形，不加 to。',
        ),
        order(
          'my sister can {whistle/whistles/to whistle} with two fingers',
          '我妹妹会用两根手指吹口哨。',
          '谁 + can + 动词原形 + 怎样',
          'can 后面用动词原形 whistle。',
          'with two fingers my sister can whistle',
        ),
        choose(
          '哪一句是对的？',
          [
            'He can fix almost anything.',
            'He cans fix almost anything.',
            'He can fixes almost anything.',
            'He is can fix almost anything.',
          ],
          'can 不加 -s，前面不加 be，后面用动词原形。',
        ),
      ],
    },
    {
      rule: "说过去的能力用 could，否定用 couldn't。",
      wrong: "I can't open the jar yesterday.",
      correct: "I couldn't open the jar yesterday.",
      examples: ['I could read at four.', "We couldn't see."],
      questions: [
        judge(
          'When I was three, I {could/can/am able to} already count to a hundred.',
          '三岁时是过去，说以前的能力用 could。',
        ),
        correct(
          "It was so foggy last night that we {can't>couldn't/don't can/aren't able to} see the road.",
          "last night 是过去，can't 要变成 couldn't。",
        ),
        compare(
          'These days my baby brother {can/cans} walk.',
          'these days 说的是现在，用 can。',
          'Last month he {could} only crawl.',
          'last month 是过去，用 could。',
        ),
        table(
          '“会游泳”怎么说？',
          [
            '时间 | 说法',
            'now | {I can swim/I could swim/I can swam}',
            'at the age of five | {I could swim/I can swim/I could swam}',
          ],
          '说现在用 can，说五岁时用 could，后面都是动词原形。',
        ),
        build(
          "we {couldn't/can't/didn't could} hear you because of the rain",
          '因为下雨，我们当时听不见你说话。',
          "谁 + couldn't + 动词原形 + 谁 + 为什么",
          "说的是当时，用过去的 couldn't。",
          "because of the rain we couldn't hear you",
        ),
      ],
    },
    {
      rule: '问可不可以、请人帮忙用 Can 或 Could；回答允许时用 can，不用 could。',
      wrong: 'Do I can go to the toilet?',
      correct: 'Can I go to the toilet?',
      examples: ['Can we start?', 'Could you wait?'],
      questions: [
        choose(
          '你想请陌生人帮你拍照。哪一句最合适？',
          [
            'Could you take a photo of us, please?',
            'You can take a photo of us.',
            'Could you to take a photo of us, please?',
            'Do you can take a photo of us, please?',
          ],
          '对陌生人用 Could you 更客气，后面用动词原形，不加 to。',
        ),
        compare(
          '{Can/Am} I borrow your rubber for a second?',
          '问可不可以做某事，用 Can。',
          '{Is} this rubber yours?',
          '后面没有动词原形，要用 be 提问。',
        ),
        order(
          'could you {help/to help/helping} me with these boxes',
          '你能帮我搬一下这些箱子吗？',
          'could + 谁 + 动词原形 + 谁 + with + 什么',
          'could 后面用动词原形，不加 to。',
        ),
        table(
          '选出合适的回答。',
          [
            '问题 | 回答',
            'Can I sit here? | {Yes, you can./Yes, you could./Yes, you are.}',
            "Can Leo drive? | {No, he can't./No, he doesn't can./No, he isn't.}",
          ],
          "允许别人用 can；can 的否定是 can't。",
        ),
        fill(
          '— Could I use your phone?\n— Of course you {can/could/are}.',
          '别人用 could 客气地问，允许时回答 can。',
        ),
      ],
    },
    {
      rule: 'can 前面不能再有 will 或别的情态动词；“将来能”用 will be able to。',
      wrong: 'I will can swim next year.',
      correct: 'I will be able to swim next year.',
      examples: ["I'll be able to help.", 'He might be able to come.'],
      questions: [
        fill(
          'After the operation, the dog will {be able to/can/could} run again.',
          'will 后面不能用 can，要说 be able to。',
        ),
        build(
          "one day we'll {be able to/can/could} talk to whales",
          '总有一天我们能和鲸鱼说话。',
          '什么时候 + 谁 + will + be able to + 做什么',
          '将来能做到的事，will 后面用 be able to。',
          "we'll be able to talk to whales one day",
          "we'll one day be able to talk to whales",
        ),
      ],
    },
  ],
  practice: [
    fill(
      "You {can't/don't can/aren't can} park here. It's for ambulances.",
      "不允许做某事用 can't。",
    ),
    fill(
      'Can your dad {cook/cooks/to cook} as well as your mum?',
      'can 提问时，后面的动词用原形。',
    ),
    fill(
      'As a young man, my great-grandfather {could/can/cans} lift a pony.',
      '说曾祖父以前的能力，用过去的 could。',
    ),
    fill(
      "I looked everywhere, but I {couldn't/can't/don't can} find my other shoe.",
      "looked 说明是过去，用 couldn't。",
    ),
    fill('{Could/Are/Did} you turn the music down, please?', '客气地请人帮忙用 Could you。'),
    choose(
      "— Can penguins fly?\n— ___ But they're great swimmers.",
      ["No, they can't.", "No, they don't.", "No, they aren't.", "No, they don't can."],
      "用 Can 提问，也用 can 或 can't 回答。",
    ),
    choose(
      '同学问能不能和你坐一起，你很欢迎。',
      [
        'Yes, of course you can.',
        'Yes, of course you could.',
        'Yes, of course you are.',
        'Yes, of course you do can.',
      ],
      '允许别人做某事，回答用 can。',
    ),
    choose(
      '哪一句说的是过去的能力？',
      [
        'I could touch my toes at school.',
        'I can touch my toes.',
        "I can't touch my toes.",
        'Can you touch your toes?',
      ],
      'could 是 can 的过去式，at school 指上学的时候。',
    ),
  ],
};
