/*
 * Teaches clauses joined by because, although, if, when, until, unless and while, as one data
 * object in which Chinese explanations surround English sentences. Four rules run from dropping
 * the doubled so or but, through because against because of, to the present tense for future
 * meaning and the choice between unless, until and while. Each rule pairs a wrong sentence with
 * its repair and then drills that point, and the practice list at the end mixes the points without
 * naming a rule. The helper calls run while the object literal is evaluated, so the questions are
 * built as soon as the module is loaded.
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

export const subordinating_conjunctions: PointContent = {
  definition:
    'because、although、if、when、until 这些词引出一个从句，说明原因、条件或时间。从句放前面时，两句之间要有逗号。',
  structure: `主句 + because / although / if / when + 从句
Because / Although / If / When + 从句, 主句`,
  usages: [
    [
      '说原因',
      'because 后面是完整的句子；because of 后面是名词。',
      "I'm late because my bike had a flat tyre.",
      '我迟到了，因为自行车没气了。',
    ],
    [
      '说“虽然”',
      'although 后面的主句不再用 but。',
      'Although the bear was huge, it was shy.',
      '虽然那头熊很大，但是它很害羞。',
    ],
    [
      '说条件',
      'if 说将来的事，从句用一般现在时。',
      "If it snows, we'll build a snowman.",
      '如果下雪，我们就堆雪人。',
    ],
    [
      '说时间',
      'when 当……时，until 直到，before 在……之前。',
      'Wait here until I come back.',
      '在这儿等到我回来。',
    ],
  ],
  examples: [
    ['*If* you feed that duck, it will follow you home.', '如果你喂那只鸭子，它会一路跟你回家。'],
    ['She laughed *because* the clown lost his shoes.', '她笑了，因为小丑把鞋弄丢了。'],
    ["*Although* I was tired, I couldn't sleep.", '虽然我很累，却睡不着。'],
  ],
  tips: [
    '中文爱说一对：因为……所以、虽然……但是。英语每对只留一个。',
    'if 和 when 后面说将来，也不用 will。',
    "unless 就是 if not：unless you hurry，等于 if you don't hurry。",
  ],
  rules: [
    {
      rule: '有 because 就不用 so，有 although 就不用 but。',
      wrong: 'Although it was cold, but we swam.',
      correct: 'Although it was cold, we swam.',
      examples: ['Because I care.', "although it's late"],
      questions: [
        judge(
          'Because the milk smelled bad, {so I>I/but I/and I} poured it away.',
          '前面有 because，后面不再用 so。',
        ),
        correct(
          'Although the hotel was cheap, {but the beds>the beds/so the beds/and the beds} were comfortable.',
          '前面有 although，后面不再用 but。',
        ),
        choose(
          '虽然你很怕，你还是跳了。哪一句对？',
          [
            'Although I was scared, I jumped.',
            'Although I was scared, but I jumped.',
            'I was scared, although but I jumped.',
            'But I was scared, although I jumped.',
          ],
          '“虽然……但是”在英语里只用 although 或 but。',
        ),
        order(
          'although the car is old, it runs {well/good/goodly}',
          '虽然这辆车旧了，但是跑得很好。',
          'although + 从句 + 主句',
          '有 although 就不用 but；“跑得好”用副词 well。',
          'it runs well although the car is old',
          'the car runs well although it is old',
          'although it is old the car runs well',
        ),
      ],
    },
    {
      rule: 'because 后面是句子，because of 后面是名词。',
      wrong: 'We were late because the traffic.',
      correct: 'We were late because of the traffic.',
      examples: ["because I'm ill", 'because of the snow'],
      questions: [
        compare(
          'We stayed inside {because of/because that} the bees.',
          'the bees 是名词，前面用 because of。',
          'We stayed inside {because} bees were everywhere.',
          '后面有主语和动词，用 because。',
        ),
        fill(
          'The match stopped {because of/because/so} heavy fog.',
          'heavy fog 是名词，没有动词，用 because of。',
        ),
        table(
          '选出合适的词。',
          [
            '后面的内容 | 用哪个',
            '... his broken leg | {because of/because}',
            '... he broke his leg | {because/because of}',
            '... the bad weather | {because of/because}',
          ],
          '后面有主语和动词用 because，只有名词用 because of。',
        ),
      ],
    },
    {
      rule: 'if、when、before、until 引出的从句说将来时，用一般现在时，不用 will。',
      wrong: "If it will rain, we'll stay at home.",
      correct: "If it rains, we'll stay at home.",
      examples: ['when I grow up', 'before you go'],
      questions: [
        judge(
          "I'll send you a postcard when I {get/will get/am get} to Egypt.",
          'when 后面说将来，用一般现在时 get。',
        ),
        correct(
          'If you {will touch>touch/touched to/touching} that plant, your skin will itch.',
          'if 后面说将来，用一般现在时，不用 will。',
        ),
        compare(
          'When the bell {rings/ring}, everyone will run outside.',
          'when 后面说将来，用一般现在时；一个铃加 -s。',
          'Listen! That {will be} the postman at the door.',
          '这是主句，说自己的猜测，可以用 will be。',
        ),
        build(
          "we can't start until your brother {arrives/will arrive/arrive}",
          '你哥哥到了我们才能开始。',
          "谁 + can't + 动词原形 + until + 谁 + 动词",
          'until 后面说将来，用一般现在时；your brother 是单数，加 -s。',
          "until your brother arrives we can't start",
        ),
        table(
          '从句里用哪个？',
          [
            '从句 | 动词',
            'if she ... the race | {wins/will win}',
            'when they ... home | {come/will come}',
            'before it ... dark | {gets/will get}',
          ],
          'if、when、before 后面说将来都用一般现在时。',
        ),
      ],
    },
    {
      rule: 'unless 是“除非”，until 是“直到”，while 是“当……的时候”。',
      wrong: "Unless you don't hurry, you'll be late.",
      correct: "Unless you hurry, you'll be late.",
      examples: ['until midnight', 'while I was asleep'],
      questions: [
        fill(
          "You can't get into the castle {unless/because of/so} you have a ticket.",
          '“除非有票，否则进不去”，用 unless。',
        ),
        choose(
          '妈妈说：“不写完作业就不能看电视。”',
          [
            'No TV unless you finish your homework.',
            "No TV unless you don't finish your homework.",
            'No TV if you finish your homework.',
            'No TV because you finish your homework.',
          ],
          'unless 已经有“如果不”的意思，后面不再加否定。',
        ),
        order(
          "don't open your eyes {until/because/although} I say so",
          '我说可以之前，别睁开眼睛。',
          "don't + 动词原形 + 什么 + until + 谁 + 说",
          '“直到……才”用 not…until。',
          "until I say so don't open your eyes",
        ),
        build(
          'somebody stole my sandwich {while/until/unless} I was swimming',
          '我游泳的时候，有人偷了我的三明治。',
          '谁 + 偷 + 什么 + while + 谁 + 在做什么',
          '一件事正在进行时发生了另一件事，用 while。',
          'while I was swimming somebody stole my sandwich',
        ),
      ],
    },
  ],
  practice: [
    fill(
      '{Although/Because/Unless} the shoes were expensive, they broke after a week.',
      '贵却很快坏了，意思转折，用 Although。',
    ),
    fill(
      'Please wash your hands {before/until/although} you make the dough.',
      '先洗手，再和面，用 before。',
    ),
    fill(
      "I'll believe in ghosts when I {see/will see/saw} one.",
      'when 后面说将来，用一般现在时。',
    ),
    fill(
      'He kept the ticket {because/because of/because that} it reminded him of Rome.',
      '后面有主语和动词，说原因用 because。',
    ),
    fill(
      'Keep stirring {until/although/because of} the sugar disappears.',
      '一直搅到糖化了为止，用 until。',
    ),
    choose(
      '哪一句的意思是“你不道歉，我就不去”？',
      [
        "I won't go unless you say sorry.",
        "I won't go if you say sorry.",
        "I'll go unless you say sorry.",
        "I won't go because you say sorry.",
      ],
      'unless 是“除非”：除非你道歉，否则我不去。',
    ),
    choose(
      '— Why did you leave the party early?\n— ___',
      ['Because I felt ill.', 'Because of I felt ill.', 'So I felt ill.', 'Although I felt ill.'],
      '回答 why 用 because，后面是完整的句子。',
    ),
    choose(
      '明天天气好的话，你们要去野餐。',
      [
        "If it's sunny, we'll have a picnic.",
        "If it will be sunny, we'll have a picnic.",
        "If it's sunny, so we'll have a picnic.",
        "If it's be sunny, we'll have a picnic.",
      ],
      'if 后面说将来用一般现在时，主句前不加 so。',
    ),
  ],
};
