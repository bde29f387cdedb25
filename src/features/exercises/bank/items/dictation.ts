/*
 * Supplies the word-bank dictation exercises: an English sentence, its Chinese translation, and
 * the words offered for rebuilding it. The entries carry no type or id; both the kind and a short
 * prefix go to numberItems next to the array, and its result is what gets exported.
 */
import { numberItems } from '../numberItems';

/**
 * In each entry, words begins with the words of the sentence in order, without the closing full
 * stop or question mark but with their capitals, and ends with three extras. The first entry has
 * seven sentence words, then teeth, last and loose, so ten in all. When a sentence changes, its
 * words must change too, or it can no longer be built. The extras resemble real words in sound,
 * spelling or sense, such as lives for leaves or down for up.
 */
export const dictation = numberItems('dictation', 'dc', [
  {
    sentence: 'My little brother lost his front tooth.',
    sentenceCn: '我弟弟掉了一颗门牙。',
    words: ['My', 'little', 'brother', 'lost', 'his', 'front', 'tooth', 'teeth', 'last', 'loose'],
  },
  {
    sentence: 'The last bus leaves at half past ten.',
    sentenceCn: '末班车十点半开。',
    words: ['The', 'last', 'bus', 'leaves', 'at', 'half', 'past', 'ten', 'lives', 'hour', 'then'],
  },
  {
    sentence: 'Could you turn the heating up a little?',
    sentenceCn: '你能把暖气开大一点吗？',
    words: ['Could', 'you', 'turn', 'the', 'heating', 'up', 'a', 'little', 'eating', 'down', 'bit'],
  },
  {
    sentence: 'We ran out of milk this morning.',
    sentenceCn: '今天早上我们的牛奶喝完了。',
    words: ['We', 'ran', 'out', 'of', 'milk', 'this', 'morning', 'rain', 'meal', 'off'],
  },
  {
    sentence: 'She always answers her messages late.',
    sentenceCn: '她回消息总是很晚。',
    words: ['She', 'always', 'answers', 'her', 'messages', 'late', 'answer', 'massage', 'let'],
  },
  {
    sentence: 'Our flight was delayed by heavy snow.',
    sentenceCn: '我们的航班因大雪延误了。',
    words: ['Our', 'flight', 'was', 'delayed', 'by', 'heavy', 'snow', 'fight', 'daily', 'have'],
  },
  {
    sentence: 'I need a new charger for my phone.',
    sentenceCn: '我需要给手机买个新充电器。',
    words: ['I', 'need', 'a', 'new', 'charger', 'for', 'my', 'phone', 'charge', 'change', 'mine'],
  },
  {
    sentence: 'The soup needs a pinch more salt.',
    sentenceCn: '汤里还得再加一小撮盐。',
    words: ['The', 'soup', 'needs', 'a', 'pinch', 'more', 'salt', 'soap', 'peach', 'soul'],
  },
  {
    sentence: 'He trains with his team twice a week.',
    sentenceCn: '他每周和队友一起训练两次。',
    words: ['He', 'trains', 'with', 'his', 'team', 'twice', 'a', 'week', 'tries', 'tea', 'walk'],
  },
  {
    sentence: 'Please write your name on the first page.',
    sentenceCn: '请把你的名字写在第一页。',
    words: [
      'Please',
      'write',
      'your',
      'name',
      'on',
      'the',
      'first',
      'page',
      'names',
      'fast',
      'pass',
    ],
  },
]);
