/*
 * Extends the passive across tenses and modals by keeping the past participle fixed and changing
 * only the form of be. Three rules each drill one family (being, been, and be after will, can,
 * must or should), and the fourth makes the learner choose among forms from time clues. The
 * practice list then drops the grouping, so a learner has to recognise the family from the
 * sentence itself. Everything is literal data passed through the authoring helpers at load time,
 * and the explanation beside each question has to agree with the form marked as its answer.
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
 * In the tables the first string is the header and a pipe separates cells, while braces mark the
 * cell to be answered. Rows reuse each other's answers as wrong choices: was cleaned is right for
 * yesterday but wrong for right now and tomorrow, so changing one row's time word means rechecking
 * its whole list. Wrong forms fail for a nameable reason: with emails, have sent lacks been and
 * has been sent has the wrong number. The structure text is a template literal whose line breaks
 * are part of the value, so indenting its later lines would add spaces to the text.
 */
export const passive_tenses: PointContent = {
  definition: '被动语态在每个时态里都是“be + 过去分词”，变的只有 be。',
  structure: `正在被做：am / is / are being + 过去分词
已经被做：have / has been + 过去分词
将要被做：will be + 过去分词
能、必须被做：can / must / should be + 过去分词`,
  usages: [
    [
      '正在被做',
      '工作还在进行。',
      'Our kitchen is being painted, so we eat in the garden.',
      '我们的厨房正在粉刷，所以我们在花园里吃饭。',
    ],
    [
      '已经被做好',
      '重点是现在的结果。',
      'Good news! Your bag has been found.',
      '好消息！你的包找到了。',
    ],
    [
      '将来、可能和规定',
      'will、can、must 等词后面用 be 加过去分词。',
      'Phones must be switched off during the film.',
      '看电影时必须关掉手机。',
    ],
  ],
  examples: [
    ['The lift *is being repaired*. Please take the stairs.', '电梯正在维修，请走楼梯。'],
    ['Three new planets *have been discovered* this year.', '今年发现了三颗新行星。'],
    ['The results *will be announced* on Friday.', '结果将在星期五公布。'],
  ],
  tips: [
    '只要记住 be 的变化：is、was、is being、has been、will be，后面都是过去分词。',
    'being 是“正在被”，been 是“已经被”。',
  ],
  rules: [
    {
      rule: '正在被做：am / is / are / was / were being 加过去分词。',
      wrong: 'My car is repairing now.',
      correct: 'My car is being repaired now.',
      examples: ['It is being cleaned.', 'We were being watched.'],
      questions: [
        judge(
          'Please wait. Your pizza {is making>is being made/is been made} right now.',
          '比萨正在被做，用 is being made。',
        ),
        correct(
          'Shh! The baby elephant is {been>being/be/to be} weighed.',
          '小象正在被称体重，is 后面用 being。',
        ),
        compare(
          'The nurse is {carrying} a puppy.',
          '护士自己在抱，是主动的，用 carrying。',
          'The puppy is {being carried/been carried} to the bath, and it is not happy.',
          '小狗正在被抱去洗澡，用 being carried。',
        ),
        build(
          'a new library {is being built/is building/is been built} near our school',
          '我们学校附近正在建一座新图书馆。',
          '什么 + is being + 过去分词 + 在哪里',
          '图书馆正在被建，用 is being built。',
          'near our school a new library is being built',
        ),
      ],
    },
    {
      rule: '已经被做：have / has been 加过去分词。',
      wrong: 'The homework has finished by everyone.',
      correct: 'The homework has been finished by everyone.',
      examples: ['It has been sold.', 'They have been told.'],
      questions: [
        fill(
          "You can't buy that painting. It has already {been/being/be} sold.",
          '画已经被卖掉了，has 后面用 been。',
        ),
        correct(
          'All the biscuits {have eaten>have been eaten/has been eaten/have being eaten}, and the dog looks very happy.',
          '饼干是被吃掉的，用 have been eaten。',
        ),
        choose(
          '你修好了表姐的电脑，告诉她：',
          [
            'Your computer has been fixed.',
            'Your computer has fixed.',
            'Your computer has being fixed.',
            'Your computer have been fix.',
          ],
          '电脑是被修好的，用 has been 加过去分词。',
        ),
        order(
          'our flight {has been cancelled/has cancelled/has being cancelled} because of the snow',
          '因为下雪，我们的航班取消了。',
          '什么 + has been + 过去分词 + because of + 什么',
          '航班是被取消的，用 has been cancelled。',
          'because of the snow our flight has been cancelled',
        ),
      ],
    },
    {
      rule: 'will、can、must、should 后面用 be 加过去分词。',
      wrong: 'The work must finish by Monday.',
      correct: 'The work must be finished by Monday.',
      examples: ['It can be done.', 'You will be paid.'],
      questions: [
        judge(
          'Wet shoes should {be left/left/leave} outside the door.',
          '鞋子是被放在门外的，should 后面用 be left。',
        ),
        fill(
          "Don't worry, the missing pieces will {be sent/send/sent} to you tomorrow.",
          '零件是被寄来的，will 后面用 be sent。',
        ),
        compare(
          'Visitors can {touch/touching} the goats.',
          '游客自己摸羊，是主动的，can 后面用 touch。',
          'The young lions can only {be touched} by their keeper.',
          '狮子是被摸的，can 后面用 be touched。',
        ),
        build(
          'this door {must be locked/must lock/must locked} at night',
          '这扇门晚上必须锁上。',
          '什么 + must be + 过去分词 + 什么时候',
          '门是被锁上的，must 后面用 be locked。',
          'at night this door must be locked',
        ),
        order(
          'the moon {can be seen/can see/can be saw} from my bedroom window',
          '从我卧室的窗户能看到月亮。',
          '什么 + can be + 过去分词 + 从哪里',
          '月亮是被看到的，can 后面用 be seen。',
          'from my bedroom window the moon can be seen',
        ),
      ],
    },
    {
      rule: '先看时间，再选 be 的形式。',
      wrong: 'The winner is announced last night.',
      correct: 'The winner was announced last night.',
      examples: ['was sold yesterday', 'will be sold soon'],
      questions: [
        choose(
          '— Can I use the swimming pool now?\n— Not yet. ___',
          ["It's being cleaned.", "It's cleaning.", "It's been clean.", 'It cleans now.'],
          '泳池正在被打扫，用 is being cleaned。',
        ),
        table(
          '时间不同，be 也不同。',
          [
            '时间 | 被动',
            'right now | {is being cleaned/was cleaned/will be cleaned}',
            'yesterday | {was cleaned/has been cleaned/is cleaned}',
            'tomorrow | {will be cleaned/was cleaned/has been cleaned}',
          ],
          '现在正在做的事用 is being，昨天的事用 was，明天的事用 will be。',
        ),
        table(
          '选出和中文相配的说法。',
          [
            '中文 | 英语',
            '正在被修 | {is being repaired/is repaired/has been repaired}',
            '已经修好了 | {has been repaired/is being repaired/will be repaired}',
            '可以修好 | {can be repaired/is repaired/was repaired}',
          ],
          'being 是“正在被”，been 是“已经被”，can 后面用 be。',
        ),
      ],
    },
  ],
  practice: [
    fill(
      'The old cinema will be {turned/turn/turns} into a climbing hall next year.',
      'will be 后面用过去分词，表示将要被改成什么。',
    ),
    fill(
      "I couldn't use my room last week because it {was being painted/was painting/is being painted}.",
      '上周房间正在被粉刷，用 was being painted。',
    ),
    fill(
      'How many emails {have been sent/have sent/has been sent} so far today?',
      '邮件是被发出的，emails 是复数，用 have been sent。',
    ),
    fill(
      'Medicine must {be kept/keep/kept} away from small children.',
      '药是被放好的，must 后面用 be 加过去分词。',
    ),
    choose(
      '餐厅里，服务员说你的桌子正在准备：',
      [
        'Your table is being prepared.',
        'Your table is preparing.',
        'Your table is been prepared.',
        'Your table has preparing.',
      ],
      '桌子正在被准备，用 is being prepared。',
    ),
    choose(
      '— Where is the big old tree?\n— ___',
      ["It's been cut down.", "It's cut down it.", 'It has cut down.', "It's being cutting down."],
      '树已经被砍掉了，用 has been cut down。',
    ),
    choose(
      '哪一句说明蛋糕还没有做好？',
      [
        'The cake is being baked.',
        'The cake has been baked.',
        'The cake was baked this morning.',
        'Someone has baked the cake.',
      ],
      'is being baked 是“正在被烤”，所以还没有好。',
    ),
    choose(
      '博物馆的提示：展品不可触摸。哪一句对？',
      [
        'These objects must not be touched.',
        'These objects must not touch by you.',
        'These objects must not touched.',
        'These objects must be not touch.',
      ],
      '展品是被摸的，must not 后面用 be touched。',
    ),
  ],
};
