/*
 * Builds one grammar lesson, explained in Chinese, on the two common ways English talks about the
 * future. Each form is drilled alone before a later rule asks the learner to choose between them
 * by situation, and a last rule covers the negative and the future of there is. The closing
 * practice then mixes form and meaning. The authoring helpers run while the constant is being
 * built, once per module load.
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
 * Both forms can refer to the same future event, so items that test the choice need a situation to
 * decide it. A ringing phone means a decision made on the spot and gives will, tickets bought last
 * month mean a plan, and black clouds mean visible signs, so both of these give be going to. In
 * the question about a decision made while speaking, all four sentences are good English, and only
 * the cold room makes the window sentence right.
 */
export const simple_future: PointContent = {
  definition:
    '说将来的事，最常用 will 和 be going to。临时决定、许诺和猜测多用 will；早就打算好的事，或者眼前已经看得出要发生的事，多用 be going to。',
  structure: `主语 + will + 动词原形
主语 + am / is / are + going to + 动词原形
否定：won't / be not going to`,
  usages: [
    [
      '当场决定',
      '说话的时候才想到要做，用 will。',
      "The phone's ringing. I'll get it!",
      '电话响了，我来接！',
    ],
    [
      '许诺和帮忙',
      '答应别人的事，用 will。',
      "I won't tell anyone. I promise.",
      '我不会告诉任何人，我保证。',
    ],
    [
      '早就有的打算',
      '说话之前就计划好了，用 be going to。',
      "We're going to plant tomatoes this spring.",
      '今年春天我们打算种西红柿。',
    ],
    [
      '看得出要发生',
      '眼前有迹象，用 be going to。',
      'Watch out! That tree is going to fall!',
      '小心！那棵树要倒了！',
    ],
  ],
  examples: [
    ['One day people *will live* on Mars.', '有一天人们会住在火星上。'],
    ['*Are* you *going to wear* that hat?', '你打算戴那顶帽子？'],
    ["Don't worry, it *won't hurt*.", '别担心，不会疼的。'],
  ],
  tips: [
    'will 对谁都一样：I will、she will，没有 wills。',
    'will 后面不要 to，going 后面一定有 to。',
    '刚想到的用 will，早想好的用 be going to。',
  ],
  rules: [
    {
      rule: 'will 后面直接用动词原形，不加 to，也不加 -s。',
      wrong: 'She will to call you.',
      correct: 'She will call you.',
      examples: ['It will be fun.', "I'll wait."],
      questions: [
        judge(
          'My brother will {becomes>become/to become/becoming} a great cook one day.',
          'will 后面用动词原形，主语是 he 也不加 -s。',
        ),
        correct(
          "Don't cry. The vet will {to help>help/helps/helping} your rabbit.",
          'will 后面直接用动词原形，不加 to。',
        ),
        fill(
          "You'll {feel/to feel/feeling} better after a good sleep.",
          "You'll 就是 you will，后面用动词原形。",
        ),
        order(
          'the parcel will {arrive/arrives/arriving} before lunch tomorrow',
          '包裹明天午饭前会到。',
          '什么 + will + 动词原形 + 什么时候',
          'will 后面用动词原形 arrive。',
          'tomorrow the parcel will arrive before lunch',
          'the parcel will arrive tomorrow before lunch',
        ),
      ],
    },
    {
      rule: 'be going to 里的 be 要跟着主语变，to 后面用动词原形。',
      wrong: 'I going to buy a new bike.',
      correct: "I'm going to buy a new bike.",
      examples: ["He's going to sing.", "We're going to win."],
      questions: [
        judge(
          'We {are going to paint/going to paint/are going paint} my bedroom yellow.',
          'going to 前面要有 be 动词，主语 we 用 are。',
        ),
        table(
          '填上 be going to 的正确形式。',
          [
            '主语 | 打算做什么',
            'I | {am going to cook/going to cook/am going cook}',
            'Ben | {is going to sing/are going to sing/is going to sings}',
            'my parents | {are going to rest/is going to rest/are going to resting}',
          ],
          'be 跟着主语变，to 后面总是动词原形。',
        ),
        compare(
          '{Is/Does} your sister going to study abroad?',
          '后面有 going to，提问用 be；your sister 是一个人，用 Is。',
          '{Are} the boys going to share a room?',
          'the boys 是复数，be 动词用 Are。',
        ),
        build(
          'what {are/do/is} you going to {wear/wearing} at the party',
          '你打算穿什么去参加派对？',
          '疑问词 + be + 谁 + going to + 动词原形',
          '有 going to，就用 be 提问；to 后面用动词原形 wear。',
        ),
        order(
          "we {aren't/don't/won't} going to sell our old car",
          '我们不打算卖掉那辆旧车。',
          '谁 + be + not + going to + 动词原形',
          "否定时 not 加在 be 后面，不能用 don't。",
        ),
      ],
    },
    {
      rule: '当场决定和许诺用 will；早有打算、看得出要发生的事用 be going to。',
      wrong: 'Look at those clouds! It will to rain.',
      correct: "Look at those clouds! It's going to rain.",
      examples: ["I'll pay!", "I'm going to be a doctor."],
      questions: [
        choose(
          '同学的书掉了一地，你马上去帮忙。你说：',
          ["I'll help you!", "I'm help you!", "I'm going help you!", "I'll helping you!"],
          "当场决定帮忙，用 will 加动词原形，I will 缩写成 I'll。",
        ),
        choose(
          '哪一句是说话时才做的决定？',
          [
            "It's cold in here. I'll close the window.",
            "I'm going to close my shop in May.",
            "I'm going to fix the window. I've got the glass.",
            "We're going to open a café next year.",
          ],
          '觉得冷了，当场决定关窗，用 will；其他三句都是早就有的打算，用 be going to。',
        ),
        table(
          '这时最自然的是 will 还是 be going to？',
          [
            '情况 | 用哪个',
            '电话响了，你决定去接 | {will/be going to}',
            '机票上个月就买好了 | {be going to/will}',
            '满天乌云，眼看要下雨 | {be going to/will}',
          ],
          '当场决定用 will；早有安排、眼前看得出要发生的事用 be going to。',
        ),
      ],
    },
    {
      rule: "will 的否定是 won't；“将会有”是 there will be，不用 have。",
      wrong: 'There will have a party tomorrow.',
      correct: 'There will be a party tomorrow.',
      examples: ["It won't bite.", "There'll be cake."],
      questions: [
        correct(
          'There will {have>be/has/being} a big storm tonight, so close the windows.',
          '“将会有”是 there will be，这里的“有”不用 have。',
        ),
        fill(
          "Give the plant some water, or it {won't/doesn't/isn't} grow next summer.",
          "说的是将来，will 的否定是 won't。",
        ),
        compare(
          "I promise I {won't/not} break anything.",
          "许诺将来不做的事，用 won't。",
          'Hooray! Tomorrow we {will} finally fly to Japan!',
          '明天要发生的事，用 will 加动词原形。',
        ),
        build(
          'there {will/does/do} {be/have} no school on Friday',
          '星期五将不用上课。',
          'there + will + be + 什么 + 什么时候',
          '将来“有没有”用 there will be，不用 have。',
          'on Friday there will be no school',
        ),
      ],
    },
  ],
  practice: [
    fill(
      'I {will/am/did} call you as soon as the plane lands.',
      '答应将来做的事，用 will 加动词原形 call。',
    ),
    fill(
      'My cousins are {going to/will/going} stay with us next month.',
      'are 后面用 going to 表示打算，to 不能少。',
    ),
    fill(
      '{Will/Are/Do} robots clean our homes in 2050?',
      '2050 年是将来，后面有动词原形 clean，用 Will 提问。',
    ),
    fill(
      "The cat is looking at the fish. She's going to {jump/jumping/jumps}!",
      'going to 后面用动词原形。',
    ),
    fill(
      "Sit down. I'll {make/making/to make} you some tea.",
      "I'll 就是 I will，后面用动词原形。",
    ),
    choose(
      "— Will it snow tomorrow?\n— ___ It's much too warm.",
      ["No, it won't.", "No, it doesn't.", "No, it isn't.", "No, it willn't."],
      "用 Will 提问，就用 will 或 won't 回答；没有 willn't 这种写法。",
    ),
    choose(
      '哪一句说的是将来的打算？',
      [
        "I'm going to learn the drums.",
        'I learn the drums.',
        'I learned the drums.',
        'I play the drums every day.',
      ],
      'am going to learn 表示早就有的打算。',
    ),
    choose(
      '妈妈怕你又忘带钥匙。你向她保证：',
      [
        "I won't forget them.",
        "I don't will forget them.",
        'I will forget not them.',
        "I'm won't forget them.",
      ],
      "will not 缩写成 won't，后面直接跟动词原形。",
    ),
  ],
};
