/*
 * Supplies ten English sentences, each with four Chinese readings of which one is right. The list
 * goes to numberItems under the type name 'meaning_choice' and the prefix 'mc'.
 */
import { numberItems } from '../numberItems';

/**
 * The correct reading is stored as text, not as an index, so answer must repeat one option
 * character for character, including the full stop 。 at the end. Options can then be reordered
 * freely, but rewording the right one means editing both places. The wrong options turn on the
 * phrase being tested: for 'hardly ever', 几乎每天 (almost every day) stands against the correct 几乎从不
 * (almost never), so a learner who misses the negative sense picks the opposite.
 */
export const meaningChoice = numberItems('meaning_choice', 'mc', [
  {
    sentence: "I can't afford a new laptop.",
    options: [
      '我不想要新笔记本电脑。',
      '我买不起新笔记本电脑。',
      '我找不到新笔记本电脑。',
      '我不需要新笔记本电脑。',
    ],
    answer: '我买不起新笔记本电脑。',
  },
  {
    sentence: 'She used to live in a small village.',
    options: [
      '她习惯了小村庄的生活。',
      '她以前住在一个小村庄。',
      '她打算搬到一个小村庄。',
      '她现在住在一个小村庄。',
    ],
    answer: '她以前住在一个小村庄。',
  },
  {
    sentence: 'He hardly ever eats breakfast.',
    options: ['他早餐吃得很快。', '他几乎每天都吃早餐。', '他几乎从不吃早餐。', '他刚刚吃完早餐。'],
    answer: '他几乎从不吃早餐。',
  },
  {
    sentence: "You don't have to wait for me.",
    options: ['你不必等我。', '你不愿意等我。', '你不可以等我。', '你没有等过我。'],
    answer: '你不必等我。',
  },
  {
    sentence: 'The meeting was put off until Friday.',
    options: [
      '会议提前到了周五。',
      '会议推迟到了周五。',
      '周五的会议取消了。',
      '会议一直开到周五。',
    ],
    answer: '会议推迟到了周五。',
  },
  {
    sentence: 'I ran into my old teacher yesterday.',
    options: [
      '我昨天碰巧遇见了以前的老师。',
      '我昨天打电话给以前的老师。',
      '我昨天跑步去看望以前的老师。',
      '我昨天故意躲开了以前的老师。',
    ],
    answer: '我昨天碰巧遇见了以前的老师。',
  },
  {
    sentence: 'It might rain this afternoon.',
    options: [
      '今天下午下过雨了。',
      '今天下午不会下雨。',
      '今天下午一定会下雨。',
      '今天下午可能会下雨。',
    ],
    answer: '今天下午可能会下雨。',
  },
  {
    sentence: 'My phone is almost out of power.',
    options: [
      '我的手机快充满电了。',
      '我的手机差点丢了。',
      '我的手机快没电了。',
      '我的手机早就没电了。',
    ],
    answer: '我的手机快没电了。',
  },
  {
    sentence: 'He is too young to drive a car.',
    options: [
      '他年纪太小，不能开车。',
      '他很年轻，喜欢开车。',
      '他年纪虽小，却会开车。',
      '他年纪太大，不能开车。',
    ],
    answer: '他年纪太小，不能开车。',
  },
  {
    sentence: "I'd rather stay in tonight.",
    options: [
      '今晚我不得不待在家里。',
      '昨晚我一直待在家里。',
      '今晚我更想出门玩。',
      '今晚我更想待在家里。',
    ],
    answer: '今晚我更想待在家里。',
  },
]);
