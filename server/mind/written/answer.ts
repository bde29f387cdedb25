import type { ConversationEvaluation } from '@/api/stories';

import type { Idea } from '../../content/stories/types';
import { findWord } from '../../dictionary';
import { findTalk, isUnlike, says, toPlainWords } from '../../stories/ideas';
import type { AnswerRequest } from '../types';
import { offerHelp } from './chat/safety';
import { FAULTLESS, reviewText } from './review';

const FEWEST_WORDS = 3;
/** Of all words: who says the same again and again has fewer different ones. */
const LEAST_VARIETY = 0.5;

const wordsIn = (text: string): string[] => text.toLowerCase().match(/[a-z0-9']+/g) ?? [];

/** More than a word or two, and more than what the learner was told to say. */
function isOwnSentence({ answer, goal }: AnswerRequest): boolean {
  const words = wordsIn(answer);
  const different = new Set(words).size;
  return (
    different >= FEWEST_WORDS &&
    different >= words.length * LEAST_VARIETY &&
    !wordsIn(answer).join(' ').includes(wordsIn(goal).join(' '))
  );
}

const BEST_OF_A_MISS = 4;
const LEAST_OF_A_HIT = 5;

/** By what has to be said, whatever the words, and how good the English is. */
export function judgeWrittenAnswer(request: AnswerRequest): ConversationEvaluation {
  const { answer, goal, expectedAnswer } = request;
  const help = offerHelp(answer);
  if (help) return { achieved: true, score: FAULTLESS, feedback: help[1], corrections: [] };
  const review = reviewText({ text: answer });
  const talk = findTalk(goal);
  const ideas = talk?.ideas ?? toIdeas(expectedAnswer, answer);
  // What a learner spells wrong is said all the same.
  const missing = ideas.filter((idea) => !says(answer, idea) && !says(review.corrected, idea));
  const isOwn = isOwnSentence(request);
  const isEnough = talk
    ? missing.length === 0
    : missing.length <= ideas.length * MOST_MISSING && !isOpposite(answer, missing);
  const achieved = isOwn && isEnough && !(talk && isUnlike(answer, talk));
  const corrections = review.mistakes.map(({ original, corrected }) => ({ original, corrected }));
  if (achieved)
    return {
      achieved,
      score: Math.max(LEAST_OF_A_HIT, review.score),
      feedback: review.tips ?? '说得好，意思清楚。',
      corrections,
    };
  const left = talk && missing.length < ideas.length ? missing.map(([name]) => name) : [];
  const hint = !isOwn
    ? '试着用自己的话说一个完整的句子。'
    : left.length > 0
      ? `还差一点：${left.join('、')}。`
      : '意思还没有说到。';
  return {
    achieved,
    score: isOwn ? Math.round(BEST_OF_A_MISS * (1 - missing.length / (ideas.length || 1))) : 1,
    feedback: `${hint}可以这样说：${expectedAnswer}`,
    corrections,
  };
}

/** One of the words is there, but with a "not". */
const isOpposite = (answer: string, missing: readonly Idea[]): boolean =>
  missing.some(([, forms]) => new RegExp(`\\b(?:${forms.source})\\b`).test(toPlainWords(answer)));

/** Too common to tell whether an answer says what was expected. */
const SMALL = new Set(
  "a an the i i'm i'd you he she it we they be is am are do to of in on at and my me for would like can please with have that this".split(
    ' ',
  ),
);
const MOST_MISSING = 0.6;

const lemmaOf = (word: string): string => findWord(word)?.entry.word ?? word;

/** For questions that nobody wrote ideas for: the words of the expected answer that carry its meaning. */
function toIdeas(expected: string, answer: string): Idea[] {
  const given = wordsIn(toPlainWords(answer));
  return [...new Set(wordsIn(toPlainWords(expected)).map(lemmaOf))]
    .filter((lemma) => !SMALL.has(lemma))
    .map((lemma) => {
      const forms = [lemma, ...given.filter((word) => lemmaOf(word) === lemma)];
      return [lemma, new RegExp(forms.join('|'))];
    });
}
