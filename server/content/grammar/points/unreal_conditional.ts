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
 * Tense steps back once from the real time, so a clue must fix that time. "Last night's party" is
 * over, so {would come>would have come/will have come/had come} resolves to would have come,
 * matching had told in the if clause. Negatives flip the facts: "if the taxi driver hadn't taken a
 * short cut" means that he did take one, and its explanation has to say so. Weren't is the answer
 * for the windy day, and wasn't is left out of the options because informal English accepts it
 * too. Table rows keep one bar between the columns, as in the heading row, with the slot in the
 * second cell.
 */
export const unreal_conditional: PointContent = {
  definition: '虚拟条件句说的是不真实的“如果”：现在不是这样，或者过去没有发生。',
  structure: `现在或将来不真实：If + 过去式，would + 动词原形
过去没有发生：If + had + 过去分词，would have + 过去分词`,
  usages: [
    [
      '想象现在的情况',
      '用过去式，但说的是现在。',
      'If I had wings, I would fly to school.',
      '要是我有翅膀，我就飞去上学。',
    ],
    ['给人建议', '常说 If I were you。', 'If I were you, I would say sorry.', '我要是你，就道歉。'],
    [
      '说过去的另一种可能',
      '用 had done 和 would have done。',
      'If we had left earlier, we would have caught the train.',
      '要是早点出发，我们就赶上火车了。',
    ],
  ],
  examples: [
    ['If cats *could* talk, they *would* complain.', '要是猫会说话，它们会抱怨的。'],
    ['What *would* you do if you *were* invisible?', '要是你会隐身，你会做什么？'],
    ['If I *had known*, I *would have helped*.', '我要是早知道，就帮忙了。'],
  ],
  tips: [
    '把时间往过去退一步：说现在用过去式，说过去用 had done。',
    'would 住在主句里，不住在 if 旁边。',
  ],
  rules: [
    {
      rule: '和现在不符：if 后面用过去式，主句用 would 加动词原形。',
      wrong: 'If I have a million yuan, I would buy an island.',
      correct: 'If I had a million yuan, I would buy an island.',
      examples: ['if I lived here', 'I would help if I could'],
      questions: [
        correct(
          'If dinosaurs {are>were/will be/would be} still alive, we would need stronger fences.',
          '恐龙已经不在了，和现在不符，if 后面用过去式 were。',
        ),
        judge(
          'If I {speak>spoke/would speak} Japanese, I would read this menu to you.',
          '其实我不会日语，if 后面用过去式 spoke。',
        ),
        compare(
          'If we lived on the moon, we {would jump/jump} very high.',
          '想象的结果，主句用 would 加动词原形。',
          'If we {jumped} from that height here, we would break our legs.',
          '想象的条件，if 后面用过去式。',
        ),
        choose(
          '你没有车。你想说：要是有车，我就送你。',
          [
            "If I had a car, I'd drive you.",
            "If I have a car, I'd drive you.",
            "If I'd have a car, I drive you.",
            'If I had a car, I drive you.',
          ],
          '其实没有车，if 后面用过去式 had，主句用 would。',
        ),
        build(
          'if dogs {wore/wear/would wear} shoes, they would lose them',
          '要是狗穿鞋，它们会把鞋弄丢的。',
          'if + 谁 + 过去式 + 什么，谁 + would + 动词原形 + 什么',
          '狗其实不穿鞋，if 后面用过去式 wore。',
          'they would lose them if dogs wore shoes',
        ),
      ],
    },
    {
      rule: '给建议用 If I were you, I would …；所有主语都可以用 were。',
      wrong: 'If I am you, I will see a doctor.',
      correct: 'If I were you, I would see a doctor.',
      examples: ['if he were here', "I'd wait if I were you"],
      questions: [
        fill(
          "I {wouldn't/won't/don't} eat that mushroom if I were you!",
          "if I were you 是想象，主句用 would，否定是 wouldn't。",
        ),
        choose(
          '朋友牙疼，你劝他去看牙医：',
          [
            "If I were you, I'd see a dentist.",
            "If I am you, I'd see a dentist.",
            "If I were you, I'll see a dentist.",
            "If I would be you, I'd see a dentist.",
          ],
          '我不是你，是想象，所以用 were；主句用 would。',
        ),
      ],
    },
    {
      rule: '和过去不符：if 后面用 had 加过去分词，主句用 would have 加过去分词。',
      wrong: 'If I studied harder, I would have passed last year.',
      correct: 'If I had studied harder, I would have passed last year.',
      examples: ['if she had called', 'we would have won'],
      questions: [
        correct(
          "If you had told me about last night's party, I {would come>would have come/will have come/had come}.",
          '派对已经结束了，主句用 would have 加过去分词。',
        ),
        judge(
          "If Mum {hadn't/haven't/doesn't} checked the oven, the pie would have burned.",
          "其实妈妈看了，说的是过去，用 hadn't 加过去分词。",
        ),
        fill(
          "We would have missed the plane if the taxi driver {hadn't taken/didn't take/hasn't taken} a short cut.",
          "其实司机走了近路，说的是过去，用 hadn't 加过去分词。",
        ),
        compare(
          "If I {had seen/have seen} the hole, I wouldn't have fallen in.",
          '其实没看见，说的是过去，if 后面用 had 加过去分词。',
          "If the hole hadn't been so dark, I {would have seen} it.",
          '过去的另一种结果，主句用 would have 加过去分词。',
        ),
        order(
          "if it {hadn't rained/hasn't rained/doesn't rain}, we would have slept on the roof",
          '要不是下了雨，我们就睡在屋顶上了。',
          "if + it + hadn't + 过去分词，谁 + would have + 过去分词 + 在哪里",
          "其实下雨了，说的是过去，用 hadn't rained。",
          "we would have slept on the roof if it hadn't rained",
        ),
        build(
          'she {would have won/will have won/would won} if she had not stopped to wave',
          '要不是停下来挥手，她就赢了。',
          '谁 + would have + 过去分词 + if + 谁 + had not + 过去分词',
          '其实没有赢，说的是过去，用 would have won。',
          'if she had not stopped to wave she would have won',
        ),
      ],
    },
    {
      rule: '先看说的是现在还是过去，再选形式；真的可能发生，就不用虚拟。',
      wrong: "If it would rain tomorrow, we'll stay in.",
      correct: "If it rains tomorrow, we'll stay in.",
      examples: ['if I win（可能）', 'if I won（不太可能）'],
      questions: [
        table(
          '说的是什么时候？',
          [
            '句子 | 意思',
            "If I knew, I'd tell you. | {现在不知道/过去不知道}",
            "If I had known, I'd have told you. | {过去不知道/现在不知道}",
            "If I find out, I'll tell you. | {将来可能知道/永远不会知道}",
          ],
          '过去式说的是现在不真实，had done 说的是过去没发生，一般现在时说的是真的可能。',
        ),
        table(
          '选出合适的主句。',
          [
            '如果…… | 就……',
            'If I were taller, | {I would play basketball./I will play basketball./I play basketball.}',
            'If I had run faster, | {I would have won./I will have won./I have won.}',
            'If I run fast now, | {I will catch the bus./I would have caught the bus./I had caught the bus.}',
          ],
          'if 后面是过去式，主句用 would；是 had done，主句用 would have done；是一般现在时，主句用 will。',
        ),
        order(
          'what would you do if you {met/meet/had meet} a talking horse',
          '要是遇到一匹会说话的马，你会怎么办？',
          'what would you do + if + 谁 + 过去式 + 什么',
          '马不会说话，是想象，if 后面用过去式 met。',
          'if you met a talking horse, what would you do',
        ),
      ],
    },
  ],
  practice: [
    fill(
      'If I {had/have/would have} a robot, it would tidy my room every day.',
      '其实没有机器人，if 后面用过去式 had。',
    ),
    fill(
      'What would you {do/did/have do} if your teacher were a wizard?',
      'would 后面用动词原形。',
    ),
    fill(
      "If you hadn't shouted, the deer {would have stayed/will have stayed/would stayed}.",
      '鹿已经跑了，主句用 would have 加过去分词。',
    ),
    fill(
      "We could play outside if it {weren't/isn't/won't be} so windy. What a pity!",
      "现在风很大，是和现在不符的想象，用过去式 weren't。",
    ),
    choose(
      '— Can you lend me your ladder?\n— Sorry. ___',
      [
        "If I had one, I'd lend it to you.",
        "If I have one, I'd lend it to you.",
        'If I had one, I lend it to you.',
        "If I would have one, I'd lend it to you.",
      ],
      '其实没有梯子，if 后面用过去式，主句用 would。',
    ),
    choose(
      '昨天你不知道他生病，所以没去看他。你说：',
      [
        'If I had known, I would have visited him.',
        'If I knew, I will visit him.',
        'If I have known, I would have visited him.',
        'If I had known, I will have visited him.',
      ],
      '说的是过去，if 后面用 had known，主句用 would have visited。',
    ),
    choose(
      '哪一句说明我们没有赶上火车？',
      [
        'If we had run, we would have caught the train.',
        'If we run, we will catch the train.',
        'We ran, so we caught the train.',
        'If we run, we always catch the train.',
      ],
      'had run 和 would have caught 说的都是过去没有发生的事。',
    ),
    choose(
      '妹妹想剪掉猫的胡子。你劝她：',
      [
        "If I were you, I'd put those scissors away.",
        "If I am you, I'll put those scissors away.",
        'If I were you, I put those scissors away.',
        "If I will be you, I'd put those scissors away.",
      ],
      '给建议用 if I were you，主句用 would。',
    ),
  ],
};
