/*
 * Supplies ten English sentences with their Chinese translations, handed to numberItems together
 * with the type name 'listen_repeat' and the prefix 'lr'.
 */
import { numberItems } from '../numberItems';

/**
 * The entries hold content only, with no type or id of their own. The two fields must stay
 * translations of each other, so change sentenceCn whenever the sentence changes.
 */
export const listenRepeat = numberItems('listen_repeat', 'lr', [
  { sentence: 'What time does the next train arrive?', sentenceCn: '下一班火车几点到？' },
  { sentence: "I'll call you back in ten minutes.", sentenceCn: '我十分钟后给你回电话。' },
  { sentence: "The shower in my room doesn't work.", sentenceCn: '我房间的淋浴坏了。' },
  { sentence: 'Can I try these shoes in a bigger size?', sentenceCn: '这双鞋我能试试大一码的吗？' },
  { sentence: 'We usually have lunch around noon.', sentenceCn: '我们通常在中午前后吃午饭。' },
  { sentence: 'My sister has just passed her exam.', sentenceCn: '我姐姐刚刚通过了考试。' },
  { sentence: "It's getting dark, so let's go home.", sentenceCn: '天快黑了，我们回家吧。' },
  { sentence: 'He twisted his ankle playing tennis.', sentenceCn: '他打网球时扭伤了脚踝。' },
  { sentence: 'Would you mind opening the window?', sentenceCn: '可以麻烦你打开窗户吗？' },
  { sentence: 'I wish I had more time for reading.', sentenceCn: '要是我有更多时间看书就好了。' },
]);
