/*
 * Judges a sentence written to practise a given word. A text that calls for help gets full marks
 * and the help itself, before any correction. Otherwise the general review supplies the grammar
 * score, which is then limited by two questions: is the word used, and is this a sentence at all?
 */
import type { SentenceEvaluation } from '@/api/words';

import { findWord } from '../../dictionary';
import type { SentenceRequest } from '../types';
import { offerHelp } from './chat/safety';
import { findBetterWords } from './grammar/polish';
import { FAULTLESS, reviewText } from './review';

const ENOUGH_WORDS = 5;
const MANY_WORDS = 9;

const lemmaOf = (word: string): string => findWord(word)?.entry.word ?? word.toLowerCase();

/** Scores a sentence that was written to practise one word. */
export function scoreWrittenSentence({ word, sentence }: SentenceRequest): SentenceEvaluation {
  const help = offerHelp(sentence);
  if (help)
    return {
      grammarScore: FAULTLESS,
      usageScore: FAULTLESS,
      naturalScore: FAULTLESS,
      overallScore: FAULTLESS,
      feedback: help[1],
      improvedSentence: sentence,
    };
  const { corrected, tips, mistakes, score } = reviewText({ text: sentence });
  const words = sentence.match(/[\p{L}'-]+/gu) ?? [];
  // Comparing headwords lets an inflected form count when the dictionary leads both to one entry.
  // The search in the whole text is for entries of several words, such as "look after", which no
  // single word can equal.
  const isUsed =
    words.some((text) => lemmaOf(text) === lemmaOf(word)) ||
    sentence.toLowerCase().includes(word.toLowerCase());
  // Capitalised words count as known without a lookup, so names don't spoil a sentence.
  const known = words.filter((text) => /^(?:[A-Z]|a$|i$)/.test(text) || findWord(text)).length;
  const different = new Set(words.map((text) => text.toLowerCase())).size;
  // "Go go go" has one different word and fails; two known words out of four are not more than
  // half and fail too.
  const isSentence = different >= 3 && known > words.length / 2;
  const examples = findWord(word)?.entry.sentences ?? [];
  const isCopied = examples.some(({ en }) => en.toLowerCase() === sentence.trim().toLowerCase());

  const grammarScore = isSentence ? score : Math.min(score, 3);
  // Six words, faultless and with the word used: grammar 9, usage 9, natural 8, overall 26 / 3,
  // rounded to 9.
  const usageScore = !isUsed ? 1 : isSentence ? Math.max(6, score) : 4;
  const naturalScore = Math.min(
    grammarScore,
    words.length >= MANY_WORDS ? 10 : words.length >= ENOUGH_WORDS ? 8 : 6,
  );
  const example = examples.find(({ en }) => en !== sentence)?.en;
  return {
    grammarScore,
    usageScore,
    naturalScore,
    overallScore: isUsed
      ? Math.round((grammarScore + usageScore + naturalScore) / 3)
      : Math.min(3, grammarScore),
    feedback: [
      !isUsed && `句子里没有用到 ${word}，换个句子把它放进去吧。`,
      !isSentence && '这还不是一个完整的句子，试着写出“谁做什么”。',
      isCopied && '这是词典里的例句，再写一句你自己的吧。',
      isUsed && isSentence && mistakes.length === 0 && `没有发现语法错误，${word} 用上了。`,
      mistakes.length > 0 && tips,
      mistakes.length === 0 && findBetterWords(sentence)[0],
      isUsed &&
        isSentence &&
        words.length < ENOUGH_WORDS &&
        '可以再加上时间、地点或原因，让句子更丰富。',
    ]
      .filter(Boolean)
      .join('\n'),
    improvedSentence: isUsed && isSentence ? corrected : (example ?? corrected),
  };
}
