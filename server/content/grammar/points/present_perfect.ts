/*
 * Explains the present perfect as a link between a past event and now, and turns that idea into
 * exercises. The rules go from the form, have or has with a past participle, to experience, then
 * to duration with for and since, and finally to the placing of already, yet and just. Their
 * questions and the closing practice come from the shared builders, called while the exported
 * object is being created. The explanations lean on the teaching text above them, so a changed
 * definition or tip may need the same change in the questions that rely on it.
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

export const present_perfect: PointContent = {
  definition: '现在完成时把过去和现在连起来：事情以前发生了，但结果、经历或影响现在还在。',
  structure: `主语 + have / has + 过去分词
否定：haven't / hasn't + 过去分词
疑问：Have / Has + 主语 + 过去分词？`,
  usages: [
    [
      '现在能看到结果',
      '重点是现在怎么样，不是什么时候发生的。',
      'Someone has eaten my cake!',
      '有人把我的蛋糕吃了！',
    ],
    [
      '说经历',
      '做过没做过，常用 ever、never、once。',
      "I've never ridden a horse.",
      '我从来没骑过马。',
    ],
    [
      '从过去一直到现在',
      'for 加一段时间，since 加开始的时间。',
      "We've lived here since 2015.",
      '我们从 2015 年起就住在这里。',
    ],
    [
      '已经、还没有、刚刚',
      '常用 already、yet、just。',
      'The train has just left.',
      '火车刚刚开走。',
    ],
  ],
  examples: [
    ['*Have* you ever *seen* a rainbow at night?', '你见过夜里的彩虹吗？'],
    ["She *has lost* her voice, so she's writing notes.", '她嗓子哑了，所以在写纸条。'],
    ["I *haven't finished* my soup yet.", '我汤还没喝完。'],
  ],
  tips: [
    'have 管“现在”，过去分词管“做完了”，两个都不能少。',
    'for 后面能数：for two years；since 后面是起点：since Monday。',
    'been 是去过又回来了，gone 是去了还没回来。',
  ],
  rules: [
    {
      rule: '现在完成时是 have / has 加过去分词；he、she、it 用 has。',
      wrong: 'She have finish her book.',
      correct: 'She has finished her book.',
      examples: ["I've lost it.", "He's won!"],
      questions: [
        judge(
          'The cat {have knocked>has knocked/has knock/have knock} over the milk again!',
          'the cat 是单数，用 has，后面用过去分词。',
        ),
        table(
          '填上过去分词。',
          [
            '原形 | have + ...',
            'see | {seen/saw/seed}',
            'write | {written/wrote/writed}',
            'eat | {eaten/ate/eated}',
            'do | {done/did/doed}',
          ],
          'have 后面用过去分词，这几个词的过去分词和过去式不一样。',
        ),
        correct(
          'Look! Someone has {took>taken/take/taking} all the balloons.',
          'has 后面用过去分词，take 的过去分词是 taken。',
        ),
        order(
          'have the children {done/did/doing} their homework',
          '孩子们做完作业了吗？',
          'have + 谁 + 过去分词 + 什么',
          'have 后面用过去分词，do 的过去分词是 done。',
        ),
      ],
    },
    {
      rule: '说经历用 ever、never；“去过”用 been，“去了没回来”用 gone。',
      wrong: 'I have ever been to Beijing.',
      correct: 'I have been to Beijing.',
      examples: ['Have you ever tried it?', "I've never skied."],
      questions: [
        compare(
          "Grandpa isn't here. He's {gone/went} to the market.",
          '去了还没回来，用 gone。',
          "I've {been} to the bakery. Would you like a warm bun?",
          '去过面包店，已经回来了，用 been。',
        ),
        choose(
          '你想问朋友这辈子吃没吃过章鱼。',
          [
            'Have you ever eaten octopus?',
            'Have you ever ate octopus?',
            'Are you ever eaten octopus?',
            'Do you have ever eaten octopus?',
          ],
          '问经历用 have 加过去分词，ever 放在中间。',
        ),
        fill(
          'My grandmother has {never/ever/yet} used a computer. She writes letters.',
          '“从来没有”用 never；肯定句里不用 ever。',
        ),
        build(
          "this is the best soup I've ever {tasted/taste/tasting}",
          '这是我喝过的最好喝的汤。',
          '这 + 是 + 最好的 + 什么 + 我 + 曾经 + 过去分词',
          "I've 就是 I have，后面用过去分词 tasted。",
        ),
      ],
    },
    {
      rule: 'for 加一段时间，since 加开始的时间；动词要能持续，不能用 buy、die、leave。',
      wrong: 'I have bought this bike for two years.',
      correct: 'I have had this bike for two years.',
      examples: ['for ten minutes', 'since breakfast'],
      questions: [
        judge(
          "We've known each other {since/for/from} kindergarten.",
          'kindergarten 是开始的时间，用 since。',
        ),
        correct(
          'My uncle has lived on a boat {since>for/from/during} eleven years.',
          'eleven years 是一段时间，用 for。',
        ),
        compare(
          'It has rained {for/from} three days without a break.',
          'three days 是一段时间，用 for。',
          'The roof has leaked {since} last Tuesday.',
          'last Tuesday 是开始的时间，用 since。',
        ),
        table(
          'for 还是 since？',
          [
            '时间 | 用哪个',
            '... an hour | {for/since}',
            '... 1998 | {since/for}',
            '... I was born | {since/for}',
            '... a long time | {for/since}',
          ],
          '一段时间用 for，开始的时间或从句用 since。',
        ),
        build(
          'they have {been/become/got} married for fifty years',
          '他们结婚五十年了。',
          '谁 + have + 过去分词 + 怎样 + for + 多久',
          '持续五十年，要用表示状态的 been married。',
          'for fifty years they have been married',
        ),
      ],
    },
    {
      rule: 'already 是“已经”，yet 用在否定句和问句的末尾，just 是“刚刚”。',
      wrong: "I haven't eaten already.",
      correct: "I haven't eaten yet.",
      examples: ["I've just woken up.", 'Is it ready yet?'],
      questions: [
        choose(
          '妈妈催你刷牙，可你刚刚刷过。你说：',
          [
            "I've just brushed them!",
            "I've just brush them!",
            'I just have brushing them!',
            "I'm just brushed them!",
          ],
          '“刚刚”用 just，放在 have 和过去分词中间。',
        ),
        fill("The eggs haven't hatched {yet/already/just}.", '否定句末尾的“还没有”用 yet。'),
        order(
          "the parcel hasn't {arrived/arrive/arriving} yet",
          '包裹还没到。',
          "什么 + hasn't + 过去分词 + yet",
          "hasn't 后面用过去分词，yet 放在句尾。",
          "the parcel hasn't yet arrived",
        ),
      ],
    },
  ],
  practice: [
    fill(
      'My phone has {fallen/fell/fall} into the fish tank!',
      'has 后面用过去分词，fall 的过去分词是 fallen。',
    ),
    fill(
      'How long {have/are/do} you had that cough?',
      '问从过去到现在多久了，用 have 加过去分词 had。',
    ),
    fill("I've {forgotten/forgot/forget} my password again.", "I've 后面用过去分词 forgotten。"),
    fill('Nobody has {spoken/spoke/speak} to the new boy yet.', 'has 后面用过去分词 spoken。'),
    fill(
      'Scientists have {found/find/finding} a new kind of frog.',
      'have 后面用过去分词，find 的过去分词是 found。',
    ),
    choose(
      '— Have you fed the fish?\n— ___ Look how happy they are!',
      ['Yes, I have.', 'Yes, I did have.', 'Yes, I fed have.', 'Yes, I am.'],
      '用 Have 提问，也用 have 回答。',
    ),
    choose(
      '哪一句说明钥匙现在还没找到？',
      [
        "I've lost my key.",
        'I lost my key, but I found it.',
        'I never lose my key.',
        'I lost my key last year.',
      ],
      '现在完成时说明结果现在还在：钥匙还没找到。',
    ),
    choose(
      '爸爸去上海了，还没回来。你说：',
      [
        "He's gone to Shanghai.",
        "He's been to Shanghai.",
        "He's go to Shanghai.",
        "He's went to Shanghai.",
      ],
      '去了还没回来，用 gone。',
    ),
  ],
};
