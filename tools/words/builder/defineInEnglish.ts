// Of WordNet's senses the one that fits the Chinese meaning: its synonyms and the words that define it are glossed with
// the same characters.
import type { Entries, Entry, Meaning, Sources } from './entry';
import type { Lemma, Synset } from './sources/readWordNet';

const MAX_SENSES = 6;
const MAX_LENGTH = 160;
const FUNCTION_CHARACTERS = '的地得使人者物性不无非可能被把将';

export const contentCharacters = (text: string) =>
  new Set(
    [...text].filter((char) => /[\u4e00-\u9fff]/.test(char) && !FUNCTION_CHARACTERS.includes(char)),
  );

export function defineInEnglish(entries: Entries, { tables, wordNet }: Sources): void {
  const weightOf = weighCharacters(entries);
  for (const entry of entries.values()) {
    entry.meanings.forEach((meaning, i) => {
      const own = i === 0 ? tables.definitions.get(entry.word) : undefined;
      meaning.en = own ?? findDefinition(entry, meaning, wordNet(entry.key), entries, weightOf);
    });
  }
  for (const { meanings, variantOf } of entries.values()) {
    for (const meaning of variantOf ? meanings : []) {
      meaning.en ??= variantOf!.meanings.find(({ pos }) => pos === meaning.pos)?.en ?? null;
    }
  }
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
  const firstUses = lemma.firstUses[pos] ?? 0;
  if (synsets.length < 2 || (firstUses >= 3 && firstUses >= lemma.uses[pos]! * 0.5)) {
    return shortDefinition(synsets[0]?.gloss);
  }
  const wanted = contentCharacters(senses.slice(0, 2).join(''));
  const scores = synsets.map((synset, i) => {
    const near = charactersAround(synset, entry.key, entries);
    const shared = [...wanted].filter((char) => near.has(char));
    // one character is chance
    const isFit = shared.length >= 2 || shared.some((char) => near.get(char) === 1);
    const fit =
      shared.reduce((sum, char) => sum + near.get(char)! * weightOf(char), 0) / wanted.size;
    return (isFit ? fit : 0) - 0.3 * i;
  });
  const best = scores.indexOf(Math.max(...scores));
  // a first sense that is really used gives way only to a clear fit
  const proof = firstUses ? 2.5 : 1.2;
  return shortDefinition(synsets[scores[best]! > scores[0]! + proof ? best : 0]!.gloss);
}

/** The characters that gloss a sense's synonyms (1) and the words of its definition (0.5). */
function charactersAround(
  { gloss, words }: Synset,
  key: string,
  entries: Entries,
): Map<string, number> {
  const near = new Map<string, number>();
  const add = (word: string, weight: number) => {
    const other =
      word === key
        ? undefined
        : (entries.get(word) ?? entries.get(word.replace(/(ing|ed|es|s)$/, '')));
    const text = other?.meanings.flatMap(({ senses }) => senses.slice(0, 3)).join('') ?? '';
    for (const char of contentCharacters(text))
      near.set(char, Math.max(near.get(char) ?? 0, weight));
  };
  const definition = gloss.replace(/"[\s\S]*$/, '').toLowerCase();
  for (const word of definition.match(/[a-z]{4,}/g) ?? []) add(word, 0.5);
  for (const word of words) add(word, 1);
  return near;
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
