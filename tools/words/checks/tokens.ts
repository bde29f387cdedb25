// The words of an English text.

/** Forms that the dictionary's own lists of forms lack or that an apostrophe hides. */
const IRREGULAR: Record<string, string> = {
  were: 'be',
  ones: 'one',
  others: 'other',
  cookies: 'cookie',
  hundreds: 'hundred',
  thousands: 'thousand',
  millions: 'million',
  "won't": 'will',
  "can't": 'can',
  cannot: 'can',
  "shan't": 'shall',
};
/** A full stop or an apostrophe that belongs to the word. */
const WITH_MARK = /^(?:[A-Za-z]\.(?:[A-Za-z]\.)+|(?:Mr|Mrs|Ms|Dr)\.|[Oo]'clock)/;

/** The words as they stand, without the marks around them. */
export function wordsOf(text: string): string[] {
  return text
    .split(/[\s—–…]+/)
    .map((part) => part.replace(/^[^A-Za-z0-9]+/, ''))
    .map((part) => WITH_MARK.exec(part)?.[0] ?? part.replace(/[^A-Za-z0-9]+$/, ''))
    .filter(Boolean);
}

/** "Don't" → "do", "Anna's" → "Anna", "Mondays" → "Monday": the word to look up. */
export function baseWord(word: string): string {
  if (WITH_MARK.test(word)) return word;
  if (/^[A-Z][a-z]+days$/.test(word)) return word.slice(0, -1);
  return (
    IRREGULAR[word.toLowerCase()] ?? word.replace(/n't$/, '').replace(/'(s|m|re|ve|ll|d)$/, '')
  );
}
