/*
 * Teaches two ways to say that something is necessary, and above all how their negatives part:
 * mustn't forbids, while don't have to leaves the choice open. The module only builds one
 * constant, calling the imported helpers as it loads, and keeps no state that changes later. The
 * four rules move from the form after each verb, through the two negatives, to past and future,
 * and end with questions made with do. The eight practice items then mix these points, so a change
 * to a rule's wording should be checked against the explanations there too.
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
 * What stands outside the braces decides which form fits, so edit both together. In "Pilots
 * {have/must} to pass" the word to is already printed, which rules out must; in "You
 * {must/have/are} be quiet" there is no to, which rules out have. In a compare call the first
 * sentence lists wrong forms after the answer, while the second holds the answer alone, as in
 * {has}. Strings after the explanation in build and order give another right word order: "had to
 * break down the door" stands beside "had to break the door down". The question about the party
 * turns on meaning, since its four options are all well formed.
 */
export const must_have_to: PointContent = {
  definition:
    "must 和 have to 都表示“必须”。must 多是说话人自己觉得一定要，have to 多是规定或情况要求。否定时意思完全不同：mustn't 是“不准”，don't have to 是“不必”。",
  structure: `主语 + must + 动词原形
主语 + have to / has to + 动词原形
过去和将来：had to / will have to`,
  usages: [
    [
      '自己觉得必须',
      '说话人的决心或强烈要求，用 must。',
      'I must call Grandma tonight.',
      '我今晚一定要给奶奶打电话。',
    ],
    [
      '规定或情况要求',
      '不是自己想做，是不得不做，用 have to。',
      'My dad has to get up at five.',
      '我爸爸不得不五点起床。',
    ],
    ['不准', "mustn't 表示禁止。", "You mustn't touch the paintings.", '不准触摸这些画。'],
    [
      '不必',
      "don't have to 表示可以不做。",
      "You don't have to finish the soup.",
      '你不必把汤喝完。',
    ],
  ],
  examples: [
    ['You *must wear* a helmet on this ride.', '玩这个项目必须戴头盔。'],
    ['We *had to walk* home because the bus broke down.', '公交车坏了，我们只好走回家。'],
    ['*Do* you *have to wear* a uniform?', '你们必须穿校服吗？'],
  ],
  tips: [
    "mustn't 是红灯，不准；don't have to 是绿灯，随你。",
    'must 没有过去式，“当时不得不”用 had to。',
    'have to 会变：he has to，did you have to；must 永远不变。',
  ],
  rules: [
    {
      rule: 'must 后面直接用动词原形；have to 要跟着主语变成 has to。',
      wrong: 'She must to study tonight.',
      correct: 'She must study tonight.',
      examples: ['You must rest.', 'He has to work.'],
      questions: [
        judge(
          'All visitors must {signing>sign/to sign/signs} their names at the desk.',
          'must 后面用动词原形，不加 to，也不加 -ing。',
        ),
        correct(
          'My aunt {have to>has to/has/must to} wear gloves because she works with bees.',
          'my aunt 相当于 she，have to 要变成 has to。',
        ),
        compare(
          'Pilots {have/must} to pass a difficult test.',
          '后面有 to，用 have；must 后面不跟 to。',
          'Each pilot {has} to sleep eight hours before a flight.',
          'each pilot 是单数，用 has to。',
        ),
        table(
          '选出正确的形式。',
          [
            '主语 | “必须等”',
            'we | {have to wait/has to wait/must to wait}',
            'the driver | {has to wait/have to wait/must waits}',
          ],
          'we 用 have to，the driver 是单数，用 has to。',
        ),
      ],
    },
    {
      rule: "mustn't 是“不准”，don't have to 是“不必”。",
      wrong: "It's Sunday. I mustn't get up early.",
      correct: "It's Sunday. I don't have to get up early.",
      examples: ["You mustn't run.", "You don't have to pay."],
      questions: [
        choose(
          '博物馆今天免费。售票员会怎么说？',
          [
            "You don't have to pay today.",
            "You mustn't pay today.",
            "You haven't to pay today.",
            'You must pay today.',
          ],
          "免费就是不必付钱，用 don't have to。",
        ),
        fill(
          "You {mustn't/don't have to/haven't} feed chocolate to dogs. It can kill them.",
          "巧克力会害死狗，是绝对不准，用 mustn't。",
        ),
        table(
          '这些情况用哪个？',
          [
            '情况 | 说法',
            "加油站禁止玩火 | {You mustn't play with fire/You don't have to play with fire}",
            "明天放假不用早起 | {You don't have to get up early/You mustn't get up early}",
          ],
          "禁止用 mustn't，不必用 don't have to。",
        ),
        correct(
          "Relax. The film starts at nine, so we {mustn't>don't have to/haven't to/must not to} hurry.",
          "时间还早，是不必赶，不是不准赶，用 don't have to。",
        ),
        build(
          "you {don't have to/mustn't to/haven't} bring your own towel",
          '你不必自己带毛巾。',
          '谁 + 不必 + 动词原形 + 什么',
          "“不必”用 don't have to。",
        ),
      ],
    },
    {
      rule: '过去的“不得不”用 had to，将来用 will have to。',
      wrong: 'I must stay at home yesterday.',
      correct: 'I had to stay at home yesterday.',
      examples: ['We had to run.', "You'll have to wait."],
      questions: [
        judge(
          'The lift was broken, so we {had to/must/have to} carry the piano upstairs.',
          'was 说明是过去，“不得不”用 had to。',
        ),
        fill(
          "If the snow doesn't stop, they'll {have to/must/had to} close the airport.",
          "they'll 是 they will，后面用 have to，不能用 must。",
        ),
        compare(
          'Last year I {had/must} to share a room with my brother.',
          'last year 是过去，用 had to。',
          "Next year I won't {have} to share with anyone!",
          "won't 后面用动词原形 have。",
        ),
        order(
          'the firefighters {had to/must/have to} break the door down',
          '消防员当时不得不把门砸开。',
          '谁 + had to + 动词原形 + 什么',
          '过去的“不得不”用 had to。',
          'the firefighters had to break down the door',
        ),
        build(
          'I {had to/must/have to} wash my shirt three times last night',
          '昨晚我不得不把衬衫洗了三遍。',
          '谁 + had to + 动词原形 + 什么 + 几次 + 什么时候',
          'last night 是过去，用 had to。',
          'last night I had to wash my shirt three times',
        ),
      ],
    },
    {
      rule: 'have to 提问和否定都要用 do、does、did。',
      wrong: 'Have you to work on Saturdays?',
      correct: 'Do you have to work on Saturdays?',
      examples: ['Does he have to go?', "I didn't have to wait."],
      questions: [
        choose(
          '你想知道进泳池要不要戴泳帽。怎么问？',
          [
            'Do I have to wear a cap?',
            'Must I to wear a cap?',
            'Am I have to wear a cap?',
            'Do I must wear a cap?',
          ],
          'have to 用 do 提问；must 前面不用 do，后面也不加 to。',
        ),
        order(
          'does your brother {have/has/had} to wear glasses',
          '你哥哥必须戴眼镜吗？',
          'does + 谁 + have to + 动词原形 + 什么',
          '前面有 does，后面的 have 用原形。',
        ),
      ],
    },
  ],
  practice: [
    fill(
      "Shh! You {must/have/are} be quiet. The baby's asleep.",
      '后面直接是动词原形 be，用 must；have 后面还要有 to。',
    ),
    fill('Did you {have to/must/had to} queue for the tickets?', 'did 后面用 have to 的原形。'),
    fill(
      'A vet {has to/have to/must to} love animals.',
      'a vet 是单数，用 has to；must 后面不跟 to。',
    ),
    fill(
      "Cars {mustn't/don't have to/doesn't must} stop on the railway line. A train could come!",
      "停在铁轨上很危险，是不准，用 mustn't。",
    ),
    fill(
      "My grandparents {didn't have to/mustn't/don't must} lock their door in the old days.",
      "说过去不必做的事，用 didn't have to。",
    ),
    choose(
      '哪一句的意思是“去不去都行”？',
      [
        "We don't have to go to the party.",
        "We mustn't go to the party.",
        'We must go to the party.',
        'We have to go to the party.',
      ],
      "don't have to 是“不必”，去不去都行。",
    ),
    choose(
      '— Must I eat the carrots?\n— ___ Leave them if you like.',
      ["No, you don't have to.", "No, you mustn't.", "No, you haven't.", "No, you don't must."],
      "可以不吃，是“不必”，用 don't have to 回答。",
    ),
    choose(
      '火车不等人。你催弟弟：',
      ['We must leave now!', 'We must to leave now!', 'We must leaving now!', 'We must left now!'],
      'must 后面直接用动词原形。',
    ),
  ],
};
