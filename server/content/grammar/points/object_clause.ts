/*
 * Teaches how to put a whole sentence after verbs such as know, think and ask, where learners tend
 * to keep the word order of a direct question. One constant is built from literals and helper
 * calls while the module loads; nothing is computed afterwards. The rules cover word order after a
 * question word, the choice between if or whether and that, the tense after a past main verb, and
 * the place of not with think. Practice then returns to all four points in sentences and short
 * dialogues, where \n starts the second speaker's line and ___ marks the gap.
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

export const object_clause: PointContent = {
  definition:
    '宾语从句是把一整句话放在 know、think、ask 这类动词后面，当作“知道什么、想什么、问什么”的“什么”。',
  structure: `主语 + 动词 + (that) + 句子
主语 + 动词 + if / whether + 句子（是不是……）
主语 + 动词 + 疑问词 + 主语 + 动词`,
  usages: [
    ['说想法和事实', 'that 可以省略。', 'I think (that) it will rain.', '我觉得会下雨。'],
    [
      '说“是不是”',
      '用 if 或 whether。',
      "I don't know if the shop is open.",
      '我不知道商店开不开门。',
    ],
    [
      '说“哪里、什么、为什么”',
      '用疑问词。',
      'Can you tell me where the toilet is?',
      '你能告诉我洗手间在哪里吗？',
    ],
  ],
  examples: [
    ['Do you know *what time it is*?', '你知道现在几点吗？'],
    ['I wonder *if fish get thirsty*.', '我想知道鱼会不会口渴。'],
    ['She hopes *that her team will win*.', '她希望她的队会赢。'],
  ],
  tips: [
    '从句里永远是普通句子的语序：先主语，后动词。',
    '客气地问路，用 Can you tell me where …? 比直接问好听。',
  ],
  rules: [
    {
      rule: '疑问词后面用普通句子的语序：先主语，后动词，不用 do、does、did。',
      wrong: 'I know where does he live.',
      correct: 'I know where he lives.',
      examples: ['what this is', 'why she left'],
      questions: [
        correct(
          'Excuse me, could you tell me where {is the lift>the lift is/the lift/does the lift}?',
          'where 后面先说主语 the lift，再说 is。',
        ),
        judge(
          'Nobody understands why {the baby is laughing/is the baby laughing/does the baby laughing} at the lamp.',
          'why 后面先说主语 the baby，再说 is laughing。',
        ),
        choose(
          '你在街上想问一位老人几点了。哪一句对？',
          [
            'Could you tell me what time it is?',
            'Could you tell me what time is it?',
            'Could you tell me what time is?',
            'Could you tell me it is what time?',
          ],
          '疑问词后面先主语后动词：what time it is。',
        ),
        fill(
          'Let me show you how {this machine works/does this machine work/works this machine}.',
          'how 后面先说主语 this machine，再说动词，不用 does。',
        ),
        build(
          'do you remember where {we parked/did we park/parked we} the car',
          '你记得我们把车停在哪里了吗？',
          'do you remember + 疑问词 + 谁 + 动词 + 什么',
          'where 后面先说主语 we，再说动词，不用 did。',
        ),
        order(
          'I wonder who {ate/did ate/eating} my yoghurt',
          '我想知道是谁吃了我的酸奶。',
          '谁 + wonder + who + 动词 + 什么',
          'who 自己就是主语，后面直接跟动词，不用 did。',
        ),
      ],
    },
    {
      rule: '说“是不是、会不会”，用 if 或 whether；说“……这件事”，用 that。一个从句只用一个连接词。',
      wrong: "I don't know that he will come or not.",
      correct: "I don't know whether he will come or not.",
      examples: ['ask if it is free', 'know that it is free'],
      questions: [
        compare(
          "I can't remember {whether/what} I locked the door or not.",
          '“锁了没有”不确定，用 whether。',
          "I'm sure {that} I locked the door.",
          '已经确定的事，用 that。',
        ),
        fill('Mum is asking {if/that/does} you need a lift to the station.', '“需不需要”，用 if。'),
        judge(
          'Please ask the driver {does this bus go>if this bus goes/that does this bus go} to the museum.',
          '“去不去”用 if 连接，后面是普通句子的语序。',
        ),
        correct(
          'Please find out {that if>if/that/what if} there is any soup left.',
          '一个从句只用一个连接词；“有没有”用 if。',
        ),
      ],
    },
    {
      rule: '主句是过去的事，从句通常也用过去的形式；客观事实不变。',
      wrong: 'I thought you are at school.',
      correct: 'I thought you were at school.',
      examples: ['I knew he was ill.', 'We hoped it would stop.'],
      questions: [
        choose(
          '你以为今天是星期六，其实不是。你说：',
          [
            'I thought it was Saturday!',
            'I thought it is Saturday!',
            'I think it was Saturday!',
            'I thought was it Saturday!',
          ],
          '“以为”是刚才的想法，用 thought，后面也用过去的 was。',
        ),
        compare(
          'We hoped the sun {would/is} come out, but it never did.',
          'hoped 是过去的希望，从句用 would。',
          'I hope the sun {will} come out this afternoon.',
          'hope 是现在的希望，从句用 will。',
        ),
        table(
          '从句用哪个形式？',
          [
            '开头 | 后面',
            'I hope | {it will stop soon/it would stopped soon/will it stop soon}',
            'I hoped | {it would stop soon/it will stopped soon/would it stop soon}',
            'We learned that | {the Sun is a star/is the Sun a star/the Sun a star}',
          ],
          'hope 后面用 will，hoped 后面用 would；客观事实一直用现在时。',
        ),
        order(
          'everybody knew that Ben {would/will/is} fall into the pond',
          '大家早就知道 Ben 会掉进池塘。',
          '谁 + knew + that + 谁 + would + 动词原形 + 哪里',
          'knew 是过去的事，从句用 would。',
        ),
      ],
    },
    {
      rule: "“我觉得不……”，英语的“不”放在 think 前面：I don't think …",
      wrong: 'I think he is not at home.',
      correct: "I don't think he is at home.",
      examples: ["I don't think so.", "I don't believe it works."],
      questions: [
        table(
          '用英语怎么说更自然？',
          [
            '中文 | 英语',
            "我觉得他不会来。 | {I don't think he will come./I think not he will come./I no think he will come.}",
            "我觉得不是。 | {I don't think so./I think no so./I not think so.}",
          ],
          "中文把“不”放在后面，英语说 I don't think。",
        ),
        build(
          "I {don't/not/am not} think this hat suits me",
          '我觉得这顶帽子不适合我。',
          "谁 + don't think + 什么 + 适合 + 谁",
          "英语的“不”放在 think 前面，用 don't。",
        ),
      ],
    },
  ],
  practice: [
    fill(
      'Do you know how old {the tree is/is the tree/does the tree}?',
      'how old 后面先说主语 the tree，再说 is。',
    ),
    fill('The nurse asked {if/that/did} my arm still hurt.', '“还疼不疼”，用 if。'),
    fill(
      'I believe {that/what/if} everyone is good at something.',
      '自己相信的事，用 that，也可以省略。',
    ),
    fill(
      'I was sure that we {would/will/are} miss the train, but it was late too.',
      '当时的想法是过去的事，从句用 would。',
    ),
    choose(
      "— Where is Dad?\n— I don't know ___",
      ['where he went.', 'where did he go.', 'where went he.', 'where he did went.'],
      'where 后面先主语后动词，不用 did。',
    ),
    choose(
      '你想知道新同学喜欢什么，问她的朋友：',
      [
        'Do you know what she likes?',
        'Do you know what does she like?',
        'Do you know what likes she?',
        'Do you know that what she likes?',
      ],
      'what 后面先主语后动词，不用 does；也不再加 that。',
    ),
    choose(
      "— Is there any milk?\n— I'm not sure. I'll see ___",
      [
        'if there is any left.',
        'that there is any left.',
        'is there any left.',
        'if is there any left.',
      ],
      '“有没有”用 if，后面是普通句子的语序。',
    ),
    choose(
      '哪一句是对的？',
      [
        "I don't think it's a problem.",
        "I no think it's a problem.",
        "I'm not think it's a problem.",
        "I think it doesn't a problem.",
      ],
      "“我觉得不……”说 I don't think。",
    ),
  ],
};
