/*
 * Holds short listening texts, each with its translation and a few questions on what was heard.
 * The two types at the top take the shapes the API describes and change the parts that are written
 * differently here: sentences become pairs of English and Chinese, and a question carries its
 * answer as text. The compiler checks that the fields are there, but not that they agree with each
 * other. Whoever edits a text has to keep three things in step by hand: the English sentence, its
 * translation, and the questions and options that depend on it in both languages.
 */
import type { ListeningMaterialDetail, ListeningQuizQuestion } from '@/api/listening';

/**
 * Takes the wording and the options from the API type, so a change of those fields there shows up
 * here as a type error, and adds the answer. The options are sent in no special order as far as
 * this type goes: in "A Message from Mum" the right ones stand second, second and third. This
 * differs from the grammar content, where the first option is the right one, so nothing may take
 * the first option here for the answer. Keep the place of the right option varied when adding
 * questions, or it gives the answer away.
 */
type Question = Pick<ListeningQuizQuestion, 'question' | 'questionZh' | 'options'> & {
  /**
   * Has to repeat one of the options letter for letter, capitals included. It is a plain string,
   * so a mismatch compiles: if the option "At work" were changed to "At her work" and the answer
   * left alone, no option would equal the answer any more. Because it is kept as text and not as a
   * position, the options can be put in another order without touching it. The options of one
   * question have to differ from each other, as the text is all that tells them apart.
   */
  answer: string;
};
/**
 * The three fields have to be omitted before they are declared again, since an intersection would
 * otherwise ask for the API's shape and this one at the same time. duration is dropped and not
 * replaced, so a text is written here without one. In a sentence pair both parts are strings, so
 * the compiler does not notice when English and Chinese are swapped; the labels en and zh merely
 * name the places. The id is written by hand and need not follow the title: "The Question Nobody
 * Prepares For" has the id the-interview-question.
 */
type Material = Omit<ListeningMaterialDetail, 'questions' | 'duration' | 'sentences'> & {
  /** English and its translation. */
  sentences: readonly (readonly [en: string, zh: string])[];
  /**
   * The questions can be answered from the sentences, so the two have to change together. "Your
   * train will leave from platform four, not from platform two" makes Platform four the answer and
   * Platform two a wrong option that was really heard, and Platform ten echoes the ten minutes of
   * delay. If the train moved to another platform, the sentence, its translation, the option and
   * the answer would all need the new number. The type sets no least number of questions, so an
   * empty list would compile; the texts here have three each, with three options to a question.
   */
  questions: readonly Question[];
};

/** Texts for the ear: each sounds like something one would really hear. */
export const LISTENING: readonly Material[] = [
  {
    id: 'a-message-from-mum',
    title: 'A Message from Mum',
    titleZh: '妈妈的留言',
    level: 'beginner',
    sentences: [
      ["Hi Tom, it's Mum.", '嗨，汤姆，我是妈妈。'],
      ["I'm still at work.", '我还在上班。'],
      ['Your dinner is in the fridge.', '你的晚饭在冰箱里。'],
      ['Please feed the cat before you eat.', '吃饭前请先喂猫。'],
      ['Then she will say that she is still hungry.', '然后它会说自己还没吃饱。'],
      ["Don't believe her.", '别信它。'],
      ["I'll be home at eight.", '我八点到家。'],
    ],
    questions: [
      {
        question: 'Where is Mum now?',
        questionZh: '妈妈现在在哪里？',
        options: ['At home', 'At work', 'At the shop'],
        answer: 'At work',
      },
      {
        question: 'What should Tom do first?',
        questionZh: '汤姆应该先做什么？',
        options: ['Eat his dinner', 'Feed the cat', 'Call his mum'],
        answer: 'Feed the cat',
      },
      {
        question: 'When will Mum be home?',
        questionZh: '妈妈几点到家？',
        options: ['At six', 'At seven', 'At eight'],
        answer: 'At eight',
      },
    ],
  },
  {
    id: 'at-the-fruit-stall',
    title: 'At the Fruit Stall',
    titleZh: '水果摊前',
    level: 'beginner',
    sentences: [
      ['Good morning, what would you like today?', '早上好，今天想买点什么？'],
      ['Six apples and a melon, please.', '请给我六个苹果和一个甜瓜。'],
      ['Is the melon for today or for tomorrow?', '甜瓜是今天吃还是明天吃？'],
      ['For tomorrow, my sister is coming.', '明天吃，我姐姐要来。'],
      ['Then take this one and leave it on the table.', '那就拿这个，放在桌子上。'],
      ['When it smells sweet, it is ready.', '等它闻起来甜甜的，就可以吃了。'],
    ],
    questions: [
      {
        question: 'How many apples does the customer want?',
        questionZh: '顾客要几个苹果？',
        options: ['Two', 'Four', 'Six'],
        answer: 'Six',
      },
      {
        question: 'Who is coming tomorrow?',
        questionZh: '明天谁要来？',
        options: ["The customer's sister", 'The seller', 'A teacher'],
        answer: "The customer's sister",
      },
      {
        question: 'How do you know that the melon is ready?',
        questionZh: '怎么知道甜瓜可以吃了？',
        options: ['It looks green', 'It smells sweet', 'It feels cold'],
        answer: 'It smells sweet',
      },
    ],
  },
  {
    id: 'the-morning-weather',
    title: 'The Morning Weather',
    titleZh: '早间天气',
    level: 'beginner',
    sentences: [
      ['Good morning, and here is the weather.', '早上好，现在播报天气。'],
      ['It is cold and dry in the north.', '北部寒冷干燥。'],
      ['In the south it will rain until lunch.', '南部的雨会下到午饭时间。'],
      ['In the afternoon the sun comes out.', '下午太阳会出来。'],
      ['There is a strong wind near the sea.', '海边有大风。'],
      ['So hold on to your hat.', '所以，抓紧你的帽子。'],
    ],
    questions: [
      {
        question: 'What is the weather like in the north?',
        questionZh: '北部天气怎么样？',
        options: ['Cold and dry', 'Warm and wet', 'Hot and sunny'],
        answer: 'Cold and dry',
      },
      {
        question: 'When does the rain in the south stop?',
        questionZh: '南部的雨什么时候停？',
        options: ['At lunch time', 'In the evening', 'Tomorrow'],
        answer: 'At lunch time',
      },
      {
        question: 'Where is it windy?',
        questionZh: '哪里风大？',
        options: ['In the hills', 'In the city', 'Near the sea'],
        answer: 'Near the sea',
      },
    ],
  },
  {
    id: 'a-change-of-platform',
    title: 'A Change of Platform',
    titleZh: '更换站台',
    level: 'intermediate',
    sentences: [
      ['This is an announcement for passengers to the coast.', '前往海滨的乘客请注意。'],
      [
        'Your train will leave from platform four, not from platform two.',
        '列车将从四号站台发车，不是二号站台。',
      ],
      ['It is running about ten minutes late.', '列车大约晚点十分钟。'],
      [
        'There is no dining car today, but you can buy sandwiches in the main hall.',
        '今天没有餐车，但可以在大厅购买三明治。',
      ],
      ['Please keep your bags with you at all times.', '请随时看管好您的行李。'],
      [
        'And if you have lost a green umbrella, it is waiting for you at the ticket office.',
        '另外，如果您丢了一把绿色雨伞，它正在售票处等您。',
      ],
    ],
    questions: [
      {
        question: 'Which platform does the train leave from?',
        questionZh: '列车从几号站台发车？',
        options: ['Platform two', 'Platform four', 'Platform ten'],
        answer: 'Platform four',
      },
      {
        question: 'What is missing on the train today?',
        questionZh: '今天列车上缺了什么？',
        options: ['The dining car', 'The heating', 'The guard'],
        answer: 'The dining car',
      },
      {
        question: 'Where is the umbrella?',
        questionZh: '雨伞在哪里？',
        options: ['On the train', 'In the main hall', 'At the ticket office'],
        answer: 'At the ticket office',
      },
    ],
  },
  {
    id: 'the-museum-after-dark',
    title: 'The Museum after Dark',
    titleZh: '天黑后的博物馆',
    level: 'intermediate',
    sentences: [
      [
        'Welcome to our evening tour, and thank you for bringing a torch.',
        '欢迎参加夜间导览，谢谢大家带了手电筒。',
      ],
      [
        'We keep the lamps off, because old paper does not like light.',
        '我们不开灯，因为旧纸怕光。',
      ],
      ['Please stay behind the rope and do not touch the glass.', '请站在绳子后面，不要触摸玻璃。'],
      [
        'The first room shows maps that sailors used four hundred years ago.',
        '第一间展厅陈列着四百年前水手用过的地图。',
      ],
      [
        'Look at the corners, where the artists drew animals they had never seen.',
        '请看四个角，画师在那里画了他们从没见过的动物。',
      ],
      ['One of them was meant to be an elephant.', '其中一只本来想画的是大象。'],
    ],
    questions: [
      {
        question: 'Why are the lamps off?',
        questionZh: '为什么不开灯？',
        options: ['Light is bad for old paper', 'The lamps are broken', 'The museum saves money'],
        answer: 'Light is bad for old paper',
      },
      {
        question: 'Who used the maps?',
        questionZh: '这些地图是谁用的？',
        options: ['Farmers', 'Sailors', 'Soldiers'],
        answer: 'Sailors',
      },
      {
        question: 'What is strange about the animals in the corners?',
        questionZh: '角落里的动物有什么奇怪之处？',
        options: [
          'The artists had never seen them',
          'They are all elephants',
          'They were added last year',
        ],
        answer: 'The artists had never seen them',
      },
    ],
  },
  {
    id: 'a-recipe-on-the-radio',
    title: 'A Recipe on the Radio',
    titleZh: '广播里的菜谱',
    level: 'intermediate',
    sentences: [
      [
        'Today we are making tomato soup, and you will need only five things.',
        '今天我们做番茄汤，只需要五样东西。',
      ],
      [
        'Cut the onion small and let it cook slowly in a little oil.',
        '把洋葱切碎，用少许油慢慢炒。',
      ],
      ['Do not hurry, because a burnt onion tastes bitter.', '别着急，炒糊的洋葱会发苦。'],
      ['Add the tomatoes, some water and a spoon of sugar.', '加入番茄、一些水和一勺糖。'],
      [
        'Twenty minutes later your kitchen will smell like summer.',
        '二十分钟后，你的厨房会有夏天的味道。',
      ],
      ['Taste it before you reach for the salt.', '拿盐之前，先尝一尝。'],
    ],
    questions: [
      {
        question: 'What happens if you cook the onion too fast?',
        questionZh: '洋葱炒得太急会怎样？',
        options: ['It turns sweet', 'It tastes bitter', 'It disappears'],
        answer: 'It tastes bitter',
      },
      {
        question: 'How long does the soup cook after you add the tomatoes?',
        questionZh: '加入番茄后，汤要煮多久？',
        options: ['Five minutes', 'Twenty minutes', 'An hour'],
        answer: 'Twenty minutes',
      },
      {
        question: 'What should you do before you add salt?',
        questionZh: '加盐之前应该做什么？',
        options: ['Taste the soup', 'Add more water', 'Turn off the heat'],
        answer: 'Taste the soup',
      },
    ],
  },
  {
    id: 'why-we-talk-to-plants',
    title: 'Why We Talk to Plants',
    titleZh: '我们为什么跟植物说话',
    level: 'advanced',
    sentences: [
      [
        'My neighbour talks to her tomatoes every morning, and she is convinced that they listen.',
        '我的邻居每天早上都跟她的番茄说话，她确信它们在听。',
      ],
      [
        'Plants have no ears, of course, but they do respond to touch, light and vibration.',
        '植物当然没有耳朵，但它们确实会对触碰、光线和振动做出反应。',
      ],
      [
        'What matters more, I suspect, is what happens to the person who is speaking.',
        '我猜，更重要的是说话的人身上发生了什么。',
      ],
      [
        'Anyone who greets a plant by name will notice when its leaves begin to droop.',
        '一个会叫着名字跟植物打招呼的人，会在叶子开始下垂时注意到。',
      ],
      [
        'She waters them on time, moves them out of the wind and spots the first hungry insect.',
        '她按时浇水，把它们搬到避风处，还能发现第一只来觅食的虫子。',
      ],
      [
        'So the conversation works, even if only one side is doing the talking.',
        '所以，这场对话是有效的，哪怕只有一方在说。',
      ],
    ],
    questions: [
      {
        question: 'According to the speaker, what do plants respond to?',
        questionZh: '据说话人说，植物会对什么做出反应？',
        options: ['Names', 'Touch, light and vibration', 'The meaning of words'],
        answer: 'Touch, light and vibration',
      },
      {
        question: "Why do the neighbour's plants really do well?",
        questionZh: '邻居的植物长得好，真正的原因是什么？',
        options: [
          'She pays close attention to them',
          'She plays them music',
          'She buys expensive soil',
        ],
        answer: 'She pays close attention to them',
      },
      {
        question: 'What does the last sentence mean?',
        questionZh: '最后一句是什么意思？',
        options: [
          'Plants will learn to answer',
          'Talking helps although plants stay silent',
          'The neighbour should stop talking',
        ],
        answer: 'Talking helps although plants stay silent',
      },
    ],
  },
  {
    id: 'the-interview-question',
    title: 'The Question Nobody Prepares For',
    titleZh: '没人准备过的问题',
    level: 'advanced',
    sentences: [
      [
        'After twenty years of job interviews, I ask everybody the same last question.',
        '做了二十年的面试官，我最后总会问每个人同一个问题。',
      ],
      ['Tell me about something you changed your mind about.', '请告诉我一件你改变过看法的事。'],
      [
        'Most candidates have rehearsed their strengths, and a harmless weakness as well.',
        '大多数应聘者都排练过自己的优点，还有一个无伤大雅的缺点。',
      ],
      [
        'Hardly anyone has prepared for this, so for once I hear a person think.',
        '几乎没有人准备过这个问题，所以我终于能听见一个人在思考。',
      ],
      [
        'One engineer admitted that she had been wrong about her own best idea.',
        '有位工程师承认，她看错了自己最得意的想法。',
      ],
      [
        'She had tested it, watched it fail and written down the reason.',
        '她做了测试，看着它失败，并写下了原因。',
      ],
      ['We offered her the job the same afternoon.', '当天下午，我们就录用了她。'],
    ],
    questions: [
      {
        question: 'What does the speaker want to find out with the last question?',
        questionZh: '说话人想用最后一个问题了解什么？',
        options: [
          'How a person thinks',
          'How well a person prepared',
          'How much a person wants to earn',
        ],
        answer: 'How a person thinks',
      },
      {
        question: 'What have most candidates rehearsed?',
        questionZh: '大多数应聘者排练过什么？',
        options: [
          'A story about a failure',
          'Their strengths and a harmless weakness',
          'Questions about the company',
        ],
        answer: 'Their strengths and a harmless weakness',
      },
      {
        question: 'Why did the engineer get the job?',
        questionZh: '那位工程师为什么被录用？',
        options: [
          'Her best idea was a success',
          'She could test an idea and admit that it was wrong',
          'She had twenty years of experience',
        ],
        answer: 'She could test an idea and admit that it was wrong',
      },
    ],
  },
];
