/*
 * Gives a dictionary entry its sound by trying its own transcription, then its other spelling,
 * then the stem of an -ly or -ness word, and falls back to its own result.
 */
import type { Entries, Entry } from './entry';
import { phoneticsOf, type Phonetics } from './phonetics/phoneticsOf';
import type { Pronunciations } from './sources/readCmu';

/** A word without a transcription sounds like its other spelling, or like its base with -ly or -ness. */
export function soundOf(entry: Entry, entries: Entries, american: Pronunciations): Phonetics {
  const own = phoneticsOf(entry.word, entry.source.phonetic, american);
  if (own.us) return own;
  if (entry.variantOf) return soundOf(entry.variantOf, entries, american);

  const [, stem, ending] = /^(.*?)(ly|ness)$/.exec(entry.key) ?? [];
  if (!stem) return own;
  // Covers changed stems: "happily" leaves "happi", tried as "happy", and "gently" leaves "gent",
  // tried as "gentle".
  const stems = [stem, stem.replace(/i$/, 'y'), ...(ending === 'ly' ? [`${stem}le`] : [])];
  const base = stems.map((key) => entries.get(key)).find(Boolean);
  const sound = base && soundOf(base, entries, american);
  if (!sound?.us || !sound.uk) return own;
  const add = (ipa: string) => (ending === 'ness' ? `${ipa}nəs` : `${ipa.replace(/ə?l$/, '')}li`);
  return { us: add(sound.us), uk: add(sound.uk) };
}
