/*
 * Provides three workplace conversations to practise: a job interview, a call with a client about
 * a delayed website, and small talk with a new colleague. The partner's lines are fixed and only
 * the patterns deal with what the learner writes, so facts have to agree between steps, asked and
 * end. Each scene marks one step as isHard. Several patterns share an anchored branch that accepts
 * a message for starting with a pronoun, whatever follows. When asked for a reason, "They paid
 * well" passes that way, while "Well, they paid" would need one of the other listed words.
 */
import type { Scene } from './scene';

export const INTERVIEW: Scene = {
  steps: [
    {
      say: [
        'Welcome, please sit down. Would you tell me a little about yourself?',
        '欢迎，请坐。请简单介绍一下自己好吗？',
      ],
      hears: /\b(i|my|i'm)\b.*\w{4,}/i,
      reply: ['Thank you, that gives me a good first picture.', '谢谢，我有了初步的印象。'],
      example: "I'm Li Ming. I studied design, and I love drawing.",
    },
    {
      say: ['Why would you like to work with us?', '您为什么想加入我们？'],
      hears:
        /because|like|love|want|learn|company|team|work|interest|^(?:i|i'm|we|it|it's|they|he|she)\b|your|famous|near|grow|salary|good|years/i,
      reply: ['I like honest reasons.', '我喜欢真诚的理由。'],
      example: 'Because I want to learn from a good team.',
    },
    {
      say: ['What are you really good at?', '您最擅长什么？'],
      hears:
        /good|can|draw|design|listen|speak|write|team|plan|\w+ing\b|computer|work|learn|fast|excel|people|english|problems?|maths?|sell|organi[sz]e/i,
      reply: ['We can use that here.', '这正是我们需要的。'],
      example: "I'm good at listening and drawing.",
    },
    {
      say: [
        'Tell me about a mistake you made, and what you did then.',
        '说说您犯过的一个错误，以及后来怎么做的。',
      ],
      hears: /mistake|forgot|late|wrong|then|learn|sorry|once|fix|told|asked/i,
      reply: ['That answer tells me more than a certificate.', '这个回答比证书更能说明问题。'],
      example: 'I once forgot a date. I said sorry and worked late.',
      isHard: true,
    },
    {
      say: ['How do you work when you have very little time?', '时间很紧的时候，您怎么工作？'],
      hears:
        /plan|list|first|important|help|ask|calm|fast|time|step|^(?:i|i'm|we|it|it's|they|he|she)\b|stay|focus|coffee|panic/i,
      reply: ['Sensible. We all learn that sooner or later.', '很明智。我们迟早都得学会。'],
      example: 'I make a list and do the important things first.',
    },
    {
      say: ['Do you have any questions for me?', '您有什么问题想问我吗？'],
      hears: /\?|what|how|when|who|no|team|start|hours|holiday/i,
      reply: [
        'We can also talk about that over lunch. We are eight people, and we always eat together.',
        '这个也可以吃午饭时聊。我们一共八个人，总是一起吃饭。',
      ],
      example: 'What is the team like?',
    },
  ],
  asked: [
    [
      /salary|pay|money/i,
      [
        'We will talk about pay in the second interview, but it is fair.',
        '薪资第二次面试再谈，不过很合理。',
      ],
    ],
    [
      /team|people/i,
      [
        'Eight people and one office plant. The plant is the quiet one.',
        '八个人，加一盆绿植。绿植最安静。',
      ],
    ],
    [
      /hours|start|when/i,
      ['We start at nine, and we really do go home at six.', '我们九点上班，而且真的六点下班。'],
    ],
  ],
  end: [
    'Thank you for coming. We will call you by Friday. I enjoyed this talk.',
    '感谢您来。周五前我们会给您打电话。和您聊天很愉快。',
  ],
};

/**
 * The story rests on the delay: "Yes, it is ready" matches nothing in the first pattern, while "It
 * isn't ready" gets in through n't. For the date, "day" alone already covers the names of all
 * weekdays, and \w+th\b adds dates in words such as "the fifteenth". The event lies one day before
 * the promised date and asked puts it on Thursday, which fits the example answer of next Friday,
 * so these have to be changed together. when.*event depends on word order: "When is your event?"
 * matches, "Is the event when we open?" does not.
 */
export const LATE_PROJECT: Scene = {
  steps: [
    {
      say: [
        'Hello! I was just thinking of you. Is the website ready for our event?',
        '您好！我正想着您呢。我们活动要用的网站做好了吗？',
      ],
      hears:
        /not|late|delay|sorry|week|later|problem|afraid|need|n't|almost|still|bad news|nearly|soon|unfortunately/i,
      reply: ['Oh. I was not expecting that.', '哦。我没想到会这样。'],
      example: "I'm afraid it will be one week late.",
    },
    {
      say: ['What happened? We agreed on the first of the month.', '怎么回事？我们说好是一号的。'],
      hears:
        /because|ill|sick|test|problem|time|difficult|change|bug|more|found|long|left|lost|came|fault|colleague|data|pictures|^(?:i|i'm|we|it|it's|they|he|she)\b/i,
      reply: ['I see. Thank you for being open with me.', '我明白了。谢谢您坦诚相告。'],
      example: 'Because we found a problem and had to test it again.',
    },
    {
      say: ['When exactly will it be ready?', '到底什么时候能好？'],
      hears:
        /\d|monday|tuesday|wednesday|thursday|friday|week|day|next|first|eighth|soon|tomorrow|\w+th\b|month|morning/i,
      reply: ['I am writing that date down in red.', '我用红笔把这个日期记下来。'],
      example: 'It will be ready next Friday.',
    },
    {
      say: [
        'Our event is the day before that. What can you offer me?',
        '我们的活动就在前一天。您能给我什么方案？',
      ],
      hears: /first|part|page|simple|free|discount|help|before|half|early|cheaper|offer|can/i,
      reply: ['That could save our evening.', '这样我们的活动就有救了。'],
      example: 'We can give you the first page before the event.',
      isHard: true,
    },
    {
      say: ['How will you make sure that it does not get later still?', '您怎么保证不会再拖？'],
      hears:
        /call|mail|every|day|team|check|people|tell|report|plan|promise|^(?:i|i'm|we|it|it's|they|he|she)\b|word|hired|weekend|see/i,
      reply: [
        'Good. A short message every evening is enough for me.',
        '好。每天晚上给我发条短信就行。',
      ],
      example: "I'll send you a message every day.",
    },
  ],
  asked: [
    [
      /angry|upset/i,
      [
        'A little. But I would rather know today than next week.',
        '有一点。不过今天知道总比下周知道好。',
      ],
    ],
    [
      /when.*event|what day/i,
      [
        'The event is on Thursday, and two hundred people are coming.',
        '活动在星期四，有两百人来。',
      ],
    ],
  ],
  end: [
    'All right, we have a plan. Thank you for calling me yourself.',
    '好，就这么定了。谢谢您亲自打电话来。',
  ],
};

export const COFFEE_MACHINE: Scene = {
  steps: [
    {
      say: [
        "Hi! I'm new, I started on Monday. Does this machine always make that sound?",
        '嗨！我是新来的，星期一刚入职。这台机器一直这么响吗？',
      ],
      hears:
        /yes|no|always|sometimes|welcome|hi|hello|old|button|sound|nice|only|worry|i'm|i am|every|coffee|it's|it does/i,
      reply: ['Good, I thought I had broken it.', '太好了，我还以为是我弄坏的。'],
      example: "Yes, always! Welcome to the team. I'm Li Ming.",
    },
    {
      say: ['How long have you worked here?', '你在这儿工作多久了？'],
      hears: /\d|year|month|week|long|since|one|two|three|new|started|just|today|ten|five/i,
      reply: ['Then you know where the good biscuits are.', '那你一定知道好吃的饼干放在哪儿。'],
      example: 'For two years.',
    },
    {
      say: ['Did you do anything nice at the weekend?', '周末有什么好玩的吗？'],
      hears:
        /\w+ed\b|went|saw|ate|slept|was|home|film|movie|nothing|yes|no|friend|family|^(?:i|i'm|we|it|it's|they|he|she)\b|just|only/i,
      reply: [
        'Much better than mine. I put together a shelf. It fell down.',
        '比我的周末强多了。我装了个架子，塌了。',
      ],
      example: 'I went to the cinema with a friend.',
    },
    {
      say: ['What do you do when you are not at work?', '不上班的时候你喜欢做什么？'],
      hears:
        /\w+ing\b|play|read|watch|cook|run|sleep|music|games?|like|travel|^(?:i|i'm|we|it|it's|they|he|she)\b|baby|kids|garden|family/i,
      reply: ['You must tell me more about that one day.', '哪天你一定要多跟我讲讲。'],
      example: 'I like cooking and playing badminton.',
    },
    {
      say: [
        'Between us: what should a new person never do here?',
        '悄悄问一句：新人在这儿千万不能做什么？',
      ],
      hears: /\w{4,}/,
      reply: ['You have just saved my career.', '你刚刚救了我的职业生涯。'],
      example: "Never sit on the boss's chair!",
      isHard: true,
    },
  ],
  asked: [
    [
      /your name|who are you/i,
      [
        "I'm Ben, from the design team. I sit next to the big plant.",
        '我叫 Ben，设计组的。我坐在大盆栽旁边。',
      ],
    ],
    [
      /where.*from|live/i,
      ['I come from a small town by the sea. Too many seagulls.', '我来自海边小镇。海鸥太多了。'],
    ],
    [
      /weekend/i,
      ['I built a shelf. Well, I built most of a shelf.', '我装了个架子。嗯，装了大半个。'],
    ],
  ],
  end: ['Ah, my coffee is ready! See you at lunch?', '啊，我的咖啡好了！午饭见？'],
};
