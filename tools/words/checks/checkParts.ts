// Applies all rules to the part files and says where each fault stands.
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { correctWord, readCorrections } from '../corrections';
import { partFiles, type PartFolder } from '../inputs';
import { readTable } from '../table';
import { readTsvRows, type TsvRow } from '../tsv';
import { measureCoverage, type Coverage } from './coverage';
import { checkCollocation, checkDefinition } from './definitionRules';
import { checkExample, showsKnownSense, type Example } from './exampleRules';
import { checkMeaning } from './meaningRules';
import { findNearDuplicates, findPatterns } from './repetition';
import { createVocabulary } from './vocabulary';

/**
 * Cells that a row needs, cells that it may have besides, and rows allowed for one word, counted
 * over all files of the folder together.
 */
const FORMAT: Record<PartFolder, { columns: number; optional?: number; maxPerWord: number }> = {
  meanings: { columns: 3, optional: 1, maxPerWord: 5 },
  examples: { columns: 3, optional: 1, maxPerWord: 4 },
  'simple-definitions': { columns: 2, maxPerWord: 1 },
  collocations: { columns: 3, maxPerWord: 3 },
};

interface Row extends Example {
  source: TsvRow;
}

export interface Finding {
  file: string;
  line: number;
  word: string;
  text: string;
}

export interface Findings {
  faults: Finding[];
  /** Sentences whose sense a reader should look at: often only a free translation. */
  doubts: Finding[];
  coverage: Coverage[];
}

/** Checks these part files against the rules and against all other parts. */
export function checkParts(files: readonly string[]): Findings {
  const corrections = readCorrections();
  // The corrections go in first, so that the rules judge the words in their corrected form.
  const vocabulary = createVocabulary(readTable().map((word) => correctWord(word, corrections)));
  const names = readNames();
  const faults: Finding[] = [];
  // Paths are compared as plain strings, so the files must be given in the same form as the rows
  // carry them.
  const isChecked = ({ file }: TsvRow) => files.includes(file);
  // Drops what concerns rows of other files. The rules can therefore run over all rows while only
  // the files asked for are blamed.
  const report = (row: TsvRow, texts: readonly string[]) => {
    if (isChecked(row)) faults.push(...texts.map((text) => toFinding(row, text)));
  };
  const readRows = (folder: PartFolder) => readWellFormedRows(folder, files, report);

  // Sentences of all files are read, as repetition and coverage depend on the whole collection and
  // not just on the checked part.
  const examples = readRows('examples').map((source): Row => {
    const [word, en, cn, pos] = source.cells as [string, string, string, string?];
    return { word, en, cn, pos, source };
  });
  const checkedExamples = examples.filter(({ source }) => isChecked(source));
  for (const example of checkedExamples) {
    report(example.source, checkExample(example, vocabulary, names));
  }
  // Looks for patterns inside each checked file alone, besides the search over all sentences
  // below.
  const ownPatterns = files.flatMap((file) =>
    findPatterns(
      checkedExamples.filter(({ source }) => source.file === file),
      names,
    ),
  );
  // The finders name one sentence of a repetition. Since checked rows stand last in the examples,
  // a new sentence is blamed and not the older one that it resembles.
  for (const { example, fault } of [
    ...findNearDuplicates(examples),
    ...findPatterns(examples, names),
    ...ownPatterns,
  ]) {
    report(example.source, [fault]);
  }

  for (const row of readRows('meanings').filter(isChecked)) {
    const [word, pos, cn, definition] = row.cells as [string, string, string, string?];
    report(row, checkMeaning({ word, pos, cn, definition }, vocabulary));
  }
  const definitions = readRows('simple-definitions');
  for (const row of definitions.filter(isChecked)) {
    const [word, definition] = row.cells as [string, string];
    report(row, checkDefinition(word, definition, vocabulary));
  }
  for (const row of readRows('collocations').filter(isChecked)) {
    const [word, pattern, cn] = row.cells as [string, string, string];
    report(row, checkCollocation(word, pattern, cn, vocabulary));
  }

  // Faults were collected rule by rule; sorting brings those of one line together, still in the
  // order of the rules. Coverage counts the rows of all files, so it does not shrink when a single
  // file is checked.
  return {
    faults: faults.sort((a, b) => a.file.localeCompare(b.file) || a.line - b.line),
    doubts: checkedExamples
      .filter((example) => !showsKnownSense(example, vocabulary))
      .map(({ source, en, cn }) => toFinding(source, `${en} ${cn}`)),
    coverage: measureCoverage(
      vocabulary,
      countByWord(examples),
      countByWord(definitions.map(wordOf)),
    ),
  };
}

/** The rows to be checked come last, so that they are the ones blamed for a repetition. */
function readWellFormedRows(
  folder: PartFolder,
  files: readonly string[],
  report: (row: TsvRow, texts: readonly string[]) => void,
): TsvRow[] {
  const { columns, optional = 0, maxPerWord } = FORMAT[folder];
  const all = partFiles(folder);
  const others = all.filter((file) => !files.includes(file));
  // The counts and the set below depend on this order: with four examples of a word in other
  // files, the one in a checked file is the fifth and gets the fault.
  const rows = [...others, ...all.filter((file) => files.includes(file))].flatMap(readTsvRows);
  const counts = new Map<string, number>();
  const seen = new Set<string>();
  // The filter also counts and reports as it goes, so it must run once and in order. Only rows of
  // a wrong shape are dropped; surplus and repeated ones are reported but stay in the result.
  return rows.filter((row) => {
    const { word } = wordOf(row);
    // The first two cells identify a row: word and sentence for an example, but word and part of
    // speech for a meaning, so a second "n." row of the same word is a repetition.
    const text = row.cells.slice(0, 2).join('\t');
    counts.set(word, (counts.get(word) ?? 0) + 1);
    if (counts.get(word)! > maxPerWord) report(row, [`the word has ${maxPerWord} rows already`]);
    if (seen.has(text)) report(row, ['stands there already']);
    seen.add(text);
    const { length } = row.cells;
    // An empty cell is a fault even in the optional column: a meaning has three or four filled
    // cells.
    const isWhole = length >= columns && length <= columns + optional && row.cells.every(Boolean);
    if (!isWhole) report(row, [`${columns} columns are needed, with a tab between them`]);
    return isWhole;
  });
}

const wordOf = ({ cells }: TsvRow) => ({ word: cells[0]! });

const toFinding = ({ file, line, cells }: TsvRow, text: string): Finding => ({
  file,
  line,
  word: cells[0]!,
  text,
});

function countByWord(rows: readonly { word: string }[]): Map<string, number> {
  const counts = new Map<string, number>();
  for (const { word } of rows) counts.set(word, (counts.get(word) ?? 0) + 1);
  return counts;
}

function readNames(): ReadonlySet<string> {
  // Lines that start with # are comments. The names keep their capitals, and checkExample compares
  // them so.
  const text = readFileSync(join(__dirname, '../names.txt'), 'utf8').replace(/^#.*$/gm, '');
  return new Set(text.split(/\s+/).filter(Boolean));
}
