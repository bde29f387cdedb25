// From the sources to the rows of the dictionary table.
import type { WordCollocation, WordInflection, WordMeaning } from '@/database/records';
import type { TableRow } from '../table';
import { assignBands, type BandedEntry } from './assignBands';
import { shortMeaning } from './chineseGlosses';
import { chooseMeanings } from './chooseMeanings';
import { collectPhrases, type Phrase } from './collectPhrases';
import { defineInEnglish } from './defineInEnglish';
import type { Entries, Sources } from './entry';
import { etymologyOf } from './etymologyOf';
import { inflectionsOf } from './inflectionsOf';
import { levelOf, librariesOf } from './libraries';
import { linkFamilies } from './linkFamilies';
import { linkSpellings } from './linkSpellings';
import { rankEntries } from './ranks';
import { selectEntries } from './selectEntries';
import { soundOf } from './soundOf';
import { createWordParts, type WordParts } from './wordParts';

/** The same sources give the same table. */
const DATA_TIME = Date.UTC(2026, 0, 1);

export function buildTable(sources: Sources): TableRow[] {
  const entries = selectEntries(sources);
  linkSpellings(entries, sources.spellings);
  rankEntries(entries);
  linkFamilies(entries);
  chooseMeanings(entries, sources);
  defineInEnglish(entries, sources);
  const words = assignBands(entries, sources).sort((a, b) => (a.entry.key < b.entry.key ? -1 : 1));
  const held = new Set(words.map(({ entry }) => entry.key));
  const phrases = collectPhrases(sources, (key) => held.has(key));
  const parts = createWordParts(sources.tables.wordParts);
  return words.map((word) => toRow(word, { sources, entries, phrases, parts }));
}

interface Context {
  sources: Sources;
  entries: Entries;
  phrases: ReadonlyMap<string, Phrase[]>;
  parts: WordParts;
}

function toRow(word: BandedEntry, { sources, entries, phrases, parts }: Context): TableRow {
  const { entry, head, band } = word;
  const { key, meanings } = entry;
  const [main] = meanings;
  const sound = soundOf(entry, entries, sources.pronunciations);
  const libraries = librariesOf(word);
  const etymology = etymologyOf(word, entries, parts);
  return {
    id: key,
    word: entry.word,
    phonetic_us: sound.us ?? '',
    phonetic_uk: sound.uk ?? '',
    audio_url_us: '',
    audio_url_uk: '',
    audio_ai_explanation_url: '',
    pos: main!.pos,
    meaning_cn: shortMeaning(main!.senses),
    meaning_en: main!.en ?? '',
    level: String(levelOf(libraries, band)),
    bnc_coca_level: String(band),
    is_headword: head === entry ? '1' : '0',
    headword_id: head.key,
    meanings: JSON.stringify(
      meanings.map(({ pos, senses, en, register }, i): WordMeaning => ({
        id: `${key}:${i + 1}`,
        pos,
        meaningCn: senses.join('；'),
        meaningEn: en,
        exampleEn: null,
        exampleCn: null,
        orderIndex: i,
        register,
      })),
    ),
    examples: '[]',
    etymology: etymology ? JSON.stringify(etymology) : '',
    collocations: JSON.stringify(
      (phrases.get(key) ?? []).map(({ pattern, cn }, i): WordCollocation => ({
        id: `${key}:p${i + 1}`,
        pattern,
        meaningCn: cn,
        examples: [],
      })),
    ),
    inflections: JSON.stringify(
      inflectionsOf(entry, sources.spellings).map(({ code, form, type }): WordInflection => ({
        id: `${key}:${code}`,
        inflection: form,
        type,
      })),
    ),
    tags: JSON.stringify(libraries),
    synced_at: String(DATA_TIME),
    etymology_root: etymology?.root ?? '',
  };
}
