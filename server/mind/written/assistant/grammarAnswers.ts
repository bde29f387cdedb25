import type { Line } from '../chat/line';

/** What learners ask about grammar again and again. */
export const GRAMMAR_ANSWERS: readonly { hears: RegExp; say: Line }[] = [
  {
    hears: /现在完成时|present perfect|have done|过去式.*完成时/i,
    say: [
      'The present perfect (have or has + past participle) looks at the time up to now: I have lost my key, and it is still lost. With a finished time use the past: I lost it yesterday.',
      '现在完成时（have/has + 过去分词）说的是“到现在为止”：I have lost my key，钥匙现在还没找到。如果说清了过去的时间，就用过去式：I lost it yesterday。',
    ],
  },
  {
    hears: /冠词|\ba\b.*(?:\ban\b|\bthe\b).*(?:区别|什么时候|怎么用|difference)|定冠词/i,
    say: [
      'Use a or an for the first mention or any one of many, and the when both know which one is meant: I saw a dog. The dog was tiny. Before a vowel sound it is an: an apple, an hour.',
      '第一次提到、随便哪一个，用 a 或 an；双方都知道是哪一个，用 the。I saw a dog. The dog was tiny. 元音发音开头用 an：an apple，an hour。',
    ],
  },
  {
    hears: /since.*for|for.*since/i,
    say: [
      'After since comes a starting point, after for a length of time: since Monday, for three days. Both often go with the present perfect.',
      'since 后面是起点，for 后面是一段时间：since Monday，for three days。两个都常和现在完成时一起用。',
    ],
  },
  {
    hears: /\bin\b.*\bon\b.*\bat\b|时间介词|\bat\b.*\bon\b.*\bin\b/i,
    say: [
      'For time, from large to small: in for months, years and seasons (in May), on for a day (on Friday), at for the clock (at six).',
      '时间从大到小：in 用于月、年、季节（in May），on 用于某一天（on Friday），at 用于钟点（at six）。',
    ],
  },
  {
    hears: /much.*many|many.*much/i,
    say: [
      "Many goes with things you can count: many books. Much goes with things you can't: much water. In doubt, say a lot of: it fits both.",
      'many 后面是能数的：many books；much 后面是不能数的：much water。拿不准时，两个都可以换成 a lot of。',
    ],
  },
  {
    hears: /第三人称|三单|动词加\s*s/i,
    say: [
      'In the present, the verb gets -s after he, she, it, or one person or thing: She likes tea. With does, the -s is there already: Does she like tea?',
      '现在时里，主语是 he、she、it 或一个人、一样东西，动词加 -s：She likes tea。有 does 的时候，-s 已经在 does 上了：Does she like tea?',
    ],
  },
  {
    hears: /一般过去时|过去式|past (?:simple|tense)/i,
    say: [
      "For things in the past, use the past form: I went home yesterday. Questions and negatives take did and the plain verb: I didn't go.",
      '说过去的事，动词用过去式：I went home yesterday。疑问和否定用 did，后面的动词回到原形：I didn’t go。',
    ],
  },
  {
    hears: /进行时|continuous|be doing/i,
    say: [
      "For what is happening now, use be + -ing: I'm eating. Verbs like like, know and want usually don't take it.",
      '正在发生的事用 be + -ing：I’m eating。like、know、want 这类词一般不用进行时。',
    ],
  },
  {
    hears: /被动|passive/i,
    say: [
      'The passive is be + past participle, and it puts the thing first: The window was broken. Say who did it with by: by my brother.',
      '被动语态是 be + 过去分词，重点在事情本身：The window was broken。要说是谁做的，用 by：by my brother。',
    ],
  },
  {
    hears: /虚拟|if i were|subjunctive/i,
    say: [
      'For what is not true now, use the past after if and would in the other half: If I had wings, I would fly. With be, were is common: If I were you …',
      '说和现在事实相反的事，if 后面用过去式，另一半用 would：If I had wings, I would fly。be 常用 were：If I were you …',
    ],
  },
  {
    hears: /定语从句|关系代词|who.*which|which.*that|relative clause/i,
    say: [
      'A relative clause follows a noun and describes it: who for people, which for things, that for both. The girl who lives next door has a parrot.',
      '定语从句跟在名词后面说明它：人用 who，物用 which，that 两者都行。The girl who lives next door has a parrot.',
    ],
  },
  {
    hears: /used to/i,
    say: [
      "Used to do means often in the past, but no longer: I used to be shy. Be used to doing means that you know it well: I'm used to getting up early.",
      'used to do 是“过去常常做，现在不了”：I used to be shy。be used to doing 是“习惯了”：I’m used to getting up early.',
    ],
  },
  {
    hears: /very.*really|really.*very|very like/i,
    say: [
      'Very goes with adjectives and adverbs: very good. With a verb say really, or put very much at the end: I really like it. I like it very much.',
      'very 修饰形容词和副词：very good；修饰动词要用 really，或把 very much 放在最后：I really like it. I like it very much.',
    ],
  },
  {
    hears: /say.*tell|tell.*say|speak.*talk|talk.*speak/i,
    say: [
      'Say is followed by the words, tell by the listener: She said hello. She told me a story. Speak often goes with a language, talk means to chat: speak English, talk to a friend.',
      'say 后面是说的内容，tell 后面是听的人：She said hello. She told me a story. speak 后面常接语言，talk 是聊天：speak English，talk to a friend。',
    ],
  },
];
