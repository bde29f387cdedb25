// WordNet's definition of a word's only sense, or of its most usual one where that clearly is the Chinese meaning: its
// synonyms are glossed with the same characters. Otherwise the word has none: a wrong one is worse.
import { contentCharacters } from './chineseGlosses';
import type { Entries, Entry, Meaning, Sources } from './entry';
import type { Lemma, Synset } from './sources/readWordNet';

const MAX_SENSES = 6;
const MAX_LENGTH = 160;
/** So many of the Chinese characters must stand in the synonyms' glosses, and the next sense must lie so far behind. */
const CLEAR_SHARE = 0.5;
const CLEAR_LEAD = 1;
export function defineInEnglish(entries: Entries, { tables, wordNet }: Sources): void {
  const weightOf = weighCharacters(entries);
  for (const entry of entries.values()) {
    if (entry.variantOf) continue; // it has the meanings of the other spelling
    entry.meanings.forEach((meaning, i) => {
      const own = i === 0 ? tables.definitions.get(entry.word) : undefined;
      const found = findDefinition(entry, meaning, wordNet(entry.key), entries, weightOf);
      meaning.en = own ?? (found && !explainsByItself(found, entry.key) ? found : null);
    });
  }
}

/** "in a blatant manner" tells nobody what "blatantly" means. */
function explainsByItself(definition: string, key: string): boolean {
  const stem = key.slice(0, Math.max(4, key.length - 3));
  return definition
    .toLowerCase()
    .split(/[^a-z]+/)
    .some((word) => word.startsWith(stem));
}

/** A character that few main meanings hold says more. */
function weighCharacters(entries: Entries): (char: string) => number {
  const counts = new Map<string, number>();
  for (const { meanings } of entries.values()) {
    for (const char of contentCharacters(meanings[0]!.senses.join(''))) {
      counts.set(char, (counts.get(char) ?? 0) + 1);
    }
  }
  return (char) => Math.log(entries.size / (counts.get(char) ?? 1));
}

function findDefinition(
  entry: Entry,
  { pos, senses }: Meaning,
  lemma: Lemma | undefined,
  entries: Entries,
  weightOf: (char: string) => number,
): string | null {
  if (!lemma) return null;
  const numeral = pos === 'num.' ? (lemma.senses['adj.'] ?? lemma.senses['n.']) : undefined;
  const synsets = (lemma.senses[pos] ?? numeral ?? []).slice(0, MAX_SENSES);
  if (synsets.length < 2) return shortDefinition(synsets[0]?.gloss);
  const wanted = contentCharacters(senses[0]!);
  const [first, ...others] = synsets.map((synset) => {
    const near = charactersAround(synset, entry.key, entries);
    const shared = [...wanted].filter((char) => near.has(char));
    // one character is chance
    if (shared.length < 2 || shared.length < wanted.size * CLEAR_SHARE) return 0;
    return shared.reduce((sum, char) => sum + weightOf(char), 0) / wanted.size;
  });
  const isClear = first! > Math.max(0, ...others) + CLEAR_LEAD;
  return isClear ? shortDefinition(synsets[0]!.gloss) : null;
}

/** The characters that gloss a sense's synonyms. */
function charactersAround({ words }: Synset, key: string, entries: Entries): Set<string> {
  const others = words.flatMap((word) => (word === key ? [] : (entries.get(word) ?? [])));
  return contentCharacters(
    others.flatMap(({ meanings }) => meanings.flatMap(({ senses }) => senses.slice(0, 3))).join(''),
  );
}

/** WordNet's gloss without its examples, as one short text. */
function shortDefinition(gloss = ''): string | null {
  const text = gloss
    .replace(/;? ?"[\s\S]*$/, '')
    .replace(/^\([^)]*\)\s*/, '')
    .trim();
  const [first, second] = text.split('; ');
  if (!first) return null;
  const isRoomForMore = second && first.length < 25 && first.length + second.length < 90;
  const definition = isRoomForMore ? `${first}; ${second}` : first;
  return definition.length <= MAX_LENGTH ? definition : null;
}
