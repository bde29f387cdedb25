/*
 * Scripts for three talks about body and health: a visit to a doctor, one to a pharmacy and a
 * first call at a gym. Each is a fixed list of questions with patterns for fitting answers, plus
 * an `asked` table for what the learner may want to know in between. `playStep` tries that table
 * from the top and takes the first entry that matches and whose line is still fresh, so the order
 * of entries matters. The patterns are shared and tested many times; they must stay free of the
 * `g` flag, which would make `test` remember a position between calls.
 */
import type { Scene } from './scene';

export const DOCTOR: Scene = {
  steps: [
    {
      say: [
        'Good morning, take a seat. What seems to be the trouble?',
        '早上好，请坐。哪里不舒服？',
      ],
      hears:
        /throat|fever|hurt|cough|cold|head|sick|ill|pain|sore|feel|ache|stomach|tooth|sleep|dizzy|sneez|nose|rash|eye|ear|tired|skin|broke|fell|cut|back|weak|vomit|allerg/i,
      reply: [
        'I am sorry to hear that. We will find out what it is.',
        '真不好受。我们来看看是怎么回事。',
      ],
      example: 'I have a sore throat and a fever.',
    },
    {
      say: ['How long have you had it?', '持续多久了？'],
      hears: /day|week|yesterday|since|three|two|\d|monday|morning|night|month|hour|year|long|one/i,
      reply: ['Thank you, that helps me.', '谢谢，这很有帮助。'],
      example: 'For three days.',
    },
    {
      say: ['Have you taken your temperature?', '量过体温吗？'],
      hears: /\d|yes|no|thirty|degrees|high|not|n't|i did|normal|fever|haven/i,
      reply: [
        'All right. Please take it again tonight, just to be sure.',
        '好的。今晚请再量一次，这样放心些。',
      ],
      example: 'Yes, it was 37.8 this morning.',
    },
    {
      say: [
        'Let me have a look. Open your mouth and say "aah". Good. Does it hurt when you eat or drink?',
        '我来看看。张开嘴，说“啊”。好的。吃东西喝水的时候疼吗？',
      ],
      hears:
        /yes|no|hurt|little|lot|eat|drink|aa+h|swallow|sometimes|only|not|when|very|i do|it does/i,
      reply: [
        'Warm soup will be your friend for some days. Doctor’s orders.',
        '这几天多喝热汤。这是医嘱。',
      ],
      example: 'Yes, it hurts a lot.',
    },
    {
      say: [
        'Are you allergic to any medicine, or do you take any at the moment?',
        '对什么药过敏吗？现在在吃别的药吗？',
      ],
      hears: /yes|no|allerg|take|medicine|not|pill|vitamin|penicillin|aspirin|nuts?|only|just/i,
      reply: ['Thank you, that is important to know.', '谢谢，这一点很重要。'],
      example: "No, I'm not allergic to anything.",
      isHard: true,
    },
    {
      say: [
        'I will write down something that helps. Do you have any questions?',
        '我给你开点药。有什么想问的吗？',
      ],
      hears: /\?|how|when|can|no|school|work|often|eat|sport/i,
      reply: ['Take it three times a day, after meals.', '一天三次，饭后吃。'],
      example: 'How often should I take it?',
    },
  ],
  asked: [
    [
      /school|work/i,
      ['Stay at home for two days. The world will wait.', '在家休息两天。世界会等你的。'],
    ],
    [
      /serious|bad|worry|dangerous/i,
      [
        'It does not look serious. If it gets worse, or you get a high fever, come back at once.',
        '看起来不严重。如果加重了，或者发高烧，马上再来。',
      ],
    ],
    [
      /how often|how many|medicine/i,
      ['Three times a day, after meals, for five days.', '一天三次，饭后吃，吃五天。'],
    ],
    [/eat|drink/i, ['Anything soft, and plenty of warm water.', '软的东西都行，多喝温水。']],
  ],
  end: [
    'Rest well and drink a lot. You will feel better by the weekend.',
    '好好休息，多喝水。周末前就会好起来。',
  ],
};

export const PHARMACY: Scene = {
  steps: [
    {
      say: ['Hello, what can I do for you?', '您好，需要什么？'],
      hears:
        /cold|cough|medicine|something|need|head|throat|sleep|nose|fever|painkiller|vitamin|stomach|ache|pain|hurt|looking for|buy|want|have you|do you/i,
      reply: ['Half the town has a cold this week.', '这周半个城的人都感冒了。'],
      example: 'I need something for a cold.',
    },
    {
      say: ['Do you cough more by day or at night?', '您白天咳得多还是晚上咳得多？'],
      hears: /night|day|both|morning|evening|always|sleep|time|lunch|dinner|n't|more|only|when/i,
      reply: ['Then you need your sleep back.', '那您需要好好睡一觉。'],
      example: 'Mostly at night.',
    },
    {
      say: ['Do you take any other medicine?', '您在吃别的药吗？'],
      hears: /yes|no|take|one|pill|medicine|allerg|blood|heart|vitamin|aspirin|just|only|i do/i,
      reply: ['Thank you, I always have to ask that.', '谢谢，这个我每次都得问。'],
      example: 'Yes, I take one for my allergy.',
    },
    {
      say: ['Would you like a syrup or tablets?', '您要糖浆还是药片？'],
      hears:
        /syrup|tablets?|pills?|sweet|better|which|capsule|cheap|first|second|either|mind|faster|tastes?/i,
      reply: ['Here you are. It tastes of cherries, more or less.', '给您。是樱桃味的，差不多吧。'],
      example: 'The syrup, please.',
    },
    {
      say: [
        'Let me check that I explained it well: how will you take it?',
        '我确认一下讲清楚了没有：您会怎么吃？',
      ],
      hears: /spoon|day|night|bed|once|twice|three|meal|before|after/i,
      reply: [
        'Perfect. I wish everybody listened like that.',
        '完全正确。要是人人都听得这么仔细就好了。',
      ],
      example: 'One spoon before bed.',
      isHard: true,
    },
  ],
  asked: [
    [
      /how (?:often|many|much should|do i take|should i take)/i,
      ['One spoon before bed, for five days.', '睡前一勺，吃五天。'],
    ],
    [/how much|price|cost/i, ['It is six pounds fifty.', '六英镑五十便士。']],
    [
      /sleepy|drive|side/i,
      ['It makes you sleepy, so do not drive after it.', '吃了会犯困，所以别开车。'],
    ],
  ],
  end: [
    'Get well soon! If it is no better in five days, please see a doctor.',
    '早日康复！五天后没好转，请去看医生。',
  ],
};

export const GYM: Scene = {
  steps: [
    {
      say: ['Hey, welcome in! Is this your first time at a gym?', '嘿，欢迎！第一次来健身房吗？'],
      hears: /yes|no|first|before|once|never|used|beginner|last|year|sometimes|new|i did|i have/i,
      reply: [
        'Great, you have already done the hardest part: you came.',
        '太好了，最难的一步你已经做到了：你来了。',
      ],
      example: "Yes, it's my first time.",
    },
    {
      say: ['What would you like to change?', '你想改善什么？'],
      hears:
        /back|strong|weight|healthy|fit|muscle|sit|tired|feel|lose|desk|run|slim|should|energy|sleep|belly|body|arms?|legs?|want|fat|look/i,
      reply: [
        'That is a good reason to begin, and we can help you with it.',
        '这是个开始的好理由，我们能帮你做到。',
      ],
      example: 'I sit all day, and my back hurts.',
    },
    {
      say: ['How many days a week could you come?', '你每周能来几天？'],
      hears:
        /one|two|three|four|\d|every|weekend|once|twice|five|six|(?:mon|tues|wednes|thurs|fri|satur|sun)days?|depends|after work|know/i,
      reply: ['That is a plan you can keep. I like it.', '这个计划能坚持下来。我喜欢。'],
      example: 'Twice a week, I think.',
    },
    {
      say: [
        'We have yoga, swimming and dance. Which one sounds like fun?',
        '我们有瑜伽、游泳和舞蹈。哪个听起来好玩？',
      ],
      hears: /yoga|swim|danc|none|all|both|run|box|first|second|third|last|cycl|climb|weights/i,
      reply: ['Good choice! The teacher laughs a lot.', '选得好！那位老师特别爱笑。'],
      example: 'Swimming sounds good.',
    },
    {
      say: [
        'In three weeks you will want to stop. Everybody does. What will you tell yourself then?',
        '三周后你会想放弃。人人都这样。到时你会对自己说什么？',
      ],
      hears: /\w{4,}/,
      reply: ['Write that on your fridge!', '把这句话写在冰箱上！'],
      example: 'One more week, and my back will thank me.',
      isHard: true,
    },
    {
      say: [
        'A month costs thirty pounds. Would you like to try one class for free first?',
        '一个月三十英镑。要不要先免费试一节课？',
      ],
      hears:
        /yes|no|sure|free|try|please|expensive|cheap|ok|class|a lot|deal|love to|think|great|why not|of course|good/i,
      reply: ['Deal. Bring water and a towel.', '说定了。带上水和毛巾。'],
      example: 'Yes, a free class would be great.',
    },
  ],
  asked: [
    [
      /how much|price|cost|student/i,
      ['Thirty pounds a month, and twenty for students.', '每月三十英镑，学生二十。'],
    ],
    [
      /open|what time|when/i,
      [
        'We open at six in the morning. Only the brave come then.',
        '早上六点开门。那时来的都是勇士。',
      ],
    ],
    [
      /bring|wear/i,
      ['Comfortable clothes, clean shoes and a towel.', '舒服的衣服、干净的鞋，还有毛巾。'],
    ],
  ],
  end: [
    'See you on Tuesday! Your back will send me a thank-you card.',
    '周二见！你的背会给我寄感谢卡的。',
  ],
};
