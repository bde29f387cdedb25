import type { Phones } from './pronunciations';

export interface HeardSound {
  phone: string;
  /** The word of the text that it was taken for; null when it fitted none. */
  word: number | null;
}

const VOWELS = new Set('aa ae ah ao aw ay eh er ey ih iy ow oy uh uw'.split(' '));
const CLOSE = new Set(
  'th-s th-f th-t dh-d dh-z v-w v-f r-l r-w l-n n-ng n-m z-s s-sh zh-sh jh-ch ch-sh b-p d-t g-k'.split(
    ' ',
  ),
);

/** 1 for the same sound, 0 for sounds nobody would take for one another. */
export function resemblance(a: string, b: string): number {
  if (a === b) return 1;
  if (VOWELS.has(a) && VOWELS.has(b)) return a === 'ah' || b === 'ah' ? 0.6 : 0.4;
  return CLOSE.has(`${a}-${b}`) || CLOSE.has(`${b}-${a}`) ? 0.4 : 0;
}

const SKIPPED = 0.8; // what it costs to leave a sound out, or to hear one too many
const OWN_WORD = 0.1; // what speaks for a sound that was already taken for this word

/** For every expected sound, word after word, the place of the heard one that stands for it, or null. */
export function align(words: readonly Phones[], heard: readonly HeardSound[]): (number | null)[] {
  const expected = words.flatMap((phones, word) => phones.map((phone) => ({ phone, word })));
  const width = heard.length + 1;
  const cost = new Float64Array((expected.length + 1) * width);
  const at = (i: number, j: number) => cost[i * width + j]!;
  const replaced = (i: number, j: number) => {
    const [wanted, given] = [expected[i - 1]!, heard[j - 1]!];
    const bonus = wanted.word === given.word ? OWN_WORD : 0;
    return at(i - 1, j - 1) + 1.5 * (1 - resemblance(wanted.phone, given.phone)) - bonus;
  };
  for (let i = 0; i <= expected.length; i++)
    for (let j = 0; j <= heard.length; j++)
      cost[i * width + j] =
        i === 0 || j === 0
          ? (i + j) * SKIPPED
          : Math.min(replaced(i, j), at(i - 1, j) + SKIPPED, at(i, j - 1) + SKIPPED);
  const places = expected.map((): number | null => null);
  for (let i = expected.length, j = heard.length; i > 0 && j > 0;)
    if (at(i, j) === replaced(i, j)) places[--i] = --j;
    else if (at(i, j) === at(i - 1, j) + SKIPPED) i--;
    else j--;
  return places;
}
