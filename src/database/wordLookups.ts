import type { WordId } from '@/ids';

import { getWordRowByInflection } from './inflectedForms';
import { placeholders, readFirst, readRows } from './query';
import type { LocalWord } from './records';
import { rowToLocalWord, type WordRow } from './rowMappers';
import { SELECT_FULL_WORDS } from './wordRows';

/** The word with its cached details. */
export async function getWordById(wordId: WordId): Promise<LocalWord | null> {
  const row = await readFirst<WordRow>(`${SELECT_FULL_WORDS} WHERE w.id = ?`, [wordId]);
  return row && rowToLocalWord(row);
}

/** The word of this text, whatever its case; for an inflected form ("running") the word it belongs to. */
export async function getWordByText(text: string): Promise<LocalWord | null> {
  const row =
    (await readFirst<WordRow>('SELECT * FROM words WHERE word = ? COLLATE NOCASE LIMIT 1', [
      text,
    ])) ?? (await getWordRowByInflection(text));
  return row && rowToLocalWord(row);
}

export interface WordAudio {
  id: WordId;
  audioUrl: string | null;
}

/** The US pronunciation of each text that is a word, spelt exactly so. */
export async function getWordAudioByTexts(
  texts: readonly string[],
): Promise<Map<string, WordAudio>> {
  if (texts.length === 0) return new Map();
  const rows = await readRows<{ id: WordId; word: string; audio_url_us: string | null }>(
    `SELECT w.id, w.word, COALESCE(c.audio_url_us, w.audio_url_us) AS audio_url_us
     FROM words w LEFT JOIN word_details_cache c ON c.word_id = w.id
     WHERE w.word IN (${placeholders(texts)})`,
    [...texts],
  );
  return new Map(
    rows.map(({ id, word, audio_url_us }) => [word, { id, audioUrl: audio_url_us || null }]),
  );
}
