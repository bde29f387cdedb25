import type { Stretch } from './comparison';
import type { Phones } from './pronunciations';
import { SAMPLE_RATE } from './samples';
import { frameLevels } from './voiceActivity';

/** What becomes of a consonant when the voice joins in. */
const WITH_VOICE: Record<string, string> = {
  ...{ p: 'b', t: 'd', k: 'g', ch: 'jh', f: 'v', th: 'dh', s: 'z', sh: 'zh' },
};

/** How much of a word's first and last sound must have voice; the end of a word soon loses it. */
const VOICED_FROM = { first: 0.4, last: 0.2 };
/** Many people begin and end "b", "d" and "g" without voice, hardly anybody begins "p" with it. */
const [VOICE_HEARD, NO_VOICE_HEARD] = [4, -1.4];

/**
 * How much the voice speaks for `other` in place of `right`, in powers of e: "bag" for "back". The
 * recogniser hardly hears that difference.
 */
export function weighVoice(
  samples: Int16Array,
  right: Phones,
  places: readonly Stretch[],
): (other: Phones) => number {
  const loudest = Math.max(...frameLevels(samples));
  const weigh = (place: Stretch | undefined, from: number) =>
    place && shareOfVoice(samples, place, loudest) >= from ? VOICE_HEARD : NO_VOICE_HEARD;
  const last = right.length - 1;
  const weights = new Map([
    [last, weigh(places[last], VOICED_FROM.last)],
    [0, weigh(places[0], VOICED_FROM.first)],
  ]);
  return (other) => {
    const changed = right.findIndex((phone, i) => phone !== other[i]);
    const [wanted, given] = [right[changed] ?? '', other[changed] ?? ''];
    const weight = String(right.with(changed, given)) === String(other) && weights.get(changed);
    if (!weight) return 0;
    if (WITH_VOICE[wanted] === given) return weight;
    return WITH_VOICE[given] === wanted ? -weight : 0;
  };
}

const STEP = 0.005 * SAMPLE_RATE;
const WINDOW = 0.025 * SAMPLE_RATE;
const [HIGHEST_HZ, LOWEST_HZ] = [400, 73];
const LIKENESS = 0.75;
const QUIETEST = 0.03; // of the loudest moment

/** How much of a stretch is sung, so to speak: its waves come again and again. */
function shareOfVoice(samples: Int16Array, { from, to }: Stretch, loudest: number): number {
  const start = Math.max(0, from - SAMPLE_RATE / 100);
  const low = withoutHighTones(samples.subarray(start, to + 2 * WINDOW));
  let voiced = 0;
  let steps = 0;
  for (let at = from; at < to; at += STEP) {
    const [level] = frameLevels(samples.subarray(at, at + WINDOW));
    steps++;
    if ((level ?? 0) > QUIETEST * loudest && repeats(low, at - start)) voiced++;
  }
  return steps === 0 ? 0 : voiced / steps;
}

function withoutHighTones(samples: Int16Array): Float32Array {
  let [once, twice] = [0, 0];
  return Float32Array.from(samples, (sample) => {
    once += 0.3 * (sample - once);
    twice += 0.3 * (once - twice);
    return twice;
  });
}

function repeats(wave: Float32Array, at: number): boolean {
  for (let lag = SAMPLE_RATE / HIGHEST_HZ; lag <= SAMPLE_RATE / LOWEST_HZ; lag += 2) {
    let [product, one, other] = [0, 1, 1];
    for (let i = at; i < at + WINDOW; i += 2) {
      const [a, b] = [wave[i] ?? 0, wave[i + lag] ?? 0];
      product += a * b;
      one += a * a;
      other += b * b;
    }
    if (product > LIKENESS * Math.sqrt(one * other)) return true;
  }
  return false;
}
