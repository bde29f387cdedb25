/*
 * Separates three look-alike patterns: used to with a base verb for a past habit now ended, be
 * used to for something already familiar, and get used to for growing familiar. One test runs
 * through the rules: a form of be or get before used calls for a noun or an -ing verb, and its
 * absence calls for the base verb. The last rule adds past negatives and questions, where did
 * carries the past and the spelling becomes use to. Exercises often set two patterns side by side,
 * so that meaning and verb form are learned together, and practice ends by mixing them.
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

export const used_to: PointContent = {
  definition:
    'used to do 说过去常做、现在不做的事；be used to doing 说“已经习惯”；get used to doing 说“慢慢习惯”。',
  structure: `used to + 动词原形（过去常常）
be used to + 名词 / 动词 -ing（习惯了）
get used to + 名词 / 动词 -ing（慢慢习惯）`,
  usages: [
    ['过去的习惯', '现在已经不是这样了。', 'I used to bite my nails.', '我以前咬指甲。'],
    ['已经习惯', '事情不再觉得奇怪或困难。', "I'm used to the noise.", '我习惯了噪音。'],
    [
      '正在慢慢习惯',
      '从不习惯到习惯的过程。',
      "You'll get used to your new glasses.",
      '你会习惯新眼镜的。',
    ],
  ],
  examples: [
    ['This café *used to be* a bank.', '这家咖啡馆以前是银行。'],
    ['She *is used to getting* up early.', '她习惯早起。'],
    ["I can't *get used to driving* on the left.", '我没法习惯靠左开车。'],
  ],
  tips: [
    '前面有 be 或 get，后面用 -ing；前面什么都没有，后面用动词原形。',
    'used to 只说过去。说现在的习惯，用 usually。',
  ],
  rules: [
    {
      rule: 'used to 加动词原形：过去常常这样，现在不了。',
      wrong: 'I am used to play here when I was small.',
      correct: 'I used to play here when I was small.',
      examples: ['He used to be shy.', 'We used to live here.'],
      questions: [
        correct(
          'My grandfather used to {working>work/worked/works} in a lighthouse.',
          '说的是过去的工作，used to 后面用动词原形。',
        ),
        judge(
          'There {used to be/was used to be/used to being} a chocolate factory on this street. I miss the smell!',
          '以前有，现在没有了，用 used to 加动词原形 be。',
        ),
        choose(
          '你小时候怕黑，现在不怕了。怎么说？',
          [
            'I used to be afraid of the dark.',
            'I am used to be afraid of the dark.',
            'I used to being afraid of the dark.',
            'I use to afraid of the dark.',
          ],
          '过去这样，现在不了，用 used to 加动词原形。',
        ),
        order(
          'people {used to/are used to/get used to} wash their clothes in this river',
          '人们以前在这条河里洗衣服。',
          '谁 + used to + 动词原形 + 什么 + 在哪里',
          '过去常做、现在不做的事，用 used to 加动词原形。',
          'in this river people used to wash their clothes',
        ),
        build(
          'my dad used to {have/having/has} long hair',
          '我爸爸以前留长发。',
          '谁 + used to + 动词原形 + 什么',
          'used to 后面用动词原形 have。',
        ),
      ],
    },
    {
      rule: 'be used to 是“已经习惯”，后面用名词或动词 -ing。',
      wrong: 'I am used to get up at five.',
      correct: 'I am used to getting up at five.',
      examples: ["I'm used to it.", "She isn't used to cooking."],
      questions: [
        compare(
          'When he was young, my uncle used to {sleep/slept} in a tent.',
          '说的是过去常做的事，used to 后面用动词原形。',
          'My uncle is a nurse, so he is used to {sleeping} in the daytime.',
          '前面有 is，意思是“习惯了”，后面用 -ing。',
        ),
        judge(
          'Teachers are used to {answer>answering/answered} strange questions.',
          '前面有 are，意思是“习惯了”，后面用 -ing。',
        ),
        fill(
          "I'm from Harbin, so I {am used to/used to/use to} cold winters.",
          '“已经习惯”用 am used to，后面可以直接跟名词。',
        ),
        table(
          '选出意思。',
          [
            '句子 | 意思',
            'He used to cook. | {他以前做饭/他习惯了做饭}',
            'He is used to cooking. | {他习惯了做饭/他以前做饭}',
            'He is getting used to cooking. | {他慢慢习惯做饭/他以前做饭}',
          ],
          '没有 be 说的是过去；有 be 是“已经习惯”；有 get 是“慢慢习惯”。',
        ),
        build(
          "our cat isn't used to {sharing/share/shared} her sofa",
          '我们的猫不习惯和别人分享她的沙发。',
          "谁 + isn't used to + 动词 -ing + 什么",
          "前面有 isn't，说的是习惯，后面用 -ing。",
        ),
      ],
    },
    {
      rule: 'get used to 是“慢慢习惯”，后面也用名词或动词 -ing。',
      wrong: 'You will get used to live alone.',
      correct: 'You will get used to living alone.',
      examples: ['get used to the heat', 'getting used to it'],
      questions: [
        correct(
          "Don't worry, you'll soon get used to {wear>wearing/wore/worn} a tie.",
          'get used to 后面用动词 -ing。',
        ),
        fill(
          'It took me months to {get/be got/go} used to my new name badge. It says "Bob".',
          '从不习惯到习惯的过程，用 get used to。',
        ),
        order(
          "I'm slowly getting used to {living/live/lived} without sugar",
          '我正在慢慢习惯没有糖的生活。',
          '谁 + slowly + getting used to + 动词 -ing + 没有什么',
          'get used to 后面用动词 -ing。',
          "slowly I'm getting used to living without sugar",
          "I'm getting used to living without sugar slowly",
        ),
        choose(
          '新同事觉得这里的菜太辣。你安慰他：',
          [
            "You'll get used to it.",
            "You'll used to it.",
            "You'll be use to it.",
            'You used to it.',
          ],
          '“以后会慢慢习惯”用 will get used to。',
        ),
      ],
    },
    {
      rule: "过去的否定和提问用 did，后面是 use to：didn't use to，Did you use to …?",
      wrong: 'Were you used to live here?',
      correct: 'Did you use to live here?',
      examples: ["I didn't use to like tea.", 'Did he use to sing?'],
      questions: [
        compare(
          '{Did/Do} you use to have a pet when you were little?',
          '问过去的习惯，用 Did 提问。',
          '{Are} you used to your new school yet?',
          '问“习惯了没有”，用 Are 提问。',
        ),
        table(
          '变成问句。',
          [
            '句子 | 问句',
            'He used to ski. | {Did he use to ski?/Was he used to ski?/Does he use to ski?}',
            'He is used to snow. | {Is he used to snow?/Did he used to snow?/Does he used to snow?}',
          ],
          '过去常常，用 Did 提问；已经习惯，用 be 提问。',
        ),
      ],
    },
  ],
  practice: [
    fill(
      'We {used to/are used to/use to} have a goat, but it ate the garden.',
      '以前有，现在没有了，用 used to 加动词原形。',
    ),
    fill(
      'Pilots are used to {flying/fly/flew} in bad weather.',
      '前面有 are，意思是“习惯了”，后面用 -ing。',
    ),
    fill(
      "She {didn't use to/isn't used to/wasn't used to} eat vegetables, but now she grows her own.",
      "后面是动词原形 eat，说的是过去不做的事，用 didn't use to。",
    ),
    fill(
      'Grandma is getting used to {sending/send/sent} voice messages.',
      'get used to 后面用动词 -ing。',
    ),
    choose(
      '— Do you play the trumpet?\n— ___ Now I play the drums.',
      ['I used to.', "I'm used to.", 'I use to.', 'I used to playing.'],
      '过去常常吹，现在不吹了，用 I used to。',
    ),
    choose(
      '— How can you sleep with that noise?\n— ___',
      ["I'm used to it.", 'I used to it.', "I'm use to it.", 'I used it.'],
      '“已经习惯了”用 be used to。',
    ),
    choose(
      '哪一句说明她现在不住在巴黎了？',
      [
        'She used to live in Paris.',
        'She is used to living in Paris.',
        'She is getting used to living in Paris.',
        'She has got used to living in Paris.',
      ],
      'used to 加动词原形说的是以前这样，现在不了。',
    ),
    choose(
      '你搬到国外，还不习惯用刀叉吃饭。哪一句对？',
      [
        "I'm not used to eating with a knife and fork.",
        "I'm not used to eat with a knife and fork.",
        "I didn't use to eating with a knife and fork.",
        "I don't used to eat with a knife and fork.",
      ],
      '“不习惯”用 be not used to，后面用 -ing。',
    ),
  ],
};
