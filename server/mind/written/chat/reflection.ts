/*
 * Turns a learner's statement into replies that repeat it from the partner's side. The text is
 * searched from its last sentence backwards for a part that is short enough, starts with a
 * subject, holds a verb and contains nothing unfit. That part then has its pronouns swapped in a
 * single pass, so "My brother helped me." gives "So your brother helped you." The Chinese half
 * quotes the learner's part as it was said. When no part qualifies the result is an empty list,
 * which callers can also read as a sign that there is nothing to say back.
 */
import { capitalize } from '../../../capitalize';
import { verbOf } from '../grammar/verbs';
import type { Line } from './line';

const SUBJECT =
  /^(?:i|we|he|she|they|it|there|(?:my|our|his|her|their|the|this|that|an?|one|some|many) \w+|mom|mum|dad|grandma|grandpa)(?=['\s])/i;
/**
 * These count as a verb without asking verbOf. Contractions are listed whole because hasVerb does
 * not split at an apostrophe.
 */
const HELPERS =
  /^(?:am|is|are|was|were|can|can't|will|won't|would|must|should|don't|doesn't|didn't|i'm|it's|he's|she's|we're|they're)$/i;
/**
 * One match in any of these forms is enough for hasVerb.
 */
const FORMS = ['base', 'third', 'past'] as const;

/** Not to be said back: some words need another answer. "You" is the partner only at the end. */
const UNFIT =
  /\byou(?!$| (?:today|yesterday|now|very)\b)|\byou're|["“”?]|\p{Script=Han}|\b(?:kill|dead|die|gun|knife|blood|drug|weapon|bomb)/iu;

/**
 * Used twice in findStatement: a longer sentence is first cut at its first joining word or comma,
 * and dropped only if the piece is still longer than this.
 */
const LONGEST = 12;
const SHORTEST = 3;

const OTHER_SIDE: Readonly<Record<string, string>> = {
  'i am': 'you are',
  'i was': 'you were',
  "i'm": "you're",
  "i've": "you've",
  "i'll": "you'll",
  "i'd": "you'd",
  "we're": "you're",
  i: 'you',
  me: 'you',
  we: 'you',
  us: 'you',
  you: 'me',
  my: 'your',
  our: 'your',
  mine: 'yours',
  ours: 'yours',
  myself: 'yourself',
  ourselves: 'yourselves',
};
/**
 * Alternatives are tried from left to right, in the order of the table, so "i am" must stand there
 * before "i" or it would never be matched whole.
 */
const SIDES = new RegExp(`\\b(?:${Object.keys(OTHER_SIDE).join('|')})\\b(?!')`, 'gi');

/**
 * An empty text counts as one word, which is still below SHORTEST.
 */
const countWords = (text: string): number => text.split(/\s+/).length;

const hasVerb = (text: string): boolean =>
  text
    .split(/[^a-z']+/i)
    .some((word) => HELPERS.test(word) || FORMS.some((it) => verbOf(word, it)));

/** The part that can be said back, from the sentence said last. */
function findStatement(text: string): string | null {
  // Last sentence first; an earlier one gets its turn only when the later ones do not qualify.
  for (const sentence of text.split(/(?<=[.!])\s+/).reverse()) {
    const whole = sentence.replace(/[.!\s]+$/, '');
    const [first = ''] = whole.split(/,? (?:because|but|so|and|when|which) |, /i);
    const part = countWords(whole) > LONGEST || whole.includes(', ') ? first : whole;
    const length = countWords(part);
    // Checked on the cut part, so an unfit word in the clause that was cut off does no harm.
    if (length < SHORTEST || length > LONGEST || UNFIT.test(part)) continue;
    if (SUBJECT.test(part) && hasVerb(part)) return part;
  }
  return null;
}

/** The learner's own words, said back from the other side: what was heard, and not a word more. */
export function reflect(text: string): Line[] {
  const own = findStatement(text);
  if (!own) return [];
  const said = own
    .replace(/^[A-Z](?=[a-z]* )/, (letter) => letter.toLowerCase())
    .replace(SIDES, (word) => OTHER_SIDE[word.toLowerCase()] ?? word);
  return [
    [`So ${said}. Tell me a little more!`, `你说的是“${own}”。再多说一点吧！`],
    [`Ah, ${said}.`, `啊，“${own}”。`],
    [`${capitalize(said)}? I'd like to hear more about that.`, `“${own}”？我想多听听。`],
    [`So ${said}.`, `你说的是“${own}”。`],
    [`Oh, ${said}.`, `哦，“${own}”。`],
  ];
}
