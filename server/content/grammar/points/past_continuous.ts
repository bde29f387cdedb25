/*
 * Presents the past continuous as a long background action that a short past-simple event can
 * interrupt. The rules build on one another: first the form, was or were plus -ing, then the long
 * and short contrast, then two actions running side by side with while, and finally the state
 * verbs and event chains that take the past simple instead. Questions therefore need both tenses
 * as answers, and the last rule stops learners from using -ing everywhere. The constant is
 * assembled by the authoring helpers as the module loads and holds no logic of its own.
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
 * Each question needs a clue that rules out the other choices. In the wind question, were blowing
 * fails because the subject is singular and is blowing fails because of yesterday, so removing
 * yesterday would leave two acceptable answers. For order and build, the arguments are the
 * sentence, its translation, a pattern hint and the explanation, then optional full sentences
 * giving other valid word orders. Those extras contain the chosen answer without braces: while we
 * were queuing, it started to hail also becomes it started to hail while we were queuing. Changing
 * the main sentence means changing them too.
 */
export const past_continuous: PointContent = {
  definition:
    '过去进行时说的是过去某一刻正在做的事，相当于“当时正在……”。它常常是背景，另一件短的事突然插进来。',
  structure: `主语 + was / were + 动词-ing
when + 一般过去时（突然发生的事）
while + 过去进行时（正在进行的事）`,
  usages: [
    [
      '过去某一刻正在做的事',
      '常和 at eight last night、at that moment 一起用。',
      'At midnight I was still packing.',
      '半夜我还在收拾行李。',
    ],
    [
      '被打断的事',
      '长的事用进行时，短的事用一般过去时。',
      'I was having a bath when the phone rang.',
      '电话响的时候我正在洗澡。',
    ],
    [
      '同时进行的两件事',
      '两边都用进行时，用 while 连接。',
      'Dad was cooking while I was setting the table.',
      '爸爸在做饭，我在摆桌子。',
    ],
    [
      '讲故事的背景',
      '先说当时的景象，再说发生了什么。',
      'The sun was shining and the birds were singing.',
      '阳光明媚，鸟儿在歌唱。',
    ],
  ],
  examples: [
    ['What *were* you *doing* under the table?', '你当时在桌子下面干什么？'],
    ['The lights went out while we *were watching* a ghost film.', '我们正看鬼片的时候，灯灭了。'],
    ["He *wasn't listening*, so he didn't hear the question.", '他没在听，所以没听到问题。'],
  ],
  tips: [
    '把进行时想成录像，把一般过去时想成拍照：录像的时候，咔嚓，拍了一张。',
    'when 后面常是“咔嚓”，while 后面常是“录像”。',
    'was 跟 I、he、she、it，were 跟 you、we、they。',
  ],
  rules: [
    {
      rule: '过去进行时是 was / were 加动词-ing，两部分都要有。',
      wrong: 'I watching TV at eight last night.',
      correct: 'I was watching TV at eight last night.',
      examples: ['She was sleeping.', 'Were they fighting?'],
      questions: [
        judge(
          'At seven this morning the twins {still sleeping>were still sleeping/was still sleeping/were still sleep}.',
          '要有 were 和动词-ing 两部分；the twins 是复数，用 were。',
        ),
        correct(
          'Somebody was {plays>playing/play/played} the drums next door all evening.',
          'was 后面的动词加 -ing。',
        ),
        table(
          '填上“当时正在跑”。',
          [
            '主语 | 形式',
            'the dog | {was running/were running/was run}',
            'the horses | {were running/was running/were run}',
            'I | {was running/am running/were running}',
          ],
          '单数和 I 用 was，复数用 were，后面都是 running。',
        ),
        order(
          'what {were/was/did} you looking for in my bag',
          '你刚才在我包里找什么？',
          '疑问词 + were + 谁 + 动词-ing + for + 在哪里',
          '后面有 looking，主语是 you，用 were 提问。',
          'what in my bag were you looking for',
        ),
      ],
    },
    {
      rule: '长的事正在进行，用进行时；短的事突然发生，用一般过去时。',
      wrong: 'I was dropping the eggs when I walked home.',
      correct: 'I dropped the eggs when I was walking home.',
      examples: ['It was raining when we left.', 'I fell while I was skating.'],
      questions: [
        compare(
          'We {were eating/eating} lunch when the ceiling fell down.',
          '吃午饭是长的事，正在进行，用 were eating。',
          'A bee {stung} me while I was picking apples.',
          '被蜇是一下子的事，用一般过去时 stung。',
        ),
        fill(
          'My dad {was driving/drives/is driving} to work when he saw a deer on the road.',
          '看见鹿的时候，开车正在进行，用过去进行时。',
        ),
        choose(
          '灯突然灭了，当时你在洗头。怎么说？',
          [
            'I was washing my hair when the lights went out.',
            'I washing my hair when the lights went out.',
            'I am washing my hair when the lights went out.',
            'I was wash my hair when the lights were go out.',
          ],
          '洗头正在进行，用 was washing；灯灭是一下子的事，用 went。',
        ),
        build(
          'the thief {was climbing/were climbing/is climbing} the wall when the dog barked',
          '狗叫的时候，小偷正在爬墙。',
          '谁 + 当时正在做什么 + when + 什么 + 动词过去式',
          '爬墙正在进行，the thief 是单数，用 was climbing。',
          'when the dog barked the thief was climbing the wall',
        ),
        table(
          '哪件事是背景？',
          [
            '句子 | 背景',
            'I was reading when you called. | {reading/called}',
            'She smiled while he was singing. | {singing/smiled}',
          ],
          '进行时说的是长的背景，一般过去时说的是突然发生的事。',
        ),
      ],
    },
    {
      rule: 'while 连接正在进行的事；两件事同时进行，两边都用进行时。',
      wrong: 'While I was cooked, he was reading.',
      correct: 'While I was cooking, he was reading.',
      examples: ['while we were waiting', 'while it was snowing'],
      questions: [
        correct(
          'The baby was laughing while her brother {is making>was making/were making/making} funny faces.',
          '两件事在过去同时进行，两边都用过去进行时。',
        ),
        judge(
          'While the teacher {was writing/were writing/is writing} on the board, a paper plane hit the window.',
          '纸飞机飞来时，老师正在写字，用过去进行时。',
        ),
        order(
          'while we {were queuing/was queuing/are queuing}, it started to hail',
          '我们排队的时候，下起了冰雹。',
          'while + 谁 + 当时正在做什么 + it + 开始下',
          '排队正在进行，主语是 we，用 were queuing。',
          'it started to hail while we were queuing',
        ),
      ],
    },
    {
      rule: 'know、want、need、believe 等状态动词不用进行时；一件接一件发生的事也不用。',
      wrong: 'I was knowing the answer.',
      correct: 'I knew the answer.',
      examples: ['We needed help.', 'He got up and left.'],
      questions: [
        choose(
          '哪一句是对的？',
          [
            'I wanted to tell you, but I forgot.',
            'I was want to tell you, but I forgot.',
            'I were wanting tell you, but I forgot.',
            'I was wanted to tell you, but I forgot.',
          ],
          'want 说的是状态，用一般过去时 wanted。',
        ),
        fill(
          'She opened the letter, read it twice and {burst/was bursting/bursts} out laughing.',
          '一件接一件发生的事都用一般过去时；burst 的过去式不变。',
        ),
        compare(
          'Nobody {believed/believing} my story about the flying pig.',
          'believe 说的是状态，用一般过去时。',
          'Everybody {was laughing} when I finished it.',
          '我讲完的时候大家正在笑，用过去进行时。',
        ),
        build(
          'I {knew/was knowing/were knowing} that something was moving behind the door',
          '我知道门后面有东西在动。',
          '谁 + 知道 + that + 什么 + 当时正在动 + 在哪里',
          'know 说的是状态，用一般过去时 knew。',
          'I knew that behind the door something was moving',
        ),
      ],
    },
  ],
  practice: [
    fill('{Were/Was/Did} you sleeping when I called?', '后面有 sleeping，主语是 you，用 Were。'),
    fill(
      'The wind {was blowing/were blowing/is blowing} so hard yesterday that the tent flew away.',
      '说过去当时的情况，the wind 是单数，用 was blowing。',
    ),
    fill(
      'I {cut/was cutting/cuts} my finger while I was slicing onions.',
      '切到手是一下子的事，用一般过去时；cut 的过去式不变。',
    ),
    fill(
      'At this time last year, we {were climbing/was climbing/are climbing} a volcano.',
      '去年这个时候正在做的事，主语是 we，用 were climbing。',
    ),
    fill(
      "They {weren't/wasn't/didn't} wearing helmets when they fell.",
      "后面是 wearing，主语是 they，用 weren't。",
    ),
    choose(
      '警察问：“昨晚九点你在做什么？”你回答：',
      [
        'I was doing a puzzle with my son.',
        'I did a puzzle with my son every day.',
        "I'm doing a puzzle with my son.",
        'I was do a puzzle with my son.',
      ],
      '说过去某一刻正在做的事，用 was 加动词-ing。',
    ),
    choose(
      "— Why didn't you answer the door?\n— ___",
      [
        'I was drying my hair.',
        "I'm drying my hair.",
        'I was dry my hair.',
        'I were drying my hair.',
      ],
      '门铃响时正在吹头发，用过去进行时。',
    ),
    choose(
      '哪一句说明电话打来之前，她已经在哭了？',
      [
        'She was crying when I phoned.',
        'She cried after I phoned.',
        'She cried because I phoned.',
        'I phoned, and then she cried.',
      ],
      'was crying 说明打电话时，哭已经在进行。',
    ),
  ],
};
