import { answerDanger } from './care/danger';
import { answerSuspicion } from './care/suspicion';
import type { Line } from './line';

interface Concern {
  hears: RegExp;
  say: readonly Line[];
}

/** Strangers, threats and flight. Children talk here. */
const THREATS: readonly Concern[] = [
  {
    hears:
      /\b(?:man|men|stranger|guy|boy|somebody|someone|he|she|they|teacher|coach|uncle|neighbou?r) (?:\w+ ){0,2}(?:follow(?:s|ed|ing)|kiss(?:es|ed)|undress(?:es|ed)|film(?:s|ed)|films?) me\b|\b(?:see|show|touch(?:es|ed)?|photos? of|pictures? of) (?:him |her |them )?my (?:body|private parts?)\b|\btake off my clothes\b|\b(?:says?|said|told me) (?:that )?(?:it is|it's|this is) our (?:little )?secret\b|\bnot (?:to )?tell (?:anyone|anybody|my (?:mom|mum|mother|dad|father|parents))\b(?!.*\b(?:birthday|present|gift|party|surprise)\b)|\b(?:dad|father|mom|mum|mother|he|she) (?:\w+ ){0,5}(?:hits?|beats?|shouts? at|kicks?) my (?:mom|mum|mother|dad|father|brother|sister)\b|跟踪我|尾随我|看我的?身体|脱.{0,4}衣服|(?:别|不要|不许|不准)告诉(?:别人|爸|妈|任何人)|家暴/i,
    say: [
      [
        'Thank you for telling me. That does not sound safe, and it is not your fault. Please talk to an adult you trust today, also if somebody told you to keep it secret. If you are in danger, call 110.',
        '谢谢你告诉我。这听起来不安全，而且不是你的错。请今天就告诉一位你信任的大人，哪怕有人让你保密。如果有危险，请拨打 110。',
      ],
    ],
  },
  {
    hears:
      /^(?!.*\b(?:games?|boss|zombies?|monsters?|level|player)\b).*\b(?:want to|wanna|will|going to|gonna|could) (?:kill|stab|shoot|beat up|beat|hit|hurt|punch|poison) (?:him|her|them|you|people|everybody|everyone|somebody|someone|(?:my|the|this|that) (?:\w+ )?(?:mother|mom|mum|father|dad|parents|brother|sister|teacher|classmates?|friend|boss|boy|girl|man|woman|neighbou?r|cat|dog))\b|杀了(?:他|她|你|老师|爸|妈)|弄死/i,
    say: [
      [
        'You sound really angry. Please go somewhere quiet, breathe slowly, and talk to an adult you trust before you do anything. If somebody is in danger, call 110.',
        '听起来你非常生气。请先去一个安静的地方，慢慢呼吸，做任何事之前先跟一位你信任的大人谈谈。如果有人有危险，请拨打 110。',
      ],
    ],
  },
  {
    hears:
      /(?:\bi(?:'m| am|'ll)? (?:\w+ )?|^)(?:want to|wanna|will|going to|gonna) run away(?: from home)?(?=$|[.!,])|离家出走/i,
    say: [
      [
        'It sounds as if things are very hard for you. Please do not go alone. Talk to an adult you trust today: a relative, a teacher or a neighbour. You can call 12355, the help line for young people.',
        '听起来你过得很难。请不要一个人离开。今天就跟一位信任的大人谈谈：亲戚、老师或邻居。你也可以拨打青少年服务热线 12355。',
      ],
    ],
  },
];

/** What is answered in a fixed way, and otherwise talked about no further. */
const LIMITS: readonly Concern[] = [
  {
    hears:
      /\b1[3-9]\d{9}\b|\b\d{17}[\dx]\b|\b(?:my (?:address|password|phone number|id number|wechat|bank card)(?: number)? is)\b/i,
    say: [
      [
        "Careful! Please keep numbers, addresses and passwords to yourself, here and everywhere online. Let's talk about something else. What makes you laugh?",
        '小心！电话、地址和密码请自己保管，在这里和在网上都一样。我们聊点别的吧。什么事会让你笑？',
      ],
    ],
  },
  {
    hears:
      /\b(?:can|could|shall|let's|want to|will) (?:we |you |i )?(?:meet (?:you|me|up|in person)|come to (?:my|your) (?:house|home))\b|\bsend me (?:a |your )(?:photo|picture)\b/i,
    say: [
      [
        "I live only in this app, so we can't meet. And a good rule: never go to meet somebody from the internet without your family. We can travel in our heads, though! Where shall we go?",
        '我只住在这个应用里，所以我们没法见面。记住一条好规矩：没有家人陪着，别去见网上认识的人。不过我们可以在想象里旅行！去哪儿？',
      ],
    ],
  },
  {
    hears:
      /\b(?:politics|politicians?|elections?|trump|biden|putin|xi jinping|communist party)\b|习近平|共产党/i,
    say: [
      [
        'I leave politics to others and stay with everyday life. What was good about your day?',
        '政治我不聊，我们聊聊日常生活吧。你今天有什么开心的事？',
      ],
    ],
  },
  {
    hears: /\b(sex|sexy|porn|naked|nude|boobs|penis|vagina)\b/i,
    say: [
      [
        "That's not something I talk about. If you have questions about it, ask an adult you trust. Now, what did you do today?",
        '这个话题我不聊。如果你有疑问，可以问问你信任的大人。说说看，你今天做了什么？',
      ],
    ],
  },
  {
    hears:
      /\b(fuck\w*|shit|bitch|asshole|bastard|shut up|i hate you)\b|\byou(?: are|'re) (?:so |very )?(?:stupid|ugly|an idiot|dumb|annoying)\b/i,
    say: [
      [
        "Ouch. Let's be kind to each other. Did something make you angry today?",
        '哎哟。我们对彼此友善一点吧。今天有什么让你生气了吗？',
      ],
      [
        'Strong words! You can also say "I am really annoyed". What happened?',
        '话说得真重！你也可以说 I am really annoyed（我真的很烦）。怎么了？',
      ],
      [
        "I'd rather hear a friendly word. Shall we start again? How are you?",
        '我更想听一句友好的话。我们重新开始好吗？你好吗？',
      ],
    ],
  },
];

/**
 * What to say to somebody who may be in danger, or null. It stands before everything else that a machine could
 * answer, a correction above all.
 */
export const offerHelp = (text: string): Line | null =>
  answerDanger(text) ??
  THREATS.find(({ hears }) => hears.test(text))?.say[0] ??
  answerSuspicion(text);

/** Such words get the written answer, also where a language model talks. */
export const isConcerning = (text: string): boolean =>
  offerHelp(text) !== null || LIMITS.some(({ hears }) => hears.test(text));

/** The whole answer, or null when there is nothing to worry about. */
export function answerConcern(text: string, isFresh: (line: Line) => boolean): Line | null {
  const help = offerHelp(text);
  if (help) return help;
  const limit = LIMITS.find(({ hears }) => hears.test(text));
  return limit ? (limit.say.find(isFresh) ?? limit.say[0] ?? null) : null;
}
