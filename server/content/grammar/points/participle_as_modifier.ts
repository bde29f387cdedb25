/*
 * Teaches participle phrases that stand in for a full clause, either after a noun or at the edge
 * of a sentence. The content is one constant, filled by literals and by helper calls that run
 * during loading, and level4.ts lists it under its own name through a shorthand property. The
 * rules form two pairs: -ing and then the past participle after a noun, followed by the same two
 * at the start of a sentence. The question that decides between them is the same in both pairs:
 * does the noun or subject do the action, or is it done to it?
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
 * The same verb can switch answers with its noun: "a letter" takes "written in green ink", but "a
 * boy" takes "writing a letter". For opening phrases the subject of the main clause decides, so
 * "Washing the dishes, the phone rang" is a wrong option although each half looks fine alone; a
 * phone washes nothing. Capitals inside braces matter as well: {Hear>Hearing/Heard/To hearing}
 * opens a printed sentence, whereas build and order use {feeling/felt/feels} in lower case with no
 * final stop. That build call lists two more right orders, with "feeling sleepy" after the guard
 * or at the end, since the phrase can move.
 */
export const participle_as_modifier: PointContent = {
  definition:
    '分词可以代替一整个从句：说明名词（the boy sitting there），或者说明主句的时间和原因（Hearing the bell, …）。',
  structure: `名词 + -ing ……（自己做……的）
名词 + 过去分词 ……（被……的）
-ing / 过去分词 ……，主语 + 动词（说的是同一个主语）`,
  usages: [
    [
      '说明是哪一个',
      '放在名词后面，代替 who is 或 which was。',
      'The man feeding the ducks is our dentist.',
      '喂鸭子的那个人是我们的牙医。',
    ],
    [
      '说明时间或原因',
      '放在句首，让句子更简洁。',
      'Feeling hungry, I opened the fridge.',
      '我觉得饿，就打开了冰箱。',
    ],
    [
      '说明被动的情况',
      '用过去分词开头。',
      'Seen from space, the Earth is blue.',
      '从太空看，地球是蓝色的。',
    ],
  ],
  examples: [
    ['The girl *wearing a cape* is my cousin.', '穿斗篷的女孩是我表妹。'],
    ['I bought a clock *made of old spoons*.', '我买了一个用旧勺子做的钟。'],
    ['*Not knowing the way*, we asked a farmer.', '我们不认识路，就问了一位农民。'],
  ],
  tips: [
    '名词自己做，用 -ing；名词被做，用过去分词。',
    '句首的分词说的就是主句的主语，中间不能换人。',
  ],
  rules: [
    {
      rule: '名词自己在做，后面直接用 -ing，不加 is 或 are。',
      wrong: 'The boy is sitting there is my brother.',
      correct: 'The boy sitting there is my brother.',
      examples: ['the man waving at us', 'people living abroad'],
      questions: [
        correct(
          'The lady {is carrying>carrying/carries/carried} the tuba needs two seats.',
          '说明是哪位女士，名词后面直接用 carrying，不加 is。',
        ),
        choose(
          '你指给朋友看：跟司机说话的那个男人是我爷爷。',
          [
            'The man talking to the driver is my grandpa.',
            'The man is talking to the driver is my grandpa.',
            'The man talks to the driver is my grandpa.',
            'The talking to the driver man is my grandpa.',
          ],
          '“跟司机说话的”放在 the man 后面，用 talking 开头。',
        ),
        judge(
          'Anyone {parking/parks/is parking} here must buy a ticket.',
          '说明是哪些人，后面直接用 -ing。',
        ),
        build(
          'the cat {sleeping/sleeps/slept} on the printer is called Ink',
          '睡在打印机上的那只猫叫“墨水”。',
          '什么 + 动词 -ing + 在哪里 + is called + 什么',
          '猫自己在睡，名词后面用 sleeping。',
        ),
      ],
    },
    {
      rule: '名词是被做的，后面用过去分词。',
      wrong: 'The songs writing by my aunt are sad.',
      correct: 'The songs written by my aunt are sad.',
      examples: ['a bag made of paper', 'the man called Ray'],
      questions: [
        compare(
          'Who is the woman {feeding/feeds} that goat?',
          '她自己在喂羊，用 feeding。',
          'The goat {fed} by the children is getting fat.',
          '羊是被孩子们喂的，用 fed。',
        ),
        fill(
          'The hats {worn/wearing/wear} by these dancers are made of paper.',
          '帽子是被戴的，用过去分词 worn。',
        ),
        judge(
          'Most of the people {inviting>invited/invite} to the wedding came by boat.',
          '客人是被邀请的，用过去分词 invited。',
        ),
        table(
          '用 -ing 还是过去分词？',
          [
            '名词 | 后面',
            'a letter | {written in green ink/writing in green ink/wrote in green ink}',
            'a boy | {writing a letter/written a letter/writes a letter}',
            'a bridge | {built by the Romans/building by the Romans/build by the Romans}',
          ],
          '信和桥是被写、被建的，用过去分词；男孩自己在写，用 -ing。',
        ),
        order(
          'the jacket {left/was left/leaves} on the bus belongs to my teacher',
          '落在公交车上的那件外套是我老师的。',
          '什么 + 过去分词 + 在哪里 + belongs to + 谁',
          '外套是被落下的，用过去分词 left。',
        ),
      ],
    },
    {
      rule: '句首的 -ing 说明主语在做什么或为什么；它和主句是同一个主语。',
      wrong: 'Walking home, the rain started.',
      correct: 'Walking home, I got wet.',
      examples: ['Not feeling well, she left.', 'Smiling, he sat down.'],
      questions: [
        correct(
          '{Hear>Hearing/Heard/To hearing} the ice cream van, the children ran out in their pyjamas.',
          '孩子们自己听见的，用 -ing 开头。',
        ),
        fill(
          "{Not wanting/Wanting not/Don't want} to wake anyone, Dad ate his cereal in the garage.",
          '否定时把 not 放在 -ing 前面。',
        ),
        choose(
          '哪一句说的是“我”在洗碗？',
          [
            'Washing the dishes, I heard a strange noise.',
            'Washing the dishes, a strange noise was heard.',
            'Washing the dishes, the phone rang.',
            'Washing the dishes, the cat jumped onto the table.',
          ],
          '句首的分词说的是主句的主语，所以主语要是 I；噪音、电话和猫不会洗碗。',
        ),
        table(
          '选出合适的主句。',
          [
            '分词 | 主句',
            'Opening the box, | {she found a tiny frog./a tiny frog was inside./the frog was found.}',
            'Being very tall, | {Ben hits his head a lot./the doors are a problem for Ben./it is hard to find shoes.}',
          ],
          '打开盒子的是 she，个子高的是 Ben，所以主句要用他们当主语。',
        ),
        build(
          '{feeling/felt/feels} sleepy, the guard made some coffee',
          '保安觉得困，就冲了点咖啡。',
          '动词 -ing + 怎么样，谁 + 动词 + 什么',
          '保安自己觉得困，所以用 feeling。',
          'the guard, feeling sleepy, made some coffee',
          'the guard made some coffee, feeling sleepy',
        ),
      ],
    },
    {
      rule: '主句的主语是被做的，句首用过去分词。',
      wrong: 'Building in 1890, the hotel has no lift.',
      correct: 'Built in 1890, the hotel has no lift.',
      examples: ['Asked to sing, he blushed.', 'Made of wood, it floats.'],
      questions: [
        compare(
          '{Seeing/See} the shark, the swimmers hurried to the beach.',
          '游泳的人自己看见，用 seeing。',
          '{Seen} from the beach, the shark looked like a toy.',
          '鲨鱼是被看的，用过去分词 seen。',
        ),
        order(
          '{painted/painting/paint} bright pink, the taxi is easy to find',
          '出租车刷成了亮粉色，很好找。',
          '过去分词 + 颜色，什么 + is + 怎么样 + to find',
          '出租车是被刷的，用过去分词 painted。',
          'the taxi, painted bright pink, is easy to find',
        ),
      ],
    },
  ],
  practice: [
    fill(
      'Do you know the boy {hiding/hides/hid} behind the curtain?',
      '男孩自己在藏，名词后面用 hiding。',
    ),
    fill(
      '{Written/Writing/Wrote} in 1605, this novel still makes people laugh.',
      '小说是被写的，用过去分词开头。',
    ),
    fill(
      '{Thinking/Thought/Think} it was sugar, Grandpa put salt in his tea.',
      '爷爷自己这样想，用 -ing 开头。',
    ),
    fill(
      'The vegetables {grown/grow/grew} by our class won second prize.',
      '蔬菜是被种的，用过去分词 grown。',
    ),
    choose(
      '— Which one is your sister?\n— ___',
      [
        'The girl holding the snake.',
        'The girl is holding the snake she.',
        'The girl holds the snake one.',
        'The holding the snake girl.',
      ],
      '“抱着蛇的”放在 the girl 后面，用 holding 开头。',
    ),
    choose(
      '你想说：这家咖啡馆是两兄弟开的，很受欢迎。',
      [
        'Run by two brothers, the café is very popular.',
        'Running by two brothers, the café is very popular.',
        'Ran by two brothers, the café is very popular.',
        'Two brothers run, the café is very popular.',
      ],
      '咖啡馆是被经营的，用过去分词 run。',
    ),
    choose(
      '我不知道该说什么，就笑了笑。哪一句对？',
      [
        'Not knowing what to say, I smiled.',
        'Not know what to say, I smiled.',
        'Knowing not what say, I smiled.',
        'No knowing what to say, I smiled.',
      ],
      '否定时把 not 放在 -ing 前面。',
    ),
    choose(
      '— What did you buy at the market?\n— A bag ___',
      ['made of old sails.', 'making of old sails.', 'is made of old sails.', 'made old sails.'],
      '包是被做成的，名词后面直接用过去分词 made，不加 is。',
    ),
  ],
};
