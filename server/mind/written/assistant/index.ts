/*
 * Answers a message to the study assistant by rule, in English or Chinese. The helpers return a
 * Line, a pair with the English text first and the Chinese second, and writeAssistantAnswer picks
 * one of the two at the very end, for the text and the button labels alike. A message passes
 * through a fixed row of attempts, from an offer of help over corrections, grammar and words to
 * comfort and the topics, and the first that yields something ends the search. The helpers return
 * null to pass the message on. No state is kept between calls.
 */
import type { AssistantAction } from '@/api/companion';
import type { ScreenName } from '@/navigation/screens';

import { findWord } from '../../../dictionary';
import type { AssistantAnswer, AssistantRequest, StudyProgress } from '../../types';
import { findLoss } from '../chat/care/loss';
import type { Line } from '../chat/line';
import { offerHelp } from '../chat/safety';
import { sayInEnglish } from '../inEnglish';
import { reviewText } from '../review';
import { GRAMMAR_ANSWERS } from './grammarAnswers';
import { advise, analyse, CHEERS, remind, summarize } from './progressTexts';

/**
 * Give either opens or asks. With both, opens wins and the quick action is lost.
 */
interface Offer {
  label: Line;
  opens?: ScreenName;
  /** A quick action. */
  asks?: string;
}

const DIFFICULT: Offer = { opens: 'DifficultWords', label: ['Difficult words', '看看错词'] };
const STATS: Offer = { opens: 'StudyStats', label: ['Statistics', '学习统计'] };
const SUMMARY: Offer = { asks: 'daily_summary', label: ["Today's summary", '今日总结'] };
const WHAT_TO_REVIEW: Offer = {
  asks: 'review_remind',
  label: ['What should I review?', '该复习什么？'],
};
const ADVICE: Offer = { asks: 'study_advice', label: ['Give me advice', '给我建议'] };

interface Topic {
  hears: RegExp;
  say(progress: StudyProgress, turn: number): Line;
  offers: readonly Offer[];
}

const TOPICS: readonly Topic[] = [
  {
    hears: /总结|今天.*(?:学|情况)|进度|summary|progress|how (?:am i|did i)/i,
    say: summarize,
    offers: [STATS, WHAT_TO_REVIEW],
  },
  { hears: /复习|忘|review/i, say: remind, offers: [DIFFICULT] },
  { hears: /薄弱|弱点|错词|答错|weak|mistakes?/i, say: analyse, offers: [DIFFICULT, ADVICE] },
  {
    hears: /鼓励|加油|累|难过|放弃|坚持不|encourage|cheer|tired/i,
    // The turn may grow without limit; the remainder keeps it inside the list, and summarize is
    // there for an empty one.
    say: (progress, turn) => (CHEERS[turn % CHEERS.length] ?? summarize)(progress),
    offers: [ADVICE],
  },
  {
    hears:
      /建议|怎么学|计划|方法|提高|advice|how (?:can|should|do) i (?:learn|study|improve)|plan/i,
    say: advise,
    offers: [WHAT_TO_REVIEW],
  },
  {
    hears: /^(?:你好|您好|嗨|hi|hello|hey)/i,
    say: () => [
      'Hello! I know your progress, and I can explain words and grammar. Where shall we begin?',
      '你好！我记得你的学习进度，也能解释单词和语法。想先看什么？',
    ],
    offers: [SUMMARY, ADVICE],
  },
  {
    hears: /谢谢|thank/i,
    say: () => [
      "You're welcome! Ask me anything about your studies.",
      '不客气！学习的事，随时找我。',
    ],
    offers: [],
  },
  {
    hears: /再见|拜拜|bye/i,
    say: () => ['Goodbye, and come and see me tomorrow!', '再见，明天也来看看我吧！'],
    offers: [],
  },
];

/**
 * Both examples fit patterns in explain. Whoever changes those patterns should see that the
 * examples still work.
 */
const NO_ANSWER: Line = [
  'I can\'t answer that one. I can tell you about your progress and what to review, explain words and correct sentences. Try: "What does kettle mean?"',
  '这个我答不上来。我能告诉你学习进度、该复习什么，也能解释单词、改句子，比如：“kettle 是什么意思？”',
];

/** A word with its meaning and a sentence; null when the dictionary doesn't have it. */
function describe(word: string): Line | null {
  // The English text prefers the first English meaning and puts the Chinese one in brackets;
  // without an English meaning the Chinese one stands alone. Both languages leave out the example
  // when the entry has no sentences.
  const entry = findWord(word)?.entry;
  if (!entry) return null;
  const { meaningCn, meanings, sentences } = entry;
  const [example] = sentences;
  const inEnglish = meanings[0]?.en;
  return [
    `${entry.word}: ${inEnglish ? `${inEnglish} (${meaningCn})` : meaningCn}` +
      (example ? `\nFor example: ${example.en}` : ''),
    `${entry.word}：${meaningCn}。${example ? `\n例如：${example.en}\n${example.cn}` : ''}`,
  ];
}

/** "affect 和 effect 有什么区别", "the difference between affect and effect", "affect vs effect" */
function compare(message: string): Line | null {
  if (!/区别|不同|不一样|差别|怎么分|difference|\bvs\b/i.test(message)) return null;
  const pair = /([a-z'-]+)["”]?\s*(?:和|与|跟|、|and|vs\.?)\s*["“]?([a-z'-]+)/i.exec(message);
  // Without a pair, or with a word that the dictionary doesn't have, one of the two is missing and
  // the result is null, so that the message goes on to explain.
  const [first, second] = pair?.slice(1).map(describe) ?? [];
  return first && second ? [`${first[0]}\n\n${second[0]}`, `${first[1]}\n\n${second[1]}`] : null;
}

/** "abandon 是什么意思", "苹果用英语怎么说", or a word alone. */
function explain(message: string): Line | null {
  const english =
    /["“]?([a-z][a-z' -]*[a-z])["”]?\s*(?:这个(?:单)?词)?(?:是|的)?(?:什么意思|意思|怎么用|啥意思)/i.exec(
      message,
    )?.[1] ??
    /what (?:does|is) (?:the word )?["“]?([a-z' -]+?)["”]? mean/i.exec(message)?.[1] ??
    /^([a-z'-]+)[?？]?$/i.exec(message)?.[1];
  const description = english && describe(english);
  if (description) return description;
  // The u flag is needed for \p{Script=Han}. In "how do you say 苹果 in English" the second pattern
  // takes 苹果 and stops at the space.
  const chinese =
    /["“]?(\p{Script=Han}+?)["”]?(?:用英语|用英文|的?英语|的?英文)(?:怎么|如何)?(?:说|写|是)/u.exec(
      message,
    )?.[1] ?? /how (?:do|can) (?:i|you|we) say ["“]?(\p{Script=Han}+)/iu.exec(message)?.[1];
  const word = chinese && sayInEnglish(chinese);
  return word ? [`"${chinese}" is "${word}".`, `“${chinese}”可以说 ${word}。`] : null;
}

/**
 * Tested on the whole message, before correct cuts away the very words it looks for.
 */
const ASKS_IF_RIGHT = /对吗|对不对|语法|改|检查|correct|right\?|check/i;

/** "我这样说对吗：I very like it", "I very like it, is it correct?" */
function correct(message: string): Line | null {
  if (!ASKS_IF_RIGHT.test(message)) return null;
  const said = message
    .replace(/,? *(?:is|was) (?:it|this|that) (?:correct|right)\??$/i, '')
    .replace(/^(?:please )?(?:check|correct) (?:this|it|my sentence)? *:? */i, '');
  const sentence = /[a-z][a-z' ,.!?-]{8,}/i.exec(said)?.[0].trim();
  if (!sentence) return null;
  const { corrected, tips, mistakes } = reviewText({ text: sentence });
  // The tips are written in Chinese, so the English answer lists the changes instead, one to a
  // line.
  const changes = mistakes.map((it) => `${it.original} → ${it.corrected}`).join('\n');
  return mistakes.length > 0
    ? [`You can say it like this: ${corrected}\n${changes}`, `可以这样改：${corrected}\n${tips}`]
    : ['I found no mistake in that sentence.', '这句话我没有发现错误。'];
}

/** Answers from the learner's real numbers, the dictionary and written explanations. */
export function writeAssistantAnswer({
  message,
  turns,
  progress,
  language,
}: AssistantRequest): AssistantAnswer {
  const inLanguage = ([en, zh]: Line): string => (language === 'en' ? en : zh);
  // Used for each answer, so that text and labels come out in the same language. Without offers
  // there are no buttons.
  const answerWith = (line: Line, offers: readonly Offer[] = []): AssistantAnswer => ({
    text: inLanguage(line),
    actions: offers.map(({ label, opens, asks }): AssistantAction => ({
      ...(opens ? { type: 'navigate', route: opens } : { type: 'quick_action', actionType: asks }),
      label: inLanguage(label),
    })),
  });

  const text = message.trim();
  // Comes first, so that a message it recognizes is not taken for a sentence to correct or a word
  // to explain.
  const help = offerHelp(text);
  if (help) return answerWith(help);
  const isGreeting = /^(?:hi|hello|hey|thanks?|thank you|bye)\W*$/i.test(text);
  // Grammar stands before compare: "much 和 many 有什么区别" gets the written explanation rather than
  // two dictionary entries side by side. A bare greeting skips explain, which would look it up as
  // a word.
  const known =
    correct(text) ??
    GRAMMAR_ANSWERS.find(({ hears }) => hears.test(text))?.say ??
    compare(text) ??
    (isGreeting ? null : explain(text));
  if (known) return answerWith(known);
  // Stands before the topics, whose encouragement listens for words like 难过 and would otherwise
  // answer a loss with a cheer about learning.
  const comfort = findLoss(text)?.say[0];
  if (comfort) return answerWith(comfort);
  const topic = TOPICS.find(({ hears }) => hears.test(text));
  return topic
    ? answerWith(topic.say(progress, Math.floor(turns.length / 2)), topic.offers)
    : answerWith(NO_ANSWER, [SUMMARY, WHAT_TO_REVIEW]);
}
