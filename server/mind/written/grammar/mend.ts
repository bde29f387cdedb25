/*
 * Corrects a learner's text with pattern rules and notes what was changed and why. mend picks the
 * rule list once for the whole text and cuts it into sentences; mendSentence mends spelling first,
 * then applies the rules one after another, and tidies capitals and spaces last. The sentences
 * push their findings into one shared array, which callers can pass to costOf for a total.
 */
import { capitalize } from '../../../capitalize';
import type { Mistake } from '../../types';
import { NOUN_RULES } from './nounRules';
import { STORY_RULE, tellsPast } from './pastRules';
import { PHRASE_RULES } from './phraseRules';
import type { Rule } from './rule';
import { mendSpelling } from './spelling';
import { VERB_RULES } from './verbRules';

interface ReadyRule {
  rule: Rule;
  pattern: RegExp;
}

/**
 * Compiled once, when the module loads. The flags given here replace those of a rule's own
 * pattern, so rules match in any letter case and their handlers must expect capitals.
 */
const prepare = (rule: Rule): ReadyRule => ({ rule, pattern: new RegExp(rule.wrong, 'gi') });

/**
 * Each rule works on the text left by the rules before it, so moving a group or a rule can change
 * what later ones find.
 */
const RULES = [...PHRASE_RULES, ...VERB_RULES, ...NOUN_RULES].map(prepare);
/**
 * The story rule goes first so that later rules meet the past form: once eat has become ate, the
 * rule for medicine answers with took.
 */
const RULES_OF_A_STORY = [prepare(STORY_RULE), ...RULES];

export interface FoundMistake extends Mistake {
  /**
   * Small mistakes are charged the lower cost in costOf.
   */
  small: boolean;
}

export interface Mended {
  corrected: string;
  mistakes: FoundMistake[];
}

/** The text in right English, with what was changed and why. */
export function mend(text: string): Mended {
  const mistakes: FoundMistake[] = [];
  // Decided on the whole text, since a sentence that names no time may belong to a story begun in
  // another one.
  const rules = tellsPast(text) ? RULES_OF_A_STORY : RULES;
  // Rules spell contractions with a straight apostrophe, so curly ones are changed first. Cutting
  // into sentences lets ^ and $ in a rule stand for the start and end of a sentence.
  const corrected = text
    .trim()
    .replaceAll('’', "'")
    .split(/(?<=[.!?\n])\s*(?=\S)/)
    .map((sentence) => mendSentence(sentence, rules, mistakes))
    .join(' ');
  return { corrected, mistakes };
}

function mendSentence(
  sentence: string,
  rules: readonly ReadyRule[],
  mistakes: FoundMistake[],
): string {
  const note = (original: string, corrected: string, reason: string, small = false): void => {
    const [before, after] = shorten(withoutComma(original), withoutComma(corrected));
    mistakes.push({ original: before, corrected: after, reason, small });
  };
  // Only words wholly in lower case are looked up, which leaves names alone, and parts of
  // hyphenated words or contractions are skipped.
  let text = sentence.replace(/(?<![\w'-])[a-z]+(?![\w'-])/g, (word) => {
    const meant = mendSpelling(word);
    if (!meant) return word;
    note(word, meant, '拼写。', true);
    return meant;
  });
  for (const { rule, pattern } of rules) {
    text = text.replace(pattern, (found: string, ...rest: unknown[]) => {
      // After the groups, replace passes the offset, the first number in the list. For "play
      // piano" at offset 2, rest begins with "play", "piano", 2, and the slice keeps the two
      // words. A group that didn't take part is undefined despite the cast, which is why handlers
      // give defaults.
      const groups = rest.slice(
        0,
        rest.findIndex((it) => typeof it === 'number'),
      ) as string[];
      // The text returned from a replace callback is inserted literally, so $1 to $9 are filled in
      // by hand here, with nothing for a group that is undefined.
      const right =
        typeof rule.right === 'string'
          ? rule.right.replace(/\$(\d)/g, (_, index: string) => groups[Number(index) - 1] ?? '')
          : rule.right(found, ...groups);
      // A handler declines a match by returning null. A change of case alone is dropped too, so it
      // is neither made nor noted.
      if (right === null || right.toLowerCase() === found.toLowerCase()) return found;
      note(found, right, rule.reason, rule.small);
      return right;
    });
  }
  // Spaces are tidied after the rules because an empty group can leave two in a row. None of this
  // is noted as a mistake.
  return writeCapitals(text)
    .replace(/ {2,}/g, ' ')
    .replace(/ ([?.!,])/g, '$1');
}

/**
 * The words march and may aren't in the list, so they stay in lower case; both are ordinary words
 * as well.
 */
const NAMES =
  /\b(monday|tuesday|wednesday|thursday|friday|saturday|sunday|january|february|april|june|july|august|september|october|november|december|english|chinese|china|beijing|shanghai|american?|london|british|christmas)\b/g;

/** Not counted as mistakes: what was heard has no capitals. */
const writeCapitals = (text: string): string =>
  capitalize(text.replace(/\bi\b(?!\.)/g, 'I').replace(NAMES, capitalize));

/**
 * A match can begin with the separator before it, which would look odd at the start of a tip.
 */
const withoutComma = (part: string): string => part.replace(/^[,;: ]+/, '').trim();

const CONTEXT = 1;

/** Only the words that differ, with a neighbour or two. */
function shorten(original: string, corrected: string): [string, string] {
  // With "yesterday i go to the park with mum" and went in place of go, two words agree at the
  // start and five at the end. One neighbour is kept on each side, which leaves "i go to" and "i
  // went to".
  const [before, after] = [original.split(' '), corrected.split(' ')];
  if (before.length <= 5) return [original, corrected];
  const shortest = Math.min(before.length, after.length);
  let start = 0;
  while (start < shortest && before[start] === after[start]) start += 1;
  let end = 0;
  // The bound keeps the common end from overlapping the common start when words repeat.
  while (end < shortest - start && before.at(-1 - end) === after.at(-1 - end)) end += 1;
  const cut = (words: string[]): string =>
    words.slice(Math.max(0, start - CONTEXT), words.length - Math.max(0, end - CONTEXT)).join(' ');
  return [cut(before), cut(after)];
}

/** The same mistake made twice costs once. */
export const costOf = (
  mistakes: readonly FoundMistake[],
  cost: { small: number; large: number },
): number =>
  [...new Map(mistakes.map((it) => [it.reason, it])).values()].reduce(
    (sum, { small }) => sum + (small ? cost.small : cost.large),
    0,
  );
