/*
 * Follows a quarrel by text message, from Mia's silence to an appointment at the coffee shop. It
 * is the one episode here with two free answers: the first asks what is wrong, the second asks for
 * a meeting. What lies between them gives the second its sense, because the learner has nothing to
 * explain until Noah says that Mia heard the words about the cake and took them for her comic. The
 * listening prompt therefore says "it" and leaves the comic unnamed, as Noah names it two lines
 * later. The closing message fixes four o'clock and five minutes, and EP08 opens with exactly
 * these.
 */
import { choose, listen, readAloud, talk, type EpisodeContent } from '../types';

/**
 * In the first talk a bare why counts at the end of an answer, as in "you left early. why?", but
 * not in "i know why you left". Unless drops "what is wrong with noah", yet lets "with you" pass,
 * and it drops "i do not care what happened" although "what happened" is a wording. The second
 * talk needs two ideas: "can we meet today" has the meeting but no explanation, while "let us
 * talk" stands in both patterns and satisfies them at once. "Can you explain" is refused there,
 * since it is the learner who has to explain. The third option of the choice plays on fine as
 * money to pay, which the Chinese reason spells out.
 */
export const EP07: EpisodeContent = {
  title: ["I'm Fine.", '我没事。'],
  script: [
    [
      'narrator',
      'It is Monday. Mia sits at table nine and says nothing at all.',
      '星期一。Mia 坐在九号桌，一句话也不说。',
    ],
    ['Noah', "That's my job.", '那是我的活儿。'],
    [
      'narrator',
      'After lunch she is gone. You take out your phone.',
      '午饭后她就不见了。你拿出手机。',
    ],
    talk(['Text Mia and ask her what is wrong.', '给 Mia 发短信，问她怎么了。'], {
      expected: "Hey Mia, you were so quiet today. What's wrong?",
      hint: "Hey Mia, what's ...?",
      ideas: [
        [
          '问她怎么了',
          /what is (wrong|up|the matter|going on|happening|the problem)|what (has )?happened|what happens|are you (\w+ )?(unhappy|ok|okay|all right|alright|fine|sad|angry|mad|upset|sick|ill|well|good)|is (everything|something|anything|it) (\w+ )?(ok|okay|all right|alright|fine|wrong|the matter|good)|everything (ok|okay|all right|alright)|did (i|something|anything|somebody|someone) \w+|why (are|were|did|do) (not )?you|how are you|how do you feel|how are you feeling|do you (want|need) (to talk|help)|(can|could) you tell me|tell me what|anything wrong|(bothering|worrying|troubling) you|talk about it|something (bad )?happen(ed)?|you (do not )?(look|seem|sound|are) (\w+ )?(sad|angry|quiet|unhappy|different|strange|upset|tired|happy|worried)|worried about you|(want|like) to (tell|talk)|can i (help|do)|what (can|did|do|should) (i|we) (do|say)|did we \w+|(a|any) problem|are you feeling|you can (always )?(tell|talk to) (me|us)|you (said nothing|did not \w+)|why(?=\W*$)/,
        ],
      ],
      unless: /(wrong|up|happened) (with|to|in) (?!you)|(know|care) what/,
    }),
    ['mia', "I'm fine.", '我没事。'],
    choose(
      [
        'Mia only writes "I\'m fine." What does she probably mean?',
        "Mia 只回了一句 “I'm fine.” 她大概是什么意思？",
      ],
      [
        "She is sad, but she doesn't want to say it.",
        'She feels great and wants to have fun.',
        'She has to pay money to the library.',
      ],
      [
        'A very short "I\'m fine." from a friend who always talks often means the opposite.',
        "平时话很多的朋友突然只回一句 “I'm fine.”，往往说明她并不好。（fine 作名词时是“罚款”。）",
      ],
    ),
    ['Zoe', 'Two words from Mia? Oh no. This is serious.', 'Mia 只回了两个词？糟了，这下严重了。'],
    ['Zoe', "Give her some time, but don't give up.", '给她一点时间，但别放弃。'],
    [
      'narrator',
      'You wait. You count to one hundred. Then you write again.',
      '你等着。你数到一百，然后又写了一条。',
    ],
    readAloud("I'm here if you want to talk."),
    [
      'narrator',
      'Three little dots come. They go. They come back.',
      '屏幕上出现三个小点，消失了，又出现了。',
    ],
    [
      'mia',
      'You said it was terrible. You said nobody should ever see it.',
      '你说它太糟糕了。你说谁都不该看到它。',
    ],
    ['mia', 'I worked on it for a whole year.', '我花了整整一年才画出来的。'],
    listen(['How long did Mia work on it?', 'Mia 花了多长时间？'], ['A year', 'A month', 'A week']),
    ['narrator', 'A year? You made that cake in one hour!', '一年？那个蛋糕你一个小时就做好了！'],
    [
      'Noah',
      'Not the cake. The comic. She was in the hall.',
      '不是蛋糕，是漫画。她当时就在走廊里。',
    ],
    [
      'narrator',
      'Now you understand. You have to see her, and fast.',
      '你这才明白。你得见到她，越快越好。',
    ],
    talk(['Ask Mia to meet you, so that you can explain.', '约 Mia 见面，说你想解释一下。'], {
      expected: 'Can we meet today? I want to explain.',
      hint: 'Can we ...? I want to ...',
      ideas: [
        [
          '约她见面',
          /meet(ing)?|face to face|let us (\w+ )?talk|sit down|wait(ing)? for you|(after|before) (school|class|lunch|dinner)|at the (cafe|coffee shop|park|gate|library|cafeteria)|(\w+ minutes|a chance) (to|i)|see (you|me|each other)|come (to|over|here|with|out|back)|get together|(can|could|may|shall) (we|i) (\w+ )?(talk|speak|come|visit|go)|talk (to you )?(in person|face to face|together)|where are you|(are you|do you have) (free|time)|have (a )?(coffee|tea|drink)|coffee/,
        ],
        [
          '你想解释',
          /explain(ing)?|explanation|misunderstand(ing)?|misunderstood|mistake|tell you (\w+ )?(truth|everything|what|why|something|about)|talk(ing)? (about|to you|with you|it over)|let us talk|(we|i) (\w+ )?(need|want|have|can|should) (to )?talk|clear (it|this|things|that) up|not what (you think|i meant)|(i|it) (was|is) (not )?(talking )?about|the truth|(whole|real) story|not (say|mean|talk|talking|speak)|wrong idea|not true|let me tell|(i|we) (\w+ )?(tell|show) you|really happened/,
        ],
      ],
      unless: /(can|could) you explain|explain (your|the homework)|tell (noah|zoe)/,
    }),
    [
      'narrator',
      'No answer. One minute. Ten minutes. Then your phone lights up.',
      '没有回复。一分钟，十分钟。然后你的手机亮了。',
    ],
    ['mia', "The coffee shop. Four o'clock. You have five minutes.", '咖啡店，四点。给你五分钟。'],
  ],
  points: [
    ['expression', "I'm here if you want to talk.", '想聊的时候，我都在。'],
    ['expression', "don't give up", '别放弃'],
    ['vocabulary', 'serious', '严重的；严肃的'],
    ['expression', 'a whole year', '整整一年'],
  ],
  hook: 'You have five minutes to save a friendship. What will you say first?',
};
