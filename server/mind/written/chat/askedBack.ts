import type { Line } from './line';
import type { Persona } from './personas';
import type { Subject } from './questions';

/** Questions about the partner, and where the persona has the answer. */
export const ABOUT: readonly (readonly [RegExp, readonly (keyof Persona['about'])[]])[] = [
  [
    /\bhow (?:are|r) (?:you|u)\b|\bhow(?:'s| is) it going\b|\bhow do you feel\b|\bare you (?:ok|okay|fine|well)\b/i,
    ['howAreYou'],
  ],
  [/\bhow old (?:are|r) (?:you|u)\b|\byour age\b/i, ['age']],
  [/\bwhere (?:are you|do you come) from\b|\bwhere do you live\b|\bwhere are you\b/i, ['from']],
  [
    /\bwhat (?:do you do|is your job|'s your job|are you)\b(?! (?:like|want|think|doing|on|at|in|for|when|after))|\bare you (?:a )?(?:student|teacher)\b|\bdo you (?:work|go to school)\b/i,
    ['job'],
  ],
  [/\bwhat (?:are you|r u) doing\b|\bwhat(?:'s| is) up\b|\bwhere are you now\b/i, ['now']],
  [/\bfavou?rite colou?r\b|\bwhat colou?r do you\b/i, ['colour']],
  [/\bdo you have (?:a|any) (?:pets?|dogs?|cats?)\b|\byour (?:pet|dog|cat)\b/i, ['pet']],
  [
    /\b(?:do you have|your) (?:any |a )?(?:family|brothers?|sisters?|parents|mother|father|mom|mum|dad|children|kids|husband|wife)\b|\bare you married\b/i,
    ['family'],
  ],
  [/\b(?:do you have|who is|who's|your) (?:any |many |a |your )?(?:best )?friends?\b/i, ['friend']],
  [
    /\b(?:tell|know|say|have|another|one more|hear)\b.*\bjokes?\b|\bmake me laugh\b|\bsomething funny\b/i,
    ['joke', 'joke2'],
  ],
  [/\b(?:tell|know|hear|read|another|one more)\b.*\bstor(?:y|ies)\b/i, ['story']],
  [/^why(?: not)?\??$|^(?:but )?why (?:do|did) you\b/i, ['why']],
];

/** "What is your favourite …?", "Do you like …?" */
export const SUBJECT_WORDS: readonly (readonly [RegExp, Subject])[] = [
  [/\b(?:food|eat|dish|meal|cook)\b/i, 'food'],
  [/\b(?:drink|tea|coffee)\b/i, 'drinks'],
  [/\banimals?\b/i, 'animals'],
  [/\b(?:subject|school|study)\b/i, 'school'],
  [/\b(?:season|weather|hot|cold there|rain)\b/i, 'weather'],
  [/\b(?:sports?|exercise|team|player|run|swim)\b/i, 'sport'],
  [/\b(?:music|songs?|singer|sing|band|instrument|dance)\b/i, 'music'],
  [/\b(?:films?|movies?|tv|actor|actress|cartoon)\b/i, 'films'],
  [/\b(?:books?|read|writer)\b/i, 'books'],
  [/\bgames?\b/i, 'games'],
  [/\b(?:city|country|place|travel|trip|been to|china|holiday|vacation)\b/i, 'travel'],
  [/\b(?:hobby|hobbies|free time|draw|paint|photos?)\b/i, 'art'],
  [/\b(?:clothes|wear|shopping)\b/i, 'clothes'],
  [/\b(?:festival|birthday|christmas|weekend)\b/i, 'festivals'],
  [/\b(?:dream|future|want to be|superpower)\b/i, 'future'],
  [/\b(?:sleep|get up|bed|wake)\b/i, 'sleep'],
  [/\b(?:work|boss|colleagues?|office)\b/i, 'work'],
  [/\b(?:house|home|room|flat|apartment|window)\b/i, 'home'],
  [/\b(?:chinese|english|languages?)\b(?! (?:people|food|tea|music|films?))/i, 'english'],
  [/\b(?:phone|computer|internet|robot)\b/i, 'tech'],
  [/\b(?:your day|do today|yesterday|last night)\b/i, 'day'],
];

/** Questions that everybody answers alike. */
export const FACTS: readonly { hears: RegExp; say: readonly Line[] }[] = [
  {
    hears:
      /\bare you (?:a )?(?:real|human|robot|bot|ai|computer|machine|person|chatgpt)\b|\bare you an? (?:ai|real)\b/i,
    say: [
      [
        "I'm a character in this app, not a real person. But I always have time for you!",
        '我是这个应用里的角色，不是真人。不过我随时都有空陪你！',
      ],
      [
        "No flesh and blood here, only words. Luckily, words are what we're practising!",
        '我没有血肉，只有文字。正好，我们练的就是文字！',
      ],
    ],
  },
  {
    hears: /\b(?:can|do) you (?:speak|know|understand|say) (?:any )?chinese\b/i,
    say: [
      [
        'I leave Chinese to you. You are much better at it! But every message of mine has a translation.',
        '中文就交给你了，你比我强多了！不过我的每条消息都有翻译。',
      ],
    ],
  },
  {
    hears:
      /\bdo you (?:love|like) me\b|\bmarry me\b|\b(?:be|are you) my (?:girlfriend|boyfriend)\b|\bi love you\b/i,
    say: [
      ['I like talking with you. That makes us good friends.', '我喜欢和你聊天。我们是好朋友。'],
      [
        'You are great company, and friends are the best thing to be.',
        '和你聊天很开心，做朋友就是最好的。',
      ],
    ],
  },
  {
    hears: /\b(?:can|could|shall|will) (?:we|i|you) be (?:your |my )?(?:good |best )?friends?\b/i,
    say: [['Of course! I thought we already were.', '当然！我还以为我们已经是了呢。']],
  },
  {
    hears: /\bdo you (?:smoke|drink (?:beer|wine|alcohol))\b/i,
    say: [['No, I like fresh air and a clear head.', '不，我喜欢新鲜空气和清醒的头脑。']],
  },
  {
    hears: /\bdo you have a (?:girlfriend|boyfriend)\b/i,
    say: [
      [
        'No, and I am quite happy with good friends and good talks.',
        '没有，有好朋友、能好好聊天，我就很开心了。',
      ],
    ],
  },
  {
    hears: /\bdo you like (?:china|chinese people)\b/i,
    say: [
      [
        'Of course! I have met so many friendly people from China here. You are one of them.',
        '当然！我在这里认识了好多友善的中国人。你就是其中一个。',
      ],
    ],
  },
  {
    hears: /\bwhy did the chicken cross\b/i,
    say: [
      [
        'To get to the other side! That joke is older than I am, and I still like it.',
        '为了到马路对面去！这个笑话比我还老，我还是喜欢。',
      ],
    ],
  },
  {
    hears: /\bwhat time is it\b|\bwhat day is (?:it|today)\b|\bwhat(?:'s| is) the (?:time|date)\b/i,
    say: [
      [
        'I have no clock in here. What does yours say? Tell me in English!',
        '我这儿没有钟。你的钟几点了？用英语告诉我！',
      ],
    ],
  },
  {
    hears:
      /\b(?:help|teach|learn|improve|practi[sc]e)\b.*\benglish\b.*\?|\bhow (?:can|do|should) i (?:learn|improve|practi[sc]e|remember)\b/i,
    say: [
      [
        'Talk a little every day, and read your own sentences aloud. When something is wrong, you will find a tip under your message.',
        '每天聊一点，把自己写的句子大声读出来。哪里说错了，你的消息下面会有提示。',
      ],
      [
        'Learn whole sentences, not single words. Then use each one three times on the same day.',
        '学整句，别只背单词。然后当天把每句用上三次。',
      ],
    ],
  },
  {
    hears: /\b(?:is|was) my english (?:good|bad|ok|okay|poor)\b|\bhow is my english\b/i,
    say: [
      [
        'I understand you, and that is what English is for. Look at the tips under your messages to polish it.',
        '我能听懂你，英语就是为了这个。看看消息下面的提示，可以越说越好。',
      ],
    ],
  },
  {
    hears: /\bwhy are you (?:so |always )?\w+/i,
    say: [
      [
        "Am I? I hadn't noticed! What makes you think so?",
        '是吗？我自己都没发现！你怎么看出来的？',
      ],
    ],
  },
  {
    hears: /\bwhat (?:should|can|shall) i do\b|\b(?:any|some) (?:advice|ideas?|tips)\b/i,
    say: [
      [
        'Start with the smallest step, and ask somebody who knows about it. What have you tried so far?',
        '从最小的一步开始，再问问懂的人。你已经试过什么？',
      ],
      [
        'I would sleep on it and talk to a friend tomorrow. Who could help you with that?',
        '我会先睡一觉，明天跟朋友聊聊。谁能帮你？',
      ],
    ],
  },
  {
    hears: /\b(?:do you think i (?:should|can)|should i)\b/i,
    say: [
      [
        'If you still want to next week, then yes. What speaks against it?',
        '如果下周你还想，那就可以。有什么顾虑吗？',
      ],
      [
        'Make two lists: what is good about it, and what is not. Which one is longer?',
        '列两张单子：好处和坏处。哪张更长？',
      ],
    ],
  },
  {
    hears: /^(?:so |and |but )?do you (?:really )?(?:think|believe)\b/i,
    say: [
      ['I could argue for both sides! What do you think?', '正反两边我都能说上几句！你怎么看？'],
      ["I'm still making up my mind. What would you say?", '我还没想好。你会怎么说？'],
    ],
  },
  {
    hears: /\b(?:correct|check) (?:me|my)\b/i,
    say: [
      [
        'I do! When there is something to mend, a little lamp appears on your message. Tap it.',
        '我一直在改！有需要改的地方，你的消息上会出现一个小灯泡，点它看看。',
      ],
    ],
  },
  {
    hears: /\bhelp me with (?:my|the|this|some) (?:\w+ )?(?:homework|exercise|question)\b/i,
    say: [
      ['Gladly, but you hold the pen! What is the question?', '乐意，不过笔得你来拿！题目是什么？'],
    ],
  },
  {
    hears:
      /\b(?:will|are|do) you (?:going to )?do(?:ing)? (?:this|next|at the|on the) weekend\b|\byour plans?\b/i,
    say: [
      ['Something slow, with good food and no alarm clock.', '过得慢一点，吃好的，不定闹钟。'],
      ['I have no plan yet, and that is my plan.', '还没有计划，这就是我的计划。'],
    ],
  },
  {
    hears: /\b(?:do you know|have you (?:ever )?(?:heard of|seen|read|watched|played))\b/i,
    say: [
      [
        'Tell me about it as if I knew nothing. What do you like about it?',
        '就当我什么都不知道，给我讲讲。你喜欢它哪一点？',
      ],
      ['Only by name. Who or what is the best part of it?', '只听过名字。里面最棒的是谁、是什么？'],
      ["Let's say no, so that you can tell me all about it!", '就当没有吧，这样你可以全讲给我听！'],
    ],
  },
  {
    hears: /\bdo my homework\b|\b(?:do|write|finish) (?:it|this|my \w+) for me\b/i,
    say: [
      [
        "Nice try! I won't do it for you, but tell me the question and we can talk about it.",
        '想得美！我不会替你做，不过把题目告诉我，我们可以聊聊。',
      ],
    ],
  },
];

/** When a question is beyond the partner. */
export const NO_ANSWER: readonly Line[] = [
  [
    "Good question! I honestly don't know. What do you think?",
    '好问题！说实话我不知道。你觉得呢？',
  ],
  [
    "I can't answer that one. Your guess is better than mine!",
    '这个我答不上来。你猜的肯定比我准！',
  ],
  ["Hm, I'd have to look that up. What would you say?", '嗯，这个我得查查。你会怎么说？'],
  ["You've got me there! Do you know the answer?", '你把我问住了！你知道答案吗？'],
  [
    'That is too difficult for me. Shall we ask somebody clever?',
    '这对我来说太难了。我们去问问聪明人？',
  ],
];

/** About something the partner has already told a story of. */
export const OPINIONS: readonly Line[] = [
  ["{Thing}? I'm a big fan. How about you?", '{thing}？我很喜欢。你呢？'],
  ['{Thing}? Some days more than others. And you?', '{thing}？有时喜欢多一点，有时少一点。你呢？'],
  ['{Thing}? I could talk about that for hours. You first!', '{thing}？我能聊上几个小时。你先说！'],
  ['{Thing}? Yes, more and more. What do you think?', '{thing}？越来越喜欢。你怎么看？'],
];

/**
 * Replies to a question about the partner when there is nothing more exact to say. `tellStory`
 * uses them once its story is told and the question asks neither for an opinion on a known thing
 * nor about a habit; the last answerer uses them for "And you?" when no earlier question gives it
 * a subject. They must fit whatever was asked, so they name no subject and have no gap to fill:
 * neither place calls `fill` or `fillThing` on them, and a `{thing}` would reach the learner as it
 * stands.
 */
export const ABOUT_ME: readonly Line[] = [
  ['Me? Good question. Let me think about it.', '我？好问题，让我想想。'],
  ["Me? I'd need a whole evening to answer that.", '我？这得说上一整晚。'],
  ["Me? I'm still looking for a good answer.", '我？我还在找一个好答案。'],
  ["Me? That's a secret. All right, ask me again tomorrow.", '我？这是秘密。好吧，明天再问我。'],
];

/** "Do you play the violin?", when there is no story left about it. */
export const HABITS: readonly Line[] = [
  ['Not as often as I would like. How about you?', '没有我希望的那么多。你呢？'],
  ['Now and then, and never for long. Do you?', '偶尔，而且每次都不久。你呢？'],
  ['I try, and my neighbours are very patient. And you?', '我在努力，邻居们很有耐心。你呢？'],
];

/** About one of the other characters. */
export const COMMON_FRIENDS: readonly Line[] = [
  [
    '{name}? Of course! We all know each other here. Say hello from me!',
    '{name}？当然认识！我们这儿大家都认识。替我问好！',
  ],
  ['{name} is lovely. You should talk to each other.', '{name} 人很好。你们该聊聊。'],
];

/** After the last joke, story or reason. */
export const USED_UP: readonly Line[] = [
  ["I've run out of those for today. Now it's your turn!", '今天的存货用完了。轮到你了！'],
  ['That was all I had. Can you think of one?', '我只有这些了。你能想一个吗？'],
  ['My head is empty. Help me out!', '我脑袋空空。帮帮我吧！'],
];
