// Applies all rules to the part files and says where each fault stands.
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { partFiles, type PartFolder } from '../inputs';
import { readTable } from '../table';
import { readTsvRows, type TsvRow } from '../tsv';
import { measureCoverage, type Coverage } from './coverage';
import { checkCollocation, checkDefinition } from './definitionRules';
import { checkExample, type Example } from './exampleRules';
import { findNearDuplicates, findPatterns } from './repetition';
import { createVocabulary } from './vocabulary';

const COLUMNS: Record<PartFolder, number> = {
  examples: 3,
  'simple-definitions': 2,
  collocations: 3,
};
const MAX_PER_WORD: Record<PartFolder, number> = {
  examples: 4,
  'simple-definitions': 1,
  collocations: 3,
};

export interface Fault {
  file: string;
  line: number;
  word: string;
  text: string;
}

/** Checks these part files against the rules and against all other parts. */
export function checkParts(files: readonly string[]): { faults: Fault[]; coverage: Coverage[] } {
  const vocabulary = createVocabulary(readTable());
  const names = new Set(
    readFileSync(join(__dirname, '../names.txt'), 'utf8').replace(/^#.*$/gm, '').split(/\s+/),
  );
  const faults: Fault[] = [];
  const report = ({ file, line, cells }: TsvRow, texts: readonly string[]) => {
    if (files.includes(file)) {
      faults.push(...texts.map((text) => ({ file, line, word: cells[0]!, text })));
    }
  };
  /** The well-formed rows of a folder, those to be checked last, so that they are the ones blamed for a repetition. */
  const readRows = (folder: PartFolder) => {
    const all = partFiles(folder);
    const inOrder = [
      ...all.filter((file) => !files.includes(file)),
      ...all.filter((file) => files.includes(file)),
    ];
    const counts = new Map<string, number>();
    return inOrder.flatMap(readTsvRows).filter((row) => {
      const isWhole = row.cells.length === COLUMNS[folder] && row.cells.every(Boolean);
      if (!isWhole) report(row, [`${COLUMNS[folder]} columns are needed, with a tab between them`]);
      const word = row.cells[0]!;
      counts.set(word, (counts.get(word) ?? 0) + 1);
      if (counts.get(word)! > MAX_PER_WORD[folder]) {
        report(row, [`the word has ${MAX_PER_WORD[folder]} rows already`]);
      }
      return isWhole;
    });
  };

  const examples = readRows('examples').map((row): Example & { row: TsvRow } => {
    const [word, en, cn] = row.cells as [string, string, string];
    return { word, en, cn, row };
  });
  for (const example of examples) {
    if (files.includes(example.row.file)) {
      report(example.row, checkExample(example, vocabulary, names));
    }
  }
  const repetitions = [
    ...findNearDuplicates(examples),
    ...findPatterns(examples, names),
    ...files.flatMap((file) =>
      findPatterns(
        examples.filter(({ row }) => row.file === file),
        names,
      ),
    ),
  ];
  for (const { example, fault } of repetitions) report(example.row, [fault]);

  const definitions = readRows('simple-definitions');
  for (const row of definitions) {
    const [word, definition] = row.cells as [string, string];
    if (files.includes(row.file)) report(row, checkDefinition(word, definition, vocabulary));
  }
  const patterns = new Set<string>();
  for (const row of readRows('collocations')) {
    const [word, pattern, meaningCn] = row.cells as [string, string, string];
    if (patterns.has(`${word} ${pattern}`)) report(row, ['the phrase stands there already']);
    patterns.add(`${word} ${pattern}`);
    if (files.includes(row.file)) {
      report(row, checkCollocation(word, pattern, meaningCn, vocabulary));
    }
  }

  const sentences = new Map<string, number>();
  for (const { word } of examples) sentences.set(word, (sentences.get(word) ?? 0) + 1);
  const coverage = measureCoverage(
    vocabulary,
    sentences,
    new Set(definitions.map(({ cells }) => cells[0]!)),
  );
  return {
    faults: faults.sort((a, b) => a.file.localeCompare(b.file) || a.line - b.line),
    coverage,
  };
}
