/** One a day, in turn. */
export const GREETINGS: readonly { 'zh-CN': string; 'en-US': string }[] = [
  { 'zh-CN': '今天也来认识几个新单词吧', 'en-US': 'Ready to meet a few new words today?' },
  { 'zh-CN': '读一小段，比想一整天更有用', 'en-US': 'One short text beats a whole day of plans.' },
  { 'zh-CN': '说错没关系，开口就是进步', 'en-US': 'Mistakes are fine. Speaking up is progress.' },
  { 'zh-CN': '五分钟也算数', 'en-US': 'Five minutes count, too.' },
  { 'zh-CN': '昨天的生词，今天还记得吗？', 'en-US': 'Do you still remember yesterday’s words?' },
  { 'zh-CN': '泡杯茶，读篇文章', 'en-US': 'Make some tea and read an article.' },
  { 'zh-CN': '慢慢来，每天都走一步', 'en-US': 'Take your time, one step every day.' },
  { 'zh-CN': '好奇心是最好的老师', 'en-US': 'Curiosity is the best teacher.' },
  { 'zh-CN': '大声读一句英语试试', 'en-US': 'Try reading one sentence aloud.' },
  { 'zh-CN': '积少成多，词汇就是这样长大的', 'en-US': 'Word by word, your English grows.' },
  { 'zh-CN': '今天想聊点什么？', 'en-US': 'What would you like to talk about today?' },
  { 'zh-CN': '休息好了，就从一个单词开始', 'en-US': 'Well rested? Start with a single word.' },
  { 'zh-CN': '听一遍，跟一遍，记一辈子', 'en-US': 'Hear it, say it, keep it.' },
  { 'zh-CN': '坚持的人，最后都会感谢自己', 'en-US': 'Keep going. You will thank yourself.' },
];
