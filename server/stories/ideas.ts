import { STORY_LINES } from '../content/stories';
import type { Idea, Talk } from '../content/stories/types';

const WRITTEN_OUT: readonly (readonly [RegExp, string])[] = [
  [/[‘’]/g, "'"],
  [/\bcan(?:not|'?t)\b/g, 'can not'],
  [/\bwon'?t\b/g, 'will not'],
  [/\b(do|does|did|is|are|was|were|has|have|had|would|could|should|must)n'?t\b/g, '$1 not'],
  [/\bi'?m\b/g, 'i am'],
  [/\blet'?s\b/g, 'let us'],
  [/\b(it|that|what|there|here|he|she|who|where|how|everything)'s\b/g, '$1 is'],
  [/'re\b/g, ' are'],
  [/'ve\b/g, ' have'],
  [/'ll\b/g, ' will'],
  [/'d\b/g, ' would'],
  [/\bgonna\b/g, 'going to'],
  [/\bwanna\b/g, 'want to'],
  [/\s+/g, ' '],
];

/** Lower case and without contractions, so that an idea needs one wording for "I'm" and "I am". */
export const toPlainWords = (text: string): string =>
  WRITTEN_OUT.reduce((plain, [from, to]) => plain.replace(from, to), text.toLowerCase()).trim();

const CLAUSE_ENDS = /[.,;:!?]|\b(?:and|but|so|because)\b/;

/** "I do not know where it is" still asks where it is. */
const REVERSAL =
  /(?<!why )\b(?:not|never|no|nobody|nothing|without)\b(?! (?:only|just|forget|worry|know|sure|find|see|wait|mind))/;

/** "It was not your comic it was my cake": further on, the "not" belongs to something else. */
const WORDS_REVERSED = 4;

const isReversed = (before: string): boolean => {
  const clause = before.split(CLAUSE_ENDS).at(-1) ?? '';
  return REVERSAL.test(clause.trim().split(' ').slice(-WORDS_REVERSED).join(' '));
};

/** Whether an answer says it, and not its opposite. */
export function says(answer: string, [, wordings]: Idea): boolean {
  const plain = toPlainWords(answer);
  const source = wordings.source.replaceAll('\\w+', '(?!not |never |no )\\w+');
  const matches = plain.matchAll(new RegExp(`\\b(?:${source})\\b`, 'g'));
  return [...matches].some(({ index }) => !isReversed(plain.slice(0, index)));
}

/** The question that an answer belongs to, by what the application sends along with it. */
export const findTalk = (goal: string, expected: string): Talk | undefined =>
  STORY_LINES.flatMap(({ chapters }) => chapters)
    .flatMap(({ episodes }) => episodes)
    .flatMap(({ script }) => script)
    .filter((line): line is Talk => 'type' in line && line.type === 'conversation')
    .find((talk) => talk.goal[0] === goal && talk.expected === expected);
