/*
 * Builds one grammar lesson, explained in Chinese, on giving advice, expressing possibility and
 * asking politely for permission. The three verbs share one grammar, so form is taught first, then
 * each meaning gets its own rule and drills, and the practice at the end mixes form and meaning.
 * Everything is assembled once when the module loads, with the authoring helpers supplying the
 * exercises.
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
 * The words may be and maybe are told apart by place in the sentence. "The black box may be full
 * of snakes" lacks a verb without it, so two words are needed, while "Maybe the cat is under the
 * bed" already has is. In the shop item the gap covers may alone and be stands outside it, so
 * choosing maybe would give "maybe be closed". Moving be into the gap would mean rewriting every
 * choice.
 */
export const should_may_might: PointContent = {
  definition:
    'should 给建议，意思是“应该”。may 和 might 表示“可能”，没有十足的把握；may 还可以用来客气地问“可以吗”。',
  structure: `主语 + should / may / might + 动词原形
否定：shouldn't / may not / might not + 动词原形
疑问：Should / May + 主语 + 动词原形？`,
  usages: [
    [
      '给建议',
      '觉得这样做比较好，语气比 must 轻。',
      'You should try the mushroom soup.',
      '你应该尝尝蘑菇汤。',
    ],
    [
      '说可能',
      'may 和 might 都行，might 把握更小一点。',
      'It might rain, so take a coat.',
      '可能会下雨，带件外套吧。',
    ],
    [
      '客气地请求允许',
      'May I 比 Can I 更正式。',
      'May I ask you a question?',
      '我可以问您一个问题吗？',
    ],
    [
      '觉得应该会',
      '根据情况推断，多半会这样。',
      'The soup should be ready by now.',
      '汤现在应该好了。',
    ],
  ],
  examples: [
    ["You *shouldn't read* in the dark.", '你不应该在黑暗中看书。'],
    ['There *may be* life on other planets.', '别的星球上可能有生命。'],
    ['*Should* we *call* a doctor?', '我们该叫医生吗？'],
  ],
  tips: [
    'may be 分开写是“可能是”；maybe 连着写是“也许”，放在句首。',
    '这几个词后面都不加 to，也没有 -s。',
    '建议朋友用 should，别动不动就用 must，听起来像命令。',
  ],
  rules: [
    {
      rule: 'should、may、might 后面直接用动词原形，不加 to，也不加 -s。',
      wrong: 'You should to see a doctor.',
      correct: 'You should see a doctor.',
      examples: ['He should rest.', 'It may snow.'],
      questions: [
        judge(
          'Your cousin should {apologises>apologise/to apologise/apologising} to the neighbours.',
          'should 后面用动词原形，主语是单数也不加 -s。',
        ),
        correct(
          'We might {to go>go/going/goes} camping if the weather is good.',
          'might 后面直接用动词原形，不加 to。',
        ),
        fill(
          'Everyone should {learn/learns/to learn} to cook at least one dish.',
          'everyone 虽然是单数，should 后面还是用动词原形。',
        ),
        order(
          'you should {brush/to brush/brushing} your teeth for two minutes',
          '你应该刷两分钟牙。',
          '谁 + should + 动词原形 + 什么 + 多久',
          'should 后面用动词原形 brush。',
        ),
      ],
    },
    {
      rule: "给建议用 should；不该做用 shouldn't，不用 don't should。",
      wrong: "You don't should eat so fast.",
      correct: "You shouldn't eat so fast.",
      examples: ['You should sleep.', 'Should I go?'],
      questions: [
        choose(
          '朋友说他整天头疼。你怎么建议？',
          [
            'You should drink more water.',
            'You should to drink more water.',
            'You are should drink more water.',
            'You should drinking more water.',
          ],
          '给建议用 should 加动词原形。',
        ),
        judge(
          "Drivers {shouldn't/don't should/aren't should} use their phones.",
          'should 的否定直接加 not，不用 do。',
        ),
        correct(
          '{Do I should>Should I/Am I should/Should I to} wear a tie to the interview?',
          'should 提问时直接放到主语前面，不用 do。',
        ),
        build(
          "people {shouldn't/don't should/not should} throw plastic into the sea",
          '人们不应该把塑料扔进海里。',
          "谁 + shouldn't + 动词原形 + 什么 + 哪里",
          "“不应该”用 shouldn't。",
        ),
        table(
          '选出建议。',
          [
            '情况 | 建议',
            '手很脏 | {You should wash them/You should to wash them}',
            "外面结冰了 | {You shouldn't run/You don't should run}",
          ],
          'should 后面用动词原形，否定直接加 not。',
        ),
      ],
    },
    {
      rule: '没有把握的事用 may 或 might；maybe 是副词，放在句首，不能当动词用。',
      wrong: 'She maybe at home.',
      correct: 'She may be at home.',
      examples: ['It might be true.', "Maybe he's ill."],
      questions: [
        compare(
          'The black box {may be/maybe} full of snakes.',
          'full 前面需要动词，“可能是”要分开写成 may be。',
          'You {should} open it very slowly.',
          '给建议用 should 加动词原形。',
        ),
        compare(
          '{Maybe/May} the cat is under the bed.',
          '后面是完整的句子，句首用副词 Maybe。',
          '{Is} the cat under the bed?',
          '提问“猫在床下吗”，把 is 放到前面。',
        ),
        build(
          'the shop {may/maybe/is may} be closed today',
          '商店今天可能关门。',
          '什么 + may + be + 怎么样 + 什么时候',
          '“可能是”用 may be，分成两个词。',
          'today the shop may be closed',
        ),
        order(
          'my parents {might/maybe/are might} buy a house by the sea',
          '我父母可能会在海边买房子。',
          '谁 + might + 动词原形 + 什么 + 在哪里',
          '不确定的打算用 might 加动词原形。',
        ),
        table(
          'may be 还是 maybe？',
          [
            '句子 | 填什么',
            "... it's a dream. | {Maybe/May be}",
            'It ... a dream. | {may be/maybe}',
          ],
          '句首的“也许”是 maybe；当动词用时分成 may be。',
        ),
      ],
    },
    {
      rule: "客气地问“我可以……吗”用 May I；拒绝时说 I'm afraid not 更礼貌。",
      wrong: 'May I to come in?',
      correct: 'May I come in?',
      examples: ['May I sit here?', 'You may begin.'],
      questions: [
        choose(
          '在老师的办公室门口，你礼貌地问能不能进去。',
          ['May I come in?', 'May I coming in?', 'Do I may come in?', 'Am I may come in?'],
          'May I 后面用动词原形，前面不用 do 或 be。',
        ),
        fill('{May/Do/Am} I see your ticket, please?', '客气地请求用 May I。'),
      ],
    },
  ],
  practice: [
    fill('You look pale. You {should/are/do} lie down for a while.', '给建议用 should。'),
    fill(
      "I'm not sure, but the answer {might/maybe/is might} be forty-two.",
      '不确定用 might 加动词原形。',
    ),
    fill(
      "Children {shouldn't/don't should/shouldn't to} swim here alone. The water is deep.",
      "不应该做的事用 shouldn't 加动词原形。",
    ),
    fill('What {should/does/is} I wear to the wedding?', '请别人给建议，用 should 提问。'),
    fill('{Maybe/May/Might be} we took the wrong train.', '后面是完整的句子，句首用 Maybe。'),
    choose(
      '你不确定奶奶的年龄，只是猜。哪一句对？',
      ['She may be eighty.', 'She maybe eighty.', 'She is may eighty.', 'She may is eighty.'],
      '“可能是”用 may be，分开写。',
    ),
    choose(
      '哪一句最像朋友之间的建议？',
      [
        'You should call your mum.',
        'You must call your mum right now!',
        'You may not call your mum.',
        'You have to call your mum by law.',
      ],
      'should 是温和的建议，must 和 have to 更像命令或规定。',
    ),
    choose(
      "— Will you come to the picnic?\n— I'm not sure. ___",
      ['I might be busy.', 'I maybe busy.', 'I might busy.', 'I am might busy.'],
      'busy 是形容词，might 后面要有 be。',
    ),
  ],
};
