/*
 * Builds the lesson data for joining words and sentences with and, but, or and so, explained in
 * Chinese with English examples. The exported object moves from a summary to four rules, each
 * carrying its own questions, and then to a mixed practice set. The imported helpers turn sentence
 * strings into question entries while the module loads, so importers receive finished data rather
 * than something to call. PointContent is imported as a type only: it checks the object's shape
 * and leaves nothing behind at run time. The entries share no state, so one question can change
 * without touching another.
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
 * In each brace group without a > sign the right wording stands first, and in each choose list the
 * right sentence does too, so keep that order when editing. With a > sign, the text before it is
 * the faulty wording and the text just after it is the repair: {so we>we/but we/and we} turns
 * "Because the road was icy, so we drove slowly" into "we drove slowly". Strings after the
 * explanation in order and build are other acceptable word orders. "Fresh or frozen" may swap
 * sides, but the baby sentence has no second order because falling comes before not crying.
 */
export const coordinating_conjunctions: PointContent = {
  definition:
    'and、but、or、so 把两个词或两个句子连起来：and 是“和”，but 是“但是”，or 是“或者”，so 是“所以”。',
  structure: `A and B：两样都有
A but B：意思转折
A or B：选一个
原因, so 结果`,
  usages: [
    [
      '加上去',
      '三样以上时，and 只放在最后一样前面。',
      'I packed a torch, a map and some biscuits.',
      '我带了手电筒、地图和一些饼干。',
    ],
    [
      '意思转折',
      '后面和前面想的不一样。',
      'The soup looks awful, but it tastes great.',
      '这汤看着很糟，但是味道很好。',
    ],
    [
      '选择或后果',
      'or 还有“否则”的意思。',
      "Run, or you'll miss the bus!",
      '快跑，不然就赶不上公交车了！',
    ],
    [
      '说结果',
      'so 前面是原因，后面是结果。',
      'It was dark, so I turned on the light.',
      '天黑了，所以我开了灯。',
    ],
  ],
  examples: [
    ["My sister likes cats, *but* she's allergic to them.", '我姐姐喜欢猫，但是她对猫过敏。'],
    ['Would you like rice *or* noodles?', '你要米饭还是面条？'],
    [
      'He forgot his key, *so* he climbed through the window.',
      '他忘带钥匙了，所以从窗户爬了进去。',
    ],
  ],
  tips: [
    '中文成对说“因为……所以”，英语 because 和 so 只用一个。',
    "否定句里的“和”常常要用 or：I don't like tea or coffee。",
    '两个句子之间不能只有逗号，要有连词或者句号。',
  ],
  rules: [
    {
      rule: 'and 表示加上，but 表示转折，or 表示选择或“否则”，so 表示结果。',
      wrong: 'I was hungry, but I ate a sandwich.',
      correct: 'I was hungry, so I ate a sandwich.',
      examples: ['small but strong', 'now or never'],
      questions: [
        fill(
          'The museum was closed, {so/because/or} we went to the park instead.',
          '关门是原因，去公园是结果，用 so。',
        ),
        fill('Wear gloves, {or/so/but} your fingers will freeze.', '“不然、否则”用 or。'),
        compare(
          'This phone is old, {but/or} it still works perfectly.',
          '旧和好用意思相反，用 but。',
          'My phone fell into the soup, {so} I need a new one.',
          '前面是原因，后面是结果，用 so。',
        ),
        table(
          '选出合适的连词。',
          [
            '意思 | 说法',
            '又累又饿 | {tired and hungry/tired or hungry/tired but hungry}',
            '贵但是好用 | {expensive but useful/expensive or useful/expensive so useful}',
            '今天或者明天 | {today or tomorrow/today so tomorrow/today but tomorrow}',
          ],
          '加上去用 and，转折用 but，选一个用 or。',
        ),
        order(
          'is this fish fresh {or/and/but} frozen',
          '这鱼是新鲜的还是冷冻的？',
          'be + 什么 + A + or + B',
          '两个里面选一个，用 or。',
          'is this fish frozen or fresh',
        ),
        build(
          "the baby fell over {but/or/so} didn't cry",
          '宝宝摔倒了，但是没哭。',
          '谁 + 摔倒 + but + 没做什么',
          '摔倒了却没哭，意思转折，用 but。',
        ),
      ],
    },
    {
      rule: 'because 和 so 只用一个；although 和 but 也只用一个。',
      wrong: 'Because it rained, so we stayed at home.',
      correct: 'It rained, so we stayed at home.',
      examples: ["I'm ill, so I'm in bed.", "It's hard, but it's fun."],
      questions: [
        judge(
          'Because the road was icy, {so we>we/but we/and we} drove slowly.',
          '前面有 because，后面就不用 so 了。',
        ),
        choose(
          '哪一句是对的？',
          [
            'I was late, so I took a taxi.',
            'Because I was late, so I took a taxi.',
            'I was late, so because I took a taxi.',
            'I was late, because so I took a taxi.',
          ],
          '原因和结果之间，so 一个词就够了。',
        ),
        correct(
          'Although he is ninety, {but he>he/so he/and he} swims every day.',
          '前面有 although，后面就不用 but 了。',
        ),
      ],
    },
    {
      rule: '否定句里连接两样东西用 or，不用 and。',
      wrong: "I don't have brothers and sisters.",
      correct: "I don't have brothers or sisters.",
      examples: ['no milk or sugar', "He can't read or write."],
      questions: [
        correct(
          "My new jacket isn't too big {and>or/then/so} too small. It's perfect!",
          '否定句里说两样都不，用 or。',
        ),
        compare(
          'Our cat has no teeth {or/so} claws.',
          'no 是否定，两样都没有，用 or。',
          'Our dog has big teeth {and} sharp claws.',
          '肯定句里两样都有，用 and。',
        ),
        build(
          "she can't sing {or/and/but} dance very well",
          '她唱歌跳舞都不太行。',
          "谁 + can't + A + or + B + 怎样",
          '否定句里“都不”用 or 连接。',
          "she can't dance or sing very well",
        ),
      ],
    },
    {
      rule: 'and、but、or 两边的形式要一样；两个句子不能只用逗号连起来。',
      wrong: 'I like swimming and to run.',
      correct: 'I like swimming and running.',
      examples: ['slowly and quietly', 'to eat or to sleep'],
      questions: [
        judge(
          'Grandpa enjoys fishing and {playing/play/to play} chess.',
          'and 前面是 fishing，后面也用 -ing。',
        ),
        table(
          'and 后面用哪个？',
          [
            'and 前面 | and 后面',
            'He sat down and | {ate his lunch/eats his lunch/eating his lunch}',
            'It was cold and | {windy/wind/windily}',
          ],
          'sat 是过去式，后面也用过去式；cold 是形容词，后面也用形容词。',
        ),
        choose(
          '你想把“他坐下”和“他哭了起来”连成一句。',
          [
            'He sat down and began to cry.',
            'He sat down, began to cry.',
            'He sat down and beginning to cry.',
            'He sat down so and began to cry.',
          ],
          '两个动作一个接一个，用 and 连接，两个动词都用过去式。',
        ),
        order(
          'open the box {and/but/or} take out the glasses carefully',
          '打开盒子，把杯子小心地拿出来。',
          '动词原形 + 什么 + and + 动词原形 + 什么 + 怎样',
          '两个动作一个接一个，用 and 连接，动词形式一样。',
          'open the box and carefully take out the glasses',
          'open the box and take the glasses out carefully',
          'carefully open the box and take out the glasses',
          'open the box and carefully take the glasses out',
        ),
      ],
    },
  ],
  practice: [
    fill('Do you want to pay now {or/and/so} later?', '两个时间里选一个，用 or。'),
    fill(
      'My uncle is very rich, {but/so/or} he wears the same coat every day.',
      '有钱却总穿同一件，意思转折，用 but。',
    ),
    fill(
      "The batteries were dead, {so/but/or} the toy robot didn't move.",
      '没电是原因，不动是结果，用 so。',
    ),
    fill('Be careful with that vase, {or/so/but} it will break.', '“不然”用 or。'),
    fill(
      'She opened the door {and/but/or} a hundred balloons flew out.',
      '两件事接着发生，用 and。',
    ),
    choose(
      '你不喝牛奶，也不喝茶。怎么说？',
      [
        "I don't drink milk or tea.",
        "I don't drink milk and don't tea.",
        "I don't drink milk but tea.",
        'I drink not milk so tea.',
      ],
      '否定句里说两样都不，用 or。',
    ),
    choose(
      '外面下大雨，你们却玩得很开心。',
      [
        'It rained, but we had fun.',
        'It rained, so had fun.',
        'It rained, or we had fun.',
        'Although it rained, but we had fun.',
      ],
      '下雨和开心意思转折，用 but；有 although 时不能再用 but。',
    ),
    choose(
      '哪一句连接得对？',
      [
        'The shop was full, so we left.',
        'The shop was full, we left.',
        'The shop was full so, we left.',
        'So the shop was full, we left.',
      ],
      '两个句子不能只用逗号连；so 放在结果前面。',
    ),
  ],
};
