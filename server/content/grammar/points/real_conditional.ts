/*
 * Lesson data on conditionals about things that can really happen. It separates general truths,
 * with the present in both halves, from possible future results, with "will" in the main clause
 * only. Later rules let the main clause be a command or use "can" or "should", and then set "if"
 * against "when" by how certain the event is. Questions sit beside the rule they test, while the
 * practice list mixes them and adds short dialogues. The module exports one constant built by
 * helper calls at load time, with the import of the type used only for checking the shape and
 * leaving nothing at run time.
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
 * The two halves of a conditional can swap places, so several order and build calls end with a
 * second full sentence. That string repeats the answer without braces: for {wakes/will wake/wake}
 * it reads "call me if the baby wakes up", so a changed answer has to be changed there too. The
 * comma goes when the if half moves to the end. In compare the first gap lists a distractor and
 * the second holds just its answer, as in {wins/winning} and {will cry}. The structure text is a
 * template literal, so its line breaks are content and indenting the later lines would add spaces
 * to it.
 */
export const real_conditional: PointContent = {
  definition: '真实条件句说的是真的会发生的事：“如果……就……”。一种说规律，一种说将来可能的结果。',
  structure: `规律：If + 一般现在时，一般现在时
将来：If + 一般现在时，will + 动词原形
建议和要求：If + 一般现在时，祈使句 / can / should ……`,
  usages: [
    [
      '总是这样',
      '两边都用一般现在时。',
      'If you mix red and yellow, you get orange.',
      '红色加黄色，就得到橙色。',
    ],
    [
      '将来可能发生',
      'if 的一边用一般现在时，另一边用 will。',
      "If it snows tonight, we'll build a snowman.",
      '如果今晚下雪，我们就堆雪人。',
    ],
    [
      '给人建议',
      '后面用祈使句、can 或 should。',
      'If you feel dizzy, sit down.',
      '如果头晕，就坐下。',
    ],
  ],
  examples: [
    ['If you *heat* ice, it *melts*.', '冰加热就会融化。'],
    ["If I *find* your sock, I'll *tell* you.", '如果我找到你的袜子，就告诉你。'],
    ["What *will* you do if the bus *doesn't come*?", '公交车不来，你怎么办？'],
  ],
  tips: ['will 住在主句里，不住在 if 旁边。', 'if 是“可能发生”，when 是“一定会发生”。'],
  rules: [
    {
      rule: '说将来的可能：if 后面用一般现在时，主句用 will。',
      wrong: 'If it will rain, we will stay at home.',
      correct: 'If it rains, we will stay at home.',
      examples: ["If you fall, I'll catch you.", "I'll wait if you like."],
      questions: [
        correct(
          'If the shop {will be>is/be/was being} closed, we will eat at home.',
          'if 后面说将来的事，用一般现在时 is。',
        ),
        judge(
          "If you don't water it, that plant {will die/dying/is die} before Friday.",
          '浇不浇水还不一定，结果是将来的，主句用 will。',
        ),
        compare(
          'If Sam {wins/winning} tomorrow, his grandma will scream with joy.',
          'if 后面说将来的事，用一般现在时。',
          'If our team loses tomorrow, Sam {will cry} all evening.',
          '主句说将来的结果，用 will。',
        ),
        fill(
          'If the wind {changes/will change/changing}, our kite will fall into the lake.',
          'if 后面说将来的事，用一般现在时 changes。',
        ),
        build(
          "I'll lend you my umbrella if it {starts/will start/start} to rain",
          '如果开始下雨，我就借给你伞。',
          "谁 + 'll + 借给谁 + 什么 + if + it + 动词",
          'if 后面说将来的事，用一般现在时 starts。',
          "if it starts to rain, I'll lend you my umbrella",
        ),
        choose(
          '你请朋友帮忙，答应请他吃冰淇淋。怎么说？',
          [
            "If you help me, I'll buy you an ice cream.",
            "If you'll help me, I buy you an ice cream.",
            'If you help me, I bought you an ice cream.',
            "If you will help me, I'll bought you an ice cream.",
          ],
          'if 后面用一般现在时，主句用 will 加动词原形。',
        ),
      ],
    },
    {
      rule: '说规律和事实：两边都用一般现在时。',
      wrong: 'If you heat ice, it melted.',
      correct: 'If you heat ice, it melts.',
      examples: ['If I eat nuts, I feel ill.', 'Plants die if they get no light.'],
      questions: [
        judge(
          'If my dog hears the word "bath", he {hide>hides/hiding} under the bed.',
          '每次都这样，两边都用一般现在时；he 后面的动词加 -s。',
        ),
        fill(
          'Water turns into ice if the temperature {drops/dropped/drop} below zero.',
          '说的是客观事实，用一般现在时；temperature 相当于 it，加 -s。',
        ),
        table(
          '说规律还是说将来？',
          [
            '句子 | 说的是',
            'If I drink milk, I feel sick. | {规律/将来}',
            "If you drink that milk, you'll feel sick. | {将来/规律}",
            'If babies are hungry, they cry. | {规律/将来}',
          ],
          '两边都是一般现在时，说的是规律；主句有 will，说的是将来。',
        ),
        order(
          'if you {press/pressed/pressing} this button, the doll sings',
          '按这个按钮，娃娃就会唱歌。',
          'if + 谁 + 动词 + 什么，什么 + 动词',
          '每次都这样，两边都用一般现在时。',
          'the doll sings if you press this button',
        ),
      ],
    },
    {
      rule: '主句也可以是祈使句，或者用 can、should、must。',
      wrong: 'If you are cold, will close the window.',
      correct: 'If you are cold, close the window.',
      examples: ['If you see her, say hello.', 'If it hurts, you should rest.'],
      questions: [
        choose(
          '老师说：有问题就举手。哪一句对？',
          [
            'If you have a question, put up your hand.',
            'If you will have a question, put up your hand.',
            'If you have a question, putting up your hand.',
            'If you have a question, to put up your hand.',
          ],
          'if 后面用一般现在时，主句是祈使句，用动词原形开头。',
        ),
        correct(
          "If you see a bear, {not run>don't run/no run/not to run}.",
          "祈使句说“不要”，用 don't 加动词原形。",
        ),
        table(
          '选出合适的主句。',
          [
            '如果…… | 就……',
            'If you feel ill, | {you should see a doctor./you should to see a doctor./you should saw a doctor.}',
            'If the light is red, | {stop./stopping./to stop.}',
            'If you finish early, | {you can go./you can going./you can to go.}',
          ],
          'should 和 can 后面用动词原形；祈使句用动词原形开头。',
        ),
        build(
          'if the baby {wakes/will wake/wake} up, call me',
          '如果宝宝醒了，就叫我。',
          'if + 谁 + 动词，祈使句',
          'if 后面用一般现在时，the baby 相当于 she 或 he，加 -s。',
          'call me if the baby wakes up',
        ),
      ],
    },
    {
      rule: '可能发生用 if，一定会发生用 when。',
      wrong: "If I grow up, I'll be a vet.",
      correct: "When I grow up, I'll be a vet.",
      examples: ['if I win', 'when the sun rises'],
      questions: [
        compare(
          "I'm going to bed {when/that} this film ends.",
          '电影一定会结束，用 when。',
          'What {if} nobody laughs at my joke?',
          '“没人笑”只是可能，用 if；what if 是“万一……怎么办”。',
        ),
        order(
          "{if/when/that} I'm not back by six, start dinner without me",
          '如果我六点还没回来，你们就先吃晚饭。',
          'if + 谁 + not + 怎么样 + 什么时候，祈使句',
          '回不来只是可能，用 if。',
          "start dinner without me if I'm not back by six",
        ),
      ],
    },
  ],
  practice: [
    fill(
      "If you {eat/will eat/ate} all those cherries, you'll get a stomach ache.",
      'if 后面说将来的事，用一般现在时。',
    ),
    fill(
      "We'll miss the start if Dad {doesn't/won't/didn't} find his keys soon.",
      "if 后面说将来的事，用一般现在时，Dad 后面用 doesn't。",
    ),
    fill('If a cat {is/will be/were be} happy, it purrs.', '说的是规律，两边都用一般现在时。'),
    fill(
      "{When/If/Unless} the sun comes up tomorrow, we'll start walking.",
      '太阳明天一定会升起，用 when。',
    ),
    choose(
      '— What will you do if it rains on Sunday?\n— ___',
      [
        "I'll stay in and bake.",
        'I stayed in and baked.',
        "If it'll rain, I'll bake.",
        'I staying in and bake.',
      ],
      '说将来的结果，主句用 will。',
    ),
    choose(
      '妈妈提醒你：“你不快点，就会错过校车。”',
      [
        "If you don't hurry, you'll miss the bus.",
        "If you won't hurry, you miss the bus.",
        "If you don't hurry, you missed the bus.",
        "If you not hurry, you'll miss the bus.",
      ],
      "if 后面用一般现在时 don't hurry，主句用 will。",
    ),
    choose(
      '哪一句说的是每次都会发生的事？',
      [
        'If I read in the car, I feel sick.',
        "If I read in the car today, I'll feel sick.",
        'I might read in the car today.',
        'I felt sick in the car yesterday.',
      ],
      '两边都用一般现在时，说的是规律。',
    ),
    choose(
      '— My phone is wet!\n— ___',
      [
        "If it doesn't turn on, put it near the window.",
        "If it won't to turn on, put it near the window.",
        'If it not turn on, put it near the window.',
        "If it doesn't turns on, put it near the window.",
      ],
      "if 后面用一般现在时，否定是 doesn't 加动词原形。",
    ),
  ],
};
