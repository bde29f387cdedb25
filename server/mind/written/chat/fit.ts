import { findWord } from '../../../dictionary';
import type { Asked } from './listener';
import { findThings, type Topic } from './things';

export const YES =
  /^(?:yes|yeah|yep|yup|sure|of course|a little|sometimes|often|always|very much|very well|absolutely|i (?:do|am|did|can|have)(?=$|[,.!]))(?=$|\W)/i;
export const NO =
  /^(?:no|nope|not really|never|not yet|nothing|none|i (?:don't|do not|didn't|can't|haven't|am not)|i'm not)(?=$|\W)/i;
/** Only these say it whatever follows. */
const PLAIN = /^(?:yes|yeah|yep|yup|sure|of course|no|nope|not really|never|not yet)(?=$|\W)/i;

/** "Do you like …?" is also answered by "I love …", "Can you …?" by "I can …". */
const SAME_VERB: readonly (readonly [question: RegExp, answer: RegExp])[] = [
  [/^do you like/i, /\b(?:like|love|enjoy|hate)\b/i],
  [/^can you/i, /\bcan(?:'t|not)?\b/i],
  [/^do you have/i, /\b(?:have|has)\b/i],
  [/^are you/i, /\b(?:i am|i'm)\b/i],
  [/\bwould you\b/i, /^(?:i would|i'd|i want|maybe)\b/i],
];

export const repeatsVerb = (question: string, text: string): boolean =>
  SAME_VERB.some(([asked, told]) => asked.test(question) && told.test(text));

const lemmasOf = (text: string): string[] =>
  (text.match(/[a-z]{4,}/gi) ?? []).map((word) => findWord(word)?.entry.word ?? word.toLowerCase());

const COMMON = new Set(
  'what which have like your would when that with about think best they this'.split(' '),
);

/** "Did you sleep well?" – "I slept four hours." */
const sharesWord = (question: string, text: string): boolean => {
  const asked = new Set(lemmasOf(question).filter((word) => !COMMON.has(word)));
  return lemmasOf(text).some((word) => asked.has(word));
};

const SHORT = 5;
const VERY_SHORT = 3;
const NEWS =
  /^(?:i|we|he|she|it|they|my|that|this|there)\b|\d|\b(?:two|three|four|five|six|seven|eight|nine|ten)\b/i;

/** An open question asks for the learner's own life. */
const OF_OTHERS = /^(?:people|everybody|mom|mum|dad|they|he|she|it|the|this|that|there|you)\b/i;

/** What people do and with whom: an answer to most open questions. */
const PASTIMES: ReadonlySet<Topic> = new Set([
  'food',
  'drinks',
  'sport',
  'music',
  'films',
  'books',
  'games',
  'art',
  'clothes',
  'family',
  'friends',
]);

/** Whether the text can be an answer to the question. */
export function isFitting({ subject, question }: Asked, text: string): boolean {
  const { ask, fits, yes } = question;
  const topics = findThings(text).map(({ topic }) => topic);
  const length = text.trim().split(/\s+/).length;
  if (fits === 'anything' && length > VERY_SHORT && OF_OTHERS.test(text)) return false;
  if (fits === 'anything')
    return (
      topics.length === 0 ||
      length <= VERY_SHORT ||
      topics.includes(subject as Topic) ||
      (topics.some((topic) => PASTIMES.has(topic)) &&
        /\b(?:we|together|with|to|\w+ing)\b/i.test(text))
    );
  if (fits instanceof RegExp) return fits.test(text);
  if (yes && PLAIN.test(text)) return true;
  if (fits === 'a name' && length <= VERY_SHORT) return true;
  if (sharesWord(ask[0], text)) return true;
  const wanted: readonly string[] = fits === 'a name' || !fits ? [subject] : fits;
  if (topics.length > 0) return topics.some((topic) => wanted.includes(topic));
  if (repeatsVerb(ask[0], text)) return true;
  if (yes) return YES.test(text) || NO.test(text);
  // "Spring", but not "We moved yesterday": that is news.
  return length <= SHORT && !NEWS.test(text);
}
