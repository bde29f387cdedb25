/*
 * Holds the lesson on wish and if only. Its rules go step by step: a past form for what is not so
 * now, had with a participle for regret about the past, would for a change one hopes for, and last
 * wish against hope. The practice list at the end mixes all four, so its sentences can't rely on a
 * rule standing above them. Each needs its own cue that leaves one form right, such as "Now
 * everybody knows it", which puts the telling in the past and makes hadn't told the answer. Keep
 * such cues when a sentence is reworded.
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
 * A rule question becomes a practice blank when at least three different words come together.
 * {can>could/will can} just gets there with two forms and the error; without "will can" it would
 * still work in the lesson but drop out of practice with no message. {could/might can} reaches
 * three by borrowing can from the sentence it is compared with. As written, the four rules add
 * five, two, four and one blanks, so the eight practice exercises grow to twenty. In compared
 * sentences the time words matter too: "right now" and "last night" keep would stop and had
 * stopped apart.
 */
export const wish_if_only: PointContent = {
  definition: 'wish 和 if only 表示“要是……就好了”，说的都是不真实、做不到的愿望。',
  structure: `wish + 过去式（现在不是这样）
wish + had + 过去分词（后悔过去的事）
wish + 别人 / 事情 + would + 动词原形（希望有改变）
If only = 语气更强的 I wish`,
  usages: [
    ['对现在不满意', '用过去式，说的却是现在。', 'I wish I were taller.', '我要是再高一点就好了。'],
    [
      '后悔过去的事',
      '用 had 加过去分词。',
      'I wish I had brought a coat.',
      '我要是带了外套就好了。',
    ],
    ['希望别人改一改', '用 would。', 'I wish you would listen to me.', '我真希望你能听我说。'],
  ],
  examples: [
    ['I wish I *knew* the answer.', '我要是知道答案就好了。'],
    ['If only we *had taken* the map!', '要是我们带了地图就好了！'],
    ['I wish that dog *would stop* barking.', '真希望那条狗别叫了。'],
  ],
  tips: [
    'wish 后面把时间往过去退一步：说现在用过去式，说过去用 had done。',
    '真的可能实现的，用 hope：I hope you win。',
  ],
  rules: [
    {
      rule: '对现在不满意：wish 后面用过去式。',
      wrong: 'I wish I have a garden.',
      correct: 'I wish I had a garden.',
      examples: ['I wish it were Friday.', 'I wish I could fly.'],
      questions: [
        correct(
          'I wish my legs {are>were/will be/have been} longer. This bike is too big for me!',
          '现在腿不够长，wish 后面用过去式 were。',
        ),
        judge(
          'Grandma wishes she {can>could/will can} understand what her parrot is saying.',
          '其实听不懂，wish 后面用 could。',
        ),
        fill(
          'I wish we {lived/live/will live} near the sea. The nearest beach is two days away.',
          '现在不住在海边，wish 后面用过去式。',
        ),
        compare(
          'I wish you {could/might can} stay longer, but your train leaves at six.',
          '其实不能留下，wish 后面用 could。',
          'I hope you {can} stay longer next time.',
          '下次真的可能，hope 后面用 can。',
        ),
        build(
          'I wish homework {did/does/do} itself',
          '要是作业能自己做完就好了。',
          '谁 + wish + 什么 + 过去式 + itself',
          '作业其实不会自己做，wish 后面用过去式 did。',
        ),
      ],
    },
    {
      rule: '后悔过去的事：wish 后面用 had 加过去分词。',
      wrong: 'I wish I studied more last year.',
      correct: 'I wish I had studied more last year.',
      examples: ['I wish I had called.', "I wish I hadn't said that."],
      questions: [
        correct(
          "My stomach hurts. I wish I {haven't eaten>hadn't eaten/don't eat/didn't ate} that seventh pancake.",
          "薄煎饼已经吃了，后悔过去的事用 hadn't eaten。",
        ),
        choose(
          '昨天的音乐会你没去，现在很后悔。你说：',
          [
            'I wish I had gone to the concert.',
            'I wish I have gone to the concert.',
            'I wish I went to the concert tomorrow.',
            'I wish I would go to the concert yesterday.',
          ],
          '后悔过去的事，wish 后面用 had 加过去分词。',
        ),
        table(
          '后悔的是现在还是过去？',
          [
            '句子 | 说的是',
            'I wish I had a map. | {现在没有地图/过去没有地图}',
            'I wish I had had a map. | {过去没有地图/现在没有地图}',
            'I wish I had known. | {过去不知道/现在不知道}',
          ],
          '过去式说的是现在，had 加过去分词说的是过去。',
        ),
        order(
          'she wishes she {had kept/has kept/keeps} her old diary',
          '她后悔没有留着以前的日记。',
          '谁 + wishes + 谁 + had + 过去分词 + 什么',
          '日记没有留下，后悔过去的事用 had kept。',
        ),
      ],
    },
    {
      rule: '希望别人或事情有改变：wish 后面用 would 加动词原形；说自己不用 would。',
      wrong: 'I wish you will help me.',
      correct: 'I wish you would help me.',
      examples: ['I wish it would snow.', 'I wish he would call.'],
      questions: [
        judge(
          'I wish the man behind me {would/will/is going to} stop kicking my seat.',
          '希望别人改一改，wish 后面用 would。',
        ),
        compare(
          'I wish the neighbours {would stop/will stop} singing right now!',
          '希望别人现在改变，用 would stop。',
          'I wish they {had stopped} before midnight last night.',
          '昨晚的事已经过去，用 had stopped。',
        ),
        fill(
          'I wish this bus {would/will/can} come. My feet are frozen!',
          '希望事情有变化，wish 后面用 would 加动词原形。',
        ),
        build(
          'I wish my brother {would close/will close/closes} the door quietly',
          '我真希望哥哥能轻轻地关门。',
          '谁 + wish + 谁 + would + 动词原形 + 什么 + 怎么样',
          '希望别人改一改，用 would close。',
        ),
      ],
    },
    {
      rule: 'wish 说做不到的事，hope 说可能的事；If only 的用法和 wish 一样。',
      wrong: 'I wish you have a good trip.',
      correct: 'I hope you have a good trip.',
      examples: ['I hope it works.', 'If only it worked!'],
      questions: [
        choose(
          '朋友明天考试，你祝她顺利。怎么说？',
          [
            'I hope you do well tomorrow.',
            'I wish you do well tomorrow.',
            'I wish you will do well tomorrow.',
            'I hope you did well tomorrow.',
          ],
          '考好是真的可能，用 hope。',
        ),
        table(
          '用 hope 还是 wish？',
          [
            '句子 | 开头',
            '... the sun shines on Sunday. | {I hope/I wish/If only}',
            '... I were a bird. | {I wish/I hope/I want}',
            '... I had listened to Mum! | {If only/I hope/I want}',
          ],
          '可能的事用 hope；变成鸟做不到，听妈妈的话已经晚了，用 wish 或 if only。',
        ),
        order(
          'if only we {had brought/have brought/bring} an umbrella',
          '要是我们带了伞就好了！',
          'if only + 谁 + had + 过去分词 + 什么',
          '没带伞是过去的事，用 had brought。',
        ),
      ],
    },
  ],
  practice: [
    fill(
      'I wish I {were/am/will be} on holiday instead of at this meeting.',
      '现在没有在度假，wish 后面用过去式 were。',
    ),
    fill(
      "He wishes he {hadn't told/hasn't told/doesn't tell} his sister the secret. Now everybody knows it.",
      "秘密已经说出去了，后悔过去的事用 hadn't told。",
    ),
    fill(
      'If only I {knew/know/will know} where I parked the car!',
      '现在不知道，if only 后面用过去式。',
    ),
    fill('I {hope/wish/if only} your cold gets better soon.', '感冒会好，是可能的事，用 hope。'),
    choose(
      "— Can you come to my party?\n— I wish ___, but I'm working.",
      ['I could', 'I can', 'I will', 'I may'],
      '其实去不了，wish 后面用 could。',
    ),
    choose(
      '弟弟总是不敲门就进来。你说：',
      [
        'I wish you would knock!',
        'I wish you will knock!',
        'I wish you knocking!',
        'I hope you would knocked!',
      ],
      '希望别人改一改，wish 后面用 would。',
    ),
    choose(
      '哪一句说明我没有买那双鞋，现在后悔了？',
      [
        'I wish I had bought those shoes.',
        'I wish I had those shoes.',
        "I wish I hadn't bought those shoes.",
        'I hope I can buy those shoes.',
      ],
      'had bought 说的是过去没有做的事。',
    ),
    choose(
      '— Look at this traffic!\n— ___',
      [
        'If only we had taken the train!',
        'If only we have taken the train!',
        'If only we take the train!',
        'Only if we had take the train!',
      ],
      '没坐火车是过去的事，if only 后面用 had taken。',
    ),
  ],
};
