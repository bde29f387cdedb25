/*
 * Builds one grammar lesson, explained in Chinese, on how English expresses result, degree and
 * purpose. One question runs through it: does a full sentence follow, or a bare verb? The summary,
 * the three rules and their drills all lead back to that test, and the closing practice mixes
 * them. The drills come from authoring helpers called while the constant is being built, so they
 * are created once, on module load, in the order written.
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
 * The choice between so and such depends on the words straight after the gap, so editing those
 * words can reverse the answer. In "so long that" no noun follows, which gives so, while "such a
 * soft voice" contains a noun, which gives such. The fog pair shows the exception: the noun is in
 * both halves, but much takes so, and thick fog without much takes such.
 */
export const result_purpose_clauses: PointContent = {
  definition:
    '结果结构说“太……以至于……”，目的结构说“为了、好让……”。看清后面是句子还是动词原形，就不会选错。',
  structure: `so + 形容词 + that + 句子；such + 名词 + that + 句子
too + 形容词 + to + 动词原形；形容词 + enough + to + 动词原形
so that + 句子；so as (not) to / in order (not) to + 动词原形`,
  usages: [
    [
      '说程度和结果',
      'so … that 和 such … that。',
      'The road was so narrow that two bikes could not pass.',
      '路窄得两辆自行车都过不去。',
    ],
    [
      '太……不能，够……能',
      'too … to 和 enough to。',
      'She is old enough to drive.',
      '她到了可以开车的年龄。',
    ],
    [
      '说目的',
      'so that 加句子，so as to 加动词原形。',
      'She whispered so as not to wake the baby.',
      '她低声说话，免得吵醒宝宝。',
    ],
  ],
  examples: [
    ['I was *so* tired *that* I slept in my shoes.', '我累得穿着鞋就睡着了。'],
    ['The box is *too* big *to* fit in the car.', '箱子太大，放不进车里。'],
    ['Write clearly *so that* we can read it.', '写清楚些，好让我们看得懂。'],
  ],
  tips: [
    '后面是“谁 + 做什么”，用 that；后面直接是动词，用 to。',
    'too 里面已经有“不能”的意思，后面不再加 not。',
  ],
  rules: [
    {
      rule: 'so 加形容词、副词、many、much；such 加名词；后面用 that 说结果。',
      wrong: 'It was so nice day that we walked home.',
      correct: 'It was such a nice day that we walked home.',
      examples: ['so many that …', 'such fun that …'],
      questions: [
        correct(
          'The queue for tickets was {such>so/too/very} long that we sat on our bags.',
          'long 后面没有名词，又有 that，用 so。',
        ),
        judge(
          'My suitcase was {so/such/too} full that I had to sit on it to close it.',
          'full 后面没有名词，又有 that，用 so。',
        ),
        compare(
          'There was {so/very} much fog that even the ducks were walking.',
          'much 前面用 so。',
          'It was {such} thick fog that even the ducks were walking.',
          'thick fog 里有名词，用 such。',
        ),
        build(
          'she has {such/so/very} a soft voice that babies fall asleep',
          '她的声音很轻柔，宝宝听了就睡着。',
          '谁 + has + such a + 形容词 + 名词 + that + 结果',
          'a soft voice 里有名词，用 such。',
        ),
      ],
    },
    {
      rule: 'too … to 是“太……不能”；enough 放在形容词后面，再加 to。',
      wrong: 'He is enough tall to reach it.',
      correct: 'He is tall enough to reach it.',
      examples: ['too late to call', 'warm enough to swim'],
      questions: [
        correct(
          'Is the ice {enough thick>thick enough/enough thickly/thickness enough} to skate on?',
          'enough 放在形容词 thick 后面。',
        ),
        fill(
          'My coffee is {too/such/enough} hot to drink. I need a minute.',
          '“太烫了，不能喝”用 too … to。',
        ),
        table(
          '选出正确的说法。',
          [
            '中文 | 英语',
            '太矮了，够不着 | {too short to reach it/too short for reach it/enough short to reach it}',
            '够高，能够着 | {tall enough to reach it/enough tall to reach it/tall enough for reach it}',
            '太高了，撞了头 | {so tall that he hit his head/such tall that he hit his head/tall enough that hit his head}',
          ],
          '“太……不能”用 too … to；enough 放在形容词后面；说出结果用 so … that。',
        ),
        order(
          'this riddle is {too/enough/much} difficult for a robot to solve',
          '这个谜语太难了，机器人也解不出来。',
          '什么 + is + too + 形容词 + for + 谁 + to + 动词原形',
          '“太难了，解不出来”用 too … to。',
        ),
        choose(
          '弟弟才六岁，还不能一个人坐飞机。哪一句对？',
          [
            'My brother is too young to fly alone.',
            "My brother is too young to can't fly alone.",
            'My brother is too young for fly alone.',
            'My brother is young enough to not fly.',
          ],
          'too … to 已经有“不能”的意思，后面直接用动词原形。',
        ),
      ],
    },
    {
      rule: '说目的：so that 加句子；so as to 和 in order to 加动词原形，否定是 so as not to。',
      wrong: 'I got up early so that catch the bus.',
      correct: 'I got up early so that I could catch the bus.',
      examples: ['so as to save money', 'in order not to fall'],
      questions: [
        judge(
          'They built a wall {so that keep>so as to keep/for keep} the sheep out of the school.',
          '后面是动词原形 keep，用 so as to。',
        ),
        fill(
          'I put a bell on the cat {so that/so as to/in order to} the birds could hear her.',
          '后面是一整句话，用 so that。',
        ),
        compare(
          'Dad writes everything down {so as not to/for not} forget.',
          '后面是动词原形 forget，用 so as not to。',
          "Dad writes everything down {so that} he won't forget.",
          '后面是一整句话，用 so that。',
        ),
        build(
          'we moved the sofa {in order to/so that/because} make room for the tree',
          '我们移开沙发，给圣诞树腾地方。',
          '谁 + 移开 + 什么 + in order to + 动词原形 + 什么',
          '后面是动词原形 make，用 in order to。',
          'in order to make room for the tree we moved the sofa',
        ),
        order(
          'speak slowly {so that/so as/in order} everyone can follow you',
          '请说慢点，好让每个人都能跟上你。',
          '动词 + 怎么样 + so that + 谁 + can + 动词原形',
          '后面是一整句话，用 so that。',
          'so that everyone can follow you speak slowly',
        ),
        choose(
          '你踮着脚走路，免得吵醒爷爷。哪一句对？',
          [
            'I walked on my toes so as not to wake Grandpa.',
            'I walked on my toes so that not wake Grandpa.',
            'I walked on my toes for not wake Grandpa.',
            'I walked on my toes in order not wake Grandpa.',
          ],
          '“免得”用 so as not to 加动词原形。',
        ),
        table(
          '说的是结果还是目的？',
          [
            '句子 | 后半句是',
            'He spoke so fast that I got lost. | {结果/目的}',
            'He spoke slowly so that I could follow. | {目的/结果}',
            'He spoke up in order to be heard. | {目的/结果}',
          ],
          'so 加形容词或副词，再加 that，说的是结果；so that 连在一起，后面有 could，说的是目的。',
        ),
      ],
    },
  ],
  practice: [
    fill(
      'The stone was {so/such/too} smooth that it looked like an egg.',
      'smooth 后面没有名词，又有 that，用 so。',
    ),
    fill('I was {too/so/such} nervous to say a word.', '“太紧张，说不出话”用 too … to。'),
    fill(
      "She isn't strong {enough/too/so} to open the jar, so she asked the gorilla.",
      '“不够有力气”用 strong enough，放在形容词后面。',
    ),
    fill(
      'We took a torch {in order to/so that/for} find our way back.',
      '后面是动词原形 find，用 in order to。',
    ),
    choose(
      '— Can you see the stage?\n— No, ___',
      [
        "I'm too short to see anything.",
        "I'm too short to see nothing.",
        "I'm so short to see anything.",
        "I'm enough short to see anything.",
      ],
      'too … to 已经有“不能”的意思，后面用 anything。',
    ),
    choose(
      '演出太好笑了，大家笑出了眼泪。哪一句对？',
      [
        'It was such a funny show that everyone cried.',
        'It was so funny show that everyone cried.',
        'It was a such funny show that everyone cried.',
        'It was too funny show that everyone cried.',
      ],
      'a funny show 里有名词，用 such a。',
    ),
    choose(
      '— Why are you wearing two sweaters?\n— ___',
      [
        "So that I don't catch a cold.",
        "So as I don't catch a cold.",
        'For not catch a cold.',
        'So that not catch a cold.',
      ],
      '后面是一整句话，说目的用 so that。',
    ),
    choose(
      '哪一句的意思是“他够不着”？',
      [
        'He is too short to reach the shelf.',
        'He is tall enough to reach the shelf.',
        'He is so tall that he can reach the shelf.',
        'He stood on a chair in order to reach the shelf.',
      ],
      'too … to 的意思是“太……不能”。',
    ),
  ],
};
