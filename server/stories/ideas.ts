import { STORY_LINES } from '../content/stories';
import { SCENARIO_TALKS } from '../content/stories/scenario';
import type { Idea, Talk } from '../content/stories/types';

const WRITTEN_OUT: readonly (readonly [RegExp, string])[] = [
  [/[‘’]/g, "'"],
  [/\bcan(?:not|'?t)\b/g, 'can not'],
  [/\bwon'?t\b/g, 'will not'],
  [/\b(do|does|did|is|are|was|were|has|have|had|would|could|should|must)n'?t\b/g, '$1 not'],
  [/\bi'?m\b/g, 'i am'],
  // Who speaks or types fast leaves out the apostrophe; "I am ill" stays.
  [/\b(what|that|where|who|how|there|here|he|she)s\b/g, '$1 is'],
  [/\bits (?=(?:a|the|my|your|our|not|ok|okay|all|so|too|very|just|only|because)\b)/g, 'it is '],
  [/\b(you|they)re\b/g, '$1 are'],
  [/\b(i|you|we|they)ve\b/g, '$1 have'],
  [/\b(you|they|it)ll\b/g, '$1 will'],
  [/(?<!\b(?:am|is|are|was|were|be|feel|felt|get|got|very|so|too|really) )\bill\b/g, 'i will'],
  [/\blet'?s\b/g, 'let us'],
  [
    /\b(it|that|what|there|here|he|she|who|where|how|every\w+|some\w+|no ?(?:body|one|thing))'s\b/g,
    '$1 is',
  ],
  [/'re\b/g, ' are'],
  [/'ve\b/g, ' have'],
  [/'ll\b/g, ' will'],
  [/'d\b/g, ' would'],
  [/\bu\b/g, 'you'],
  [/\br\b/g, 'are'],
  [/\bgonna\b/g, 'going to'],
  [/\bwanna\b/g, 'want to'],
  [/\s+/g, ' '],
];

/** Lower case and without contractions, so that an idea needs one wording for "I'm" and "I am". */
export const toPlainWords = (text: string): string =>
  WRITTEN_OUT.reduce((plain, [from, to]) => plain.replace(from, to), text.toLowerCase()).trim();

const CLAUSE_ENDS = /[.,;:!?]|\b(?:and|but|so|because)\b/;

/** "I do not like it because it is hot" gives a reason all the same. */
const BEGINS_CLAUSE = /^because\b/;

/** "I did not mean to I will call her" is two sentences without a stop; "I do not think I will call her" is one. */
const BEGINS_SENTENCE = /^(?:i (?:will|can|am|have)|let (?:me|us))\b/;
const GOES_ON =
  /\b(?:think|believe|say|said|know|sure|promise|mean|that|if|when|what|where|not|never|no|nobody|nothing)$/;

const REVERSAL = /\b(?:not|never|no|nobody|nothing|without|forgot)\b/;

/** "Why not", "do not worry", and a "no" that answers; "I do not know where it is" still asks where it is. */
const WITHOUT_REVERSAL =
  /\bwhy (?:do )?not\b|\bnot (?:only|just|forget|worry|know|sure|find|see|wait|mind)\b|\bno (?=(?:no|i|it|he|she|we|you|they|that|this|there|my|your|problem|worries|way|sorry|thanks)\b)/g;

/** "It was not your comic it was my cake": further on, the "not" belongs to something else. */
const WORDS_REVERSED = 4;

const isReversed = (before: string): boolean => {
  const clause = (before.split(CLAUSE_ENDS).at(-1) ?? '').replace(WITHOUT_REVERSAL, '');
  return REVERSAL.test(clause.trim().split(' ').slice(-WORDS_REVERSED).join(' '));
};

const beginsAnew = (said: string, before: string): boolean =>
  BEGINS_CLAUSE.test(said) || (BEGINS_SENTENCE.test(said) && !GOES_ON.test(before.trim()));

/** "I will" ends in the middle of "I will not do it". */
const AUXILIARY_END = /\b(?:am|is|are|was|were|do|does|did|will|would|can|could|should|have)$/;

/** Whether an answer says it, and not its opposite. */
export function says(answer: string, [, wordings]: Idea): boolean {
  const plain = toPlainWords(answer);
  const source = wordings.source.replaceAll('\\w+', '(?!not |never |no )\\w+');
  const matches = plain.matchAll(new RegExp(`\\b(?:${source})\\b`, 'g'));
  return [...matches].some(
    ({ 0: said, index }) =>
      (beginsAnew(said, plain.slice(0, index)) || !isReversed(plain.slice(0, index))) &&
      !(AUXILIARY_END.test(said) && /^ (?:not|never)\b/.test(plain.slice(index + said.length))),
  );
}

/** Whether an answer is about something else, whatever ideas are in it. */
export const isUnlike = (answer: string, { unless }: Talk): boolean =>
  unless !== undefined && new RegExp(`\\b(?:${unless.source})\\b`).test(toPlainWords(answer));

const IN_STORIES = STORY_LINES.flatMap(({ chapters }) => chapters)
  .flatMap(({ episodes }) => episodes)
  .flatMap(({ script }) => script)
  .filter((line): line is Talk => 'type' in line && line.type === 'conversation');

const TALKS = new Map(
  [...IN_STORIES, ...SCENARIO_TALKS].flatMap((talk) =>
    talk.goal.map((goal) => [goal, talk] as const),
  ),
);

/** The question that has this goal, in English or Chinese. */
export const findTalk = (goal: string): Talk | undefined => TALKS.get(goal);
