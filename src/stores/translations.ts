/** A translation and the notes that may come with it, as one text. */
export const joinTranslation = (translation: string, notes?: string) =>
  notes ? `${translation}\n\n${notes}` : translation;

/** The notes are all that follows the first blank line. */
export function splitTranslation(text: string): { translation: string; notes: string } {
  const end = text.indexOf('\n\n');
  return end < 0
    ? { translation: text, notes: '' }
    : { translation: text.slice(0, end), notes: text.slice(end + 2) };
}
