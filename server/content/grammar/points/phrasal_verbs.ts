/*
 * Teaches phrasal verbs through two difficulties, where the object goes and how the small word
 * changes the meaning. The first rule puts pronouns in the middle, and the second limits it at
 * once with verbs such as look after that never split, so the two have to be read as a pair. The
 * third rule swaps small words to change the meaning, and the fourth covers three-word verbs that
 * stay together. The practice set mixes word order with word choice, so a learner has to know both
 * the meaning of a verb and whether it can be split.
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
 * What sits inside the braces decides what is tested. "Turn {it down/down it/it}" tests word
 * order, while "try it {on/up/in}" has the pronoun already placed and tests only the small word.
 * The pronoun table mixes both patterns on purpose: turn it down and put them on split, but look
 * after her does not, so a learner who always puts the pronoun in the middle gets the third row
 * wrong. In the meaning rule the wrong sentence is grammatical; "Turn off the light" fails only
 * because "It is dark" and "so we can read" come with it, so keep that context.
 */
export const phrasal_verbs: PointContent = {
  definition: '短语动词是“动词 + 小词”，合起来有新的意思：give 是给，give up 是放弃。',
  structure: `动词 + 小词（get up）
动词 + 小词 + 名词 = 动词 + 名词 + 小词（turn off the light = turn the light off）
动词 + it / them + 小词（turn it off）`,
  usages: [
    [
      '每天的生活',
      '起床、穿衣、开灯、关灯，都用短语动词。',
      'I get up at six and turn on the radio.',
      '我六点起床，打开收音机。',
    ],
    [
      '意思要整体记',
      '看单个词常常猜不出来。',
      'Our car broke down in the rain.',
      '我们的车在雨中抛锚了。',
    ],
    ['口语里特别多', '比长单词更自然。', "Let's find out who did it.", '我们来查查是谁干的。'],
  ],
  examples: [
    ['*Put on* your coat. *Put* it *on*!', '穿上外套。穿上它！'],
    ['Who *looks after* your cat when you travel?', '你旅行时谁照顾你的猫？'],
    ["We've *run out of* milk.", '我们的牛奶喝完了。'],
  ],
  tips: [
    'it、them、me 这样的小词要放中间：pick it up。',
    '把短语动词放在一句话里记，不要只背中文意思。',
  ],
  rules: [
    {
      rule: 'it、them、him 这类代词放在动词和小词中间。',
      wrong: 'The radio is too loud. Turn off it.',
      correct: 'The radio is too loud. Turn it off.',
      examples: ['pick them up', 'put it on'],
      questions: [
        correct(
          'Your socks are on the piano. Please {pick up them>pick them up/pick up/pick them}.',
          'them 是代词，放在 pick 和 up 中间。',
        ),
        judge(
          "I don't know this word. I'll {look up it>look it up/look it} in the dictionary.",
          'it 是代词，放在 look 和 up 中间。',
        ),
        choose(
          '灯还亮着，你请弟弟关掉它。怎么说？',
          [
            'Please turn it off.',
            'Please turn off it.',
            'Please close it off.',
            'Please turn off the it.',
          ],
          'it 是代词，放在 turn 和 off 中间；关灯不用 close。',
        ),
        order(
          'these shoes are muddy, so {take them off/take off them/take them} at the door',
          '这双鞋都是泥，所以在门口就脱掉。',
          '什么 + are + 怎么样 + so + 脱掉它们 + 在哪里',
          'them 是代词，放在 take 和 off 中间。',
        ),
        table(
          '把名词换成代词。',
          [
            '名词 | 代词',
            'turn down the music | {turn it down/turn down it}',
            'put on your gloves | {put them on/put on them}',
            'look after the baby | {look after her/look her after}',
          ],
          '代词放在中间；但是 look after 不能分开。',
        ),
      ],
    },
    {
      rule: 'look after、look for、get on、run into 等不能分开，后面直接跟名词或代词。',
      wrong: 'Can you look my dog after?',
      correct: 'Can you look after my dog?',
      examples: ['look for it', 'run into her'],
      questions: [
        judge(
          'My phone is lost again. Can you help me {look for it/look it for/look it}?',
          'look for 不能分开，it 放在后面。',
        ),
        build(
          'my grandparents {look after/look for/look up} me when Mum works late',
          '妈妈加班的时候，爷爷奶奶照顾我。',
          '谁 + 照顾 + 谁 + when + 句子',
          '“照顾”是 look after；look for 是“寻找”。',
          'when Mum works late my grandparents look after me',
        ),
        correct(
          'Guess what! I {ran my old teacher into>ran into my old teacher/ran my old teacher/ran in my old teacher} at the airport.',
          'run into 意思是“碰到”，不能分开。',
        ),
      ],
    },
    {
      rule: '换一个小词，意思就变了。',
      wrong: 'It is dark. Turn off the light so we can read.',
      correct: 'It is dark. Turn on the light so we can read.',
      examples: ['get on / get off', 'put on / take off'],
      questions: [
        compare(
          "It's freezing outside, so put {on/at} your hat.",
          '“戴上”是 put on。',
          "It's raining, so we have to put {off} the picnic until Sunday.",
          '“推迟”是 put off。',
        ),
        compare(
          'Turn {up/over} the radio! I love this song.',
          '喜欢这首歌，想开大声，用 turn up。',
          'Turn {down} the radio! I have a headache.',
          '头疼，想关小声，用 turn down。',
        ),
        table(
          '选出意思。',
          [
            '短语动词 | 意思',
            'break down | {坏了，不动了/打碎/休息}',
            'find out | {查明/找到丢的东西/出去}',
            'set off | {出发/放下/关掉}',
          ],
          '短语动词的意思要整体记，不能只看单个词。',
        ),
        fill(
          'The plane took {off/up/out} two hours late because of the fog.',
          '飞机起飞是 take off。',
        ),
        choose(
          '— Why were you late?\n— ___',
          ['The bus broke down.', 'The bus broke up.', 'The bus broke into.', 'The bus broke out.'],
          '车坏在路上是 break down。',
        ),
      ],
    },
    {
      rule: '三个词的短语动词不能分开：run out of（用完）、look forward to（盼望）、get on with（相处）。',
      wrong: 'We ran out milk.',
      correct: 'We ran out of milk.',
      examples: ['get on with her', 'look forward to it'],
      questions: [
        fill(
          "I can't print the tickets. We've run out {of/from/with} paper.",
          '“用完”是 run out of，三个词都不能少。',
        ),
        build(
          'she gets on well {with/to/by} all her cousins',
          '她和所有的表兄弟姐妹都相处得很好。',
          '谁 + gets on well + with + 谁',
          '“和……相处”是 get on with。',
        ),
        order(
          'the children are looking forward {to/for/at} the school trip',
          '孩子们盼望着学校旅行。',
          '谁 + are looking forward + to + 什么',
          '“盼望”是 look forward to。',
        ),
      ],
    },
  ],
  practice: [
    fill('The coat looks warm. Can I try it {on/up/in}?', '“试穿”是 try on，代词 it 放在中间。'),
    fill("Don't give {up/down/back}! You're nearly at the top.", '“放弃”是 give up。'),
    fill('My uncle grew {up/on/out} on a farm with forty goats.', '“长大”是 grow up。'),
    fill(
      "The music is lovely, but it's midnight. Please turn {it down/down it/it}.",
      '“关小声”是 turn down，代词 it 放在中间。',
    ),
    choose(
      '— There is no bread!\n— ___',
      ["We've run out of it.", "We've run it out.", "We've run out it.", "We've run from it out."],
      '“用完”是 run out of，三个词不能分开。',
    ),
    choose(
      '外面很冷，外套在椅子上。妈妈对你说：',
      ['Put it on!', 'Put on it!', 'Wear on it!', 'Put it in!'],
      '“穿上”是 put on，代词 it 放在中间。',
    ),
    choose(
      '— Who takes care of your rabbit at weekends?\n— My cousin ___',
      ['looks after him.', 'looks him after.', 'looks for him.', 'looks up him.'],
      '“照顾”是 look after，不能分开；look for 是“寻找”。',
    ),
    choose(
      '你想问怎么查到火车时间。哪一句对？',
      [
        'How can I find out the train times?',
        'How can I find off the train times?',
        'How can I look out the train times?',
        'How can I look after the train times?',
      ],
      '“查明、弄清楚”是 find out。',
    ),
  ],
};
