/**
 * Supplies diary questions in English and Chinese, some with a pattern that tells whether an
 * answer keeps to the point. The patterns look for pieces of words anywhere in the text, ignoring
 * case, so one stem covers several forms: tast finds taste and tasty, celebrat finds celebrate and
 * celebration. They are lenient for the same reason, as eat is also found in great and go in good.
 * None has the g flag, so test keeps no position between calls and one pattern can serve many
 * answers. Array order is the order of the days, so an insertion moves the later topics.
 */
export interface DiaryTopic {
  topic: string;
  /**
   * Says the same as topic and has to change with it. It has no pattern of its own: the words in
   * about are English, so an answer written wholly in Chinese to the question about a meal would
   * match nothing.
   */
  topicZh: string;
  /** Words of which an answer to the point has at least one; without it anything can be to the point. */
  about?: RegExp;
}

/** One a day, in turn. */
export const DIARY_TOPICS: readonly DiaryTopic[] = [
  { topic: 'What was the best moment of your day?', topicZh: '今天最美好的一刻是什么？' },
  {
    topic: 'Describe a meal you enjoyed this week.',
    topicZh: '描述这周你吃得很开心的一顿饭。',
    about:
      /eat|ate|food|meal|cook|breakfast|lunch|dinner|rice|noodle|soup|delicious|restaurant|tast|drink|cake|dish/i,
  },
  { topic: 'Who made you laugh lately, and how?', topicZh: '最近谁把你逗笑了？怎么逗的？' },
  {
    topic: 'If you had a free day tomorrow, what would you do?',
    topicZh: '如果明天你有一天空闲，你会做什么？',
  },
  {
    topic: 'Describe the view from your window.',
    topicZh: '描述一下你窗外的景色。',
    about:
      /window|see|view|tree|building|street|road|sky|car|park|river|people|house|light|outside/i,
  },
  { topic: 'What are you looking forward to?', topicZh: '你正在期待什么？' },
  {
    topic: 'Describe somebody in your family.',
    topicZh: '描述你的一位家人。',
    about:
      /mother|father|mom|mum|dad|brother|sister|grand|parent|uncle|aunt|cousin|family|son|daughter|wife|husband/i,
  },
  {
    topic: 'What is the weather like today, and how does it make you feel?',
    topicZh: '今天天气怎么样？给你什么感觉？',
    about: /weather|sun|rain|cloud|wind|hot|cold|warm|cool|snow|fog|storm|umbrella|dry|wet/i,
  },
  { topic: 'Write about something you learned this week.', topicZh: '写一写这周你学到的一件事。' },
  {
    topic: 'Which song, film or book would you give to a friend, and why?',
    topicZh: '你会把哪首歌、哪部电影或哪本书推荐给朋友？为什么？',
    about: /song|film|movie|book|music|read|watch|listen|story|sing|novel/i,
  },
  { topic: 'Describe your perfect Sunday.', topicZh: '描述你理想的星期天。' },
  { topic: 'What is a small thing that makes you happy?', topicZh: '什么小事会让你开心？' },
  {
    topic: 'Describe your way to school or to work.',
    topicZh: '描述你上学或上班的路。',
    about: /walk|bus|bike|car|subway|metro|train|road|street|way|minutes|school|work|ride|go/i,
  },
  {
    topic: 'What would you like to tell your younger self?',
    topicZh: '你想对小时候的自己说什么？',
  },
  {
    topic: 'Describe an animal you like.',
    topicZh: '描述一种你喜欢的动物。',
    about:
      /animal|cat|dog|bird|panda|rabbit|fish|horse|tiger|monkey|elephant|pet|lion|bear|tail|legs/i,
  },
  {
    topic: 'What was difficult today, and what did you do about it?',
    topicZh: '今天遇到了什么困难？你怎么做的？',
  },
  {
    topic: 'Write about a friend and what you like about them.',
    topicZh: '写一写你的一位朋友，以及你喜欢他或她的地方。',
  },
  {
    topic: 'Where would you like to travel, and what would you do there?',
    topicZh: '你想去哪里旅行？在那里做什么？',
    about: /travel|go|visit|trip|city|country|sea|beach|mountain|see|place|plane|train/i,
  },
  {
    topic: 'Describe your room.',
    topicZh: '描述你的房间。',
    about: /room|bed|desk|wall|window|book|chair|door|floor|lamp|small|big/i,
  },
  { topic: 'What do you do when you cannot sleep?', topicZh: '睡不着的时候你会做什么？' },
  { topic: 'What good habit would you like to have?', topicZh: '你想养成什么好习惯？' },
  {
    topic: 'Describe a festival you love.',
    topicZh: '描述一个你喜爱的节日。',
    about:
      /festival|new year|christmas|birthday|mid-autumn|spring|moon|family|lantern|fireworks|celebrat|holiday/i,
  },
  {
    topic: 'If you could have one superpower for a day, how would you use it?',
    topicZh: '如果你有一天的超能力，你会怎么用？',
  },
  { topic: 'Write about something you made yourself.', topicZh: '写一件你亲手做的东西。' },
  {
    topic: 'What did somebody do for you that you still remember?',
    topicZh: '别人为你做过的哪件事你至今还记得？',
  },
  {
    topic: 'What sport or exercise do you do, and how often?',
    topicZh: '你做什么运动？多久一次？',
    about:
      /sport|run|play|swim|ball|walk|exercise|football|basketball|badminton|gym|bike|yoga|danc|jump|never|lazy/i,
  },
  {
    topic: 'Describe the last present you gave or got.',
    topicZh: '描述你最近送出或收到的一件礼物。',
  },
  { topic: 'What do you want to be better at?', topicZh: '你想在哪方面做得更好？' },
  { topic: 'Tell a story from when you were little.', topicZh: '讲一个你小时候的故事。' },
  { topic: 'What three things are you thankful for today?', topicZh: '今天你感谢哪三件事？' },
];
