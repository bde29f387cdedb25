/*
 * Supplies teaching text and exercises on which English nouns can be counted, for learners who
 * think in Chinese. Four rules follow one fact through its effects: an uncountable noun takes no
 * plural, no a or an, needs a measure word before it can be counted, and goes with a singular
 * verb. The helpers receive marked-up sentences together with Chinese explanations, and their
 * results sit inside the rule they test or in the closing practice list. Everything is evaluated
 * once when the module loads and exported as a single constant.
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

export const countable_uncountable: PointContent = {
  definition:
    '能一个一个数的名词叫可数名词，比如 apple；数不了的叫不可数名词，比如 water、rice、advice。不可数名词没有复数，前面也不能加 a。',
  structure: `可数：a chair / two chairs / many chairs
不可数：water / some water / much water
要数不可数的东西：a glass of water / two pieces of advice`,
  usages: [
    [
      '液体、材料和食物',
      '水、沙子、面包都当作一个整体。',
      'There is sand in my shoes.',
      '我鞋里有沙子。',
    ],
    [
      '看不见的东西',
      'information、advice、news、homework 在中文里能数，英语里不能。',
      'Thank you for your advice.',
      '谢谢你的建议。',
    ],
    [
      '请量词帮忙',
      '杯、片、瓶这些词可以数，变复数的是它们。',
      'Two bottles of milk, please.',
      '请给我两瓶牛奶。',
    ],
    [
      '一个词，两个意思',
      '同一个词可数和不可数时意思不同。',
      "I have no time, but I've told you three times!",
      '我没时间，可是我已经跟你说过三次了！',
    ],
  ],
  examples: [
    ['Could you give me some *information* about the tour?', '能给我一些关于这次旅行的信息吗？'],
    ['We need new *furniture* for the balcony.', '我们阳台上需要新家具。'],
    ['He ate three *slices of bread* with honey.', '他吃了三片抹蜂蜜的面包。'],
  ],
  tips: [
    '钱能数吗？英语里能数的是 coins 和 yuan，money 本身不可数。',
    '记住这一组：advice、information、news、homework、furniture、luggage，都不加 -s。',
    '问自己：切成两半，还是同样的东西吗？水还是水，椅子就不是椅子了。',
  ],
  rules: [
    {
      rule: '不可数名词没有复数，不加 -s。',
      wrong: 'I need some informations.',
      correct: 'I need some information.',
      examples: ['good news', 'a lot of homework'],
      questions: [
        judge(
          'Our teacher gave us a lot of {homeworks>homework/a homework} for the holidays.',
          'homework 不可数，再多也不加 -s。',
        ),
        fill(
          'All our {furniture/furnitures/a furniture} came in one big van.',
          'furniture 指所有家具，不可数，没有复数。',
        ),
        correct(
          'Is there any {newses>news/new/a news} about the missing cat?',
          'news 看起来有 -s，其实不可数，写法永远是 news。',
        ),
        table(
          '用 many 加复数，还是用 much？',
          [
            '单词 | 说“很多”',
            'chair | {many chairs/much chair}',
            'advice | {much advice/many advices}',
            'coin | {many coins/much coin}',
            'luggage | {much luggage/many luggages}',
          ],
          'chair 和 coin 能数，用 many 加复数；advice 和 luggage 不可数，用 much。',
        ),
        build(
          'heavy {traffic/traffics/a traffic} made us late',
          '堵车让我们迟到了。',
          '什么 + 让 + 谁 + 怎么样',
          'traffic 指路上所有的车流，不可数，不加 a，也不加 -s。',
        ),
      ],
    },
    {
      rule: '不可数名词前面不能用 a 或 an，可以用 some。',
      wrong: 'Let me give you an advice.',
      correct: 'Let me give you some advice.',
      examples: ['some bread', 'some fun'],
      questions: [
        choose(
          '朋友出门旅行前，你想提个建议。你说：',
          [
            'Let me give you some advice.',
            'Let me give you an advice.',
            'Let me give you some advices.',
            'Let me give you a advice.',
          ],
          'advice 不可数，用 some advice；一条建议是 a piece of advice。',
        ),
        judge(
          "What {terrible weather/a terrible weather/terrible weathers}! Let's stay in.",
          'weather 不可数，前面不加 a。',
        ),
        compare(
          'I need {an/many} envelope for this letter.',
          '信封可以一个一个数，envelope 以元音开头，用 an。',
          "I'd like {some} rice with my fish.",
          '米饭不可数，不能加 an，用 some。',
        ),
        order(
          'my dad put {some/a/an} salt in his coffee',
          '我爸爸往咖啡里放了些盐。',
          '谁 + 放 + 什么 + 在哪里',
          'salt 不可数，前面用 some，不用 a。',
          'in his coffee my dad put some salt',
        ),
      ],
    },
    {
      rule: '要数不可数的东西，就用“量词 + of”，复数加在量词上。',
      wrong: 'I drank two waters and ate three breads.',
      correct: 'I drank two glasses of water and ate three slices of bread.',
      examples: ['a cup of tea', 'two pieces of paper'],
      questions: [
        correct(
          'I bought three {bottle of milks>bottles of milk/bottles of milks/bottle of milk}.',
          '能数的是瓶子，所以 bottle 加 -s，milk 不变。',
        ),
        compare(
          'Pour me a {glass/slice} of juice, please.',
          '果汁倒在杯子里，用 glass。',
          'Who squeezed my {tube} of toothpaste?',
          '牙膏装在软管里，用 tube。',
        ),
        table(
          '选出合适的量词。',
          [
            '东西 | 说法',
            '一罐果酱 | {a jar of jam/a slice of jam}',
            '一碗汤 | {a bowl of soup/a piece of soup}',
            '一张纸 | {a piece of paper/a bottle of paper}',
          ],
          '果酱装在罐子里用 jar，汤盛在碗里用 bowl，纸一张一张地数用 piece。',
        ),
        order(
          'she packed two {pieces/piece/a piece} of luggage',
          '她收拾了两件行李。',
          '谁 + 收拾 + 多少 + of + 什么',
          'luggage 不可数，“件”是 piece，两件就是 two pieces。',
        ),
        build(
          'we ate four {bowls/bowl/bowles} of {rice/rices} together',
          '我们一起吃了四碗米饭。',
          '谁 + 吃 + 几碗 + of + 什么',
          '数的是碗，所以 bowl 加 -s；rice 不可数，不变。',
          'together we ate four bowls of rice',
        ),
      ],
    },
    {
      rule: '不可数名词当作单数看，动词用 is、was 或加 -s。',
      wrong: 'The milk are in the fridge.',
      correct: 'The milk is in the fridge.',
      examples: ["Money isn't everything.", 'Time flies.'],
      questions: [
        fill(
          'The news {was/were/are} so good that we danced in the kitchen.',
          'news 不可数，当作单数看，所以用 was。',
        ),
        choose(
          '妈妈问牛奶去哪儿了，猫在舔嘴。你说：',
          ['The milk is gone!', 'The milk are gone!', 'The milks are gone!', 'A milk is gone!'],
          'milk 不可数，不加 a 也不加 -s，动词用 is。',
        ),
      ],
    },
  ],
  practice: [
    fill(
      "There isn't much {space/spaces/a space} in my schoolbag.",
      '指“空间、地方”时 space 不可数，much 后面也只跟不可数名词。',
    ),
    fill(
      'How many {cups/cup/cupes} of flour do we need?',
      '面粉不可数，数的是杯子，many 后面用复数。',
    ),
    fill(
      "My grandparents' {luggage/luggages/a luggage} is still in Paris.",
      'luggage 不可数，没有复数。',
    ),
    fill('Can you lend me {a/some/much} pencil? I only need one.', '铅笔可以数，只要一支，用 a。'),
    fill('Hard work {takes/take/are taking} time.', '这里的 work 不可数，当作单数看，动词加 -s。'),
    choose(
      '哪个词不能加 -s？',
      ['homework', 'exercise book', 'test', 'lesson'],
      'homework 不可数；练习本、考试和课都可以一个一个数。',
    ),
    choose(
      '在面包店，你只要一片面包。你说：',
      [
        'A slice of bread, please.',
        'A bread, please.',
        'One breads, please.',
        'A slice of breads, please.',
      ],
      'bread 不可数，一片是 a slice of bread。',
    ),
    choose(
      'hair 有时也可以数。哪一句说的是“一根头发”？',
      [
        "There's a hair in my soup!",
        'Your hair looks lovely.',
        'I wash my hair every day.',
        'She has long black hair.',
      ],
      '说一根一根的头发时可数，用 a hair；说全部头发时不可数。',
    ),
  ],
};
