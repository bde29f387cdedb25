/*
 * Covers the past participle used as a describing word rather than as part of a passive verb. Its
 * rules follow position and meaning: before a noun for something that was done to it or has
 * finished, after be or feel for a person's feelings, and after the object for the state a thing
 * is in; irregular forms close the set. The recurring test is whether the noun does the action or
 * receives it, and the explanations apply it to decide between -ing and the participle. The
 * questions are built by the authoring helpers when the module is loaded.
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
 * Answers are not uniformly participles, so edits should keep the contrast. In the adjective table
 * the hikers were exhausted and the pupils were excited, but the joke was amusing, because it
 * causes the feeling; likewise the sister is interested while worms are interesting. Irregular
 * verbs draw their wrong choices from two sources: for freeze, freezed adds a regular ending and
 * froze is the past simple, leaving frozen. In choose, the options are an array with the right
 * sentence first, and in examples, asterisks surround the words being taught, as in *fried* eggs.
 */
export const past_participle: PointContent = {
  definition:
    '过去分词（done、broken、lost）表示“被做了”或“已经完成”：a broken cup（打碎了的杯子）。',
  structure: `过去分词 + 名词（a broken window）
人 + be / feel + -ed 形容词（I'm bored.）
have / find / leave + 东西 + 过去分词`,
  usages: [
    [
      '说明东西被怎么样了',
      '放在名词前面。',
      'He slipped on the frozen lake.',
      '他在结冰的湖上滑倒了。',
    ],
    [
      '说人的感觉',
      'bored、excited、surprised 等。',
      'We were excited about the trip.',
      '我们对旅行很兴奋。',
    ],
    [
      '说明东西处在什么状态',
      '放在东西后面。',
      'I found my bike covered in snow.',
      '我发现自行车被雪盖住了。',
    ],
  ],
  examples: [
    ['I like *fried* eggs, not *boiled* ones.', '我喜欢煎蛋，不喜欢煮蛋。'],
    ['Are you *interested* in stars?', '你对星星感兴趣吗？'],
    ['She left the door *unlocked*.', '她没锁门。'],
  ],
  tips: [
    '问自己：这个名词是“做”还是“被做”？被做，用过去分词。',
    '不规则的要一个个记：broken、stolen、written、hidden。',
  ],
  rules: [
    {
      rule: '名词是“被……的”或“已经……的”，前面用过去分词。',
      wrong: 'Be careful with the breaking glass on the floor.',
      correct: 'Be careful with the broken glass on the floor.',
      examples: ['a stolen car', 'fallen leaves'],
      questions: [
        judge(
          'The police found the {stealing>stolen/stole} violin under a bridge.',
          '小提琴是被偷的，用过去分词 stolen。',
        ),
        correct(
          'My lunch was a {boil>boiled/boils/to boil} egg and half a banana.',
          '鸡蛋是被煮的，用过去分词 boiled。',
        ),
        fill(
          'There is a {hidden/hiding/hide} door behind this bookcase. Dad built it!',
          '门是被藏起来的，用过去分词 hidden。',
        ),
        compare(
          'A {smiling/smile} waiter brought our food.',
          '服务员自己在微笑，用 smiling。',
          'We ordered {fried} noodles with shrimps.',
          '面条是被炒的，用过去分词 fried。',
        ),
        build(
          'he wrote his name on the {broken/breaking/break} arm of the chair',
          '他把名字写在椅子断了的扶手上。',
          '谁 + 写 + 什么 + 在 + 断了的 + 什么',
          '扶手已经断了，用过去分词 broken。',
          'on the broken arm of the chair he wrote his name',
        ),
      ],
    },
    {
      rule: '人“觉得……”，用 -ed：bored、excited、tired、interested。',
      wrong: "I'm very boring today.",
      correct: "I'm very bored today.",
      examples: ["She's worried.", 'He looks surprised.'],
      questions: [
        choose(
          '下雨天在家没事做，你觉得很无聊。你说：',
          ["I'm so bored.", "I'm so boring.", 'I so bored.', 'I bored so much.'],
          '“我觉得无聊”用 bored；boring 是说一个人很无趣。',
        ),
        correct(
          'We were all {disappointing>disappointed/disappoint/disappointment} when the ice cream van drove past.',
          '我们觉得失望，用 disappointed。',
        ),
        compare(
          'My little sister is {interested/interest} in worms.',
          '妹妹觉得有兴趣，用 interested。',
          'My little sister thinks worms are {interesting}.',
          '虫子让人感兴趣，用 interesting。',
        ),
        table(
          '填上合适的形式。',
          [
            '主语 | 形容词',
            'the hikers | {were exhausted/were exhaust/were exhaustion}',
            'the pupils | {were excited about it/were exciting about it/excited were about it}',
            'the joke | {was amusing/was amuse/was amusement}',
          ],
          '人觉得怎么样用 -ed；笑话让人觉得好笑，用 -ing。',
        ),
        order(
          'the twins were {surprised/surprising/surprise} by their own birthday party',
          '双胞胎被自己的生日派对惊到了。',
          '谁 + were + -ed + by + 什么',
          '人觉得惊讶，用 surprised。',
        ),
      ],
    },
    {
      rule: '说明东西“被怎么样了”的状态，过去分词放在东西后面。',
      wrong: 'I heard my name call.',
      correct: 'I heard my name called.',
      examples: ['keep it closed', 'find it broken'],
      questions: [
        judge(
          'Please keep the freezer {closed/closing/close it}. The penguins are made of chocolate.',
          '冰柜是被关上的，用过去分词 closed。',
        ),
        fill(
          'She came home and found all her plants {eaten/eating/ate} by the goat.',
          '植物是被吃掉的，用过去分词 eaten。',
        ),
        order(
          'I want my steak well {cooked/cooking/cook}, please',
          '请把我的牛排做熟一点。',
          '谁 + want + 什么 + well + 过去分词 + please',
          '牛排是被做熟的，用过去分词 cooked。',
          'please, I want my steak well cooked',
        ),
        choose(
          '机场广播里有人叫你的名字。你对朋友说：',
          [
            'I heard my name called.',
            'I heard my name calling.',
            'I heard my name to call.',
            'I heard my name was call.',
          ],
          '名字是被叫的，用过去分词 called。',
        ),
      ],
    },
    {
      rule: '不规则动词的过去分词要单独记，不能随便加 -ed。',
      wrong: 'a writed letter',
      correct: 'a written letter',
      examples: ['torn jeans', 'a well-known singer'],
      questions: [
        table(
          '“……了的”怎么说？',
          [
            '动词 | 过去分词 + 名词',
            'freeze | {frozen peas/freezed peas/froze peas}',
            'tear | {torn trousers/teared trousers/tore trousers}',
            'forget | {a forgotten city/a forgetted city/a forgot city}',
          ],
          '这些动词不规则：freeze—frozen，tear—torn，forget—forgotten。',
        ),
        build(
          'the museum shows letters {written/wrote/writing} by sailors',
          '博物馆展出水手写的信。',
          '什么 + shows + 什么 + 过去分词 + by + 谁',
          '信是被写的，write 的过去分词是 written。',
        ),
      ],
    },
  ],
  practice: [
    fill(
      'We drove past a field of {fallen/fall/fell} trees after the storm.',
      '树已经倒了，用过去分词 fallen。',
    ),
    fill(
      "I'm {worried/worrying/worry} about my goldfish. He isn't eating.",
      '人觉得担心，用 worried。',
    ),
    fill(
      'You should have your bike {checked/checking/check} before the race.',
      '车是被检查的，用过去分词 checked。',
    ),
    fill(
      'The dog sat next to the {torn/tearing/tore} packet of sausages and looked very innocent.',
      '包装是被撕开的，用过去分词 torn。',
    ),
    choose(
      '— How did the children feel on the plane?\n— ___',
      ['They were excited.', 'They were exciting.', 'They excited.', 'They were excite.'],
      '孩子们觉得兴奋，用 excited。',
    ),
    choose(
      '餐厅里，你想点烤鱼。哪一句对？',
      [
        "I'd like the grilled fish, please.",
        "I'd like the grill fish, please.",
        "I'd like the grilling fish, please.",
        "I'd like the fish grill, please.",
      ],
      '鱼是被烤的，用过去分词 grilled 放在名词前面。',
    ),
    choose(
      '你回到停车的地方，发现车窗碎了。',
      [
        'I found the car window broken.',
        'I found the car window breaking it.',
        'I found the car window broke.',
        'I found the broke car window.',
      ],
      '车窗是被打碎的，用过去分词 broken。',
    ),
    choose(
      '— This jacket looks old.\n— Yes, it is ___',
      ['a used one.', 'a using one.', 'a use one.', 'an uses one.'],
      '“用过的、二手的”用过去分词 used。',
    ),
  ],
};
