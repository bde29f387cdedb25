/*
 * Turns a diary entry into a corrected text, advice in Chinese and a score. An answer from
 * offerHelp ends the work first, then a text in Chinese does, and both hand the entry back
 * uncorrected. Other entries go through mend, whose mistakes feed both the score and the tips.
 */
import { DIARY_TOPICS } from '../../content/diaryTopics';
import type { DiaryCorrection, DiaryRequest } from '../types';
import { offerHelp } from './chat/safety';
import { costOf, mend } from './grammar/mend';
import { findBetterWords } from './grammar/polish';
import { isChinese } from './language';
import { FAULTLESS } from './review';

const COST = { small: 0.5, large: 1.5 };
const MOST_TIPS = 3;
const BEST_BESIDE_THE_POINT = 4;

/** How good an entry can be by its length alone. */
const bestFor = (words: number): number => {
  // The steps are 5, 7, 9 and 10: an entry of 14 words can reach 7, one of 15 can reach 9.
  if (words < 6) return 5;
  if (words < 15) return 7;
  return words < 30 ? 9 : 10;
};

const CONNECTED = /\b(?:because|so|but|then|when|after|before|although|while|if|also)\b/i;

/** Corrects an entry and says in Chinese how it could be better. */
export function correctWrittenDiary({ topic, text }: DiaryRequest): DiaryCorrection {
  const help = offerHelp(text);
  if (help) return { correction: text, suggestion: help[1], score: FAULTLESS };
  if (isChinese(text))
    return {
      correction: text,
      suggestion: '这篇是用中文写的。试着用英语写几句，简单的词也可以。',
      score: 1,
    };
  const { corrected, mistakes } = mend(text);
  const words = text.match(/[a-z']+/gi)?.length ?? 0;
  const about = DIARY_TOPICS.find((it) => it.topic === topic)?.about;
  // A topic that isn't in DIARY_TOPICS has no pattern, so the entry can't count as beside the
  // point.
  const isBeside = about !== undefined && !about.test(text);
  // This weighs the whole list of mistakes, not just the tips shown below. With 40 words and a
  // cost of 2, half the cost counts: 10 - 1 = 9. With no English words, 20 / 0 is Infinity and the
  // factor stays 1. The score doesn't fall below 2 here.
  const cost = costOf(mistakes, COST);
  // A long text has room for more mistakes than a short one.
  const score = Math.round(Math.max(2, bestFor(words) - cost * Math.min(1, 20 / words)));

  const suggestions = [
    isBeside && `这篇没有写到话题“${topic}”，下次先回答话题吧。`,
    ...mistakes
      .slice(0, MOST_TIPS)
      .map(({ original, corrected: right, reason }) => `${original} → ${right}：${reason}`),
    ...(mistakes.length === 0 ? findBetterWords(corrected) : []),
    words < 15 && '再多写一两句：什么时候？和谁？你感觉怎么样？',
    words >= 15 && !CONNECTED.test(text) && '用 because、then 或 but 把句子连起来，读着会更顺。',
  ].filter((it): it is string => typeof it === 'string');
  return {
    correction: corrected,
    suggestion: suggestions.join('\n') || '写得很好！试着把它大声读一遍。',
    score: isBeside ? Math.min(score, BEST_BESIDE_THE_POINT) : score,
  };
}
