/*
 * Teaches English commands, warnings and suggestions to Chinese readers as one plain data object.
 * The exercise helpers are called inside the object literal, so they run once when the module
 * loads, and an error thrown by one would surface while level1 is importing the file. Content
 * moves from explanation to drill: definition, patterns and sample sentences come first, then
 * rules that each carry their own questions, then a mixed practice list without a rule beside it.
 * Prompts and explanations are in Chinese and the tested sentences in English, so an edit to a
 * sentence usually means changing its translation or explanation as well.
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
 * The constant's name doubles as its key in LEVEL_1, which uses shorthand properties, so renaming
 * it changes the key. In braces the right answer comes first and wrong forms follow, split by
 * slashes. With >, the text before it is a faulty form and the right one comes straight after:
 * {Stirring>Stir/Stirs/To stir} turns Stirring into Stir, with Stirs and To stir as wrong choices.
 * Lists given to choose also start with the answer, so sorting them would break the content. In
 * the politeness question "Pass me the sugar." is good grammar but less polite, so wrong there
 * means failing the prompt.
 */
export const imperative: PointContent = {
  definition: '祈使句用来请求、提醒、指路或下命令。它以动词原形开头，不说主语 you。',
  structure: `动词原形 + ……：Open the window.
Don't + 动词原形：Don't run!
Let's + 动词原形：Let's go!
加上 please 更客气`,
  usages: [
    ['请求和提醒', '句首或句尾加 please 更有礼貌。', 'Please take off your shoes.', '请脱鞋。'],
    ['警告和禁止', "用 Don't 或 Never 开头。", "Don't feed the monkeys.", '不要喂猴子。'],
    [
      '指路和教做法',
      '菜谱、说明书、问路时常用。',
      'Turn left at the bank and go straight on.',
      '在银行左转，然后直走。',
    ],
    ['提议一起做', "Let's 把自己也算在内。", "Let's build a snowman!", '我们来堆雪人吧！'],
  ],
  examples: [
    ['*Mind* your head! The door is low.', '小心头！门很矮。'],
    ["*Don't worry*. We have plenty of time.", '别担心，我们时间很充足。'],
    ["*Let's not* tell Dad yet.", '我们先别告诉爸爸。'],
  ],
  tips: [
    '请安静不是 Please quiet，而是 Please be quiet：形容词前面要有 be。',
    "Don't 对谁都一样，没有 Doesn't 开头的祈使句。",
    '对陌生人和长辈，加上 please，或者改用 Could you……? 更合适。',
  ],
  rules: [
    {
      rule: '祈使句以动词原形开头，不加 -s、-ing，也不加 to。',
      wrong: 'To close the door, please.',
      correct: 'Close the door, please.',
      examples: ['Look!', 'Wait for me.'],
      questions: [
        judge(
          '{Stirring>Stir/Stirs/To stir} the soup for five minutes, then add some salt.',
          '菜谱教人做事，用动词原形开头。',
        ),
        correct(
          '{Holds>Hold/Holding/To hold} my hand when we cross the road.',
          '祈使句以动词原形开头，不加 -s。',
        ),
        choose(
          '一位游客问你火车站怎么走。你说：',
          [
            'Go past the park and turn right.',
            'Going past the park and turn right.',
            'Goes past the park and turns right.',
            'To go past the park and turning right.',
          ],
          '指路用祈使句，两个动词都用原形。',
        ),
        build(
          '{put/puts/putting} your dirty socks in the basket',
          '把你的脏袜子放进篮子里。',
          '动词原形 + 什么 + 在哪里',
          '祈使句以动词原形开头。',
        ),
      ],
    },
    {
      rule: "叫人不要做某事，用 Don't 加动词原形；形容词前面是 Don't be。",
      wrong: 'Not touch it!',
      correct: "Don't touch it!",
      examples: ["Don't cry.", "Don't be late."],
      questions: [
        judge("{Don't/Doesn't/Not} press that red button!", "禁止别人做事，用 Don't 加动词原形。"),
        correct(
          "Don't {afraid>be afraid/are afraid/being afraid} of the dark. I'm right here.",
          "afraid 是形容词，Don't 后面要有 be。",
        ),
        compare(
          "{Don't/Not} swim after a big meal.",
          "swim 是动词，用 Don't 表示不要做。",
          '{Be} careful on the ice!',
          'careful 是形容词，祈使句前面用 Be。',
        ),
        order(
          "please {don't/not/doesn't} wake the baby up",
          '请不要吵醒宝宝。',
          "please + don't + 动词原形 + 谁",
          "please 后面的禁止用 don't 加动词原形。",
          "please don't wake up the baby",
          "don't wake the baby up please",
          "don't wake up the baby please",
        ),
        table(
          '选出标语的正确写法。',
          [
            '意思 | 标语',
            "不要喂鸭子 | {Don't feed the ducks/Not feed the ducks/Doesn't feed the ducks}",
            "别害羞 | {Don't be shy/Don't shy/Not be shy}",
          ],
          "动词前面加 Don't；形容词前面加 Don't be。",
        ),
      ],
    },
    {
      rule: '让人“怎么样”时，形容词前面要有 be：Be quiet!',
      wrong: 'Please careful!',
      correct: 'Please be careful!',
      examples: ['Be kind.', 'Be yourself.'],
      questions: [
        fill(
          '{Be/Do/Are} patient! The cake needs ten more minutes.',
          'patient 是形容词，祈使句用 Be 开头。',
        ),
        choose(
          '图书馆里有人大声说话。你礼貌地提醒：',
          ['Please be quiet.', 'Please quiet be.', 'Please are quiet.', 'Please do quiet.'],
          'quiet 是形容词，前面用 be，并且用原形。',
        ),
        table(
          '前面要不要加 be？',
          [
            '词 | 祈使句',
            'careful | {Be careful!/Careful be!/Do careful!}',
            'listen | {Listen!/Be listen!/Are listen!}',
            'nice | {Be nice!/Do nice!/Are nice!}',
          ],
          'careful 和 nice 是形容词，前面加 be；listen 是动词，直接用。',
        ),
      ],
    },
    {
      rule: "提议一起做，用 Let's 加动词原形；否定是 Let's not。",
      wrong: "Let's to play outside.",
      correct: "Let's play outside.",
      examples: ["Let's eat!", "Let's not argue."],
      questions: [
        fill("I'm bored. Let's {make/making/to make} a paper boat.", "Let's 后面用动词原形。"),
        compare(
          "We both love pizza. {Let's/Let} order one!",
          "提议大家一起做，用 Let's，意思是 let us。",
          "The fish is hot. {Don't} eat it yet.",
          "鱼还烫，提醒对方先不要吃，用 Don't。",
        ),
        order(
          "let's {not/don't/no} forget our umbrellas this time",
          '这次我们别忘了带伞。',
          "let's + not + 动词原形 + 什么",
          "Let's 的否定是在后面加 not。",
          "this time let's not forget our umbrellas",
        ),
        build(
          "let's {ask/to ask/asking} the man at the gate",
          '我们问问门口的那个人吧。',
          "let's + 动词原形 + 谁 + 在哪里",
          "Let's 后面直接用动词原形，不加 to。",
        ),
      ],
    },
  ],
  practice: [
    fill('{Cut/Cuts/Cutting} the paper along the dotted line.', '说明书教人做事，用动词原形开头。'),
    fill("Don't {forget/forgets/forgetting} to feed the goldfish.", "Don't 后面用动词原形。"),
    fill(
      "Please {be/do/are} on time. The coach won't wait.",
      'on time 说明状态，前面用 be 的原形。',
    ),
    fill(
      "{Let's/Let/Lets} take a photo together before we leave.",
      "提议一起做用 Let's，中间的撇号不能少。",
    ),
    fill(
      'Just {breathe/breathes/to breathe} slowly and count to ten.',
      '祈使句用动词原形，前面的 just 不影响。',
    ),
    choose(
      '朋友的椅子刚刷过漆，他正要坐下。你喊：',
      ["Don't sit down!", 'Not sit down!', "Don't sitting down!", 'No sit down!'],
      "叫人不要做某事，用 Don't 加动词原形。",
    ),
    choose(
      '哪一句最有礼貌？',
      ['Please pass me the sugar.', 'Pass me the sugar.', 'Give me sugar now.', 'Sugar! Here!'],
      '加上 please，请求就礼貌多了。',
    ),
    choose(
      "— Let's play cards!\n— ___",
      ['Good idea!', "Yes, let's to!", 'Yes, we let!', "No, don't let's to."],
      '对别人的提议表示赞成，可以说 Good idea!',
    ),
  ],
};
