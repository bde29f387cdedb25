/*
 * Builds vocabulary cards, each joining a word, its pronunciation and Chinese meaning with an
 * example sentence in both languages. A local helper turns compact positional arguments into full
 * items as the module loads.
 */
import type { FlashcardItem } from '../exerciseOnlyTypes';

/**
 * The second argument is a tuple unpacked in the parameter list, keeping the three facts about the
 * word apart from the example. All the values are strings, so only their order tells them apart:
 * swapping phonetic and meaningCn would still compile.
 */
const write = (
  id: string,
  [word, phonetic, meaningCn]: readonly [word: string, phonetic: string, meaningCn: string],
  exampleSentence: string,
  exampleSentenceCn: string,
): FlashcardItem => ({
  type: 'flashcard',
  id,
  word,
  phonetic,
  meaningCn,
  exampleSentence,
  exampleSentenceCn,
});

/**
 * The example sentence uses the word in the very form shown on the card, as 'curious' in 'The
 * curious cat looked into every box.' Phonetics stand between slashes and follow American
 * pronunciation, as the opening /sk/ of schedule shows.
 */
export const flashcard: readonly FlashcardItem[] = [
  write(
    'fc01',
    ['comfortable', '/ˈkʌmfərtəbəl/', '舒适的，舒服的'],
    'These shoes are very comfortable.',
    '这双鞋穿着很舒服。',
  ),
  write(
    'fc02',
    ['curious', '/ˈkjʊriəs/', '好奇的'],
    'The curious cat looked into every box.',
    '这只好奇的猫把每个箱子都瞧了一遍。',
  ),
  write(
    'fc03',
    ['delicious', '/dɪˈlɪʃəs/', '美味的，可口的'],
    'Your chicken soup is really delicious.',
    '你做的鸡汤真好喝。',
  ),
  write(
    'fc04',
    ['promise', '/ˈprɑːməs/', '承诺，答应'],
    'I promise to call you every week.',
    '我答应每周都给你打电话。',
  ),
  write(
    'fc05',
    ['schedule', '/ˈskedʒuːl/', '日程，时间表'],
    'My schedule is full until Friday.',
    '我的日程到星期五都排满了。',
  ),
  write(
    'fc06',
    ['suggest', '/səˈdʒest/', '建议，提议'],
    'I suggest taking the earlier train.',
    '我建议坐早一点的那班火车。',
  ),
  write(
    'fc07',
    ['exhausted', '/ɪɡˈzɔːstɪd/', '精疲力竭的'],
    'We were exhausted after the long walk.',
    '走了那么远，我们都精疲力竭了。',
  ),
  write(
    'fc08',
    ['journey', '/ˈdʒɜːrni/', '旅程，旅行'],
    'The journey to the village took a day.',
    '去那个村子，路上花了一天。',
  ),
  write(
    'fc09',
    ['opinion', '/əˈpɪnjən/', '意见，看法'],
    'I have a different opinion about that.',
    '对这件事，我有不同的看法。',
  ),
  write(
    'fc10',
    ['grateful', '/ˈɡreɪtfəl/', '感激的'],
    'I am very grateful for your help.',
    '非常感谢你的帮助。',
  ),
];
