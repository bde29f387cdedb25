/*
 * Drills matching the verb to its true subject, which is hard when other words stand between them
 * or when the meaning and the grammar disagree. The rules move from finding the head noun, to
 * everyone and each, to the number of against a number of, and then to sums, times and nouns whose
 * form misleads. Each rule states the pattern, shows one broken and one repaired sentence, and
 * hands its questions to the authoring helpers as the module is loaded. The practice list then
 * returns to these cases without saying which rule applies, so the explanation attached to each
 * question has to name the reason itself.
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
 * Wrong options must fail on number or form, not just differ in tense. In "The keys to the school
 * bus {are/is/was}", were would also be correct, so it cannot be offered; the same holds for is in
 * "Every seat {was/were/are}". With either and neither the nearer subject decides: "the twins or
 * their father" takes is, while "the coach nor the players" takes were. Option order follows the
 * answer, so the table has {is/are} for the news but {are/is} for people. "The number of guests is
 * still dancing" agrees in grammar and is ruled out by meaning, so keep the prompt about many
 * guests.
 */
export const subject_verb_agreement: PointContent = {
  definition: '动词要和主语一致：主语是一个，动词用单数；主语是几个，动词用复数。难点在找对主语。',
  structure: `each / every / everyone / nobody + 单数动词
A and B + 复数动词
either A or B / neither A nor B + 和 B 一致的动词
the number of + 单数动词；a number of + 复数动词`,
  usages: [
    [
      '主语和动词离得远',
      '中间的词不算，要看真正的主语。',
      'The box of chocolates is empty.',
      '那盒巧克力空了。',
    ],
    [
      'everyone、nobody 等',
      '意思是很多人，动词却用单数。',
      'Everyone in my family sings badly.',
      '我们家每个人唱歌都难听。',
    ],
    [
      '钱、时间、距离',
      '当成一个整体，用单数。',
      'Ten kilometres is a long walk.',
      '走十公里可不近。',
    ],
  ],
  examples: [
    ['One of my friends *speaks* Welsh.', '我有个朋友会说威尔士语。'],
    ['The news *is* good.', '是好消息。'],
    ['Neither my parents nor my sister *likes* onions.', '我父母和姐姐都不喜欢洋葱。'],
  ],
  tips: [
    '找出主语的核心词，把后面的 of…、in…、with… 先盖住。',
    '看到 everyone、nobody、each，动词用单数。',
  ],
  rules: [
    {
      rule: '动词和真正的主语一致，不和它前面最近的名词一致。',
      wrong: 'The colour of the walls are nice.',
      correct: 'The colour of the walls is nice.',
      examples: ['A bag of apples is heavy.', 'The boys on the bus are noisy.'],
      questions: [
        judge(
          'The noise of the planes {wake>wakes/waking} the baby every night.',
          '真正的主语是 noise，一种声音，所以用 wakes。',
        ),
        correct(
          'One of my teeth {are>is/were/be} loose.',
          '主语是 one（一颗），不是 teeth，所以用 is。',
        ),
        compare(
          'The teacher, together with her students, {is/be} planting trees.',
          '主语是 the teacher，together with 后面的人不算，用 is。',
          'The teacher and her students {are} planting trees.',
          'and 连接两方，主语是复数，用 are。',
        ),
        build(
          'the leaves on this tree {turn/turns/turning} red in October',
          '这棵树的叶子十月变红。',
          '什么 + 在哪里 + 变 + 颜色 + 什么时候',
          '真正的主语是 leaves，复数，用 turn。',
          'in October the leaves on this tree turn red',
        ),
        order(
          'the man with the two parrots {lives/live/living} downstairs',
          '带着两只鹦鹉的那个男人住在楼下。',
          '谁 + with + 什么 + 住 + 哪里',
          '真正的主语是 the man，不是 parrots，所以用 lives。',
        ),
      ],
    },
    {
      rule: 'everyone、nobody、each、every 后面的动词用单数。',
      wrong: 'Everybody like holidays.',
      correct: 'Everybody likes holidays.',
      examples: ['Nobody knows.', 'Each room has a bath.'],
      questions: [
        judge(
          'Every seat in the theatre {was/were/are} taken.',
          'every 后面是单数名词，动词也用单数 was。',
        ),
        fill(
          'Nobody in this house {remembers/remember/remembering} to buy milk.',
          'nobody 后面的动词用单数，加 -s。',
        ),
        choose(
          '你打开教室门，问大家是不是都准备好了：',
          [
            'Is everyone ready?',
            'Are everyone ready?',
            'Do everyone ready?',
            'Does everyone ready?',
          ],
          'everyone 用单数动词，ready 前面要用 is。',
        ),
        table(
          '选出动词。',
          [
            '主语 | 动词',
            'everyone | {agrees/agree}',
            'all my friends | {agree/agrees}',
            'each of the judges | {agrees/agree/agreeing}',
          ],
          'everyone 和 each 用单数动词；all my friends 是复数。',
        ),
      ],
    },
    {
      rule: 'the number of（数量）用单数动词，a number of（许多）用复数动词；either…or、neither…nor 看后面那个主语。',
      wrong: 'The number of students are growing.',
      correct: 'The number of students is growing.',
      examples: ['A number of people are ill.', 'Either you or he is wrong.'],
      questions: [
        compare(
          'The number of birds in our garden {has/having} doubled.',
          '主语是 number（数量），用单数 has。',
          'A number of birds {have} built nests on our roof.',
          'a number of 意思是“许多”，用复数 have。',
        ),
        choose(
          '派对该结束了，可是还有许多客人在跳舞。哪一句对？',
          [
            'A number of guests are still dancing.',
            'A number of guests is still dancing.',
            'The number of guests are still dancing.',
            'The number of guests is still dancing.',
          ],
          'a number of 意思是“许多”，动词用复数 are；the number of 是“数量”，数量不会跳舞。',
        ),
        fill(
          'Either the twins or their father {is/are/be} hiding my slippers.',
          '动词看离它近的主语 their father，用 is。',
        ),
        correct(
          'Neither the coach nor the players {was>were/is/has been} happy with the score.',
          '动词看离它近的主语 the players，复数，用 were。',
        ),
        build(
          'a number of tourists {have/has/having} lost their way',
          '有许多游客迷了路。',
          'a number of + 谁 + have + 过去分词 + 什么',
          'a number of 意思是“许多”，动词用复数 have。',
        ),
      ],
    },
    {
      rule: '钱、时间、距离当成一个整体，用单数；news、maths 也是单数，police、people 是复数。',
      wrong: 'The police is coming.',
      correct: 'The police are coming.',
      examples: ['Two hours is enough.', 'Maths is fun.'],
      questions: [
        table(
          '用单数还是复数？',
          [
            '主语 | 动词',
            'the news | {is/are}',
            'people | {are/is}',
            'five hundred yuan | {is/are}',
            'the police | {are/is}',
          ],
          'news 和一笔钱是单数；people 和 police 是复数。',
        ),
        order(
          'twenty minutes {is/are/be} too short for a good nap',
          '想好好睡个午觉，二十分钟太短了。',
          '多久 + is + too + 怎么样 + for + 什么',
          '一段时间当成一个整体，用 is。',
          'for a good nap twenty minutes is too short',
        ),
      ],
    },
  ],
  practice: [
    fill(
      'The keys to the school bus {are/is/was} in the fridge. Who put them there?',
      '真正的主语是 keys，复数，用 are。',
    ),
    fill(
      'Each of these puzzles {takes/take/taking} about an hour.',
      'each 用单数动词，所以是 takes。',
    ),
    fill('A hundred yuan {is/are/be} too much for a sandwich!', '一笔钱当成一个整体，用 is。'),
    fill(
      'Physics {is/are/were} my favourite subject.',
      'physics 虽然以 s 结尾，却是一门课，用 is。',
    ),
    choose(
      '— Where are your gloves?\n— One of them ___',
      ['is on the snowman.', 'are on the snowman.', 'be on the snowman.', 'were on the snowman.'],
      '主语是 one（一只），用 is。',
    ),
    choose(
      '你听到一个好消息，想告诉大家：',
      [
        'The news is wonderful!',
        'The news are wonderful!',
        'The newses are wonderful!',
        'The news were wonderful!',
      ],
      'news 以 s 结尾，却是单数，用 is。',
    ),
    choose(
      '哪一句的动词用对了？',
      [
        'My brother and I share a room.',
        'My brother and I shares a room.',
        'My brother with his friends share a room.',
        'Everyone in my family share a room.',
      ],
      '两个人用 and 连接是复数，动词不加 -s；with 后面的人不算主语，everyone 用单数。',
    ),
    choose(
      '你想说：我们班学生的人数是四十。',
      [
        'The number of students in our class is forty.',
        'The number of students in our class are forty.',
        'A number of students in our class is forty.',
        'The number of students in our class have forty.',
      ],
      '主语是 the number（数量），用 is。',
    ),
  ],
};
