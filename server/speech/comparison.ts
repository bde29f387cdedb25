import { SOUNDS, type Phones } from './pronunciations';
import { runBatch } from './recognizer';
import { SAMPLE_RATE } from './samples';

/** A way to say a text: the sounds of each word. */
export type Saying = readonly Phones[];

/** Short steps, for sounds that are soon over. */
const STEPS_A_SECOND = 125;
/** A saying that fits badly still gets its score. Shifted tones: so people's words are told apart better. */
const THOROUGH = [
  ...['-frate', String(STEPS_A_SECOND), '-warp_params', '0.9', '-remove_silence', 'no'],
  ...['-beam', '1e-120', '-wbeam', '1e-100', '-pbeam', '1e-120', '-silprob', '1'],
];

/** A stretch of the recording, in samples. */
export interface Stretch {
  from: number;
  to: number;
}

const DOES_NOT_FIT = -1e6;

export interface Comparison {
  /**
   * How well each saying fits the sound: the higher, the better. Only the differences mean anything.
   */
  fits: number[];
  /** The same for any sounds in any order: no saying is much better than that unless it was said. */
  anything: number;
  /** Where the words of each saying would lie. */
  places: Stretch[][];
}

export async function compareSayings(
  samples: Int16Array,
  sayings: readonly Saying[],
): Promise<Comparison> {
  const names = new Map<string, string>();
  const nameOf = (phones: Phones) => {
    const spelling = phones.join(' ').toUpperCase();
    if (!names.has(spelling)) names.set(spelling, `word${names.size}`);
    return names.get(spelling)!;
  };
  const grammars = [
    ...sayings.map((words) => grammarOf(words.map(nameOf))),
    anyOrder(SOUNDS.map((sound) => nameOf([sound]))),
  ].map((text, i) => [`saying${i}.fsg`, text] as const);
  const segments = await runBatch(samples, {
    grammars: grammars.map(([name]) => name),
    arguments: ['-dict', 'words.dict', ...THOROUGH],
    files: {
      ...Object.fromEntries(grammars),
      'words.dict': [...names].map(([sounds, name]) => `${name} ${sounds}\n`).join(''),
    },
  });
  const places = segments.map(readPlaces);
  // A text far too long for the sound is given up on the way, with a score that looks good.
  const fits = segments.map((line, i) =>
    places[i]!.length > 0 ? Number(/ T (-?\d+) /.exec(line)![1]) : DOES_NOT_FIT,
  );
  return { fits, anything: fits.pop()!, places };
}

/** "… L 0 0 -183 0 <sil> 20 -149 0 word1 53": each step at which something begins, then the last one. */
function readPlaces(segments: string): Stretch[] {
  const parts = [...segments.matchAll(/(\d+) -?\d+ -?\d+ (\S+) (?=(\d+))/g)];
  const toSamples = (step: string) => (Number(step) * SAMPLE_RATE) / STEPS_A_SECOND;
  return parts
    .filter(([, , word]) => word!.startsWith('word'))
    .map(([, from, , to]) => ({ from: toSamples(from!), to: toSamples(to!) }));
}

const grammarOf = (names: readonly string[]) => `FSG_BEGIN saying
NUM_STATES ${names.length + 1}
START_STATE 0
FINAL_STATE ${names.length}
${names.map((name, i) => `TRANSITION ${i} ${i + 1} 1 ${name}`).join('\n')}
FSG_END
`;

const anyOrder = (names: readonly string[]) => `FSG_BEGIN anything
NUM_STATES 2
START_STATE 0
FINAL_STATE 1
${names.map((name) => `TRANSITION 0 1 1 ${name}\nTRANSITION 1 1 1 ${name}`).join('\n')}
FSG_END
`;
