// Which words of the sources the dictionary holds.
import { isNameGloss, readTranslation } from './chineseGlosses';
import type { Entries, Entry, Sources } from './entry';
import type { SenseGroup } from './projectTables';
import { blendRanks } from './ranks';
import type { EcdictRow } from './sources/readEcdict';
import type { Lemma } from './sources/readWordNet';

/** SCOWL's classes up to this one hold the words that educated people know. */
const KNOWN_SIZE = 60;
const LARGE_SIZE = 70;
/** A form that people use so often in its own right is a word of its own. */
const OWN_USES = 5;

export function selectEntries(sources: Sources): Entries {
  const entries: Entries = new Map();
  for (const row of sources.ecdict.words) {
    const entry = createEntry(row, sources);
    if (entry) entries.set(entry.key, entry);
  }
  mergeInflectedForms(entries, sources);
  return entries;
}

function createEntry(
  row: EcdictRow,
  { tables, ecdict, spellings, wordNet }: Sources,
): Entry | null {
  const key = row.word.toLowerCase();
  const name =
    tables.names.get(key) ??
    (ecdict.known.has(`${key}.`) ? undefined : tables.names.get(`${key}.`));
  const exams = new Set((row.tag ?? '').split(' ').filter(Boolean));
  const isAuthored = tables.glosses.has(key);
  const lemma = wordNet(key);
  const size = spellings.sizeOf(key);

  if (!name) {
    if (tables.excluded.has(key)) return null;
    if (!hasWordShape(key, isAuthored || exams.has('zk') || exams.has('gk'), exams, tables.primary))
      return null;
    if (!isAuthored && !isPlainWord(row, size, lemma)) return null;
  }
  const glosses = findGlosses(row, {
    isNeeded: !isAuthored && !name,
    isKnown: exams.size > 0 || size <= KNOWN_SIZE,
  });
  if (!glosses) return null;

  const word = name?.word ?? tables.respelt.get(key) ?? key;
  return {
    key,
    word,
    source: row,
    name,
    exams,
    isPrimary: tables.primary.has(key) || tables.primary.has(word),
    isBusiness: tables.business.has(key),
    american: row.frq ?? 0,
    british: row.bnc ?? 0,
    forms: readForms(row.exchange),
    rank: 0,
    glosses,
    meanings: [],
  };
}

function hasWordShape(
  key: string,
  mayBeShort: boolean,
  exams: ReadonlySet<string>,
  primary: ReadonlySet<string>,
): boolean {
  if (key.length < 3 && !mayBeShort) return false;
  if (primary.has(key)) return true;
  return /^[a-z]+(-[a-z]+)*$/.test(key) && (!key.includes('-') || exams.size > 0);
}

/** No proper name, and known to people or to WordNet. */
function isPlainWord(row: EcdictRow, size: number, lemma: Lemma | undefined): boolean {
  if (lemma && !lemma.isPlainWord) return false;
  if (size <= KNOWN_SIZE) return true;
  if (!lemma) return false;
  if (size > LARGE_SIZE && /^[A-Z]/.test(row.word)) return false;
  const isUsed = Object.values(lemma.uses).some((count) => count > 0);
  return isUsed || !isNameGloss(row.translation ?? '');
}

/** Null when no Chinese gloss explains a word that needs one. */
function findGlosses(
  row: EcdictRow,
  { isNeeded, isKnown }: { isNeeded: boolean; isKnown: boolean },
): SenseGroup[] | null {
  const glosses = readTranslation(row.translation);
  if (glosses.length || !isNeeded) return glosses;
  // only a special field explains it: good enough for a known word, otherwise too technical for learners
  // A gloss in one piece only says whose form or name the word is.
  const isExplained = isKnown && /\s/.test(row.translation ?? '');
  const technical = isExplained ? readTranslation(row.translation, true) : [];
  return technical.length ? technical : null;
}

/** "d:ran/i:running" → {d: 'ran', i: 'running'} */
function readForms(exchange: string | null): Record<string, string> {
  const parts = (exchange ?? '').split('/').filter((part) => part.includes(':'));
  return Object.fromEntries(
    parts.map((part) => [part.slice(0, part.indexOf(':')), part.slice(part.indexOf(':') + 1)]),
  );
}

/** A form's exam marks go to its base word; it stays a word of its own only when it lives its own life. */
function mergeInflectedForms(entries: Entries, { tables, wordNet }: Sources): void {
  for (const entry of [...entries.values()]) {
    // "did", "does": kept for beginners, but they belong to "do", as their gloss says
    const ownGloss = tables.glosses.get(entry.key)?.[0]?.senses[0] ?? '';
    const base = /（(\w+) 的/.exec(ownGloss)?.[1] ?? baseKeyOf(entry, entries);
    const parent = base && base !== entry.key ? entries.get(base) : undefined;
    if (!parent) continue;
    if (/过去式|人称|复数/.test(ownGloss)) entry.memberOf = parent;
    if (entry.name || tables.glosses.has(entry.key) || tables.primary.has(entry.key)) continue;
    if (livesItsOwnLife(entry, parent, wordNet(entry.key))) continue;
    for (const exam of entry.exams) parent.exams.add(exam);
    entries.delete(entry.key);
  }
}

function baseKeyOf(entry: Entry, entries: Entries): string | undefined {
  const base = entry.forms['0']?.toLowerCase();
  if (base !== undefined || !/i(er|est)$/.test(entry.key)) return base;
  const adjective = entries.get(entry.key.replace(/i(er|est)$/, 'y'));
  return [adjective?.forms.r, adjective?.forms.t].includes(entry.key) ? adjective?.key : undefined;
}

function livesItsOwnLife(entry: Entry, parent: Entry, lemma: Lemma | undefined): boolean {
  const rank = blendRanks(entry.american, entry.british);
  if (!rank || !lemma?.isPlainWord) return false;
  if (entry.exams.size || entry.source.oxford) return true;
  const uses = Object.values(lemma.uses).reduce((a, b) => a + b, 0);
  return rank < blendRanks(parent.american, parent.british) || uses >= OWN_USES;
}
