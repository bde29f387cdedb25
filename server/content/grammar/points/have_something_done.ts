/*
 * Explains to Chinese-speaking learners how English says that someone else does a job, using have
 * or get with a thing and a past participle, and how the pattern changes when the doer is named.
 * The rules move from the basic pattern to the contrast with doing it yourself, then to have and
 * get with a person, and last to questions and negatives with do. Later rules lean on the earlier
 * word order, so their sequence matters to a reader. Each rule owns its questions, and the final
 * practice draws on several rules at once.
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
 * Word order carries the meaning: Ben had his room painted means others did it, while Ben had
 * painted his room means he did. Some gaps therefore hold a whole phrase, as in {had her portrait
 * painted/...}, so that the order itself is tested. The to also sits inside the gap after a
 * person, since get needs to stop where have needs plain call. Take care with cut, whose base form
 * and participle look alike: a base-form distractor would equal the right answer, so that question
 * uses cutting, to cut and a changed order. Lines after the first in structure start at the margin
 * because indentation would enter the string.
 */
export const have_something_done: PointContent = {
  definition: '事情不是自己动手，而是请别人做，用 have 或 get 加东西，再加过去分词。',
  structure: `have / get + 东西 + 过去分词（请人做某事）
have + 人 + 动词原形（让某人做某事）
get + 人 + to + 动词原形（说服某人做某事）`,
  usages: [
    [
      '请人服务',
      '理发、修车、装空调，都是别人动手。',
      'I have my hair cut every six weeks.',
      '我每六个星期理一次发。',
    ],
    [
      '让某人做事',
      '说出动手的人时，have 后面用动词原形，get 后面加 to。',
      'I got my brother to carry the boxes.',
      '我让弟弟搬了箱子。',
    ],
    [
      '遇到倒霉事',
      '东西被偷、被弄坏，也可以这样说。',
      'She had her bag stolen on the train.',
      '她的包在火车上被偷了。',
    ],
  ],
  examples: [
    ['We *had* our kitchen *painted* yellow.', '我们请人把厨房刷成了黄色。'],
    ['You should *get* your eyes *tested*.', '你应该去检查一下视力。'],
    ["I'll *have* the driver *wait* outside.", '我会让司机在外面等。'],
  ],
  tips: [
    '中文说“我剪头发了”，其实是理发师剪的，英语要说 I had my hair cut.',
    '东西放在中间：have + 东西 + 过去分词。',
  ],
  rules: [
    {
      rule: '请别人做，用 have / get + 东西 + 过去分词。',
      wrong: 'I had my bike repair.',
      correct: 'I had my bike repaired.',
      examples: ['have your teeth checked', 'get the car washed'],
      questions: [
        correct(
          'Grandpa has his newspaper {deliver>delivered/delivering/to deliver} every morning.',
          '报纸是别人送来的，所以用过去分词 delivered。',
        ),
        judge(
          'We need to have the piano {tuned/tune/tuning} before the concert.',
          '钢琴是请人调音的，所以用过去分词 tuned。',
        ),
        choose(
          '你去理发店剪了头发。同事问你刚才去哪里了，你说：',
          [
            'I went to have my hair cut.',
            'I went to have cut my hair.',
            'I went to have my hair cutting.',
            'I went to have my hair to cut.',
          ],
          '头发是理发师剪的，用 have + 头发 + 过去分词 cut。',
        ),
        table(
          '请别人做，怎么说？',
          [
            '自己做 | 请别人做',
            'fix my phone | {have my phone fixed/have my phone fix/have fix my phone}',
            'paint the door | {get the door painted/get the door paint/get paint the door}',
            'clean the carpet | {have the carpet cleaned/have the carpet cleaning/have the carpet to clean}',
          ],
          '请别人做时，东西放在 have 或 get 后面，再加过去分词。',
        ),
        build(
          'I want to get my watch {repaired/repair/repairing}',
          '我想请人修一下手表。',
          '谁 + want to get + 东西 + 过去分词',
          '手表是被修的，所以用过去分词 repaired。',
          'I want my watch repaired',
        ),
      ],
    },
    {
      rule: '自己做和请人做，意思不同：东西放在过去分词前面，才是请人做。',
      wrong: 'The dentist is great. I pulled out my tooth there.',
      correct: 'The dentist is great. I had my tooth pulled out there.',
      examples: ['I cut my own hair.', 'I had my hair cut.'],
      questions: [
        choose(
          '哪一句说明蛋糕是蛋糕店做的？',
          [
            'We had a cake made for Lily.',
            'We made a cake for Lily.',
            'We had made a cake for Lily.',
            'We have to make a cake for Lily.',
          ],
          'had a cake made 是“请人做了蛋糕”；had made a cake 是自己已经做好了。',
        ),
        compare(
          'Mum is a mechanic, so she {repairs/repair} cars with her own hands.',
          '妈妈自己动手，直接用动词 repairs。',
          'Dad knows nothing about engines, so he {gets} his car repaired at a garage.',
          '爸爸请别人修，用 get + 东西 + 过去分词。',
        ),
        table(
          '谁动手？',
          [
            '句子 | 动手的人',
            'Ben had his room painted. | {别人/Ben 自己}',
            'Ben had painted his room. | {Ben 自己/别人}',
            'Ben got his shoes cleaned. | {别人/Ben 自己}',
          ],
          '东西在过去分词前面，就是请别人做；had painted 连在一起，是自己已经做了。',
        ),
        order(
          'the queen {had her portrait painted/had painted by her portrait/had her portrait paint} by a young artist',
          '女王请一位年轻画家为她画了像。',
          '谁 + had + 东西 + 过去分词 + by + 谁',
          '画像是画家画的，顺序是 had + 东西 + 过去分词。',
        ),
      ],
    },
    {
      rule: '让某人做：have + 人 + 动词原形，get + 人 + to + 动词原形。',
      wrong: 'I got my sister help me.',
      correct: 'I got my sister to help me.',
      examples: ['have him call me', 'get him to call me'],
      questions: [
        judge(
          'How did you get the baby {stop>to stop/stopped} crying?',
          'get 后面是人，再用 to 加动词原形，所以是 to stop。',
        ),
        fill(
          "The manager is busy. I'll have her {call/to call/called} you back this afternoon.",
          'have 后面是动手的人，再用动词原形 call。',
        ),
        correct(
          'Our teacher had us {to write>write/wrote/written} a letter to our future selves.',
          '是我们动手写，have + 人后面用动词原形 write。',
        ),
        compare(
          'Dad finally got the cat {to come/came} down from the tree.',
          'get + 人或动物后面，用 to 加动词原形。',
          'The coach had the players {run} around the field twice.',
          'have + 人后面，用动词原形 run。',
        ),
        build(
          'I got my neighbour {to water/water/watered} my plants',
          '我请邻居帮我浇了花。',
          '谁 + got + 人 + to + 动词原形 + 什么',
          'get + 人后面，用 to 加动词原形。',
        ),
      ],
    },
    {
      rule: '这里的 have 是普通动词，否定和提问要用 do、does、did。',
      wrong: 'Had you your hair cut yesterday?',
      correct: 'Did you have your hair cut yesterday?',
      examples: ["I don't have it ironed.", 'Did you get it fixed?'],
      questions: [
        fill(
          'How often {do/are/have} you have your teeth checked?',
          '这里的 have 是普通动词，提问要用 do。',
        ),
        order(
          "we {didn't/hadn't/weren't} have the pizza delivered",
          '我们没有叫人送比萨。',
          "谁 + didn't + have + 东西 + 过去分词",
          "have 是普通动词，过去的否定用 didn't。",
        ),
      ],
    },
  ],
  practice: [
    fill(
      'My glasses are broken. I must get them {mended/mend/mending} today.',
      '眼镜是被修的，用过去分词 mended。',
    ),
    fill(
      'Poor Ella had her lunch {stolen/stole/steal} by a seagull at the beach!',
      '午餐是被海鸥抢走的，用过去分词 stolen。',
    ),
    fill(
      "I can't get my little brother {to eat/eat/eats} anything green.",
      'get + 人后面，用 to 加动词原形。',
    ),
    fill(
      'Is this your new suit? Where did you have it {made/make/to make}?',
      '西装是请人做的，用过去分词 made。',
    ),
    choose(
      '— Your car looks like new!\n— Thanks. ___',
      [
        'I had it washed.',
        'I had it wash.',
        'I had washed by someone.',
        'I had it washing by him.',
      ],
      '车是别人洗的，用 had + 东西 + 过去分词。',
    ),
    choose(
      '空调坏了，你打算请师傅来修。你说：',
      [
        "I'll have the air conditioner fixed.",
        "I'll have the air conditioner fix.",
        "I'll have fix the air conditioner.",
        "I'll have the air conditioner to fix.",
      ],
      '空调是被修的，用 have + 东西 + 过去分词。',
    ),
    choose(
      '医生让护士给你量体温。哪一句对？',
      [
        'The doctor had the nurse take my temperature.',
        'The doctor had the nurse to take my temperature.',
        'The doctor had the nurse taken my temperature.',
        'The doctor got the nurse take my temperature.',
      ],
      '护士是动手的人，have + 人后面用动词原形 take。',
    ),
    choose(
      '— Do you print your photos at home?\n— No, ___',
      [
        'I have them printed at a shop.',
        'I have printed them by a shop.',
        'I have them print at a shop.',
        'I have them to print at a shop.',
      ],
      '照片是店里印的，用 have + 东西 + 过去分词。',
    ),
  ],
};
