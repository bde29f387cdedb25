// What a learner notices who sees many sentences in a row: the same sentence again, the same frame, the same people.
import type { Example } from './exampleRules';
import { baseWord, wordsOf } from './tokens';

/**
 * Entries must be lower case, because the lookups use lower-cased words. These words stay visible
 * in a frame and are never counted under "word".
 */
const FUNCTION_WORDS = new Set(
  `a an the this that these those my your his her its our their some any no every each all both one i you he she it we they me
  him us them who what which where when why how there here is are was were be been am do does did have has had can could
  will would shall should may might must not and or but so if because as than to of in on at for from with by about into
  over under up down out off after before between through during until too very just only also more most much many`.split(
    /\s+/,
  ),
);
/** Two sentences are near-duplicates when they share this part of their words. */
const NEAR = 0.75;
/** With fewer words of its own a frame ("the _ of the _") is just English. */
const FRAME_WORDS = 4;
/** How often something may return: this part of all sentences, but at least a few times. */
const LIMITS = { start: 0.02, opening: 0.005, ending: 0.01, frame: 0.002, name: 0.015, word: 0.03 };
/**
 * The larger of this number and the share of all sentences holds. Among 1000 sentences a start may
 * come 20 times (0.02), but a frame 3 times, since 0.002 would give only 2.
 */
const ALWAYS_ALLOWED = { start: 6, opening: 3, ending: 4, frame: 3, name: 5, word: 8 };
type Pattern = keyof typeof LIMITS;

export interface Repetition<T> {
  example: T;
  fault: string;
}

/** The later one of two is blamed. */
export function findNearDuplicates<T extends Example>(all: readonly T[]): Repetition<T>[] {
  const found: Repetition<T>[] = [];
  // Sentences are indexed by each run of three words, so that only those sharing a run are
  // compared, not every pair. A sentence of fewer than three words has no run and is never
  // reported.
  const byTriple = new Map<string, { example: T; words: string[] }[]>();
  for (const example of all) {
    const words = lowerWords(example.en);
    // Two sentences often share several runs; this has each earlier one compared and reported
    // once.
    const seen = new Set<object>();
    const triples = words.slice(2).map((_, i) => words.slice(i, i + 3).join(' '));
    for (const triple of triples) {
      const others = byTriple.get(triple) ?? [];
      for (const other of others) {
        if (seen.has(other)) continue;
        seen.add(other);
        if (sharedPart(words, other.words) >= NEAR) {
          found.push({ example, fault: `almost the same as "${other.example.en}"` });
        }
      }
    }
    // Entered only after the comparisons, so a sentence never meets itself and the fault falls on
    // the later one.
    const entry = { example, words };
    for (const triple of new Set(triples)) {
      byTriple.set(triple, [...(byTriple.get(triple) ?? []), entry]);
    }
  }
  return found;
}

/**
 * Counts common words whatever their order. Each word of b can be matched once: "the cat saw the
 * dog" against "the cat saw a dog" shares 4 of 5, as the second "the" finds no partner, and 0.8 is
 * over NEAR. Dividing by the longer length keeps a short sentence inside a long one from scoring
 * high.
 */
function sharedPart(a: readonly string[], b: readonly string[]): number {
  const left = [...b];
  const shared = a.filter((word) => {
    const at = left.indexOf(word);
    if (at >= 0) left.splice(at, 1);
    return at >= 0;
  });
  return shared.length / Math.max(a.length, b.length);
}

export function findPatterns<T extends Example>(
  all: readonly T[],
  names: ReadonlySet<string>,
): Repetition<T>[] {
  // The kind is part of the key, so the same words as a start and as an ending are counted apart.
  const groups = new Map<string, { kind: Pattern; text: string; examples: T[] }>();
  const add = (kind: Pattern, text: string, example: T) => {
    const group = groups.get(`${kind} ${text}`) ?? { kind, text, examples: [] };
    groups.set(`${kind} ${text}`, group);
    // Looking at the last entry is enough, because all calls for one example come in a row. A word
    // used twice in a sentence counts once.
    if (group.examples.at(-1) !== example) group.examples.push(example);
  };
  for (const example of all) {
    const words = lowerWords(example.en);
    add('start', words.slice(0, 2).join(' '), example);
    add('opening', words.slice(0, 3).join(' '), example);
    add('ending', words.slice(-2).join(' '), example);
    const frame = words.map((word) => (FUNCTION_WORDS.has(word) ? word : '_'));
    // "He put it on the table" becomes "he _ it on the _" and counts with 4 function words; "The
    // cat sat on the mat" has 3 and is left out.
    if (frame.filter((part) => part !== '_').length >= FRAME_WORDS) {
      add('frame', frame.join(' '), example);
    }
    for (const word of wordsOf(example.en).map(baseWord)) {
      const text = word.toLowerCase();
      // Names are matched with their capitals, other words in lower case. The word that the
      // example is written for is exempt, since its sentences have to use it.
      if (names.has(word)) add('name', word, example);
      else if (!FUNCTION_WORDS.has(text) && text !== example.word.toLowerCase()) {
        add('word', text, example);
      }
    }
  }
  return [...groups.values()].flatMap(({ kind, text, examples }) => {
    const limit = Math.max(ALWAYS_ALLOWED[kind], Math.floor(all.length * LIMITS[kind]));
    const fault = `the ${kind} "${text}" returns in ${examples.length} sentences, ${limit} are enough`;
    // The first examples up to the limit go free and each later one gets the fault: 9 sentences
    // with a limit of 6 give 3 faults. The order of the input thus decides which are blamed.
    return examples.slice(limit).map((example) => ({ example, fault }));
  });
}

const lowerWords = (text: string) => wordsOf(text).map((word) => word.toLowerCase());
