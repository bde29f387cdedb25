/*
 * Provides the lesson on the bare verb form used in that clauses after words of suggesting,
 * demanding or importance. The first three rules establish the pattern, its negative and passive,
 * and its use after "It is important that"; the fourth marks its limit, where suggest or insist
 * reports a fact and ordinary tenses return. Helper calls produce the questions for each rule and
 * for the practice list, which mixes requests with one factual case. The object is complete once
 * the module has loaded, and its entries do not refer to one another.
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

export const formal_subjunctive: PointContent = {
  definition:
    '在 suggest、demand、insist 等词后面的 that 从句里，动词用原形，不管主语是谁、时间是什么。',
  structure: `suggest / demand / insist / recommend + that + 主语 + (should) + 动词原形
It is important / essential / vital + that + 主语 + (should) + 动词原形
否定：not + 动词原形；被动：be + 过去分词`,
  usages: [
    ['建议', 'suggest、recommend。', 'I suggest that we start again.', '我建议我们重新开始。'],
    [
      '要求和坚持',
      'demand、insist、ask、order。',
      'She insisted that he wear a helmet.',
      '她坚持要他戴头盔。',
    ],
    [
      '说某事很重要',
      'It is important / essential that ……',
      'It is important that everyone be on time.',
      '每个人都要准时，这很重要。',
    ],
  ],
  examples: [
    ['The doctor recommended that he *drink* more water.', '医生建议他多喝水。'],
    ['They demanded that the shop *be closed*.', '他们要求关掉那家店。'],
    ['I suggest that she *not wait* any longer.', '我建议她不要再等了。'],
  ],
  tips: [
    '在动词原形前面补一个 should 试试：that he (should) wear。通顺，就用原形。',
    '这种说法比较正式。平时可以说 I think you should …。',
  ],
  rules: [
    {
      rule: 'suggest、recommend、demand、insist 后面的 that 从句用动词原形；不说 suggest + 人 + to do。',
      wrong: 'He suggested me to wait.',
      correct: 'He suggested that I wait.',
      examples: ['insist that he pay', 'recommend that she rest'],
      questions: [
        correct(
          'The doctor recommends that Grandpa {to eat>eat/eating/is eat} less salt.',
          'recommend that 后面，主语加动词原形。',
        ),
        judge(
          'I suggest that we {take/to take/taking} the night train.',
          'suggest that 后面，主语加动词原形。',
        ),
        fill(
          'The professor insisted that everyone {try/trying/to try} the experiment.',
          'insist that 后面，主语加动词原形。',
        ),
        choose(
          '教练建议你多休息。哪一句对？',
          [
            'The coach suggested that I rest more.',
            'The coach suggested me to rest more.',
            'The coach suggested to me rest more.',
            'The coach suggested that I resting more.',
          ],
          '不说 suggest + 人 + to do，要说 suggest that，后面用动词原形。',
        ),
        order(
          'the captain demanded that we {put/putting/to put} on our life jackets',
          '船长要求我们穿上救生衣。',
          '谁 + demanded + that + 谁 + 动词原形 + 什么',
          'demand that 后面，主语加动词原形。',
          'the captain demanded that we put our life jackets on',
        ),
      ],
    },
    {
      rule: '否定在动词原形前面加 not；被动用 be 加过去分词。',
      wrong: 'I suggest that the letter sent today.',
      correct: 'I suggest that the letter be sent today.',
      examples: ['that he not go', 'that it be moved'],
      questions: [
        judge(
          'The neighbours asked that we {not to play>not play/no play} the drums after ten.',
          '否定直接在动词原形前面加 not，不用 to。',
        ),
        fill(
          'The museum requires that all large bags {be left/left/being left} at the door.',
          '包是被放下的，用 be 加过去分词。',
        ),
        compare(
          'The judge ordered that the painting {be returned/being returned} to its owner.',
          '画是被还回去的，that 后面用 be 加过去分词。',
          'The judge ordered the man {to return} the painting.',
          'order 后面直接跟人，再用 to 加动词原形。',
        ),
        build(
          'the cook insisted that the recipe {be kept/to keep/keeping} secret',
          '厨师坚持要给菜谱保密。',
          '谁 + insisted + that + 什么 + be + 过去分词 + 怎么样',
          '菜谱是被保密的，用 be 加过去分词 kept。',
        ),
        table(
          '选出合适的说法。',
          [
            '前半句 | 后半句',
            'He asked that we | {not be late./not to be late./no late.}',
            'She insisted that she | {be paid on Friday./to be paid on Friday./being paid on Friday.}',
            'I suggest that the meeting | {be moved./moving./to be moved.}',
          ],
          'that 后面用动词原形：否定加 not，被动用 be 加过去分词。',
        ),
      ],
    },
    {
      rule: 'It is important / essential / vital that 后面也用动词原形。',
      wrong: 'It is vital that he to know.',
      correct: 'It is vital that he know.',
      examples: ['essential that it work', 'important that she be there'],
      questions: [
        correct(
          'It is essential that every pilot {knowing>know/to know/is know} these rules.',
          'it is essential that 后面，主语加动词原形。',
        ),
        build(
          'it is vital that the medicine {stay/to stay/staying} cold',
          '药必须保持低温，这非常重要。',
          'it is vital that + 什么 + 动词原形 + 怎么样',
          'it is vital that 后面，主语加动词原形。',
          'that the medicine stay cold is vital',
        ),
        order(
          'it is important that every child {feel/to feel/feeling} safe',
          '重要的是每个孩子都感到安全。',
          'it is important that + 谁 + 动词原形 + 怎么样',
          'it is important that 后面，主语加动词原形。',
        ),
        compare(
          'It is important that you {be/being} on time for the interview.',
          'that 后面用动词原形 be。',
          'It is important for you {to be} on time for the interview.',
          'for + 人后面用 to 加动词原形。',
        ),
      ],
    },
    {
      rule: 'suggest 意思是“表明”、insist 意思是“坚持说（事实）”时，后面用普通的时态。',
      wrong: 'His smile suggests that he be happy.',
      correct: 'His smile suggests that he is happy.',
      examples: ['He insists that he saw it.', 'It suggests that she was here.'],
      questions: [
        choose(
          '他满脸笑容，看来考得不错。哪一句对？',
          [
            'His smile suggests that he has passed.',
            'His smile suggests that he have passed.',
            'His smile suggests him to pass.',
            'His smile suggests that he passing.',
          ],
          '这里的 suggest 是“表明”，说的是事实，用普通的时态。',
        ),
        table(
          '这里是什么意思？',
          [
            '句子 | 意思',
            'I suggest that he go home. | {建议/表明}',
            'The mud suggests that he walked. | {表明/建议}',
            'He insists that he saw a mermaid. | {坚持说/坚决要求}',
          ],
          '后面是动词原形，说的是建议或要求；后面是普通的时态，说的是事实。',
        ),
      ],
    },
  ],
  practice: [
    fill(
      'My lawyer suggested that I {say/saying/to say} nothing.',
      'suggest that 后面，主语加动词原形。',
    ),
    fill(
      'It is essential that the door {be locked/locked/to lock} at night.',
      '门是被锁上的，用 be 加过去分词。',
    ),
    fill(
      'The guide asked that we {not touch/no touch/not to touch} the bones.',
      '否定直接在动词原形前面加 not。',
    ),
    fill(
      'The muddy footprints suggest that someone {has been/have been/be been} in the kitchen.',
      '这里的 suggest 是“表明”，用普通的时态；someone 后面用 has。',
    ),
    choose(
      '— What did the vet say about our fat cat?\n— ___',
      [
        'She recommended that he eat less.',
        'She recommended that he eating less.',
        'She recommended that he to eat less.',
        'She recommended that he is eat less.',
      ],
      'recommend that 后面，主语加动词原形。',
    ),
    choose(
      '你在正式的信里建议推迟会议。哪一句对？',
      [
        'I suggest that the meeting be postponed.',
        'I suggest the meeting to postpone.',
        'I suggest that the meeting postponed.',
        'I suggest that the meeting to be postponed.',
      ],
      '会议是被推迟的，用 be 加过去分词。',
    ),
    choose(
      '奶奶坚持要你留下吃晚饭。哪一句对？',
      [
        'Grandma insisted that I stay for dinner.',
        'Grandma insisted me to stay for dinner.',
        'Grandma insisted that I staying for dinner.',
        'Grandma insisted to me stay for dinner.',
      ],
      '不说 insist + 人 + to do，要说 insist that，后面用动词原形。',
    ),
    choose(
      '顾客要求见经理。哪一句对？',
      [
        'The customer demanded that the manager come at once.',
        'The customer demanded the manager to come at once.',
        'The customer demanded that the manager coming at once.',
        'The customer demanded to the manager come at once.',
      ],
      '不说 demand + 人 + to do，要说 demand that，后面用动词原形。',
    ),
  ],
};
