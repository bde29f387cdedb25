/*
 * Holds the lesson on will and would: explanations, usages and tips to read, then four rules with
 * their questions, and last a set of mixed practice exercises. The helpers build the question
 * objects while the module loads, so what is exported is plain finished data. toLessonQuestion
 * pairs a question with a rule and sends that rule's text, wrong sentence, correct sentence and
 * examples along as the tip, so a question has to stay under the rule it trains. listExercises
 * reads the practice list and then makes further blanks from the questions of the rules, so a
 * change to a rule sentence can change the practice as well.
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
 * The first form in a gap is the right one, and so is the first option of a choice. Text before >
 * is the error put in front of the learner: {visit>to visit/visiting/visits} shows "would like
 * visit Iceland", judged incorrect, with "to visit" as the correction. Without >, as in
 * {won't/isn't/hasn't}, the drawer sentence is shown with won't and judged correct. Compared
 * sentences share their words: {will/am} and {won't} offer will, am and won't for both blanks, so
 * "Don't worry" and "so angry" are needed to keep the borrowed word wrong.
 */
export const will_would: PointContent = {
  definition:
    'will 表示愿意做或者认为会发生；would 更客气，也用来说想象的事，还可以是 will 的过去式。',
  structure: `will / would + 动词原形
Would you like + 东西 / to do？
I'd like + 东西 / to do`,
  usages: [
    ['愿意和不愿意', "won't 还可以说东西“就是不听话”。", "The door won't open!", '门就是打不开！'],
    [
      '客气地说想要',
      "I'd like 比 I want 更有礼貌。",
      "I'd like a window seat, please.",
      '我想要一个靠窗的座位。',
    ],
    [
      '客气地请求',
      'Would you 或 Would you mind 都很礼貌。',
      'Would you mind opening the window?',
      '您介意开一下窗吗？',
    ],
    [
      '说过去时想到的将来',
      '前面的动词是过去式，will 变成 would。',
      'She said she would wait for us.',
      '她说她会等我们。',
    ],
  ],
  examples: [
    ["*I'd love* to see a whale one day.", '我真想有一天能看到鲸鱼。'],
    ['*Would you like* some more noodles?', '你要再来点面条吗？'],
    ["I asked the baby to smile, but she *wouldn't*.", '我让宝宝笑一个，可她就是不肯。'],
  ],
  tips: [
    'Would you like…? 是请客，Do you like…? 是问喜好。',
    "I'd 后面是动词原形时，'d 是 would。",
    'would like 后面要加 to，would 后面不加 to。',
  ],
  rules: [
    {
      rule: 'would like 是“想要”，后面跟东西或者 to do；like 是“喜欢”。',
      wrong: "I'd like have a coffee.",
      correct: "I'd like to have a coffee.",
      examples: ["I'd like tea.", 'I like tea.'],
      questions: [
        choose(
          '你想请刚到的客人喝茶。哪一句对？',
          [
            'Would you like some tea?',
            'Do you would like some tea?',
            'Are you like some tea?',
            'Would you like to some tea?',
          ],
          '请客用 Would you like，后面直接跟东西。',
        ),
        judge(
          'My parents would like {visit>to visit/visiting/visits} Iceland next summer.',
          'would like 后面用 to 加动词原形。',
        ),
        fill(
          "I'd like {to book/book/booking} a table for six, please.",
          "I'd like 后面用 to 加动词原形。",
        ),
        compare(
          '{Would/Are} you like another cup of tea?',
          '请人喝茶用 Would you like。',
          '{Do} you like dancing, or do you prefer singing?',
          '问平时的喜好用 Do you like。',
        ),
        table(
          '这是请客还是问喜好？',
          [
            '句子 | 意思',
            'Would you like a sandwich? | {请你吃/问你平时喜不喜欢}',
            'Do you like sandwiches? | {问你平时喜不喜欢/请你吃}',
          ],
          'would like 是“想要”，like 是“喜欢”。',
        ),
      ],
    },
    {
      rule: '客气地请人做事用 Would you + 动词原形，或 Would you mind + 动词-ing。',
      wrong: 'Would you mind to close the door?',
      correct: 'Would you mind closing the door?',
      examples: ['Would you help me?', 'Would you mind waiting?'],
      questions: [
        correct(
          "Would you mind {to move>moving/move/moved} your bag? I'd like to sit down.",
          'mind 后面用动词-ing。',
        ),
        order(
          'would you {pass/to pass/passing} me the salt, please',
          '请把盐递给我好吗？',
          'would + 谁 + 动词原形 + 谁 + 什么',
          'Would you 后面用动词原形。',
          'would you please pass me the salt',
          'please would you pass me the salt',
        ),
        build(
          'would you mind {turning/to turn/turn} off your phone',
          '您介意关掉手机吗？',
          'would you mind + 动词-ing + 什么',
          'mind 后面用动词-ing。',
          'would you mind turning your phone off',
        ),
        choose(
          '— Would you mind sharing this table?\n— ___ Please sit down.',
          ['Not at all.', 'Yes, I mind.', 'Yes, I would.', "No, I wouldn't like."],
          '对方问“介意吗”，不介意就说 Not at all。',
        ),
      ],
    },
    {
      rule: "will 表示愿意或保证，won't 表示不愿意；东西不听话也用 won't。",
      wrong: "The car doesn't want start.",
      correct: "The car won't start.",
      examples: ["I'll do it.", "He won't listen."],
      questions: [
        judge(
          "I've pushed and pulled, but this drawer {won't/isn't/hasn't} open!",
          "东西怎么弄都不听话，用 won't 加动词原形。",
        ),
        compare(
          "Don't worry. I {will/am} look after your hamster.",
          '答应帮忙用 will 加动词原形。',
          "She's so angry that she {won't} speak to me.",
          "不愿意做某事用 won't。",
        ),
        order(
          'who {will/is/has} help me carry this sofa upstairs',
          '谁愿意帮我把沙发抬上楼？',
          'who + will + 动词原形 + 谁 + 做什么',
          '问谁愿意做，用 will 加动词原形。',
        ),
      ],
    },
    {
      rule: '前面说的是过去（said、thought、knew），后面的 will 变成 would。',
      wrong: "He said he will be late, but he wasn't.",
      correct: "He said he would be late, but he wasn't.",
      examples: ["I knew you'd win.", "She said she'd call."],
      questions: [
        correct(
          'I thought the exam {will>would/is/can} be easy, but it was terrible.',
          'thought 是过去式，当时想的将来用 would。',
        ),
        table(
          'will 还是 would？',
          [
            '句子 | 填什么',
            'I think it ... snow. | {will/would}',
            'I thought it ... snow. | {would/will}',
            'He promised he ... write, but he forgot. | {would/will}',
          ],
          '前面是 think 用 will；前面是 thought、promised 这样的过去式，用 would。',
        ),
        fill(
          'Grandpa promised that he {would/will/is} fix my bike, and he did.',
          'promised 是过去式，当时答应的将来用 would。',
        ),
        build(
          'we knew you {would/will/are} love this present',
          '我们当时就知道你会喜欢这份礼物。',
          '谁 + 知道 + 谁 + would + 动词原形 + 什么',
          'knew 是过去式，后面用 would。',
        ),
      ],
    },
  ],
  practice: [
    fill(
      'We {would/will/are} like two tickets for the puppet show, please.',
      '客气地说想要，用 would like。',
    ),
    fill('Would you mind {lending/to lend/lend} me your umbrella?', 'mind 后面用动词-ing。'),
    fill(
      "My little brother {won't/isn't/hasn't} eat anything green.",
      "他不肯吃，用 won't 加动词原形。",
    ),
    fill(
      'Long ago, people believed the sun {would/will/is} fall from the sky.',
      'believed 是过去式，当时想的将来用 would。',
    ),
    fill('What would you {like/likes/to like} to drink?', 'would 后面用动词原形 like。'),
    choose(
      '在餐厅点菜，哪一句最礼貌？',
      ["I'd like the fish, please.", 'I want the fish.', 'Give me the fish.', 'I will fish.'],
      "I'd like 加 please，比 I want 客气得多。",
    ),
    choose(
      '— Would you like to try my cake?\n— ___',
      ["Yes, I'd love to.", 'Yes, I like.', 'Yes, I would like try.', 'Yes, I do like to.'],
      "接受邀请说 I'd love to，句尾的 to 不能丢。",
    ),
    choose(
      '电脑死机了，怎么按都没反应。你说：',
      ["It won't work!", "It wouldn't works!", "It isn't work!", 'It not will work!'],
      "东西不听话用 won't 加动词原形。",
    ),
  ],
};
