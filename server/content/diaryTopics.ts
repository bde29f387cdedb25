/** One a day, in turn. */
export const DIARY_TOPICS: readonly { topic: string; topicZh: string }[] = [
  { topic: 'What was the best moment of your day?', topicZh: '今天最美好的一刻是什么？' },
  { topic: 'Describe a meal you enjoyed this week.', topicZh: '描述这周你吃得很开心的一顿饭。' },
  { topic: 'Who made you laugh lately, and how?', topicZh: '最近谁把你逗笑了？怎么逗的？' },
  {
    topic: 'If you had a free day tomorrow, what would you do?',
    topicZh: '如果明天你有一天空闲，你会做什么？',
  },
  { topic: 'Describe the view from your window.', topicZh: '描述一下你窗外的景色。' },
  { topic: 'What are you looking forward to?', topicZh: '你正在期待什么？' },
];
