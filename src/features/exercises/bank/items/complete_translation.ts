/*
 * Lists Chinese sentences with an English translation that lacks one word. The entries carry
 * neither type nor id; the type and the prefix "ct" are handed to numberItems beside them.
 */
import { numberItems } from '../numberItems';

/**
 * The blank has five underscores whatever the length of the answer; the hint is what shows that
 * length. It must be changed along with the answer: "delayed" has 7 letters, so its hint is "d"
 * and six underscores. The answer is a single word of 5 to 11 letters.
 */
export const completeTranslation = numberItems('complete_translation', 'ct', [
  {
    sentenceCn: '我的航班晚点了两个小时。',
    sentenceEn: 'My flight was _____ by two hours.',
    answer: 'delayed',
    hint: 'd______',
  },
  {
    sentenceCn: '在图书馆里请保持安静。',
    sentenceEn: 'Please keep _____ in the library.',
    answer: 'quiet',
    hint: 'q____',
  },
  {
    sentenceCn: '他忘了关厨房的窗户。',
    sentenceEn: 'He _____ to close the kitchen window.',
    answer: 'forgot',
    hint: 'f_____',
  },
  {
    sentenceCn: '我们下周有历史考试。',
    sentenceEn: 'We have a _____ exam next week.',
    answer: 'history',
    hint: 'h______',
  },
  {
    sentenceCn: '她每个月都存一点钱。',
    sentenceEn: 'She saves a little _____ every month.',
    answer: 'money',
    hint: 'm____',
  },
  {
    sentenceCn: '请在这里写下你的地址。',
    sentenceEn: 'Please write your _____ here.',
    answer: 'address',
    hint: 'a______',
  },
  {
    sentenceCn: '医生建议他多休息。',
    sentenceEn: 'The doctor has _____ him to rest more.',
    answer: 'advised',
    hint: 'a______',
  },
  {
    sentenceCn: '这家店的衣服很便宜。',
    sentenceEn: 'The clothes in this shop are _____.',
    answer: 'cheap',
    hint: 'c____',
  },
  {
    sentenceCn: '我弟弟对恐龙很感兴趣。',
    sentenceEn: 'My brother is very _____ in dinosaurs.',
    answer: 'interested',
    hint: 'i_________',
  },
  {
    sentenceCn: '我完全同意你的意见。',
    sentenceEn: 'I completely agree with your _____.',
    answer: 'opinion',
    hint: 'o______',
  },
]);
