/*
 * Teaches guesses and regrets about the past with a modal plus have and a past participle, written
 * in Chinese for learners of English. It holds one constant and no functions or state. The calls
 * to the helpers from authoring sit inside the object literal, so they run once, while the module
 * loads, and an error thrown in one would also stop level4.ts from loading. The explanation comes
 * first, then four rules with sixteen questions between them, then eight mixed practice items.
 * LEVEL_4 takes the constant by shorthand, so renaming the export changes its key there as well.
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
 * In braces the right form comes first and the wrong ones follow a slash. With a > sign, the text
 * before it is the mistake and the form just after it is the answer: {has>have/had/having} turns
 * has into have. The options of choose also start with the answer, and nothing else in the call
 * marks it, so keep that order when editing. In the table about paying, the answer can reverse the
 * wording: "He should have paid" goes with 他没付钱, because the thing was not done. The map question
 * works likewise: its four options are all good English, and only should have says he brought
 * none.
 */
export const modal_perfect: PointContent = {
  definition: '情态动词加 have done，用来谈过去：推测发生过什么，或者说本来该做、本来可以做什么。',
  structure: `must have + 过去分词：一定……了
can't have + 过去分词：不可能……
may / might have + 过去分词：也许……了
should have + 过去分词：本来应该……（可是没有）`,
  usages: [
    [
      '推测过去',
      '从很肯定到不肯定：must、might。',
      'You must have been very tired.',
      '你当时一定很累。',
    ],
    [
      '责怪和后悔',
      "用 should have 或 shouldn't have。",
      'I should have listened to you.',
      '我本来应该听你的。',
    ],
    [
      '有机会却没做',
      '用 could have。',
      'We could have walked. It was so near!',
      '我们本来可以走路去的，那么近！',
    ],
  ],
  examples: [
    ['The lights are off. They *must have gone* to bed.', '灯关了，他们一定睡了。'],
    ["She *can't have seen* us.", '她不可能看见了我们。'],
    ["You *shouldn't have spent* so much money on me!", '你本来不该为我花这么多钱的！'],
  ],
  tips: [
    '情态动词后面永远是 have，不是 has，也不是 had。',
    "“一定……了”用 must have，“不可能……”用 can't have。",
  ],
  rules: [
    {
      rule: "must have done 是“一定……了”，can't have done 是“不可能……”。",
      wrong: 'The ground is wet. It must rain last night.',
      correct: 'The ground is wet. It must have rained last night.',
      examples: ['He must have left.', "She can't have known."],
      questions: [
        compare(
          'There are tiny footprints in the butter. A mouse {must have been/must be been} here.',
          '有脚印，很肯定来过，用 must have been。',
          "The butter is perfect. A mouse {can't have been} here.",
          "黄油好好的，不可能来过，用 can't have been。",
        ),
        judge(
          'Your hands are purple. You {must painted>must have painted/must has painted} the fence this morning.',
          '推测早上做过的事，用 must have 加过去分词。',
        ),
        choose(
          '弟弟说他五分钟读完了五百页的书。你不相信。你说：',
          [
            "You can't have read it all.",
            "You mustn't read it all.",
            "You can't read it all yesterday.",
            "You don't must have read it all.",
          ],
          "“不可能已经……”用 can't have 加过去分词。",
        ),
        build(
          'somebody {must have eaten/must eaten/must ate} my pie',
          '一定有人吃了我的馅饼。',
          '谁 + must have + 过去分词 + 什么',
          '很肯定的推测，用 must have eaten。',
        ),
      ],
    },
    {
      rule: "should have done 是“本来应该做（可是没做）”，shouldn't have done 是“本来不该做（可是做了）”。",
      wrong: 'I should call you yesterday.',
      correct: 'I should have called you yesterday.',
      examples: ['You should have told me.', "I shouldn't have laughed."],
      questions: [
        compare(
          "I feel sick. I {shouldn't have eaten/shouldn't ate} six cakes.",
          "本来不该吃，可是吃了，用 shouldn't have eaten。",
          "I'm starving. I {should have eaten} breakfast.",
          '本来应该吃，可是没吃，用 should have eaten。',
        ),
        correct(
          'We missed the start of the film. We {should left>should have left/should had left/should has left} home earlier.',
          '电影已经开始了，本来应该早点出发，用 should have left。',
        ),
        fill(
          "You {shouldn't/mustn't/needn't to} have washed my wool sweater in hot water. Now it fits the cat!",
          "本来不该这样洗，可是洗了，用 shouldn't have。",
        ),
        table(
          '到底做了没有？',
          [
            '句子 | 事实',
            'He should have paid. | {他没付钱/他付了钱}',
            "He shouldn't have paid. | {他付了钱/他没付钱}",
            'He must have paid. | {他一定付了钱/他没付钱}',
          ],
          "should have 说的事没有做，shouldn't have 说的事做了，must have 是肯定的推测。",
        ),
        order(
          'you {should have seen/should seen/should had seen} her face',
          '你真该看看她当时的表情！',
          '谁 + should have + 过去分词 + 什么',
          '本来应该看，可是没看到，用 should have seen。',
        ),
      ],
    },
    {
      rule: 'may / might have done 是“也许……了”；could have done 还可以说“本来可以，但是没做”。',
      wrong: 'She is late. She might missed the bus.',
      correct: 'She is late. She might have missed the bus.',
      examples: ['He may have forgotten.', 'I could have helped.'],
      questions: [
        judge(
          "I can't find my keys. I might {have left/left/has left} them in the bread bag.",
          '也许落在面包袋里了，用 might have left。',
        ),
        fill(
          'Why did you carry all that alone? I could {have helped/helped/had helped} you!',
          '本来可以帮忙，用 could have 加过去分词。',
        ),
        table(
          '有多肯定？',
          [
            '句子 | 意思',
            'She must have won. | {一定赢了/也许赢了/不可能赢了}',
            'She might have won. | {也许赢了/一定赢了/不可能赢了}',
            "She can't have won. | {不可能赢了/也许赢了/一定赢了}",
          ],
          "must 最肯定，might 是也许，can't 是不可能。",
        ),
        build(
          'the parcel {might have arrived/might arrived/might has arrived} already',
          '包裹也许已经到了。',
          '什么 + might have + 过去分词 + already',
          '“也许已经”用 might have arrived。',
          'the parcel already might have arrived',
        ),
      ],
    },
    {
      rule: '情态动词后面只用 have，再加过去分词，不用 has、had 或 of。',
      wrong: 'He must has forgotten.',
      correct: 'He must have forgotten.',
      examples: ['She may have gone.', 'It must have been fun.'],
      questions: [
        correct(
          'The cat must {has>have/had/having} opened the fridge by herself.',
          'must 后面只用 have，谁做主语都一样。',
        ),
        choose(
          '哪一句的形式是对的？',
          [
            'She might have gone home.',
            'She might has gone home.',
            'She might have went home.',
            'She might had gone home.',
          ],
          'might 后面用 have，再用过去分词 gone。',
        ),
        order(
          'the thief must have {come/came/coming} through the window',
          '小偷一定是从窗户进来的。',
          '谁 + must have + 过去分词 + 从哪里',
          'have 后面用过去分词，come 的过去分词还是 come。',
        ),
      ],
    },
  ],
  practice: [
    fill(
      'Your eyes are red. You must {have been/be been/been} up all night!',
      'must have 加过去分词，推测昨晚的情况。',
    ),
    fill(
      "It {can't have been/can't be been/can't has been} Sam at the pool. He's in Canada this week.",
      "他在加拿大，不可能是他，用 can't have been。",
    ),
    fill(
      'Oh no, the milk is warm. I {should have put/should put/should has put} it back in the fridge last night.',
      '本来应该放回去，可是没放，用 should have put。',
    ),
    fill(
      "She didn't wave. She {might not have seen/might not saw/might has not seen} us.",
      '也许没看见，用 might not have 加过去分词。',
    ),
    choose(
      '— I waited for you for an hour!\n— Sorry, ___',
      ['I should have phoned.', 'I should phoned.', 'I must have phoned.', 'I should had phoned.'],
      '本来应该打电话，可是没打，用 should have phoned。',
    ),
    choose(
      '朋友的新发型很特别，一定花了很长时间。你说：',
      [
        'That must have taken hours!',
        'That must take hours yesterday!',
        'That must has taken hours!',
        'That must taken hours!',
      ],
      '很肯定的推测，说的是过去，用 must have taken。',
    ),
    choose(
      '哪一句说明他没有带地图？',
      [
        'He should have brought a map.',
        "He shouldn't have brought a map.",
        'He must have brought a map.',
        'He may have brought a map.',
      ],
      'should have 说的是本来该做，可是没有做的事。',
    ),
    choose(
      '— Where is my umbrella?\n— ___',
      [
        'You may have left it on the train.',
        'You may left it on the train.',
        'You may has left it on the train.',
        'You may have leave it on the train.',
      ],
      '“也许落在火车上了”，用 may have 加过去分词 left。',
    ),
  ],
};
