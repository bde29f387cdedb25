/*
 * Drills the choice between to do and doing for Chinese-speaking learners, above all where both
 * are grammatical but differ in meaning, as with remember, forget, stop and try. Reference fields
 * set out the pairs, three rules treat the meaning changes, and a fourth covers verbs that accept
 * only one form. Every rule feeds its own questions, and the practice array then mixes them
 * without naming the rule in the prompt. The annotation on the exported object makes the type
 * checker compare its fields, and the values returned by the helpers, with the shared content
 * type.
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
 * Many wrong forms here are good English elsewhere, so the context has to rule them out. After
 * stopped, both to eat and eating are possible; being hungry selects to eat, and a sandwich
 * tasting of soap selects eating. Dropping such a clue would leave two valid answers. Table cells
 * follow the rule that the right choice comes first, which is why the two window rows list the
 * same two meanings in opposite order: tried to open starts with the effort, tried opening with
 * the experiment. Where a sentence joins two clauses with and, the extra order line allows them to
 * swap places.
 */
export const gerund_vs_infinitive: PointContent = {
  definition: '有些动词后面只能用 to do，有些只能用 doing；还有几个两种都行，但是意思不同。',
  structure: `remember / forget + to do（要去做）；+ doing（做过的事）
stop + to do（停下来去做）；stop + doing（不再做）
try + to do（努力做到）；try + doing（试试这个办法）`,
  usages: [
    ['还没做的事', '多用 to do。', 'Remember to lock the door.', '记得锁门。'],
    ['已经做过的事', '多用 doing。', 'I remember locking the door.', '我记得锁过门了。'],
    [
      '停下来',
      'stop 后面的形式不同，意思正好相反。',
      'We stopped to eat. Then we stopped eating.',
      '我们停下来吃东西，后来又不吃了。',
    ],
  ],
  examples: [
    ["I'll never *forget seeing* the whales.", '我永远忘不了看见鲸鱼的那一刻。'],
    ["Don't *forget to feed* the fish.", '别忘了喂鱼。'],
    ['Have you *tried turning* it off and on again?', '你试过关掉再打开吗？'],
  ],
  tips: ['to 像一个向前的箭头：后面的事还没做。', 'doing 常常向后看：那件事做过了，或者正在做。'],
  rules: [
    {
      rule: 'remember to do 是“记得去做”，remember doing 是“记得做过”；forget 也一样。',
      wrong: 'Please remember locking the door tonight.',
      correct: 'Please remember to lock the door tonight.',
      examples: ['remember to call', 'remember calling'],
      questions: [
        compare(
          'Please remember {to post/post} this letter on your way home.',
          '信还没寄，“记得去做”用 to post。',
          'I remember {posting} the letter. The box was red and very full.',
          '信已经寄了，“记得做过”用 posting。',
        ),
        fill(
          "I'll never forget {meeting/to meet/meet} the astronaut when I was six.",
          '已经见过宇航员，用 meeting。',
        ),
        correct(
          "Don't forget {taking>to take/take/taken} your swimming things tomorrow!",
          '东西还没带，“别忘了去做”用 to take。',
        ),
        build(
          'did you remember {to buy/buying/buy} candles for the cake',
          '你记得买蛋糕上的蜡烛了吗？',
          'did you remember + to + 动词原形 + 什么 + 给什么用',
          '问有没有记得去做这件事，用 to buy。',
        ),
      ],
    },
    {
      rule: 'stop to do 是“停下来去做另一件事”，stop doing 是“不再做这件事”。',
      wrong: 'Stop to shout! The baby is asleep.',
      correct: 'Stop shouting! The baby is asleep.',
      examples: ['stop to rest', 'stop talking'],
      questions: [
        choose(
          '开车太久了，你们停下来喝茶。哪一句对？',
          [
            'We stopped to drink some tea.',
            'We stopped drinking some tea.',
            'We stopped drink some tea.',
            'We stopped for drink some tea.',
          ],
          '停车是为了喝茶，用 stop to do；stopped drinking 是“不喝了”。',
        ),
        judge(
          "Please stop {to kick>kicking/kick} my seat! I'm trying to sleep.",
          '叫别人不要再踢，用 stop doing。',
        ),
        compare(
          'I was hungry, so I stopped {to eat/ate} a sandwich.',
          '停下来去吃，用 stop to do。',
          'The sandwich tasted of soap, so I stopped {eating} it.',
          '不再吃了，用 stop doing。',
        ),
        order(
          'the rain stopped {falling/to fall/fall} and the birds began to sing',
          '雨停了，鸟儿开始歌唱。',
          '什么 + stopped + 动词 -ing + and + 谁 + began to + 动词原形',
          '雨不再下，用 stop doing。',
          'the birds began to sing and the rain stopped falling',
        ),
      ],
    },
    {
      rule: 'try to do 是“努力做到”，try doing 是“试试这个办法”。',
      wrong: 'The lid is stuck. Try to put it in hot water.',
      correct: 'The lid is stuck. Try putting it in hot water.',
      examples: ['try to win', 'try adding salt'],
      questions: [
        table(
          '选出意思。',
          [
            '句子 | 意思',
            'I tried to open the window. | {努力想打开/试试开窗有没有用}',
            'I tried opening the window. | {试试开窗有没有用/努力想打开}',
            'I stopped to talk. | {停下来说话/不说话了}',
          ],
          'try to do 是“努力做到”，try doing 是“试试这个办法”；stop to do 是停下来去做。',
        ),
        fill(
          'She tried {to lift/lifted/lift} the suitcase, but it was far too heavy.',
          '努力想提起来，但是没做到，用 try to do。',
        ),
      ],
    },
    {
      rule: '有些动词只有一种：want、decide、hope、plan 用 to do；enjoy、finish、mind、suggest 用 doing。',
      wrong: 'I hope seeing you soon.',
      correct: 'I hope to see you soon.',
      examples: ['plan to move', 'finish moving'],
      questions: [
        judge(
          'We are planning {to paint/painting/paint} the ceiling dark blue with stars.',
          'plan 后面用 to 加动词原形。',
        ),
        correct(
          'Grandpa suggested {to take>taking/take to/took} the slow train along the coast.',
          'suggest 后面用动词 -ing。',
        ),
        choose(
          '你看完了一本很长的小说。哪一句对？',
          [
            "I've finished reading the novel.",
            "I've finished to read the novel.",
            "I've finished read the novel.",
            "I've finish reading the novel.",
          ],
          'finish 后面用动词 -ing。',
        ),
        table(
          '后面用哪个形式？',
          [
            '动词 | 后面',
            'She offered | {to help./helping./help.}',
            'She enjoys | {helping./to help./help.}',
            'She wants | {to help./helping./help.}',
          ],
          'offer 和 want 后面用 to do，enjoy 后面用 doing。',
        ),
        build(
          "I don't mind {sharing/to share/share} a room with you",
          '我不介意和你合住一个房间。',
          "谁 + don't mind + 动词 -ing + 什么 + 和谁",
          'mind 后面用动词 -ing。',
        ),
        order(
          'my aunt has decided {to sell/selling/sell} her piano',
          '我阿姨决定卖掉她的钢琴。',
          '谁 + has decided + to + 动词原形 + 什么',
          'decide 后面用 to 加动词原形。',
        ),
      ],
    },
  ],
  practice: [
    fill(
      "I'm sure I've met him before. I remember {shaking/to shake/shake} his hand.",
      '已经握过手了，“记得做过”用 doing。',
    ),
    fill(
      'The bus driver stopped {to let/for let/let} some ducks cross the road.',
      '停下来是为了让鸭子过马路，用 stop to do。',
    ),
    fill(
      'My dad has given up {eating/to eat/eat} sweets, but only on Mondays.',
      'give up 后面用动词 -ing。',
    ),
    fill(
      "If the door won't open, try {pulling/pull/pulled} it instead of pushing.",
      '试试拉门这个办法，用 try doing。',
    ),
    choose(
      '— The soup tastes of nothing.\n— ___',
      [
        'Try adding some salt.',
        'Try add some salt.',
        'Try added some salt.',
        'Try for adding some salt.',
      ],
      '试试加盐这个办法，用 try doing。',
    ),
    choose(
      '哪一句说明他现在不再咬指甲了？',
      [
        'He stopped biting his nails.',
        'He stopped to bite his nails.',
        'He remembered to bite his nails.',
        'He tried to bite his nails.',
      ],
      '“不再做”用 stop doing；stopped to bite 是停下来去咬。',
    ),
    choose(
      '妈妈出门前提醒你关窗。她说：',
      [
        'Remember to close the windows.',
        'Remember closing the windows.',
        'Remember close the windows.',
        'Remember to closing the windows.',
      ],
      '窗还没关，“记得去做”用 to do。',
    ),
    choose(
      '— Do you still play the violin?\n— No, but I ___',
      [
        'hope to start again.',
        'hope starting again.',
        'hope start again.',
        'enjoy to start again.',
      ],
      'hope 后面用 to 加动词原形。',
    ),
  ],
};
