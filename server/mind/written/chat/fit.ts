import type { Asked } from './listener';
import { findThings, type Topic } from './things';

export const YES =
  /^(?:yes|yeah|yep|yup|sure|of course|a little|sometimes|often|always|very much|absolutely|i (?:do|am|did|can|have)(?=$|[,.!]))(?=$|\W)/i;
export const NO =
  /^(?:no|nope|not really|never|not yet|nothing|none|i (?:don't|do not|didn't|can't|haven't|am not)|i'm not)(?=$|\W)/i;
/** Only these say it whatever follows. */
const PLAIN = /^(?:yes|yeah|yep|yup|sure|of course|no|nope|not really|never|not yet)(?=$|\W)/i;

const SHORT = 5;
const NEWS =
  /^(?:i|we|he|she|it|they|my|that|this|there)\b|\d|\b(?:two|three|four|five|six|seven|eight|nine|ten)\b/i;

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
  const { fits, yes } = question;
  const topics = findThings(text).map(({ topic }) => topic);
  if (fits === 'anything')
    return (
      topics.length === 0 ||
      topics.includes(subject as Topic) ||
      (topics.some((topic) => PASTIMES.has(topic)) &&
        /\b(?:we|together|with|to|\w+ing)\b/i.test(text))
    );
  if (fits instanceof RegExp) return fits.test(text);
  if (yes && PLAIN.test(text)) return true;
  const wanted: readonly string[] = fits === 'a name' || !fits ? [subject] : fits;
  if (topics.length > 0) return topics.some((topic) => wanted.includes(topic));
  if (yes) return YES.test(text) || NO.test(text);
  // "Spring", but not "We moved yesterday": that is news.
  return text.trim().split(/\s+/).length <= SHORT && !NEWS.test(text);
}
