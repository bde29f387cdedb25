/*
 * Assembles the lesson on paired conjunctions: both with and, either with or, neither with nor,
 * and not only with but also. The four rules build on one another, from picking the right partner,
 * through verb agreement and the ban on a second negative, to giving both halves the same form.
 * Each rule sets a wrong sentence beside its repaired twin and then tests that contrast through
 * helper calls that run as the object is created. The practice list at the end mixes the rules, so
 * a learner must first work out which one applies.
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
 * Agreement depends on the word nearest the verb, so reordering a subject can change the answer:
 * "either the cat or the dogs" takes are, while "neither the chairs nor the table" takes is. Both
 * with and stays plural whatever the order. Halves may swap freely where no verb follows them,
 * which is why "both sad and funny" is listed as a second answer; "cut but also open bottles" has
 * none, since bottles belongs to open. A brace may span several words when they must change
 * together, as in doesn't eat neither becoming neither eats, where dropping doesn't also brings
 * back the -s.
 */
export const correlative_conjunctions: PointContent = {
  definition:
    '有些连词成对出现：both…and 两个都，either…or 两个里选一个，neither…nor 两个都不，not only…but also 不但……而且。',
  structure: `both A and B + 复数动词
either A or B / neither A nor B + 动词跟着 B
not only A but also B：A 和 B 形式一样`,
  usages: [
    [
      '两个都',
      'both 和 and 搭配，主语算复数。',
      'Both my parents and my teacher were there.',
      '我父母和老师都在场。',
    ],
    [
      '两个里选一个',
      'either 和 or 搭配。',
      'You can have either cake or fruit.',
      '你可以要蛋糕，也可以要水果。',
    ],
    [
      '两个都不',
      'neither 和 nor 搭配，本身就有否定的意思。',
      'Neither the cat nor the dog ate the fish.',
      '猫和狗都没吃那条鱼。',
    ],
    [
      '不但……而且',
      '后半部分是重点。',
      'She not only wrote the song but also sang it.',
      '她不但写了这首歌，还亲自演唱。',
    ],
  ],
  examples: [
    ['This bag is *both* light *and* strong.', '这个包又轻又结实。'],
    ['*Either* you tell Mum, *or* I will.', '要么你告诉妈妈，要么我说。'],
    ['He can *neither* swim *nor* ride a bike.', '他既不会游泳，也不会骑车。'],
  ],
  tips: [
    '固定搭档：both–and，either–or，neither–nor，字母 n 找字母 n。',
    '动词跟谁走？either…or 和 neither…nor 看离动词最近的那个。',
    'neither 已经是“不”，句子里不要再加 not。',
  ],
  rules: [
    {
      rule: '搭档不能换：both…and，either…or，neither…nor，not only…but also。',
      wrong: 'Both Tom or Ben can come.',
      correct: 'Both Tom and Ben can come.',
      examples: ['both hot and sour', 'either red or blue'],
      questions: [
        judge('You can pay either by card {and>or/nor/but} in cash.', 'either 的搭档是 or。'),
        fill('The soup was neither hot {nor/and/but} tasty.', 'neither 的搭档是 nor。'),
        compare(
          'Our guide spoke both Arabic {and/but} French.',
          'both 的搭档是 and。',
          "We'll travel either by train {or} by bus.",
          'either 的搭档是 or。',
        ),
        table(
          '找出搭档。',
          [
            '前一半 | 后一半',
            'both | {and/or/nor}',
            'either | {or/and/nor}',
            'neither | {nor/or/and}',
            'not only | {but also/and also/or also}',
          ],
          '这四对是固定搭配，不能换。',
        ),
        build(
          'the film was {both/either/neither} funny and sad',
          '这部电影又好笑又伤感。',
          '什么 + be + both + A + and + B',
          '和 and 搭配的是 both。',
          'the film was both sad and funny',
        ),
      ],
    },
    {
      rule: 'both…and 做主语用复数动词；either…or 和 neither…nor 看离动词近的那个。',
      wrong: 'Neither my brothers nor my sister like fish.',
      correct: 'Neither my brothers nor my sister likes fish.',
      examples: ['Both are here.', 'Either he or I am wrong.'],
      questions: [
        correct(
          'Both the pen and the pencil {is>are/was/be} broken.',
          'both…and 是两样东西，动词用复数。',
        ),
        judge(
          'Neither the teacher nor the students {were/was/is} ready for the test.',
          '离动词近的是 the students，复数用 were。',
        ),
        compare(
          'Either the twins or their dad {feeds/feeding} the rabbits each morning.',
          '离动词近的是 their dad，单数加 -s。',
          'Both the twins and their dad {love} the rabbits.',
          'both…and 算复数，动词用原形。',
        ),
        table(
          '动词用哪个？',
          [
            '主语 | 动词',
            'both Mia and I | {are/am/is}',
            'neither the chairs nor the table | {is/are/am}',
            'either the cat or the dogs | {are/is/am}',
          ],
          'both…and 用复数；另外两种看离动词最近的那个词。',
        ),
      ],
    },
    {
      rule: 'neither…nor 本身就是否定，前面不再加 not。',
      wrong: "I don't like neither tea nor coffee.",
      correct: 'I like neither tea nor coffee.',
      examples: ['neither big nor small', 'I have neither.'],
      questions: [
        correct(
          "My grandfather {doesn't eat neither>neither eats/not neither eats/neither eat} meat nor drinks coffee.",
          "neither 已经是否定，前面不再加 doesn't；和 drinks 一样，eat 要加 -s。",
        ),
        choose(
          '你既不会唱也不会跳。哪一句对？',
          [
            'I can neither sing nor dance.',
            "I can't neither sing nor dance.",
            'I can neither sing or not dance.',
            "I neither can't sing nor dance.",
          ],
          "neither…nor 已经是“都不”，用 can，不用 can't。",
        ),
        order(
          'the room had {neither/either/both} windows nor lights',
          '那个房间既没有窗户也没有灯。',
          '什么 + had + neither + A + nor + B',
          '和 nor 搭配的是 neither，动词不用否定。',
          'the room had neither lights nor windows',
        ),
      ],
    },
    {
      rule: '成对连词后面的两部分，形式要一样。',
      wrong: 'He likes not only reading but also to draw.',
      correct: 'He likes not only reading but also drawing.',
      examples: ['both at home and at school', 'either sing or dance'],
      questions: [
        fill(
          'The thief took not only the money but also {the biscuits/ate biscuits/to the biscuits}.',
          'not only 后面是名词 the money，but also 后面也用名词。',
        ),
        choose(
          '哪一句两边的形式一样？',
          [
            "He's good at both cooking and baking.",
            "He's good at both cooking and to bake.",
            "He's good at both cooking and bakes.",
            "He's good at both to cook and baking.",
          ],
          'and 两边都用动词-ing。',
        ),
        build(
          'this knife can not only cut but also {open/opens/opening} bottles',
          '这把刀不但能切东西，还能开瓶子。',
          '什么 + can + not only + 动词原形 + but also + 动词原形 + 什么',
          'can 后面的 cut 是原形，but also 后面也用原形。',
        ),
        order(
          'we can either walk {or/and/nor} wait for the next bus',
          '我们可以走路，也可以等下一班公交车。',
          '谁 + can + either + 动词原形 + or + 动词原形',
          'either 的搭档是 or，两边都用动词原形。',
          'we can either wait for the next bus or walk',
        ),
      ],
    },
  ],
  practice: [
    fill('{Neither/Either/Both} Lisa nor her brother can whistle.', '后面有 nor，前面用 Neither。'),
    fill(
      '{Both/Either/Neither} the soup and the salad are free today.',
      '后面有 and 和 are，前面用 Both。',
    ),
    fill('You must either apologise {or/and/nor} pay for the window.', 'either 的搭档是 or。'),
    fill(
      'The storm damaged not only the roof but {also/and/too} the garden wall.',
      'not only 的搭档是 but also。',
    ),
    fill(
      'Neither my phone nor my watch {works/work/working} under water.',
      '离动词近的是 my watch，单数加 -s。',
    ),
    choose(
      '爸爸和妈妈都是护士。哪一句对？',
      [
        'Both Mum and Dad are nurses.',
        'Both Mum and Dad is nurses.',
        'Both Mum or Dad are nurses.',
        'Neither Mum nor Dad is a nurse.',
      ],
      '两个人都是，用 both…and 和复数动词。',
    ),
    choose(
      '— Do you want the red one or the green one?\n— ___ I like blue.',
      ['Neither, thanks.', 'Both, thanks.', 'Either, thanks.', 'Nor, thanks.'],
      '两个都不要，用 neither。',
    ),
    choose(
      '哪一句夸得最多？',
      [
        "He's not only fast but also fair.",
        "He's neither fast nor fair.",
        "He's either fast or fair.",
        "He's fast but not fair.",
      ],
      'not only…but also 表示两个优点都有。',
    ),
  ],
};
