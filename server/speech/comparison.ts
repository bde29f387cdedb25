import { SOUNDS, type Phones } from './pronunciations';
import { runBatch } from './recognizer';

/** A way to say a text: the sounds of each word. */
export type Saying = readonly Phones[];

/** Short steps, for sounds that are soon over; and a saying that fits badly still gets its score. */
const THOROUGH = [
  ...['-frate', '125'],
  ...['-beam', '1e-120', '-wbeam', '1e-100', '-pbeam', '1e-120', '-silprob', '1'],
];

export interface Comparison {
  /**
   * How well each saying fits the sound: the higher, the better. Only the differences mean anything;
   * -Infinity where one doesn't fit at all.
   */
  fits: number[];
  /** The same for any sounds in any order: no saying is much better than that unless it was said. */
  anything: number;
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
  const fits = segments.map((line) => Number(/ T (-?\d+) /.exec(line)?.[1] ?? -Infinity));
  return { fits, anything: fits.pop()! };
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
