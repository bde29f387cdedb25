import { findWord } from '../../dictionary';

/**
 * The rarest words of a text with their meanings, for under its translation. Only a meaning that the
 * translation has itself: among the others is often the wrong one.
 */
export function noteWords(
  text: string,
  translation: string,
  /** From `leastBand` on a word is worth a note. */
  { most = 2, leastBand = 4 } = {},
): string | undefined {
  const notes = [...new Set(text.match(/(?<![\p{L}'’-])[a-z]{4,}(?![\p{L}'’-])/gu) ?? [])].flatMap(
    (word) => {
      const entry = findWord(word)?.entry;
      if (!entry || entry.band < leastBand) return [];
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
