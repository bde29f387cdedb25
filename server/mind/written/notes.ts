import { findWord } from '../../dictionary';

/** From here on a word is worth a note. */
const LEAST_BAND = 4;
const MOST_NOTES = 2;

/** The rarest words of a text with their meanings, for under its translation. */
export function noteWords(text: string): string | undefined {
  const words = [...new Set(text.match(/(?<![\p{L}'’-])[a-z]{4,}(?![\p{L}'’-])/gu) ?? [])];
  const notes = words
    // "learned" is a verb here, not what the dictionary has under that spelling.
    .filter((word) => !/(?:ed|ing)$/.test(word))
    .map((word) => findWord(word)?.entry)
    .filter((entry) => entry !== undefined && entry.band >= LEAST_BAND)
    .sort((a, b) => (b?.band ?? 0) - (a?.band ?? 0))
    .slice(0, MOST_NOTES)
    .map((entry) => `${entry?.word}：${entry?.meaningCn}`);
  return notes.length > 0 ? notes.join('\n') : undefined;
}
