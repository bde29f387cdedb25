/*
 * Builds listening exercises in which one word is left out of a sentence and chosen from three
 * options. Each sentence is written once with its word marked, and the full text, the gapped text
 * and the answer are all derived from that string, so these three can't drift apart. Options and
 * translation are still written by hand and must agree with it.
 */
import { BLANK } from '@/services/quiz';

import type { ListenFillItem } from '../exerciseOnlyTypes';

/** The missing word stands between stars. */
const write = (
  id: string,
  marked: string,
  sentenceCn: string,
  options: readonly string[],
): ListenFillItem => {
  // Exactly two stars are needed. 'It *snowed* all week, …' splits into 'It ', 'snowed' and ' all
  // week, …'; the spaces stay outside the stars, so both the full and the gapped sentence keep
  // their spacing. With no stars, the defaults give an empty answer and the gap lands at the end;
  // pieces after a third star are dropped. The answer keeps its capitals, so 'Thursday' must be
  // spelled that way among the options.
  const [before = '', answer = '', after = ''] = marked.split('*');
  return {
    type: 'listen_fill',
    id,
    sentence: before + answer + after,
    sentenceCn,
    blankSentence: before + BLANK + after,
    options,
    answer,
  };
};

/** Every option fits its sentence, so that only the ear can tell. */
export const listenFill: readonly ListenFillItem[] = [
  write('lf01', 'The next train leaves at *seven* tonight.', '下一班火车今晚七点开。', [
    'eleven',
    'seven',
    'nine',
  ]),
  write('lf02', 'She bought a pair of *green* shoes today.', '她今天买了一双绿色的鞋。', [
    'green',
    'brown',
    'cream',
  ]),
  write('lf03', 'My brother is waiting *outside* the school.', '我哥哥在学校外面等着。', [
    'inside',
    'behind',
    'outside',
  ]),
  write('lf04', 'We usually *walk* to work when it is sunny.', '天晴的时候，我们通常走路去上班。', [
    'drive',
    'walk',
    'ride',
  ]),
  write('lf05', 'I think my bag is *under* the kitchen table.', '我想我的包在厨房的桌子下面。', [
    'near',
    'behind',
    'under',
  ]),
  write('lf06', 'The soup was too *salty* for the children.', '这汤对孩子们来说太咸了。', [
    'salty',
    'spicy',
    'sweet',
  ]),
  write('lf07', 'Could you buy some *bread* on the way home?', '你回家路上能买点面包吗？', [
    'fruit',
    'meat',
    'bread',
  ]),
  write(
    'lf08',
    'It *snowed* all week, so we stayed at home.',
    '下了一星期的雪，所以我们待在家里。',
    ['rained', 'snowed', 'poured'],
  ),
  write('lf09', 'Their new apartment is on the *third* floor.', '他们的新公寓在三楼。', [
    'third',
    'first',
    'fourth',
  ]),
  write(
    'lf10',
    'Tom called me on *Thursday* about the trip.',
    '汤姆星期四打电话跟我说了旅行的事。',
    ['Tuesday', 'Saturday', 'Thursday'],
  ),
];
