import type { Phones } from './pronunciations';
import { runBatch } from './recognizer';

/** A way to say a text: the sounds of each word. */
export type Saying = readonly Phones[];

/** Wide beams: a saying that fits badly still gets its score. */
const THOROUGH = ['-beam', '1e-120', '-wbeam', '1e-100', '-pbeam', '1e-120', '-silprob', '1'];

/**
 * How well each saying fits the sound: the higher, the better. Only the differences between sayings for the
 * same sound mean anything; null where one doesn't fit at all.
 */
export async function compareSayings(
  samples: Int16Array,
  sayings: readonly Saying[],
): Promise<(number | null)[]> {
  const names = new Map<string, string>();
  const nameOf = (phones: Phones) => {
    const spelling = phones.join(' ').toUpperCase();
    if (!names.has(spelling)) names.set(spelling, `word${names.size}`);
    return names.get(spelling)!;
  };
  const grammars = sayings.map((words, i) => [`saying${i}.fsg`, grammarOf(words.map(nameOf))]);
  const segments = await runBatch(samples, {
    grammars: grammars.map(([name]) => name!),
    arguments: ['-dict', 'words.dict', ...THOROUGH],
    files: {
      ...Object.fromEntries(grammars),
      'words.dict': [...names].map(([sounds, name]) => `${name} ${sounds}\n`).join(''),
    },
  });
  return segments.map((line) => {
    const total = / T (-?\d+) /.exec(line)?.[1];
    return total === undefined ? null : Number(total);
  });
}

const grammarOf = (names: readonly string[]) => `FSG_BEGIN saying
NUM_STATES ${names.length + 1}
START_STATE 0
FINAL_STATE ${names.length}
${names.map((name, i) => `TRANSITION ${i} ${i + 1} 1 ${name}`).join('\n')}
FSG_END
`;
