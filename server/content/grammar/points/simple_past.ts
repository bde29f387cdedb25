/*
 * Builds one grammar lesson, explained in Chinese, on the English simple past, whose verbs change
 * form where Chinese relies on time words and particles. It goes from regular spelling to
 * irregular verbs, then to negatives and questions, where the verb goes back to its base form, and
 * last to the time words that call for the past. The closing practice draws on all of these. The
 * exercises are created by authoring helpers as the module loads.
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

export const simple_past: PointContent = {
  definition:
    '一般过去时说的是过去发生、已经结束的事。中文靠“昨天、了、过”来表示，英语要让动词自己变成过去式。',
  structure: `主语 + 动词过去式
否定：主语 + didn't + 动词原形
疑问：Did + 主语 + 动词原形？`,
  usages: [
    [
      '过去某个时间的事',
      '常和 yesterday、last week、two days ago、in 2010 一起用。',
      "We moved to Xi'an in 2019.",
      '我们 2019 年搬到了西安。',
    ],
    [
      '按顺序讲故事',
      '一件接一件发生的事，都用过去式。',
      'She opened the box, smiled and closed it again.',
      '她打开盒子，笑了笑，又把它合上了。',
    ],
    [
      '过去的习惯',
      '以前常做、现在不一定做的事。',
      'My grandpa walked ten kilometres to school.',
      '我爷爷以前走十公里去上学。',
    ],
  ],
  examples: [
    ['I *lost* my first tooth on a school trip.', '我在一次学校旅行时掉了第一颗牙。'],
    ['*Did* you *hear* that noise?', '你听到那个声音了吗？'],
    ["He *didn't want* to wake the baby.", '他不想吵醒宝宝。'],
  ],
  tips: [
    '过去的记号只有一个：要么在动词上（went），要么在 did 里（did go），不会两处都有。',
    '不规则动词按声音成组记：sing–sang、ring–rang、drink–drank。',
    '看到 ago，动词一定是过去式。',
  ],
  rules: [
    {
      rule: '大多数动词加 -ed 变成过去式，注意拼写：stop → stopped，cry → cried。',
      wrong: 'I watch a film yesterday.',
      correct: 'I watched a film yesterday.',
      examples: ['We danced.', 'He tried again.'],
      questions: [
        judge(
          'We {play>played/plaied/playing} table tennis until ten last night.',
          'last night 是过去，play 要变成 played；元音字母加 y 直接加 -ed。',
        ),
        table(
          '写出过去式。',
          [
            '原形 | 过去式',
            'stop | {stopped/stoped/stopt}',
            'carry | {carried/carryed/carred}',
            'enjoy | {enjoyed/enjoied/enjoyd}',
            'live | {lived/liveed/livd}',
          ],
          '重读的短音节双写最后的辅音字母；辅音字母加 y 变 -ied；以 e 结尾只加 -d。',
        ),
        fill(
          'The baby {cried/cryed/cries} all night, so nobody slept.',
          'nobody slept 告诉我们是过去的事；cry 变 y 为 i，再加 -ed。',
        ),
        build(
          'the bus {stopped/stoped/stops} suddenly and my phone fell',
          '公交车突然停下，我的手机掉了。',
          '什么 + 停下 + 怎样 + and + 什么 + 掉下',
          '后面的 fell 是过去式，前面也要用过去式；stop 双写 p 再加 -ed。',
          'suddenly the bus stopped and my phone fell',
          'the bus suddenly stopped and my phone fell',
        ),
      ],
    },
    {
      rule: '很多常用动词不加 -ed，有自己的过去式，要一个一个记。',
      wrong: 'She goed home early.',
      correct: 'She went home early.',
      examples: ['I ate it.', 'They came late.'],
      questions: [
        correct(
          'My dad {catched>caught/catch/caughted} a fish as long as my arm.',
          'catch 的过去式是 caught，不加 -ed。',
        ),
        table(
          '这些动词的过去式是什么？',
          [
            '原形 | 过去式',
            'buy | {bought/buyed/brought}',
            'think | {thought/thinked/thoughted}',
            'write | {wrote/writed/written}',
            'put | {put/putted/puts}',
          ],
          'bought 来自 buy，brought 来自 bring；put 的过去式和原形一样。',
        ),
        compare(
          'I {left/leave} home at six yesterday.',
          'leave 的过去式是 left。',
          'Someone {found} my scarf and took it to the station.',
          'find 的过去式是 found。',
        ),
        order(
          'the monkey {took/taked/takes} my hat and ran away',
          '猴子拿了我的帽子跑掉了。',
          '什么 + 拿 + 什么 + and + 跑掉',
          'take 的过去式是 took，和后面的 ran 一样都是过去式。',
        ),
      ],
    },
    {
      rule: "否定用 didn't，提问用 Did，后面的动词都变回原形。",
      wrong: "I didn't went there.",
      correct: "I didn't go there.",
      examples: ['Did it hurt?', "We didn't win."],
      questions: [
        choose(
          '弟弟怪你吃了他的布丁，可你没吃。你说：',
          ["I didn't eat it!", "I didn't ate it!", 'I not ate it!', "I wasn't eat it!"],
          "didn't 已经说明是过去，后面的 eat 用原形。",
        ),
        judge(
          'Why {did/do/was} Columbus sail west in 1492?',
          '1492 年是过去，动词 sail 用原形，前面用 did 提问。',
        ),
        correct(
          'Did you {slept>sleep/sleeping/sleeped} well in the tent?',
          'Did 已经表示过去，后面的动词用原形 sleep。',
        ),
        compare(
          "The film {didn't/wasn't} make me laugh.",
          "后面有动词 make 的原形，所以用 didn't。",
          "The seats {weren't} comfortable.",
          "comfortable 是形容词，要用 be 动词；seats 是复数，用 weren't。",
        ),
        build(
          'what {did/was/do} you {buy/bought} at the market',
          '你在市场上买了什么？',
          '疑问词 + did + 谁 + 动词原形 + 在哪里',
          '说的是过去，用 did 提问，后面的动词用原形 buy。',
        ),
      ],
    },
    {
      rule: '有 yesterday、last…、…ago 或过去的年份，动词就用过去式。',
      wrong: 'I see him two days ago.',
      correct: 'I saw him two days ago.',
      examples: ['last summer', 'an hour ago'],
      questions: [
        fill(
          'The dinosaurs {died/die/are dying} out a very long time ago.',
          'ago 说的是过去，所以用过去式 died。',
        ),
        choose(
          '老师问作业什么时候交的。你是昨天交的。',
          [
            'I handed it in yesterday.',
            'I hand it in yesterday.',
            "I'm handing it in yesterday.",
            'I did hand in it yesterday.',
          ],
          'yesterday 是过去，hand 要加 -ed；代词 it 放在 hand 和 in 中间。',
        ),
        order(
          'we {met/meet/meeted} our best friends three years ago',
          '我们三年前认识了最好的朋友。',
          '谁 + 认识 + 谁 + 什么时候',
          'three years ago 是过去，meet 的过去式是 met。',
          'three years ago we met our best friends',
        ),
      ],
    },
  ],
  practice: [
    fill(
      'My sister {drew/drawed/draws} this picture when she was four.',
      '“她四岁的时候”是过去，draw 的过去式是 drew。',
    ),
    fill('Who {broke/breaked/break} the blue vase last Friday?', 'break 的过去式是 broke。'),
    fill(
      "We didn't {bring/brought/bringed} any sandwiches, so we were hungry.",
      "didn't 后面用动词原形。",
    ),
    fill(
      'I {fell/felt/falled} off my bike and cut my knee.',
      '从车上摔下来是 fall，过去式是 fell；felt 是 feel 的过去式。',
    ),
    fill(
      'The lift was broken, so we {took/take/taken} the stairs.',
      '前面的 was 说明是过去，take 的过去式是 took。',
    ),
    choose(
      '— Did you enjoy the concert?\n— ___ It was far too loud.',
      ["No, I didn't.", "No, I don't.", "No, I wasn't.", "No, I didn't enjoyed."],
      "用 Did 提问，就用 did 或 didn't 简短回答。",
    ),
    choose(
      '哪一句说的是已经结束的事？',
      [
        'Grandma taught maths for thirty years.',
        'Grandma teaches maths.',
        'Grandma is teaching maths.',
        'Grandma wants to teach maths.',
      ],
      'taught 是 teach 的过去式，说明她现在不教了。',
    ),
    choose(
      '你想问朋友昨天几点到家的。',
      [
        'When did you get home?',
        'When did you got home?',
        'When you got home?',
        'When were you get home?',
      ],
      '过去的事用 did 提问，放在主语前面，动词用原形 get。',
    ),
  ],
};
