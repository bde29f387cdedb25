/*
 * Three scripted talks with a friendly partner, held as plain data: at a party, before a weekend
 * trip and after a film. `playScene` walks the `steps` in order and keeps no position of its own;
 * it looks for the last step whose `say` was already spoken. For that reason each `say` must
 * differ from the others in its scene. The learner's text is tested against that step's `hears`,
 * and a fit normally brings the `reply` followed by the next `say`, or by `end` after the last
 * step. Once `end` has been said, the scene yields null.
 */
import type { Scene } from './scene';

/**
 * A question can serve as an answer. To "Do you like games?", "Yes! Which game is it?" fits
 * `hears` and also hits the second `asked` entry, so the partner says the sheep line and goes
 * straight to the next `say`, leaving out the joke about three hours. "Where is Anna?" at the
 * first step fits no word of `hears`: the kitchen line comes with a reminder or the example, and
 * the step stays open. The name step takes a bare "Xiaoli." through its anchored branch, since
 * names can't be listed. Learners outside `HARD_LEVELS` don't get the step with the lie.
 */
export const PARTY: Scene = {
  steps: [
    {
      say: [
        "Hi! I don't know anybody here either. How do you know Anna?",
        '嗨！我在这儿也谁都不认识。你怎么认识 Anna 的？',
      ],
      hears:
        /school|work|friend|neighbou?r|class|together|from|met|university|cousin|sister|brother|play|live|invited|know|club|online|\bgame/i,
      reply: [
        'I know her from the board game club. She cheats.',
        '我是在桌游俱乐部认识她的。她会作弊。',
      ],
      example: 'We went to school together.',
    },
    {
      say: ["I'm Leo, by the way. And you are?", '对了，我叫 Leo。你呢？'],
      hears: /\b(i'm|i am|name|call)\b|^[a-z]+\.?$/i,
      reply: [
        'Nice to meet you! I will forget your name in a minute, sorry in advance.',
        '很高兴认识你！你的名字我一分钟后就会忘，先说声抱歉。',
      ],
      example: "I'm Xiaoli. Nice to meet you!",
    },
    {
      say: [
        'Have you tried the little pizzas? What do you like to eat at parties?',
        '你尝过小比萨了吗？聚会上你喜欢吃什么？',
      ],
      hears:
        /pizza|cake|chips|fruit|yes|no|like|eat|chicken|everything|ice|sweet|barbecue|food|drink|salad|anything|fish|meat/i,
      reply: ['We should stand next to the kitchen, then.', '那我们该站到厨房旁边去。'],
      example: 'I love the pizzas!',
    },
    {
      say: ['I brought a board game. Do you like games?', '我带了个桌游。你喜欢玩游戏吗？'],
      hears:
        /yes|no|game|chess|card|play|love|like|sure|never|little|bad at|good at|about|sometimes/i,
      reply: [
        'Wonderful. It only takes three hours. I am joking!',
        '太好了。只要三个小时。开玩笑的！',
      ],
      example: 'Yes! Which game is it?',
    },
    {
      say: [
        'The rules: everybody says two true things and one lie. You begin!',
        '规则是：每人说两件真事和一件假事。你先来！',
      ],
      hears: /\b(i|my)\b.*\w{3,}/i,
      reply: ['Hm... the second one is the lie! Am I right?', '嗯……第二件是假的！我猜对了吗？'],
      example: 'I have a cat, I can fly a plane, and I hate cheese.',
      isHard: true,
    },
    {
      say: ['What do you do when you are not at parties?', '不参加聚会的时候你做什么？'],
      hears:
        /\b(?:i am|i'm)\b|work|study|student|school|read|play|sleep|job|\w+ing\b|^(?:i|i'm|we|it|it's|they|he|she)\b|mostly|films?|usually/i,
      reply: [
        'Now that is more interesting than my job. I count screws.',
        '这比我的工作有意思。我数螺丝。',
      ],
      example: "I'm a student, and I draw comics.",
    },
  ],
  asked: [
    [
      /what do you do|your job/i,
      ['I work in a factory and count screws. 4,211 today.', '我在工厂数螺丝。今天数了 4211 个。'],
    ],
    [
      /which game|what game/i,
      ['It is about sheep who want to be pirates.', '讲的是一群想当海盗的羊。'],
    ],
    [/where.*anna/i, ['In the kitchen, fighting with a cake.', '在厨房里，正和一个蛋糕“搏斗”。']],
  ],
  end: [
    "The music is starting! Come on, let's dance with the others.",
    '音乐响了！走，和大家一起跳舞吧。',
  ],
};

/**
 * "How much is the train?" at the train-or-car step counts as an answer, because `train` is in
 * `hears`; the partner names the thirty pounds and moves on to where to sleep, without the reply
 * about snacks. The rain step is hard, so other learners go from the sleeping place straight to
 * the meeting time, and the reply before it has to lead into either question. Patterns without
 * word boundaries also match inside longer words, as `ten` does in "often". `caf[eé]` takes both
 * spellings, and `\d` lets a plain "8" pass as a time.
 */
export const TRIP: Scene = {
  steps: [
    {
      say: ['The long weekend! I say: the sea. What do you say?', '小长假！我说去海边。你说呢？'],
      hears:
        /sea|beach|mountain|city|yes|no|good|why|hike|stay|lake|great|what about|how about|desert|camp|prefer|idea|would|want|island/i,
      reply: [
        'I am writing it on the list, right under "ice cream".',
        '我把它写进清单了，就在“冰淇淋”下面。',
      ],
      example: "I'd rather go to the mountains.",
    },
    {
      say: ['What is the best thing about a trip like that?', '这样的旅行最棒的是什么？'],
      hears:
        /because|cool|hot|quiet|beautiful|cheap|fresh|people|view|swim|air|fun|^(?:i|i'm|we|it|it's|they|he|she)\b|skin|sun|relax|nice|food|never/i,
      reply: ['All right, I am almost packing.', '好吧，我都快开始收拾行李了。'],
      example: 'Because it is cooler and there are fewer people.',
    },
    {
      say: ['Shall we go by train or by car?', '我们坐火车还是开车？'],
      hears: /train|car|bus|plane|drive|bike|rail|fly|taxi|metro|ship|boat|walk/i,
      reply: ['Then I am in charge of the snacks.', '那零食由我负责。'],
      example: "By train. It's faster.",
    },
    {
      say: ['I only have a hundred pounds. Where could we sleep?', '我只有一百英镑。我们住哪儿？'],
      hears:
        /hotel|tent|camp|hostel|friend|house|cheap|room|share|place|airbnb|car|aunt|uncle|parents|beach|home|apartment|flat/i,
      reply: ['Cheap and cheerful. Just like us.', '便宜又快乐，跟我们一样。'],
      example: 'We could sleep in a tent.',
    },
    {
      say: [
        'And if it rains all weekend? You know our luck.',
        '要是整个周末都下雨呢？你知道我们的运气。',
      ],
      hears:
        /game|card|museum|umbrella|film|movie|read|stay|inside|sleep|walk|rain|caf[eé]|sing|laptop|cook|eat|coffee|talk|shop|then we/i,
      reply: ['Then I almost hope for rain.', '那我都有点盼着下雨了。'],
      example: 'Then we can play cards and eat noodles.',
      isHard: true,
    },
    {
      say: ['What time do we meet on Saturday?', '星期六几点碰头？'],
      hears: /\d|o'clock|seven|eight|nine|ten|morning|noon|early|five|six|half|afternoon|late/i,
      reply: ['I will set two alarm clocks. You know me.', '我会定两个闹钟。你了解我的。'],
      example: "At eight o'clock at the station.",
    },
  ],
  asked: [
    [
      /how much|money|cost/i,
      [
        'The train is thirty pounds. The ice cream is my problem.',
        '火车票三十英镑。冰淇淋我来想办法。',
      ],
    ],
    [
      /how long|far/i,
      ['Two hours, if you do not count my toilet breaks.', '两小时，不算我上厕所的时间。'],
    ],
    [
      /who else|anybody|bring/i,
      ['Only us, and maybe my guitar.', '就我们俩，也许再加上我的吉他。'],
    ],
  ],
  end: ['It is a deal! I am packing my bag right now.', '说定了！我现在就收拾行李。'],
};

/**
 * Opinions come in more words than a list can hold, so some patterns also accept the start of a
 * sentence: "It was weird" passes the first step only because it opens with "it". The question
 * about a better ending is open, so `\w{4,}` wants just one run of four word characters; "The dog
 * dies" fits, "A cat" doesn't. A fitting statement isn't taken for a question even when `asked`
 * matches: "The old woman, who was funny" contains `who`, yet it gets the step's own reply,
 * because it has no question mark and doesn't begin with a question word.
 */
export const FILM_TALK: Scene = {
  steps: [
    {
      say: ['Well, that was long. What did you think of the film?', '嗯，真长。你觉得电影怎么样？'],
      hears:
        /good|bad|like|love|boring|great|funny|sad|long|interesting|beautiful|enjoy|think|^(?:i|i'm|we|it|it's|they|he|she)\b|terrible|amazing|moving|cried|asleep|actors?|music|story|excit|awful|wonderful/i,
      reply: ['For me it was fine until the last ten minutes.', '我觉得最后十分钟之前都还行。'],
      example: 'I really liked it. The music was beautiful.',
    },
    {
      say: [
        'That ending! The dog comes back and everybody dances? Please! Did you believe it?',
        '那个结局！狗回来了，大家都跳舞？拜托！你信吗？',
      ],
      hears:
        /yes|no|believe|happy|dog|like|sweet|silly|real|why|^(?:i|i'm|we|it|it's|they|he|she)\b|cried|little|of course|sure/i,
      reply: ['We should write to the director, you and I.', '我们俩该给导演写封信。'],
      example: 'Yes! I like happy endings.',
    },
    {
      say: ['How should it end, in your opinion?', '你觉得应该怎么结尾？'],
      hears: /\w{4,}/,
      reply: ['I would pay to see that.', '那样我愿意花钱看。'],
      example: 'The dog should find a new friend.',
      isHard: true,
    },
    {
      say: ['Who was your favourite person in it?', '你最喜欢里面的谁？'],
      hears:
        /dog|girl|boy|man|woman|mother|father|old|hero|friend|nobody|the \w+|\b(?:her|his|my) \w+|decide|know|everybody/i,
      reply: ['The only one with a brain!', '唯一有脑子的角色！'],
      example: 'The old woman, because she was funny.',
    },
    {
      say: ['What kind of films do you usually watch?', '你平时看什么类型的电影？'],
      hears:
        /comed|action|horror|love|cartoon|science|funny|scary|war|animat|romantic|documentar|old|thriller|drama|detective|crime|sci-?fi|cars?|anything|everything|korean|chinese|marvel|fantasy/i,
      reply: ['Then the next ticket is my treat.', '那下次我请客。'],
      example: 'I usually watch comedies.',
    },
  ],
  asked: [
    [
      /did you like|what about you|and you/i,
      ['The beginning was great. At the end I counted the lamps.', '开头很棒。到结尾我在数灯。'],
    ],
    [
      /who|actor|actress/i,
      ['The dog was the best actor, honestly.', '说实话，演得最好的是那只狗。'],
    ],
    [
      /hungry|eat|food/i,
      ['There is a noodle place round the corner. Come on!', '拐角有家面馆。走！'],
    ],
  ],
  end: ['Here is my street. Same time next week?', '我到了。下周老时间？'],
};
