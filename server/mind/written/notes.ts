import { findWord } from '../../dictionary';

/** From here on a word is worth a note. */
const LEAST_BAND = 4;

/**
 * The rarest words of a text with their meanings, for under its translation. Only a meaning that the
 * translation has itself: among the others is often the wrong one.
 */
export function noteWords(text: string, translation: string, most = 2): string | undefined {
  const notes = [...new Set(text.match(/(?<![\p{L}'’-])[a-z]{4,}(?![\p{L}'’-])/gu) ?? [])].flatMap(
    (word) => {
      const entry = findWord(word)?.entry;
      if (!entry || entry.band < LEAST_BAND) return [];
      const meaning = entry.meanings
        .flatMap(({ cn }) => cn.split(/[；;，,、]/))
        .map((gloss) => gloss.replace(/（.*?）/g, '').replace(/的$/, ''))
        .find((gloss) => gloss.length > 1 && translation.includes(gloss));
      return meaning ? [{ line: `${entry.word}：${meaning}`, band: entry.band }] : [];
    },
  );
  return notes.length === 0
    ? undefined
    : notes
        .sort((a, b) => b.band - a.band)
        .slice(0, most)
        .map(({ line }) => line)
        .join('\n');
}
