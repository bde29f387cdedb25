/*
 * Builds ten Chinese sentences to be said in English, each with one model translation and one or
 * two other wordings that also count. The ids are written out by hand, from 'st01' to 'st10'.
 */
import type { SpeakTranslationItem } from '../exerciseOnlyTypes';

/**
 * The first three arguments are fixed, and whatever follows is collected into acceptableAnswers.
 * 'st08' passes one extra sentence and gets an array of one; passing none would give an empty
 * array, not undefined. Order matters, because the first English sentence becomes expectedEnglish.
 */
const write = (
  id: string,
  sentenceCn: string,
  expectedEnglish: string,
  ...acceptableAnswers: string[]
): SpeakTranslationItem => ({
  type: 'speak_translation',
  id,
  sentenceCn,
  expectedEnglish,
  acceptableAnswers,
});

/**
 * expectedEnglish is not repeated in acceptableAnswers, so a comparison has to look at both
 * fields.
 */
export const speakTranslation: readonly SpeakTranslationItem[] = [
  write(
    'st01',
    '我每天骑车上班。',
    'I ride my bike to work every day.',
    'I cycle to work every day.',
    'I bike to work every day.',
  ),
  write(
    'st02',
    '这本书很有意思。',
    'This book is very interesting.',
    'This book is really interesting.',
  ),
  write(
    'st03',
    '我们明天一起吃饭吧。',
    "Let's eat together tomorrow.",
    "Let's have a meal together tomorrow.",
    "Let's have dinner together tomorrow.",
  ),
  write(
    'st04',
    '她说英语说得很好。',
    'She speaks English very well.',
    'Her English is very good.',
    'She speaks very good English.',
  ),
  write(
    'st05',
    '外面开始下雨了。',
    'It has started to rain outside.',
    'It has started raining outside.',
    "It's starting to rain outside.",
  ),
  write(
    'st06',
    '我把钥匙忘在家里了。',
    'I left my keys at home.',
    "I've left my keys at home.",
    'I left my keys at my house.',
  ),
  write(
    'st07',
    '请随手把门关上。',
    'Please close the door behind you.',
    'Please shut the door behind you.',
  ),
  write('st08', '他从来不喝咖啡。', 'He never drinks coffee.', "He doesn't ever drink coffee."),
  write(
    'st09',
    '我的手机快没电了。',
    'My phone is almost out of battery.',
    'My phone is about to die.',
    'My phone battery is almost dead.',
  ),
  write(
    'st10',
    '昨晚我睡得不太好。',
    "I didn't sleep very well last night.",
    "Last night I didn't sleep very well.",
    "I didn't sleep too well last night.",
  ),
];
