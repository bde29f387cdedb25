import { choose, listen, readAloud, talk, type EpisodeContent } from '../types';

export const EP03: EpisodeContent = {
  title: ['Reply All', '全部回复'],
  script: [
    [
      'narrator',
      'You read your email again. One line is worse than all the others.',
      '你把邮件又读了一遍。有一句比其他的都糟糕。',
    ],
    [
      'narrator',
      '"The chips are great, but the potato on the bag is about to cry."',
      '“薯片很棒，但袋子上的那个土豆好像快哭了。”',
    ],
    [
      'narrator',
      'Your phone rings. It is ten past midnight.',
      '你的电话响了。现在是半夜十二点十分。',
    ],
    [
      'emma',
      'Hi. Quick question. Did you mean to send that to the client?',
      '嗨。问个小问题。你是故意把那封邮件发给客户的吗？',
    ],
    talk(['Admit your mistake, and offer to put it right.', '承认错误，并主动提出补救。'], {
      expected: "No, it was my mistake. I'll call her and apologize.",
      hint: "No, it was my ... I'll ...",
      ideas: [
        [
          '承认错误',
          /mistake(s|nly)?|sorry|my (bad|fault|error)|by accident|accident(al|ally)?|wrong|(did|do) not (mean|want|intend|plan|check|notice|see|realize|realise)|messed up|careless|should have|should not have|error|apologi[sz]e|not on purpose|(take|my) (\w+ )?responsib(ility|le)|i am responsible/,
        ],
        [
          '怎样补救',
          /(i|let me|we|can|could|going to|want to) (\w+ )?(\w+ )?(call|phone|ring|write|email|send|talk|speak|explain|apologi[sz]e|tell|fix|solve|correct|say sorry|put|make|visit|meet|see|contact|handle|deal|sort|take care)|(put|make|set) (it|this|that|things|everything) (right|up)|do my best|do something/,
        ],
      ],
      unless:
        /(your|his|her|dan) (mistake|fault)|it is true|no mistake|will not (call|apologi[sz]e|write|say)/,
    }),
    [
      'emma',
      "Good. No excuses. I like that. We've all been there.",
      '好，不找借口，我喜欢。这种事谁都遇到过。',
    ],
    [
      'emma',
      'I once sent my shopping list to four hundred people. They still ask about the cheese.',
      '我有一次把购物清单发给了四百个人。他们到现在还在问那块奶酪。',
    ],
    [
      'emma',
      'Call Mrs Murphy first thing in the morning. Call her. No more emails!',
      '明天一早就给 Murphy 太太打电话。打电话，别再发邮件了！',
    ],
    listen(
      ['What should you do in the morning?', '你早上应该做什么？'],
      ['Call Mrs Murphy', 'Write Mrs Murphy a new email', 'Visit Mrs Murphy'],
    ),
    [
      'narrator',
      "Eight o'clock. Your hand is shaking. Somebody picks up the phone.",
      '八点。你的手在发抖。有人接起了电话。',
    ],
    ['Mrs Murphy', 'Murphy.', '我是 Murphy。'],
    choose(
      ['How do you begin?', '你怎样开口？'],
      [
        "Good morning, Mrs Murphy. I'm calling about my email.",
        'Good morning, Mrs Murphy. You are calling about my email.',
        'Hey, Murphy! Did you get my funny email?',
      ],
      [
        'On the phone, "I\'m calling about ..." says at once why you call.',
        "打电话时，用 “I'm calling about ...” 开门见山地说明来意。",
      ],
    ),
    [
      'Mrs Murphy',
      'Ah, the crying potato. My husband drew it. He passed away last year.',
      '啊，那个快哭的土豆。是我丈夫画的。他去年去世了。',
    ],
    [
      'narrator',
      'You would like to disappear under your desk. But you stay on the line.',
      '你真想钻到桌子底下去。但你没有挂断电话。',
    ],
    readAloud("I didn't mean to hurt your feelings."),
    [
      'Mrs Murphy',
      "You didn't. He drew it on the day our first harvest failed.",
      '你没有伤害我。那是我们第一次收成不好的那天他画的。',
    ],
    [
      'Mrs Murphy',
      "It really is a sad potato! In fifty years, you're the first to notice.",
      '那本来就是个伤心的土豆！五十年了，你是第一个看出来的。',
    ],
    [
      'Mrs Murphy',
      'So keep him in the ad. But on Friday, show me how he cheers up.',
      '所以，把它留在广告里。不过星期五，你得让我看看它怎么开心起来。',
    ],
    [
      'narrator',
      'You tell Emma. She puts down her coffee. She never puts down her coffee.',
      '你告诉了 Emma。她放下了咖啡。她从来不放下咖啡。',
    ],
    [
      'emma',
      'A sad potato, a pigeon and a happy ending. And we have two days.',
      '一个伤心的土豆，一只鸽子，一个圆满的结局。而我们只有两天。',
    ],
  ],
  points: [
    ['expression', "We've all been there.", '这种事谁都遇到过。'],
    ['expression', 'first thing in the morning', '一大早；早上第一件事'],
    ['expression', 'passed away', '去世了（委婉说法）'],
    ['expression', 'cheers up', '高兴起来（cheer up）'],
  ],
  hook: 'How do you make a potato smile? On Friday, everything depends on it.',
};
