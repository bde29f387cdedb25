/*
 * Covers to plus a verb: after verbs of wanting and deciding, after a person, for purpose, and
 * after adjectives. The lesson works by contrast, setting verbs that need to beside make, let and
 * can, which take the bare verb, so many wrong choices in one question are the right form in
 * another. Each rule states the point, shows a wrong and a corrected sentence, and then drills it
 * through helper calls evaluated at import. The closing practice mixes the patterns, so a reader
 * has to decide which one applies instead of following the rule just read.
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
 * The lines of structure sit flush left because a template literal keeps its line breaks and any
 * indentation as text. A judge sentence can be right as it stands or, with >, start out wrong:
 * hopes {to see/seeing/see} is correct, while {for get>to get/to getting} shows for get and mends
 * it to to get. Table rows are single strings whose cells are parted by a bar, the first row being
 * the headings, so a stray bar would add a cell. In build and order, strings after the explanation
 * give another valid wording: "to skate on thin ice is dangerous" even drops the opening it.
 */
export const infinitive_usage: PointContent = {
  definition: '不定式就是 to 加动词原形。它可以说“想做什么”“为了什么”，也可以放在形容词后面。',
  structure: `want / decide / hope / promise + to + 动词原形
want / ask / tell + 人 + to + 动词原形
It is + 形容词 + (for + 人) + to + 动词原形
否定：not to + 动词原形`,
  usages: [
    [
      '说打算和愿望',
      '放在 want、decide、hope 等词后面。',
      'We decided to sell the boat.',
      '我们决定卖掉那条船。',
    ],
    ['说目的', '相当于中文的“去、来、为了”。', 'She called to say thank you.', '她打电话来道谢。'],
    ['说做某事怎么样', '常用 It is 开头。', 'It is easy to make pancakes.', '做薄煎饼很容易。'],
  ],
  examples: [
    ['I want *to learn* the drums.', '我想学打鼓。'],
    ['It was kind of you *to wait* for me.', '你等我，真好。'],
    ['He promised *not to tell* anyone.', '他答应不告诉任何人。'],
  ],
  tips: [
    'to 后面永远是动词原形：to go，不是 to goes，也不是 to went。',
    'make 和 let 后面不用 to：let me go。',
  ],
  rules: [
    {
      rule: 'want、decide、hope、promise、refuse 等动词后面用 to 加动词原形；否定说 not to。',
      wrong: 'I decided staying at home.',
      correct: 'I decided to stay at home.',
      examples: ['hope to win', 'promise not to laugh'],
      questions: [
        correct(
          'The donkey refused {walking>to walk/walk/walked} up the hill.',
          'refuse 后面用 to 加动词原形。',
        ),
        judge(
          'My grandmother hopes {to see/seeing/see} the northern lights one day.',
          'hope 后面用 to 加动词原形。',
        ),
        fill(
          "We agreed {not to/to don't/don't} spend more than fifty yuan on each present.",
          '不定式的否定，把 not 放在 to 前面。',
        ),
        table(
          '填上合适的形式。',
          [
            '动词 | 后面',
            'She wants | {to be a vet./be a vet./being a vet.}',
            'He can | {swim a mile./to swim a mile./swimming a mile.}',
            'They decided | {to wait./wait./waiting.}',
          ],
          'want 和 decide 后面用 to；can 后面直接用动词原形。',
        ),
      ],
    },
    {
      rule: '“想让、请、叫某人做某事”用 want / ask / tell + 人 + to；make 和 let 后面不用 to。',
      wrong: 'My mum wants that I study law.',
      correct: 'My mum wants me to study law.',
      examples: ['ask him to stay', 'let him stay'],
      questions: [
        choose(
          '你想让朋友看看你画的画。怎么说？',
          [
            'I want you to see my painting.',
            'I want you see my painting.',
            'I want that you see my painting.',
            'I want you seeing my painting.',
          ],
          '“想让某人做某事”用 want + 人 + to + 动词原形。',
        ),
        compare(
          'The teacher lets us {eat/eats} in class on Fridays.',
          'let 后面不用 to，直接用动词原形。',
          'The teacher allows us {to eat/to eating} in class on Fridays.',
          'allow + 人后面用 to 加动词原形。',
        ),
        correct(
          'That film made my tough big brother {to cry>cry/crying/cries}.',
          'make + 人后面不用 to，直接用动词原形。',
        ),
        build(
          'my boss asked me {to speak/speak/speaking} at the meeting',
          '老板请我在会上发言。',
          '谁 + asked + 人 + to + 动词原形 + 在哪里',
          'ask + 人后面用 to 加动词原形。',
        ),
      ],
    },
    {
      rule: '说目的，用 to 加动词原形，不用 for 加动词。',
      wrong: 'I came here for learn English.',
      correct: 'I came here to learn English.',
      examples: ['stop to rest', 'a key to open it'],
      questions: [
        judge(
          'Dad climbed onto the roof {for get>to get/to getting} our ball.',
          '说目的，用 to 加动词原形。',
        ),
        fill(
          'I need a bigger bag {to carry/for carry/carry} all these pumpkins.',
          '说包的用处，用 to 加动词原形。',
        ),
        order(
          'the firefighters used a ladder {to reach/for reach/reach} the kitten',
          '消防员用梯子够到了小猫。',
          '谁 + used + 什么 + to + 动词原形 + 谁',
          '用梯子的目的是够到小猫，用 to 加动词原形。',
          'to reach the kitten the firefighters used a ladder',
        ),
      ],
    },
    {
      rule: '“做某事很……”用 It is + 形容词 + to；说对谁来说，加 for + 人。',
      wrong: 'It is difficult for me learn Russian.',
      correct: 'It is difficult for me to learn Russian.',
      examples: ['easy to use', 'too tired to cook'],
      questions: [
        choose(
          '你想说：对猫来说，游泳不容易。',
          [
            "It isn't easy for cats to swim.",
            "Cats aren't easy for swim.",
            "It isn't easy cats to swim.",
            "It isn't easy for cats swim.",
          ],
          '用 It is + 形容词 + for + 谁 + to + 动词原形。',
        ),
        compare(
          'This box is too heavy for me {to lift/lift}.',
          'too … to 意思是“太……以至于不能”，用 to 加动词原形。',
          "I can't {lift/lifting} this box.",
          "can't 后面直接用动词原形。",
        ),
        table(
          '选出正确的说法。',
          [
            '中文 | 英语',
            '太累了，不能跑 | {too tired to run/too tired for run/too tired running}',
            '够高，能摸到 | {tall enough to reach it/enough tall to reach it/tall enough reach it}',
          ],
          'too 和 enough 后面都用 to 加动词原形；enough 放在形容词后面。',
        ),
        build(
          'it is dangerous {to skate/skate/for skate} on thin ice',
          '在薄冰上滑冰很危险。',
          'it is + 形容词 + to + 动词原形 + 在哪里',
          '“做某事很危险”，用 to 加动词原形。',
          'to skate on thin ice is dangerous',
        ),
        order(
          'the baby is not old enough {to eat/eat/for eat} nuts',
          '宝宝还太小，不能吃坚果。',
          '谁 + is not + 形容词 + enough + to + 动词原形 + 什么',
          'enough 放在 old 后面，再用 to 加动词原形。',
        ),
      ],
    },
  ],
  practice: [
    fill(
      "Don't forget {to water/water/watered} the tomatoes tonight.",
      '提醒别人记得去做，用 forget to 加动词原形。',
    ),
    fill(
      'The twins pretended {to be/being/be} asleep when Mum opened the door.',
      'pretend 后面用 to 加动词原形。',
    ),
    fill(
      'Would you like me {to turn/turn/turning} the heater on?',
      'would like + 人后面用 to 加动词原形。',
    ),
    fill(
      "My parents let me {stay/to stay/staying} up late on New Year's Eve.",
      'let 后面不用 to，直接用动词原形。',
    ),
    choose(
      '— Why did you go to the market so early?\n— ___',
      [
        'To buy fresh fish.',
        'For buy fresh fish.',
        'For to buy fresh fish.',
        'To buying fresh fish.',
      ],
      '说目的，用 to 加动词原形。',
    ),
    choose(
      '弟弟答应不再藏你的拖鞋。哪一句对？',
      [
        'He promised not to hide my slippers again.',
        "He promised to don't hide my slippers again.",
        'He promised not hide my slippers again.',
        'He promised no hiding again my slippers.',
      ],
      '不定式的否定是 not to 加动词原形。',
    ),
    choose(
      '— This puzzle has two thousand pieces!\n— ___',
      [
        'It will be hard to finish.',
        'It will be hard finish.',
        'It will be hard for finish.',
        'It will hard to finish.',
      ],
      '形容词 hard 后面用 to 加动词原形，前面不能少 be。',
    ),
    choose(
      '你需要一把椅子坐。哪一句对？',
      [
        'I need a chair to sit on.',
        'I need a chair for sit.',
        'I need a chair sit on.',
        'I need a chair to sitting.',
      ],
      '说椅子的用处，用 to 加动词原形；坐在椅子上，on 不能少。',
    ),
  ],
};
