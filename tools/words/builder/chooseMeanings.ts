// Which parts of speech and senses of a word learners see, and in which order.
import type { Entries, Entry, Sources } from './entry';
import type { SenseGroup } from './projectTables';
import type { Lemma } from './sources/readWordNet';

const MAX_GROUPS = 4;
const MAX_SENSES = 4;
const MAX_AUTHORED_SENSES = 6;
/** A use that hardly occurs ("to body") only confuses. */
const RARE_USE = 0.04;
/** Fewer occurrences say nothing about rare uses. */
const ENOUGH_USES = 12;

export function chooseMeanings(entries: Entries, { tables, wordNet }: Sources): void {
  for (const [key, entry] of [...entries]) {
    const groups = groupsOf(entry, tables.glosses.get(key) ?? [], wordNet(key));
    entry.meanings = groups
      .filter((group) => group.senses.length)
      .map((group) => ({ ...group, en: null }));
    if (!entry.meanings.length) entries.delete(key);
  }
  for (const entry of entries.values()) {
    if (entry.variantOf?.meanings.length) entry.meanings = entry.variantOf.meanings;
  }
}

/** The project's own glosses first: they replace the source's senses of their part of speech, "-" removes them. */
function groupsOf(entry: Entry, glosses: SenseGroup[], lemma: Lemma | undefined): SenseGroup[] {
  const { name } = entry;
  const authored = name
    ? [...glosses, { pos: name.pos, senses: name.cn.split('；'), register: null }]
    : glosses;
  const others = name ? [] : sortByUse(entry, lemma);
  const isPlainNoun = isOneThing(lemma);
  return [
    ...authored
      .filter((group) => group.senses[0] !== '-')
      .map((group) => ({ ...group, senses: group.senses.slice(0, MAX_AUTHORED_SENSES) })),
    ...others
      .filter((group) => !authored.some(({ pos }) => pos === group.pos))
      .map((group) => {
        const senses =
          isPlainNoun && group.pos === 'n.' ? literalSenses(group.senses) : group.senses;
        return { ...group, senses: senses.slice(0, MAX_SENSES) };
      }),
  ].slice(0, MAX_GROUPS);
}

function sortByUse(entry: Entry, lemma: Lemma | undefined): SenseGroup[] {
  const uses = lemma?.uses ?? {};
  const all = entry.glosses.map((group) => ({
    ...group,
    pos: group.pos || guessPos(entry.key, uses),
  }));
  const groups = all.filter((group, i) => all.findIndex(({ pos }) => pos === group.pos) === i);
  const weights = new Map(
    groups.map((group, i) => [
      group,
      (uses[group.pos] ?? 0) +
        1.5 * (lemma?.senses[group.pos]?.length ?? 0) +
        0.3 * group.senses.length -
        0.1 * i,
    ]),
  );
  groups.sort((a, b) => weights.get(b)! - weights.get(a)!);
  const total = groups.reduce((sum, { pos }) => sum + (uses[pos] ?? 0), 0);
  if (total < ENOUGH_USES) return groups;
  return groups.filter(({ pos }) => (uses[pos] ?? Infinity) >= total * RARE_USE);
}

function guessPos(key: string, uses: Record<string, number>): string {
  const [mostUsed] = Object.entries(uses).sort((a, b) => b[1] - a[1]);
  return mostUsed?.[0] ?? (key.endsWith('ly') ? 'adv.' : 'n.');
}

/** A noun with one sense, or with one that outweighs the others by far. */
function isOneThing(lemma: Lemma | undefined): boolean {
  const senses = lemma?.senses['n.'];
  if (!lemma || !senses) return false;
  const [uses, firstUses] = [lemma.uses['n.']!, lemma.firstUses['n.']!];
  return senses.length === 1 || (uses >= 4 && firstUses >= uses * 0.8);
}

/** A wolf is a wolf; the figurative senses, which share no character with the first, only confuse. */
function literalSenses(senses: string[]): string[] {
  const isNear = (sense: string) =>
    [...sense].some((char) => senses[0]!.includes(char) && !'的人者物地性'.includes(char));
  return senses.filter((sense, i) => i === 0 || isNear(sense));
}
