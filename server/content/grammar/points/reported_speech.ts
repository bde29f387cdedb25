/*
 * Builds a lesson on passing on what someone said, asked or ordered without repeating the exact
 * words. Two changes run through it: pronouns move to the new speaker's point of view, and verbs
 * usually step back into the past. The rules separate statements, the choice between say and tell,
 * questions, and requests, because each takes a different pattern after the reporting verb. Many
 * prompts are small scenes that name the original speaker and the listener, and the answer depends
 * on those roles, so changing who speaks in a prompt also means changing the pronouns in its
 * options and explanation.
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

export const reported_speech: PointContent = {
  definition: '转述别人的话时，不照搬原话：人称要换，动词的时间常常往过去退一步。',
  structure: `said (that) + 句子；told + 人 + (that) + 句子
asked + if / 疑问词 + 主语 + 动词
told / asked + 人 + (not) to + 动词原形`,
  usages: [
    ['转述一句话', '用 say 或 tell。', 'Lily said she was hungry.', '莉莉说她饿了。'],
    [
      '转述问题',
      '语序变成普通句子的语序，不用 do。',
      'He asked me where I lived.',
      '他问我住在哪里。',
    ],
    [
      '转述要求',
      '用 told 或 asked 加人，再加 to。',
      'Mum told us to turn the music down.',
      '妈妈叫我们把音乐关小。',
    ],
  ],
  examples: [
    ['"I am lost." → He *said he was* lost.', '“我迷路了。”→ 他说他迷路了。'],
    ['"Do you ski?" → She *asked if I skied*.', '“你滑雪吗？”→ 她问我滑不滑雪。'],
    ['"Don\'t run!" → The guard *told us not to run*.', '“别跑！”→ 保安叫我们不要跑。'],
  ],
  tips: [
    'tell 后面先说“告诉谁”，say 后面不能直接跟人。',
    '转述问题时没有问号，也没有 do、does、did。',
  ],
  rules: [
    {
      rule: '用 said 转述过去的话，人称要换，动词往过去退一步：am 变 was，will 变 would，have 变 had。',
      wrong: '"I will help you." → He said I will help you.',
      correct: '"I will help you." → He said he would help me.',
      examples: ['can → could', 'have seen → had seen'],
      questions: [
        choose(
          "去年，Tom 对你说：“I'm moving to Canada.” 今天你怎么转述？",
          [
            'Last year Tom told me that he was moving to Canada.',
            'Last year Tom told me that I was moving to Canada.',
            'Last year Tom told me that I am moving to Canada.',
            'Last year Tom told that he was moving to Canada.',
          ],
          '搬家的是 Tom，所以 I 换成 he；事情在去年说，am 变成 was。',
        ),
        table(
          '转述时动词怎么变？',
          [
            '原话 | He said ...',
            '"I can swim." | {he could swim/he can swam/I can swim}',
            '"I will call." | {he would call/he would called/I would call}',
            '"I have won!" | {he had won/he had win/I had won}',
          ],
          'can 变 could，will 变 would，have 变 had；I 换成 he。',
        ),
        judge(
          'The boy said that he {has>had/have} never seen a real horse before that day.',
          '说话和见马都在过去，has 往过去退一步，变成 had。',
        ),
        compare(
          'Yesterday the weatherman said it {would/have} be sunny today.',
          '昨天说的是“将会是晴天”，will 变成 would。',
          'Yesterday my boss said she {had} lost her voice.',
          '后面有过去分词 lost，have 变成 had。',
        ),
      ],
    },
    {
      rule: 'tell 后面直接跟人；say 后面不直接跟人。',
      wrong: 'She said me that she was ill.',
      correct: 'She told me that she was ill.',
      examples: ['tell me', 'say hello to me'],
      questions: [
        correct(
          'My uncle {said>told/spoke/talked} me that fish never sleep.',
          '后面直接跟人 me，用 told。',
        ),
        compare(
          'The dentist {told/talked} me that my teeth were perfect.',
          '后面直接跟人 me，用 told。',
          'The dentist {said} that my teeth were perfect.',
          '后面没有说“告诉谁”，用 said。',
        ),
        fill(
          'Anna {said/told/spoke} she was too busy to come, but then she came with a cake.',
          '后面没有人，直接跟说的话，用 said。',
        ),
        build(
          'the pilot {told/said/spoke} us that we were flying over the North Pole',
          '机长告诉我们，我们正飞越北极。',
          '谁 + told + 人 + that + 句子',
          '后面直接跟人 us，用 told。',
        ),
      ],
    },
    {
      rule: '转述问题：疑问词或 if 后面用普通句子的语序，不用 do、does、did。',
      wrong: 'He asked me where did I live.',
      correct: 'He asked me where I lived.',
      examples: ['She asked who I was.', 'They asked if it was free.'],
      questions: [
        correct(
          'The police officer asked me where {was I>I was/I am being/was} going in my pyjamas.',
          '转述问题用普通句子的语序，先主语后动词：I was。',
        ),
        judge(
          'The shop assistant asked {if/that/did} I needed a bag.',
          '转述“要不要”这样的问题，用 if 连接。',
        ),
        choose(
          '姑姑问你：“What do you want?” 你转述给妈妈听。',
          [
            'She asked me what I wanted.',
            'She asked me what did I want.',
            'She asked me what do I want.',
            'She asked to me what I wanted.',
          ],
          '转述问题用普通句子的语序，不用 do；ask 后面直接跟人。',
        ),
        order(
          'the little girl asked why {the sky was/was the sky/did the sky} blue',
          '小女孩问天空为什么是蓝色的。',
          '谁 + asked + 疑问词 + 主语 + 动词 + 怎么样',
          '转述问题时先说主语 the sky，再说动词。',
        ),
      ],
    },
    {
      rule: '转述要求，用 told 或 asked 加人，再加 to 和动词原形；“不要”用 not to。',
      wrong: "She told me don't touch it.",
      correct: 'She told me not to touch it.',
      examples: ['asked him to wait', 'told us not to worry'],
      questions: [
        fill(
          "The doctor told Grandpa {not to/don't/to not do} eat so much salt.",
          '转述“不要做”，用 told + 人 + not to。',
        ),
        table(
          '把要求转述出来。',
          [
            '原话 | 转述',
            '"Sit down." | {He told us to sit down./He told us sit down./He said us to sit down.}',
            '"Please wait." | {He asked us to wait./He asked us wait./He asked to us wait.}',
            '"Don\'t shout." | {He told us not to shout./He told us don\'t shout./He said us not to shout.}',
          ],
          '转述要求，用 told 或 asked 加人，再加 to；“不要”用 not to。',
        ),
        order(
          'the librarian asked the boys {to whisper/whisper/whispering}',
          '图书管理员请男孩们小声说话。',
          '谁 + asked + 谁 + to + 动词原形',
          '转述请求，用 asked + 人 + to + 动词原形。',
        ),
        build(
          "the coach told me {not to/don't/not} give up",
          '教练叫我不要放弃。',
          '谁 + told + 人 + not to + 动词原形',
          '转述“不要做”，用 told + 人 + not to。',
        ),
      ],
    },
  ],
  practice: [
    fill(
      'He said he {would/will/is} pay me back the next day, but he never did.',
      '当时说的是“将要还”，will 往过去退一步，变成 would。',
    ),
    fill('Can you {tell/say/speak} me what the teacher said?', '后面直接跟人 me，用 tell。'),
    fill(
      'A tourist asked us {whether/that/do} the museum was open.',
      '转述“开不开门”这样的问题，用 whether 或 if。',
    ),
    fill(
      'Dad asked me {to feed/feed/feeding} the rabbits before school.',
      '转述请求，用 asked + 人 + to + 动词原形。',
    ),
    choose(
      "妈妈说：“Don't wait for me.” 你转述给爸爸听。",
      [
        'Mum told us not to wait for her.',
        "Mum told us don't wait for her.",
        "Mum told us don't wait for me.",
        'Mum said us not to wait for her.',
      ],
      '转述“不要做”，用 told + 人 + not to；me 换成 her。',
    ),
    choose(
      '— What did the coach want to know?\n— ___',
      [
        'He asked me how old I was.',
        'He asked me how old was I.',
        'He asked me how old am I.',
        'He said me how old I was.',
      ],
      '转述问题用普通句子的语序：how old I was。',
    ),
    choose(
      '哪一句转述了 Emma 的话：“I lost my ring”？',
      [
        'Emma said she had lost her ring.',
        'Emma said I had lost my ring.',
        'Emma told she had lost her ring.',
        'Emma said her that she had lost a ring.',
      ],
      '丢戒指的是 Emma，用 she 和 her；后面没有“告诉谁”，用 said。',
    ),
    choose(
      '你听不清电话，想知道对方说了什么。问旁边的人：',
      ['What did she say?', 'What did she tell?', 'What did she said?', 'What she said to you?'],
      '问“说了什么”用 say；did 后面用动词原形。',
    ),
  ],
};
