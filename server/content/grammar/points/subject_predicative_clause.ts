/*
 * Covers whole clauses used as a subject or placed after is, including sentences where It stands
 * in front and the long clause moves to the end. Its four rules go from choosing what or that, to
 * whether instead of if, to the singular verb with a clause as subject, and finally to why against
 * because. Later drills lean on earlier rules: the table in the third rule also asks for what and
 * whether, and the practice list brings all four together. The exported object is plain lesson
 * data, filled by helper calls that run while the module loads.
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
 * The choice of what or that rests on whether the clause lacks a part. In "she needs", the verb
 * has no object, so what fills it; "the cake might fall" is complete, so that merely joins it. The
 * option if is wrong here because the clause opens the sentence or follows is; moved after a verb
 * like know, it could become correct. In each compare, the second sentence has a lone answer in
 * braces, such as {That}, with no wrong options. The optional last argument of order and build is
 * another correct word order, written with the answer filled in and no braces.
 */
export const subject_predicative_clause: PointContent = {
  definition: '一整句话可以当主语（“他说的话”很有趣），也可以放在 is 后面（问题是“我们迟到了”）。',
  structure: `What / That / Whether … + 单数动词 + ……
It + is + 形容词 + that ……
名词 + is + that / what / whether ……`,
  usages: [
    [
      '整句话当主语',
      'What 是“……的东西”，That 是“……这件事”。',
      'What you said made me laugh.',
      '你说的话让我笑了。',
    ],
    [
      '放在 is 后面',
      '说明问题、原因或想法是什么。',
      'The problem is that we have no map.',
      '问题是我们没有地图。',
    ],
    [
      '用 It 开头',
      '主语太长时，把它放到后面。',
      'It is strange that nobody called.',
      '奇怪的是没有人打电话。',
    ],
  ],
  examples: [
    ['*What I need* is a good sleep.', '我需要的是好好睡一觉。'],
    ['*Whether we go* depends on the weather.', '我们去不去要看天气。'],
    ["That's *why I never eat there*.", '这就是我从不在那里吃饭的原因。'],
  ],
  tips: ['后半句缺东西（“我说的……”）用 what；什么都不缺，用 that。', '整句话当主语，动词用单数。'],
  rules: [
    {
      rule: '意思是“……的东西”，用 what；意思是“……这件事”，用 that。',
      wrong: 'That he said is true.',
      correct: 'What he said is true.',
      examples: ['what I want', 'that he is kind'],
      questions: [
        compare(
          '{What/Which} the magician pulled out of his hat was a sandwich.',
          'pulled out 后面缺东西，意思是“拿出来的东西”，用 what。',
          '{That} the magician was only nine surprised everyone.',
          '后半句什么都不缺，意思是“……这件事”，用 that。',
        ),
        judge(
          '{That>What/Which} I like about this town is the quiet.',
          'like 后面缺东西，意思是“我喜欢的”，用 what。',
        ),
        correct(
          'The good news is {what>that/which/if} the dentist is on holiday.',
          '后半句什么都不缺，用 that。',
        ),
        fill(
          'This blanket is exactly {what/that/which} I was looking for.',
          '“我在找的东西”，用 what。',
        ),
        build(
          '{what/that/which} she needs is a cup of tea',
          '她需要的是一杯茶。',
          'what + 谁 + 动词 + is + 什么',
          'needs 后面缺东西，意思是“需要的东西”，用 what。',
          'a cup of tea is what she needs',
        ),
      ],
    },
    {
      rule: '“是否”放在句首当主语，或者放在 is 后面，用 whether，不用 if。',
      wrong: 'If he will come is not clear.',
      correct: 'Whether he will come is not clear.',
      examples: ['whether it works', 'whether to go'],
      questions: [
        correct(
          '{If>Whether/That/What} we can afford a new roof is another question.',
          '“能不能”放在句首当主语，用 whether。',
        ),
        choose(
          '野餐取决于会不会下雨。哪一句对？',
          [
            'Whether we have a picnic depends on the rain.',
            'If we have a picnic depends on the rain.',
            'That we have a picnic depends on the rain.',
            'We have a picnic depends on the rain.',
          ],
          '“办不办”放在句首当主语，用 whether。',
        ),
        fill(
          'The question is {whether/that/what} the ice is thick enough to stand on.',
          '“够不够厚”还不知道，用 whether。',
        ),
      ],
    },
    {
      rule: '整句话当主语时动词用单数；主语太长，就用 It 开头，把它放到后面。',
      wrong: 'Is strange that he is late.',
      correct: 'It is strange that he is late.',
      examples: ["It's a pity that …", 'What you say matters.'],
      questions: [
        judge(
          'That the twins have different birthdays {is/are/be} a funny story.',
          '整句话当主语，动词用单数 is。',
        ),
        fill(
          '{It/There/What} is amazing that such a small bird can fly across the ocean.',
          '主语太长放在后面，前面用 It 开头。',
        ),
        table(
          '选出合适的开头。',
          [
            '开头 | 后面',
            '{It is/Is/There is} | a pity that you missed the show.',
            '{What is/It is what/That is what} | missing is a little salt.',
            '{Whether/If/What} | it rains or not is not important.',
          ],
          '主语在后面，用 It is；“缺的东西”用 what；“下不下雨”放在句首用 whether。',
        ),
        order(
          'it is {clear/clearly/clearness} that the dog ate your homework',
          '很明显，是狗吃了你的作业。',
          'it is + 形容词 + that + 谁 + 动词 + 什么',
          'is 后面用形容词 clear，再用 that 说出是什么事。',
        ),
        build(
          '{it/there/what} seems strange that snow can be warm',
          '雪也可以暖和，这听起来很奇怪。',
          'it + seems + 形容词 + that + 句子',
          '主语太长放在后面，前面用 it。',
          'that snow can be warm seems strange',
        ),
      ],
    },
    {
      rule: "That's why 后面说结果，That's because 后面说原因。",
      wrong: "My bus broke down. That's because I'm late.",
      correct: "My bus broke down. That's why I'm late.",
      examples: ["That's why I smiled.", "That's because I'm tired."],
      questions: [
        compare(
          "I broke my glasses. That's {why/what for} I'm sitting in the front row.",
          '坐前排是结果，用 why。',
          "I'm sitting in the front row. That's {because} I broke my glasses.",
          '眼镜坏了是原因，用 because。',
        ),
        table(
          '后面说的是原因还是结果？',
          [
            '句子 | 后面是',
            "That's why we laughed. | {结果/原因}",
            "That's because we laughed. | {原因/结果}",
          ],
          'why 后面说结果，because 后面说原因。',
        ),
        choose(
          '— Your hands are blue!\n— ___',
          [
            "That's because I painted my bike.",
            "That's why I painted my bike.",
            "That's what I painted my bike.",
            "That's because of I painted my bike.",
          ],
          '刷自行车是原因，用 because；because of 后面不能跟句子。',
        ),
        order(
          "that's {why/because/what} my aunt never drives at night",
          '所以我姑姑晚上从不开车。',
          "that's + why + 谁 + never + 动词 + 什么时候",
          '“不开车”是结果，用 why。',
          "that's why at night my aunt never drives",
        ),
      ],
    },
  ],
  practice: [
    fill(
      '{What/That/Which} happened next was like a scene from a film.',
      'happened 前面缺主语，意思是“发生的事”，用 what。',
    ),
    fill('My only worry is {that/what/which} the cake might fall.', '后半句什么都不缺，用 that。'),
    fill(
      '{Whether/If/What} the shop takes cards is important, because I have no cash.',
      '“收不收卡”放在句首当主语，用 whether。',
    ),
    fill(
      "The lift is broken. That's {why/because/what} everyone is out of breath.",
      '大家喘气是结果，用 why。',
    ),
    choose(
      '你想说：最重要的是你安全了。',
      [
        'What matters is that you are safe.',
        'That matters is you are safe.',
        'What matters are that you are safe.',
        'What is matters that you are safe.',
      ],
      '“重要的事”用 what matters，整句话当主语，动词用单数 is。',
    ),
    choose(
      '— What did you get for your birthday?\n— A kite! It was exactly ___',
      ['what I wanted.', 'that I wanted.', 'which I wanted.', 'what I wanted it.'],
      '“我想要的东西”用 what I wanted，后面不再加 it。',
    ),
    choose(
      '朋友不能来参加派对。你说：',
      [
        "It's a pity that you can't come.",
        "Is a pity that you can't come.",
        "It's a pity what you can't come.",
        "That's a pity what you can't come.",
      ],
      '主语太长放在后面，前面用 It；后半句什么都不缺，用 that。',
    ),
    choose(
      '你想说：他迟到的原因是火车晚点了。',
      [
        'The reason he was late is that the train was delayed.',
        'The reason he was late is what the train was delayed.',
        'The reason he was late that the train was delayed.',
        'The reason was he late is that the train was delayed.',
      ],
      '原因是一整句话，放在 is that 后面。',
    ),
  ],
};
