// Prefixes, roots and suffixes, and how a word is made of them.

export interface WordPart {
  /** The form found in the word. */
  form: string;
  /** The form that names the part. */
  name: string;
  meaning: string;
  /** Some words only look like this part. */
  fits(word: string): boolean;
}

export interface Split {
  prefix: WordPart | null;
  root: WordPart;
  suffixes: WordPart[];
}

type PartsByForm = Map<string, WordPart[]>;

export interface WordParts {
  prefixes: PartsByForm;
  roots: PartsByForm;
  suffixes: PartsByForm;
  /** Words that only look as if they had parts. */
  unsplit: ReadonlySet<string>;
}

const MAX_PREFIX_LENGTH = 7;
const MAX_SUFFIX_LENGTH = 7;
const MAX_SUFFIXES = 3;

/** Rows: p, r or s; forms; meaning; exceptions ("word", "begin*", and "+word" when only these fit). */
export function createWordParts(
  rows: readonly string[][],
  unsplit: ReadonlySet<string>,
): WordParts {
  const parts = { prefixes: new Map(), roots: new Map(), suffixes: new Map(), unsplit };
  const groups: Record<string, PartsByForm> = {
    p: parts.prefixes,
    r: parts.roots,
    s: parts.suffixes,
  };
  for (const [kind, forms, meaning, exceptions = ''] of rows) {
    const patterns = exceptions.split(' ').filter(Boolean);
    const only = patterns.filter((word) => word.startsWith('+')).map((word) => word.slice(1));
    const not = patterns.filter((word) => !word.startsWith('+'));
    const fits = (word: string) => !matches(not, word) && (!only.length || matches(only, word));
    const group = groups[kind!]!;
    const [name] = forms!.split(',');
    for (const form of forms!.split(',')) {
      const part = { form, name: name!, meaning: meaning!, fits };
      group.set(form, [...(group.get(form) ?? []), part]);
    }
  }
  return parts;
}

const matches = (patterns: readonly string[], word: string) =>
  patterns.some((pattern) =>
    pattern.endsWith('*') ? word.startsWith(pattern.slice(0, -1)) : pattern === word,
  );

/** Splits a word completely into prefix + root + suffixes; null when anything is left over. */
export function splitWord(word: string, parts: WordParts): Split | null {
  const starts: [WordPart | null, string][] = [[null, word]];
  for (let n = 1; n <= MAX_PREFIX_LENGTH && n < word.length - 2; n++) {
    for (const prefix of parts.prefixes.get(word.slice(0, n)) ?? []) {
      starts.push([prefix, word.slice(n)]);
    }
  }
  let best: (Split & { score: number }) | null = null;
  for (const [prefix, rest] of starts) {
    for (let n = 2; n <= rest.length; n++) {
      for (const root of parts.roots.get(rest.slice(0, n)) ?? []) {
        const suffixes = root.fits(word) ? splitEnding(rest.slice(n), parts) : null;
        if (!suffixes || (!prefix && !suffixes.length)) continue;
        const score = n * 2 + (prefix?.form.length ?? 0) - suffixes.length;
        if (!best || score > best.score) best = { prefix, root, suffixes, score };
      }
    }
  }
  return best;
}

/** Reads text as a chain of known suffixes, with the vowels that glue them on. */
function splitEnding(text: string, parts: WordParts, depth = 0): WordPart[] | null {
  return (
    chainSuffixes(text, parts, depth) ??
    (/^[aeiou]/.test(text) ? chainSuffixes(text.slice(1), parts, depth) : null)
  );
}

function chainSuffixes(text: string, parts: WordParts, depth: number): WordPart[] | null {
  if (text === '' || text === 'e') return [];
  if (depth >= MAX_SUFFIXES) return null;
  for (let n = Math.min(text.length, MAX_SUFFIX_LENGTH); n > 0; n--) {
    const suffix = parts.suffixes.get(text.slice(0, n))?.[0];
    const rest = suffix && splitEnding(text.slice(n), parts, depth + 1);
    if (rest) return [suffix, ...rest];
  }
  return null;
}
