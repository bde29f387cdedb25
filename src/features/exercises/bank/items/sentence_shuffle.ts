/*
 * Supplies ten sentences to be rebuilt from loose words, with the Chinese meaning as the prompt.
 * The list goes to numberItems under the type name 'sentence_shuffle' and the prefix 'ss'.
 */
import { numberItems } from '../numberItems';

/**
 * shuffledWords holds every word of correctWords plus two that do not belong, so its length is
 * always two more: the first entry has 8 correct words and 10 shuffled ones, the extras being
 * 'many' and 'drinking'. Repeated words count separately. The last entry needs 'as' twice and
 * lists it twice, so a check that works with a set of words would lose one. Capitals are kept
 * ('The', 'Do') and match between the two arrays, while the final punctuation mark is left out of
 * both.
 */
export const sentenceShuffle = numberItems('sentence_shuffle', 'ss', [
  {
    sentenceCn: '医生叫他多喝水。',
    correctWords: ['The', 'doctor', 'told', 'him', 'to', 'drink', 'more', 'water'],
    shuffledWords: [
      'him',
      'doctor',
      'more',
      'drink',
      'told',
      'many',
      'The',
      'water',
      'to',
      'drinking',
    ],
  },
  {
    sentenceCn: '她太累了，没法做饭。',
    correctWords: ['She', 'was', 'too', 'tired', 'to', 'cook'],
    shuffledWords: ['tired', 'so', 'She', 'cook', 'to', 'too', 'cooked', 'was'],
  },
  {
    sentenceCn: '你知道最近的车站在哪儿吗？',
    correctWords: ['Do', 'you', 'know', 'where', 'the', 'nearest', 'station', 'is'],
    shuffledWords: [
      'is',
      'where',
      'Do',
      'near',
      'station',
      'nearest',
      'know',
      'you',
      'does',
      'the',
    ],
  },
  {
    sentenceCn: '我弟弟想当飞行员。',
    correctWords: ['My', 'brother', 'wants', 'to', 'be', 'a', 'pilot'],
    shuffledWords: ['becoming', 'an', 'brother', 'pilot', 'wants', 'be', 'a', 'to', 'My'],
  },
  {
    sentenceCn: '这个包比我的重。',
    correctWords: ['This', 'bag', 'is', 'heavier', 'than', 'mine'],
    shuffledWords: ['most', 'than', 'bag', 'heavier', 'heavy', 'mine', 'This', 'is'],
  },
  {
    sentenceCn: '谁打碎了厨房的窗户？',
    correctWords: ['Who', 'broke', 'the', 'kitchen', 'window'],
    shuffledWords: ['did', 'window', 'broken', 'the', 'kitchen', 'broke', 'Who'],
  },
  {
    sentenceCn: '这家餐馆以面条出名。',
    correctWords: ['This', 'restaurant', 'is', 'famous', 'for', 'noodles'],
    shuffledWords: ['noodles', 'for', 'is', 'as', 'This', 'restaurant', 'famous', 'from'],
  },
  {
    sentenceCn: '我们本该早点出发。',
    correctWords: ['We', 'should', 'have', 'left', 'earlier'],
    shuffledWords: ['left', 'should', 'We', 'must', 'leaving', 'earlier', 'have'],
  },
  {
    sentenceCn: '这条路上的车太多了。',
    correctWords: ['There', 'are', 'too', 'many', 'cars', 'on', 'this', 'road'],
    shuffledWords: ['much', 'on', 'are', 'many', 'this', 'road', 'too', 'cars', 'There', 'has'],
  },
  {
    sentenceCn: '我的手机没有你的新。',
    correctWords: ['My', 'phone', 'is', 'not', 'as', 'new', 'as', 'yours'],
    shuffledWords: ['yours', 'phone', 'as', 'your', 'than', 'as', 'not', 'My', 'is', 'new'],
  },
]);
