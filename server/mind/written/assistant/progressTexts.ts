/*
 * Turns a learner's study figures into ready-made messages, each a pair with the English text
 * first and the Chinese second. Nothing is stored between calls: a message depends on the
 * `StudyProgress` passed in and on nothing else. The functions work as ladders of early returns,
 * so the order of the tests matters, and a later text may rely on what the earlier tests ruled
 * out. `count` and `nameWords` supply the parts that vary in length, so that the sentences around
 * them stay fixed.
 */
import type { StudyProgress } from '../../types';
import type { Line } from '../chat/line';

/**
 * Caps the words named in one sentence. The tests below still look at the full lists, so 40 due
 * words count as 40 although five are shown.
 */
const MOST_WORDS = 5;

/**
 * Adds a plain "s" for anything but exactly one: `count(1, 'word')` gives "1 word", `count(0,
 * 'word')` gives "0 words". Units with an irregular plural would come out wrong, and the Chinese
 * texts need no such help.
 */
const count = (number: number, unit: string): string =>
  `${number} ${unit}${number === 1 ? '' : 's'}`;

/** In English and in Chinese. */
const nameWords = (words: readonly string[]): Line => {
  // Keeps the front of the list in the order given, so whoever builds the list decides which words
  // get named.
  const named = words.slice(0, MOST_WORDS);
  // An empty list yields two empty strings, which would leave a hole in the sentence. Callers
  // therefore test the length before they use the names.
  return [named.join(', '), named.join('、')];
};

/**
 * Tells three situations apart: nothing learned ever, nothing done today, and some work done
 * today. Only the last mentions the streak.
 */
export function summarize(progress: StudyProgress): Line {
  const { learnedToday, reviewedToday, learned, streakDays } = progress;
  // Either kind of work counts as having started. With 0 learned and 8 reviewed the sum is 8, so
  // the learner gets the report further down, which then reads "0 new words and reviewed 8".
  if (learnedToday + reviewedToday === 0)
    return learned === 0
      ? [
          'You have not started today. How about three words? It takes two minutes.',
          '今天还没有开始。先学三个单词怎么样？只要两分钟。',
        ]
      : [
          `You have not started today, but you know ${count(learned, 'word')} already. Warm up with a few of them.`,
          `今天还没有开始，不过你已经学过 ${learned} 个单词了。先复习几个热热身吧。`,
        ];
  // A streak is praised from two days on. Both 0 and 1 take the other branch, where coming back
  // tomorrow is said to make two days.
  const [streak, streakZh]: Line =
    streakDays > 1
      ? [`That makes ${streakDays} days in a row!`, `你已经连续学习 ${streakDays} 天了！`]
      : ['Come back tomorrow, and it is two days in a row.', '明天也来，就连续两天了。'];
  return [
    `Today you learned ${count(learnedToday, 'new word')} and reviewed ${reviewedToday}. You have learned ${count(learned, 'word')} so far. ${streak}`,
    `今天你学了 ${learnedToday} 个新单词，复习了 ${reviewedToday} 个。到现在一共学过 ${learned} 个单词。${streakZh}`,
  ];
}

/**
 * `dueWords` has to arrive with the word learned longest ago in front: the last message says
 * "those you learned first", and nothing here sorts the list.
 */
export function remind({ dueWords, learned }: StudyProgress): Line {
  const [words, wordsZh] = nameWords(dueWords);
  // Has to come before the test for an empty `dueWords`. A beginner has no due words either, and
  // would otherwise be praised for mastering every word.
  if (learned === 0)
    return [
      'You have not learned any words yet, so there is nothing to review. Go and meet a few new ones.',
      '你还没有学过单词，所以没有要复习的。先去学几个新词吧。',
    ];
  if (dueWords.length === 0)
    return [
      'You have mastered every word you learned. Nothing to review now: try something new.',
      '学过的单词你都掌握了，现在没有要复习的。可以学点新的。',
    ];
  return [
    `Begin with those you learned first: ${words}. Try to remember the meaning before you look.`,
    `先复习最早学的这几个：${wordsZh}。先回想意思，再看答案，记得更牢。`,
  ];
}

/**
 * Difficult words outrank everything else here. Only without them do the totals matter, and
 * `mastered` is used in the last message alone.
 */
export function analyse({ difficultWords, learned, mastered }: StudyProgress): Line {
  const [words, wordsZh] = nameWords(difficultWords);
  if (difficultWords.length > 0)
    return [
      `These trip you up most often: ${words}. One sentence of your own with each word helps more than copying it ten times.`,
      `你最常答错的是：${wordsZh}。给每个词写一句和自己有关的话，比抄十遍管用。`,
    ];
  // Keeps the last message from saying "0 of the 0 words" to somebody who has not begun.
  if (learned === 0)
    return [
      'There is nothing to go by yet. Learn a few words and answer some questions, then I can tell you.',
      '还没有记录，看不出薄弱的地方。学几个单词、答几道题，我就能告诉你了。',
    ];
  return [
    `No difficult words at the moment. You have mastered ${mastered} of the ${count(learned, 'word')} you learned. Reviews will do the rest.`,
    `现在没有错词。学过的 ${learned} 个单词里，有 ${mastered} 个已经掌握，其余的靠复习来巩固。`,
  ];
}

/**
 * Gives one piece of advice, the most pressing first: a backlog of reviews, then difficult words,
 * then a short streak, and last something new for those with none of these.
 */
export function advise(progress: StudyProgress): Line {
  const { learnedToday, dueWords, difficultWords, streakDays } = progress;
  const [due, dueZh] = nameWords(dueWords);
  const [difficult, difficultZh] = nameWords(difficultWords);
  // The backlog is measured against today's new words. After 4 new words, 12 due words are still
  // accepted and 13 are not, since 13 > 12. With none learned today a single due word is enough.
  // An empty list never passes, because 0 is not greater than 0, so `due` names at least one word
  // here.
  if (dueWords.length > learnedToday * 3)
    return [
      `Review first, then learn new words. Begin with ${due}. Ten minutes are enough.`,
      `先复习，再学新词。从 ${dueZh} 开始，十分钟就好。`,
    ];
  if (difficultWords.length > 0)
    return [
      `Work on the difficult ones today: ${difficult}. Read each of them aloud, then make a sentence.`,
      `今天的重点是错词：${difficultZh}。每个词大声读一遍，再造一个句子。`,
    ];
  // Streaks of 0, 1 and 2 days get the three-day plan; from 3 on it would be behind the learner.
  if (streakDays < 3)
    return [
      'Start small: five words a day, three days in a row. The habit counts more than the number.',
      '先不求多，连续三天，每天学五个词。习惯比数量重要。',
    ];
  return [
    'You are doing well. Try something new today: chat with a character for five minutes and use the words you learned.',
    '你的节奏很好。今天试试新的：找一个角色聊五分钟，把学过的单词用出来。',
  ];
}

/**
 * Each entry can cheer any learner: those that quote a figure have a second text for when it is
 * too small to boast of, and the last needs no figure at all. A new entry should keep to this, so
 * that a caller may pick one without looking at the progress first. `count` only bends the noun,
 * which is why the entry on mastered words picks "is" or "are" itself.
 */
export const CHEERS: readonly ((progress: StudyProgress) => Line)[] = [
  ({ learned }) =>
    learned > 0
      ? [
          `You have learned ${count(learned, 'word')}, and you did that yourself. Keep going, I believe in you!`,
          `你已经学过 ${learned} 个单词，每一个都是你自己记住的。继续，我看好你！`,
        ]
      : [
          'Everybody who speaks English well began with one word. Today is your first day!',
          '每个英语说得好的人，都是从第一个单词开始的。今天就是你的第一天！',
        ],
  ({ streakDays }) =>
    streakDays > 1
      ? [
          `${streakDays} days in a row! Many people stop on day two. You did not.`,
          `连续 ${streakDays} 天！很多人第二天就停了，你没有。`,
        ]
      : [
          'You opened the app today. That already beats "maybe tomorrow".',
          '今天打开应用，你就已经赢过了“明天再说”。',
        ],
  ({ mastered }) =>
    mastered > 0
      ? [
          `${count(mastered, 'word')} ${mastered === 1 ? 'is' : 'are'} yours for good. Nobody can take that away.`,
          `${mastered} 个单词已经彻底属于你了，谁也拿不走。`,
        ]
      : [
          'Slow is fine. Bamboo grows roots for years, and then it shoots up.',
          '慢一点没关系。竹子头几年只长根，然后一下子蹿得很高。',
        ],
  () => [
    'Mistakes are fine. Those who dare to speak learn fastest. Deep breath, and once more!',
    '说错了也没关系，敢开口的人进步最快。深呼吸，再来一个！',
  ],
];
