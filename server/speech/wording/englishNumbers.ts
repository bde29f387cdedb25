/**
 * Spells out numbers in English words. Everything rests on `cardinal`, which splits a number at
 * its largest scale and calls itself for the parts; ordinals change its last word, and years are
 * mostly read as two halves. It takes whole numbers from zero up, while `amount` accepts written
 * text with commas and decimals.
 */
const ONES =
  'zero one two three four five six seven eight nine ten eleven twelve thirteen fourteen fifteen sixteen seventeen eighteen nineteen'.split(
    ' ',
  );
/**
 * The two blanks keep each word at its tens digit; they aren't read, since numbers below 20 are
 * answered earlier.
 */
const TENS = '_ _ twenty thirty forty fifty sixty seventy eighty ninety'.split(' ');
/**
 * Largest first, as the first that fits is taken.
 */
const SCALES = [
  [1e9, 'billion'],
  [1e6, 'million'],
  [1e3, 'thousand'],
] as const;
const IRREGULAR: Record<string, string> = {
  ...{ one: 'first', two: 'second', three: 'third', five: 'fifth', eight: 'eighth' },
  ...{ nine: 'ninth', twelve: 'twelfth' },
};

/** 1205 is "one thousand two hundred and five". */
export function cardinal(value: number): string {
  if (value < 20) return ONES[value]!;
  if (value < 100)
    return [TENS[Math.floor(value / 10)], value % 10 && ONES[value % 10]].filter(Boolean).join(' ');
  if (value < 1000) {
    const rest = value % 100;
    return `${ONES[Math.floor(value / 100)]} hundred${rest ? ` and ${cardinal(rest)}` : ''}`;
  }
  const [size, name] = SCALES.find(([scale]) => value >= scale)!;
  const rest = value % size;
  // 1005 needs its "and" here; in 1205 the remaining 205 brings its own.
  const link = rest > 0 && rest < 100 ? ' and' : '';
  return `${cardinal(Math.floor(value / size))} ${name}${rest ? `${link} ${cardinal(rest)}` : ''}`;
}

export function ordinal(value: number): string {
  // Only the last word changes: 21 is "twenty first".
  const words = cardinal(value).split(' ');
  const last = words.pop()!;
  const ending = IRREGULAR[last] ?? (last.endsWith('y') ? `${last.slice(0, -1)}ieth` : `${last}th`);
  return [...words, ending].join(' ');
}

/** 1905 is "nineteen oh five", 2005 "two thousand and five", 2024 "twenty twenty four". */
export function year(value: number): string {
  const [century, rest] = [Math.floor(value / 100), value % 100];
  // Must come before the next check, or 2000 would be "twenty hundred".
  if (century % 10 === 0 && rest < 10) return cardinal(value);
  if (rest === 0) return `${cardinal(century)} hundred`;
  return `${cardinal(century)} ${rest < 10 ? 'oh ' : ''}${cardinal(rest)}`;
}

/** One by one, as in a phone number. */
export const digits = (text: string): string =>
  [...text.replace(/\D/g, '')].map((digit) => ONES[Number(digit)]).join(' ');

/** "1,500" and "3.25" as written in a text. */
export function amount(text: string): string {
  const [whole = '', fraction] = text.replaceAll(',', '').split('.');
  // Twelve digits still fit the billions; longer numbers are read digit by digit.
  const words = whole.length > 12 ? digits(whole) : cardinal(Number(whole));
  return fraction ? `${words} point ${digits(fraction)}` : words;
}
