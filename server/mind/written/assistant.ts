/*
 * Answers a message to the study assistant in Chinese by rule, without a language model. The
 * trimmed message is first tried as a sentence to correct, a grammar question, a pair of words to
 * compare and a word to explain; the first of these that yields a text is the answer, without
 * buttons. Otherwise the first topic whose pattern matches writes its answer from the learner's
 * progress and adds its buttons. When no topic matches either, a fixed text says what can be
 * asked. Nothing is kept between calls: what changes from turn to turn comes from the request.
 */
import type { AssistantAction } from '@/api/companion';
import type { ScreenName } from '@/navigation/screens';

import { findWord } from '../../dictionary';
import type { AssistantAnswer, AssistantRequest, StudyProgress } from '../types';
import { GRAMMAR_ANSWERS } from './grammarAnswers';
import { sayInEnglish } from './inEnglish';
import { reviewText } from './review';

/**
 * The route is typed as a screen name, so a wrong one doesn't compile. The actionType of a quick
 * action is a plain string and has no such check.
 */
const open = (screen: ScreenName, label: string): AssistantAction => ({
  type: 'navigate',
  route: screen,
  label,
});
const ask = (actionType: string, label: string): AssistantAction => ({
  type: 'quick_action',
  actionType,
  label,
});

const DIFFICULT = open('DifficultWords', '看看错词');
const STATS = open('StudyStats', '学习统计');
const WHAT_TO_REVIEW = ask('review_remind', '该复习什么？');
const ADVICE = ask('study_advice', '给我建议');

/**
 * Takes the first five, so it relies on the lists being sorted with the most urgent words first.
 * An empty list gives an empty string, which is why the callers make sure that there are words.
 */
const nameWords = (words: readonly string[]): string => words.slice(0, 5).join('、');

/**
 * New and reviewed words count together: with 0 and 0 the day hasn't begun, and the words learned
 * before decide between a first start and a warm-up. A streak is named from 2 days on; below that
 * the text invites the learner back tomorrow.
 */
function summarize({ learnedToday, reviewedToday, learned, streakDays }: StudyProgress): string {
  if (learnedToday + reviewedToday === 0)
    return learned === 0
      ? '今天还没有开始。先学三个单词怎么样？只要两分钟。'
      : `今天还没有开始，不过你已经学过 ${learned} 个单词了。先复习几个热热身吧。`;
  return (
    `今天你学了 ${learnedToday} 个新单词，复习了 ${reviewedToday} 个。到现在一共学过 ${learned} 个单词。` +
    (streakDays > 1 ? `你已经连续学习 ${streakDays} 天了！` : '明天也来，就连续两天了。')
  );
}

/**
 * The order of the checks matters: before the first word is learned nothing is due either, and the
 * second text would then praise the learner for mastering everything.
 */
function remind({ dueWords, learned }: StudyProgress): string {
  if (learned === 0) return '你还没有学过单词，所以没有要复习的。先去学几个新词吧。';
  if (dueWords.length === 0) return '学过的单词你都掌握了，现在没有要复习的。可以学点新的。';
  return `先复习最早学的这几个：${nameWords(dueWords)}。先回想意思，再看答案，记得更牢。`;
}

const analyse = ({ difficultWords, learned, mastered }: StudyProgress): string =>
  difficultWords.length > 0
    ? `你最常答错的是：${nameWords(difficultWords)}。给每个词写一句和自己有关的话，比抄十遍管用。`
    : learned === 0
      ? '还没有记录，看不出薄弱的地方。学几个单词、答几道题，我就能告诉你了。'
      : `现在没有错词。学过的 ${learned} 个单词里，有 ${mastered} 个已经掌握，其余的靠复习来巩固。`;

/**
 * The first rule that fits wins. With 5 words learned today, 16 due words are more than 15 and
 * call for review, while 12 let the later rules speak. With none learned today a single due word
 * is enough, and more than 20 are too many on any day.
 */
function advise({ learnedToday, dueWords, difficultWords, streakDays }: StudyProgress): string {
  if (dueWords.length > 20 || dueWords.length > learnedToday * 3)
    return `先复习，再学新词。从 ${nameWords(dueWords)} 开始，十分钟就好。`;
  if (difficultWords.length > 0)
    return `今天的重点是错词：${nameWords(difficultWords)}。每个词大声读一遍，再造一个句子。`;
  if (streakDays < 3) return '先不求多，连续三天，每天学五个词。习惯比数量重要。';
  return '你的节奏很好。今天试试新的：找一个角色聊五分钟，把学过的单词用出来。';
}

/**
 * Those that quote a number have a second text for when it is still too small to be praised.
 */
const CHEERS: readonly ((progress: StudyProgress) => string)[] = [
  ({ learned }) =>
    learned > 0
      ? `你已经学过 ${learned} 个单词，每一个都是你自己记住的。继续，我看好你！`
      : '每个英语说得好的人，都是从第一个单词开始的。今天就是你的第一天！',
  ({ streakDays }) =>
    streakDays > 1
      ? `连续 ${streakDays} 天！很多人第二天就停了，你没有。`
      : '今天打开应用，你就已经赢过了“明天再说”。',
  ({ mastered }) =>
    mastered > 0
      ? `${mastered} 个单词已经彻底属于你了，谁也拿不走。`
      : '慢一点没关系。竹子头几年只长根，然后一下子蹿得很高。',
  () => '说错了也没关系，敢开口的人进步最快。深呼吸，再来一个！',
];

interface Topic {
  hears: RegExp;
  say(progress: StudyProgress, turn: number): string;
  actions: readonly AssistantAction[];
}

/**
 * The order decides when several patterns match: "复习计划" has both 复习 and 计划, and is answered as a
 * question about review because that topic stands before advice.
 */
const TOPICS: readonly Topic[] = [
  {
    hears: /总结|今天.*(?:学|情况)|进度|summary|progress|how (?:am i|did i)/i,
    say: summarize,
    actions: [STATS, WHAT_TO_REVIEW],
  },
  { hears: /复习|忘|review/i, say: remind, actions: [DIFFICULT] },
  { hears: /薄弱|弱点|错词|答错|weak|mistakes?/i, say: analyse, actions: [DIFFICULT, ADVICE] },
  {
    hears: /鼓励|加油|累|难过|放弃|坚持不|encourage|cheer|tired/i,
    // The remainder walks through the list and begins again: turns 0 to 3 take one text each, turn
    // 4 the first again. The summary would step in only if the list were empty.
    say: (progress, turn) => (CHEERS[turn % CHEERS.length] ?? summarize)(progress),
    actions: [ADVICE],
  },
  {
    hears:
      /建议|怎么学|计划|方法|提高|advice|how (?:can|should|do) i (?:learn|study|improve)|plan/i,
    say: advise,
    actions: [WHAT_TO_REVIEW],
  },
  {
    hears: /^(?:你好|您好|嗨|hi|hello|hey)/i,
    say: () => '你好！我记得你的学习进度，也能解释单词和语法。想先看什么？',
    actions: [ask('daily_summary', '今日总结'), ADVICE],
  },
  { hears: /谢谢|thank/i, say: () => '不客气！学习的事，随时找我。', actions: [] },
  { hears: /再见|拜拜|bye/i, say: () => '再见，明天也来看看我吧！', actions: [] },
];

/** A word with its meaning and a sentence; null when the dictionary doesn't have it. */
function describe(word: string): string | null {
  // The answer shows the word as the dictionary has it, which may differ from the form asked for.
  // An entry without sentences gives the meaning alone.
  const entry = findWord(word)?.entry;
  if (!entry) return null;
  const example = entry.sentences[0];
  return `${entry.word}：${entry.meaningCn}。${example ? `\n例如：${example.en}\n${example.cn}` : ''}`;
}

/** "affect 和 effect 有什么区别", "the difference between affect and effect", "affect vs effect" */
function compare(message: string): string | null {
  if (!/区别|不同|不一样|差别|怎么分|difference|\bvs\b/i.test(message)) return null;
  const pair = /([a-z'-]+)["”]?\s*(?:和|与|跟|、|and|vs\.?)\s*["“]?([a-z'-]+)/i.exec(message);
  const words = pair?.slice(1).map(describe) ?? [];
  // The length has to be checked because every() is true for an empty list: without a pair the
  // result would be an empty string, and ?? would not go on to explain. One unknown word spoils
  // the comparison.
  return words.length > 0 && words.every(Boolean) ? words.join('\n\n') : null;
}

/** "abandon 是什么意思", "苹果用英语怎么说", or a word alone. */
function explain(message: string): string | null {
  // Three ways to ask, tried in turn; the last takes a message that is one word and nothing else.
  // If the dictionary doesn't know the word, the message is still tried as a Chinese one below.
  const english =
    /["“]?([a-z][a-z' -]*[a-z])["”]?\s*(?:这个(?:单)?词)?(?:是|的)?(?:什么意思|意思|怎么用|啥意思)/i.exec(
      message,
    )?.[1] ??
    /what does ["“]?([a-z' -]+?)["”]? mean/i.exec(message)?.[1] ??
    /^([a-z'-]+)[?？]?$/i.exec(message)?.[1];
  const description = english && describe(english);
  if (description) return description;
  const chinese =
    /["“]?(\p{Script=Han}+?)["”]?(?:用英语|用英文|的?英语|的?英文)(?:怎么|如何)?(?:说|写|是)/u.exec(
      message,
    )?.[1];
  if (!chinese) return null;
  const word = sayInEnglish(chinese);
  return word ? `“${chinese}”可以说 ${word}。` : null;
}

/** "我这样说对吗：I very like it" */
function correct(message: string): string | null {
  const sentence = /[a-z][a-z' ,.!?-]{8,}/i.exec(message)?.[0].trim();
  if (!sentence || !/对吗|对不对|语法|改|检查|correct|right\?|check/i.test(message)) return null;
  const { corrected, tips, mistakes } = reviewText({ text: sentence });
  return mistakes.length > 0 ? `可以这样改：${corrected}\n${tips}` : '这句话我没有发现错误。';
}

/** Answers from the learner's real numbers, the dictionary and written explanations. */
export function writeAssistantAnswer({
  message,
  turns,
  progress,
}: AssistantRequest): AssistantAnswer {
  const text = message.trim();
  // "hello" alone would also pass as a word to explain, and the learner would get a dictionary
  // entry instead of a greeting.
  const isGreeting = /^(?:hi|hello|hey|thanks?|thank you|bye)\W*$/i.test(text);
  const known =
    correct(text) ??
    GRAMMAR_ANSWERS.find(({ hears }) => hears.test(text))?.say ??
    compare(text) ??
    (isGreeting ? null : explain(text));
  if (known) return { text: known, actions: [] };
  const topic = TOPICS.find(({ hears }) => hears.test(text));
  // Two turns make one exchange, so 5 turns give 2. This moves the encouragement on by one text
  // with each exchange.
  if (topic)
    return { text: topic.say(progress, Math.floor(turns.length / 2)), actions: topic.actions };
  return {
    text: '这个我答不上来。我能告诉你学习进度、该复习什么，也能解释单词、改句子，比如：“kettle 是什么意思？”',
    actions: [ask('daily_summary', '今日总结'), WHAT_TO_REVIEW],
  };
}
