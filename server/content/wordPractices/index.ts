import path from 'node:path';

import type { WordPractice } from '@/api/words';
import { shuffleArray } from '@/shuffleArray';

import type { DictionaryWord } from '../../../tools/words/dictionaryWord';
import { readTsv } from '../../../tools/words/tsv';

const readTable = (name: string) => readTsv(path.join(__dirname, `${name}.tsv`));

type Table = ReadonlyMap<string, readonly string[][]>;

/** Word → its rows without the word. */
function groupByWord(rows: readonly string[][]): Table {
  const groups = new Map<string, string[][]>();
  for (const [word, ...cells] of rows) groups.set(word!, [...(groups.get(word!) ?? []), cells]);
  return groups;
}

let tables: { scenes: Table; usages: Table } | null = null;

const readTables = () =>
  (tables ??= {
    scenes: groupByWord(readTable('scenes')),
    usages: groupByWord(readTable('usages')),
  });

/** The words for which there is a situation with a sentence. */
export const listSceneWords = (): string[] => [...readTables().scenes.keys()];

/** What was written by hand to ask about a word: which word fits a situation, and whether it is used rightly. */
export function getWrittenPractices(
  { word, forms }: Pick<DictionaryWord, 'word' | 'forms'>,
  random: () => number,
): WordPractice[] {
  const tables = readTables();
  const scenes = tables.scenes.get(word) ?? [];
  const usages = tables.usages.get(word) ?? [];
  return [
    ...scenes.map(([scene, sentence, sentenceCn, others, explanation]): WordPractice => ({
      type: 'scene_choice',
      scene: scene!,
      sentence: sentence!,
      sentenceCn: sentenceCn!,
      options: shuffleArray([word, ...others!.split(', ')], random),
      answer: word,
      explanation: explanation!,
    })),
    ...usages.map(([sentence, sentenceCn, correctSentence, explanation]): WordPractice => ({
      type: 'usage_judge',
      sentence: sentence!,
      sentenceCn: sentenceCn!,
      targetWord: findForm(sentence!, word, forms),
      isCorrect: !correctSentence,
      ...(correctSentence && { correctSentence }),
      explanation: explanation!,
    })),
  ];
}

/** The word as it stands in the sentence; one that is used wrongly may have a form that doesn't exist. */
function findForm(sentence: string, word: string, forms: DictionaryWord['forms']): string {
  const texts = sentence.match(/[\w'-]+/g) ?? [];
  const known = new Set([word, ...forms.map(({ text }) => text)]);
  const isForm = (text: string) => known.has(text.toLowerCase());
  return texts.find(isForm) ?? texts.find((text) => text.startsWith(word.slice(0, 4))) ?? word;
}
