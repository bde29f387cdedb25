/*
 * Supplies patterns for messages that carry little content, and ready lines to answer them and
 * similar cases. Apart from a few looser alternatives, such as the one for "my english is bad",
 * the patterns in SMALL_TALK are anchored at both ends and allow no closing punctuation: "hello"
 * matches, "hello!" does not until the mark is taken off. Some messages fit two entries, as "good"
 * fits the second and the last, so the order decides for a reader that takes the first match.
 * Several lines, like "No hurry. Here is an easier one.", make sense only when a question follows.
 */
import type { Line } from './line';

/** Short words that are neither news nor a question. */
export const SMALL_TALK: readonly { hears: RegExp; say: readonly Line[] }[] = [
  {
    hears:
      /^(?:hi+|hello|hey|hiya|good (?:morning|afternoon|evening|day)|yo|howdy)(?: there| again)?(?: \w+)?$/i,
    say: [
      ['Hello!', '你好！'],
      ['Hi there!', '嗨！'],
      ['Hello, hello!', '你好，你好！'],
      ['Hi! Good that you came.', '嗨！你来了真好。'],
      ['Hello to you, too!', '你也好呀！'],
    ],
  },
  {
    hears:
      /^(?:i'm|i am|im)? ?(?:fine|good|great|ok|okay|well|not bad|very well|so so|pretty good)(?: today)?(?:,? ?(?:thanks|thank you))?$/i,
    say: [
      ["I'm glad to hear it.", '听到这个我很高兴。'],
      ['Good! Then we can begin.', '好！那我们开始吧。'],
      ['That is all I wanted to hear.', '我就想听这句。'],
    ],
  },
  {
    hears:
      /^i (?:really )?(?:love|like|miss|want to (?:kiss|hug|marry)) you(?: (?:so|very) much)?$|^you(?:'re| are) (?:my (?:best |good )?friend|(?:so |very |really )?(?:nice|kind|cool|great|smart|cute|the best))$/i,
    say: [
      [
        'I like talking with you, too. That makes us good friends.',
        '我也喜欢和你聊天。我们是好朋友。',
      ],
      ['You are great company!', '有你陪着真开心！'],
    ],
  },
  {
    hears:
      /^you(?:'re| are) (?:just |only )?(?:an? )?(?:ai|robot|bot|machine|computer|program|not real)$/i,
    say: [
      [
        "You found me out! I'm a character in this app. The English is real, though.",
        '被你发现了！我是这个应用里的角色。不过英语是真的。',
      ],
    ],
  },
  {
    hears:
      /^(?:you too|same to you|have a (?:nice|good|great) (?:day|evening|weekend|time)|take care|good luck)$/i,
    say: [
      ['Thank you! That is kind of you.', '谢谢！你真好。'],
      ['And to you, all the best!', '也祝你一切顺利！'],
    ],
  },
  {
    hears:
      /^(?:happy new year|happy (?:spring|chinese|mid-autumn|dragon)[a-z -]*|merry christmas|happy holidays?|happy weekend)$/i,
    say: [
      [
        'The same to you and your family! May there be good food.',
        '也祝你和家人节日快乐！愿有好吃的。',
      ],
      ['Thank you! I can hear the fireworks already.', '谢谢！我已经听见烟花声了。'],
    ],
  },
  {
    hears: /^(?:long time no see|it's been a long time|i'm back|i am back|i came back)$/i,
    say: [['Far too long! I have kept your seat warm.', '太久没见了！你的座位我一直给你留着。']],
  },
  {
    hears:
      /^(?:guess what|you know what|i have (?:a question|some news|something to tell you)|can i ask you (?:a question|something)|listen)$/i,
    say: [
      ["What is it? Don't keep me waiting!", '什么事？别让我着急！'],
      ["I'm all ears. Go on, what is it?", '我洗耳恭听。说吧，什么事？'],
    ],
  },
  {
    hears:
      /^(?:ask me (?:a|another|some) questions?|what (?:should|shall|can) we talk about|you choose|let's (?:chat|talk)|talk to me|say something)$/i,
    say: [
      ['With pleasure! I have a whole bag of questions.', '乐意之至！我有一大袋问题。'],
      ['All right, I will begin.', '好，我先来。'],
    ],
  },
  {
    hears:
      /\bmy english (?:is|was) (?:not (?:very |so )?good|(?:very |so |too )?(?:bad|poor|terrible))\b/i,
    say: [
      ['I understand you well, and that is what counts.', '我完全听得懂你说的，这才最重要。'],
      ['It is better than my Chinese! Just go on talking.', '比我的中文好多了！继续说就对了。'],
    ],
  },
  {
    hears:
      /\b(?:don't want to|rather not|can we not) talk about (?:it|that|this)\b|^(?:next|another) (?:question|topic)(?: please)?$|\bchange the (?:topic|subject)\b/i,
    say: [['Of course. We can talk about anything you like.', '当然，聊什么都行。']],
  },
  {
    hears:
      /^(?:just )?(?:so so|nothing special|nothing much|nothing|the same as (?:always|usual))$/i,
    say: [
      ['Quiet days have their charm.', '平平淡淡也挺好。'],
      ['Then we will make it special now.', '那我们现在就让它特别一点。'],
    ],
  },
  {
    hears: /^nice to meet you(?: too)?$|^glad to (?:meet|see) you$/i,
    say: [['Nice to meet you, too!', '我也很高兴认识你！']],
  },
  {
    hears:
      /^(?:ha)+h?$|^l+o+l+$|^hehe+$|\bthat(?:'s| is| was) (?:so |very )?funny\b|^you are (?:so |very )?funny$/i,
    say: [
      ['I made you laugh! My day is saved.', '我把你逗笑了！今天值了。'],
      ['Ha! Laughing counts as speaking practice.', '哈！笑也算口语练习。'],
    ],
  },
  {
    hears:
      /^(?:me too|same here|so do i|i agree|i think so(?: too)?|you(?:'re| are) right|that's right|exactly)$/i,
    say: [
      ['Then there are two of us!', '那我们想到一块儿去了！'],
      ['I knew we would get on well.', '我就知道我们合得来。'],
      ['Great minds think alike.', '英雄所见略同。'],
    ],
  },
  {
    hears:
      /^(?:i don't know|i don't remember|i have no idea|no idea|not sure|i'm not sure|i am not sure|maybe|it depends|idk|hard to say|i can't remember)$/i,
    say: [
      ["That's all right. Not every question needs an answer.", '没关系，不是每个问题都要有答案。'],
      ['No hurry. Here is an easier one.', '不急。来个简单点的。'],
      ['Fair. I asked you out of the blue.', '也对，我问得太突然了。'],
    ],
  },
  {
    hears:
      /^(?:i don't understand|i can't understand(?: you)?|what(?: does that mean)?|pardon|what did you say|again please|can you repeat(?: that)?|i don't get it)$/i,
    say: [
      [
        'No problem! The button under my message shows it in Chinese. Then answer with one word, that is enough.',
        '没问题！我消息下面的按钮可以看中文。然后用一个词回答就够了。',
      ],
      [
        'I talk too much sometimes! Let me ask something shorter.',
        '我有时话太多了！我问个短一点的。',
      ],
    ],
  },
  {
    hears: /^(?:(?:i'm |i am )?(?:so |very )?sorry|sorry about that|my bad)$/i,
    say: [['Nothing to be sorry about!', '没什么好道歉的！']],
  },
  {
    hears:
      /^(?:wow|cool|great|nice|good|awesome|amazing|interesting|perfect|wonderful|i see|ok|okay|oh|really|sounds (?:good|great|fun|nice)|good idea|i like (?:it|that)|all right|that's (?:great|cool|nice|good|interesting|amazing))$/i,
    say: [
      ["I'm glad you think so.", '很高兴你这么想。'],
      ['Right? But enough about me.', '对吧？不过别光说我了。'],
      ['You are a good listener.', '你很会倾听。'],
      ['Now it is your turn to talk!', '现在轮到你说啦！'],
    ],
  },
];

/** When the learner writes Chinese. */
export const SAY_IT_IN_ENGLISH: readonly Line[] = [
  ["Now the same in English! Small mistakes don't matter.", '现在用英语说一遍吧！有点小错没关系。'],
  ['Can you try that in English? One or two words are enough.', '试着用英语说说？一两个词就够。'],
  ['My English ears are listening! How would you begin?', '我的英语耳朵竖着呢！你会怎么开头？'],
];

/** Who is sad in Chinese needs no English lesson. */
export const TROUBLE_IN_CHINESE = /难过|伤心|想哭|哭了|孤单|孤独|没有朋友|不开心|去世|害怕/;
/**
 * A message like 我很伤心 is Chinese and also fits the pattern above, so that pattern has to be tried
 * before the lines that ask for English. Otherwise a sad learner would hear that small mistakes
 * don't matter. The pattern is not anchored: one of its words anywhere in the message is enough.
 * Neither line here asks for English, and both end in a question that stays with the trouble. They
 * refer to no detail of the message, so either one fits whichever word was matched, from
 * loneliness to a death.
 */
export const LISTEN_TO_TROUBLE: readonly Line[] = [
  [
    "I'm sorry. You can tell me in any language. What happened?",
    '听到这个我也不好受。用哪种语言说都可以。发生什么了？',
  ],
  [
    'Thank you for telling me. Is there somebody you can talk to today, too?',
    '谢谢你告诉我。今天身边也有人可以聊聊吗？',
  ],
];

/**
 * A message of emoji alone has no letters, and each pattern in SMALL_TALK needs some, so these
 * lines need a check of their own. Both ask the learner to turn the picture into words. The two
 * lists below differ in how they end: GO_ON holds statements, because the next question comes
 * after them, while each line of COMFORT is itself a question, because it stands where that
 * question would have been. Keep to this when adding lines, or the learner gets two questions at
 * once in the first case and none in the second.
 */
export const ONLY_PICTURES: readonly Line[] = [
  ['A picture says a lot! Can you put it into words?', '一个表情胜过千言万语！能用话说出来吗？'],
  ['I like that face. What does it say?', '我喜欢这个表情。它在说什么？'],
];

/** Between a bare "yes" and the next question. */
export const GO_ON: readonly Line[] = [
  ['Good to know!', '知道了，真好！'],
  ['Okay!', '好！'],
  ['All right.', '好的。'],
  ['Thanks for telling me.', '谢谢你告诉我。'],
  ['Got it.', '明白了。'],
  ["I'll remember that.", '我会记住的。'],
  ['Thank you.', '谢谢你。'],
  ["That's good to hear from you.", '很高兴听你这么说。'],
];

/** After bad news, in place of the next cheerful question. */
export const COMFORT: readonly Line[] = [
  ['Do you want to talk about it?', '想聊聊吗？'],
  ['What would cheer you up a little?', '做点什么能让你开心一点？'],
  ['Is there something nice waiting for you today?', '今天还有什么好事在等你吗？'],
];
