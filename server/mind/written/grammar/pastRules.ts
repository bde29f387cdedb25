import { rule, type Rule } from './rule';
import { ONE, OFTEN, START } from './subjects';
import { anyVerb, verbOf } from './verbs';

const BASE = anyVerb('base');
const THIRD = anyVerb('third');
const PAST_TIME =
  '(?<!since )\\b(?:yesterday|this morning|last (?:night|week|weekend|month|year|summer|winter|spring|autumn|monday|tuesday|wednesday|thursday|friday|saturday|sunday)|(?:\\w+ )?(?:minute|hour|day|week|month|year)s? ago)\\b';

/** Forms that could also be the past, or another word. */
export const isUnclear = (text: string): boolean => verbOf(text, 'past') !== undefined;

const toPast = (text: string): string | null => {
  if (/^(am|is)$/i.test(text)) return 'was';
  if (/^are$/i.test(text)) return 'were';
  if (isUnclear(text)) return null;
  return (verbOf(text, 'base') ?? verbOf(text, 'third'))?.past ?? null;
};

/** "Yesterday I go …": only in the part of the sentence that names the past. */
function putInPast(sentence: string): string | null {
  const parts = sentence.split(
    // "We lost yesterday, I am sad" has two parts, "Yesterday, I go" only one.
    /(\b(?:because|but|so|that|who|which|if|now|today|tomorrow|usually)\b|(?<=\b(?:i|we|he|she|it|they|my)\b.*),(?= (?:i|we|he|she|it|they|my)\b))/i,
  );
  let changed = false;
  const mended = parts.map((part) => {
    if (!new RegExp(PAST_TIME, 'i').test(part)) return part;
    const subject = `(?:i|you|we|they|${ONE}|my (?:family|parents|friends|classmates)|(?:\\w+ )?and i|it|there)`;
    let next = part.replace(
      new RegExp(
        `(${START}|${PAST_TIME},? |^)(${subject} ${OFTEN})(am|is|are|${BASE}|${THIRD})\\b(?! to be)`,
        'gi',
      ),
      (all: string, before: string, who: string, verb: string) => {
        const past = toPast(verb);
        if (!past) return all;
        changed = true;
        return before + who + past;
      },
    );
    // What follows with "and" belongs to the same story.
    if (changed)
      next = next.replace(
        new RegExp(`\\b(and (?:then )?)(${BASE})\\b`, 'gi'),
        (all: string, and: string, verb: string) => {
          const past = toPast(verb);
          return past ? and + past : all;
        },
      );
    return next;
  });
  return changed ? mended.join('') : null;
}

export const PAST_RULE: Rule = rule(
  '讲过去的事，动词要用过去式。',
  new RegExp(`^(?=.*${PAST_TIME}).+$`),
  (found) => putInPast(found),
);

const ACTIONS =
  'go|eat|see|play|watch|meet|buy|cook|visit|make|run|drink|take|come|give|find|start|walk|swim|sing|dance|help|clean|wash|talk';

/** "Yesterday …" or "Today I go …" begins a story; what happens every day doesn't belong to it. */
export const tellsPast = (text: string): boolean =>
  new RegExp(`${PAST_TIME}|\\btoday,? (?:i|we) (?:went|${ACTIONS})\\b`, 'i').test(text) &&
  !/\b(?:every|usually|always|often|sometimes|never|tomorrow|will)\b/i.test(text);

/** For the sentences of such a story that name no time themselves. */
export const STORY_RULE: Rule = rule(
  '讲过去的事，动词要用过去式。',
  new RegExp(
    `(^|then |today,? |after that,? |and |but )(i|we|they|he|she) (${ACTIONS})\\b(?!.*\\b(?:same|now)\\b)`,
  ),
  (_, before = '', who = '', verb = '') => `${before}${who} ${verbOf(verb, 'base')?.past ?? verb}`,
);
