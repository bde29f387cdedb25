/*
 * Turns snake_case rows, as SQLite returns them, into camelCase records. The row types say which
 * columns a query has to supply, and the rowTo functions copy them field by field without reading
 * the database or changing the row. For a LocalWord, a column left out of the query and a NULL
 * come out the same, so its shape doesn't depend on the SELECT. The JSON columns stay text in a
 * LocalWord; decoding them is a separate step, parseLocalWord.
 */
import type { UserId, WordId } from '@/ids';
import { safeJsonParse } from '@/safeJsonParse';

import type {
  DifficultWord,
  DifficultWordDetail,
  FavoriteWord,
  LibraryInfo,
  LocalProgress,
  LocalWord,
  ParsedLocalWord,
  VocabTestRecord,
  VocabTestWord,
  WordStatus,
} from './records';

/**
 * On an optional field, undefined means that the query didn't select the column, and null that the
 * row has no value.
 */
type Text = string | null;

/** A row of `words`; a query may leave out what is optional here. */
export interface WordRow {
  id: WordId;
  word: string;
  phonetic_us?: Text;
  phonetic_uk?: Text;
  audio_url_us?: Text;
  audio_url_uk?: Text;
  audio_ai_explanation_url?: Text;
  pos?: Text;
  meaning_cn: string;
  meaning_en?: Text;
  level?: number | null;
  bnc_coca_level?: number | null;
  meanings?: Text;
  examples?: Text;
  etymology?: Text;
  collocations?: Text;
  inflections?: Text;
  tags?: Text;
  synced_at: number;
}

export interface ProgressRow {
  id: string;
  word_id: WordId;
  user_id: UserId;
  status: WordStatus;
  learned_at: number | null;
  mastered_at: number | null;
  synced_at: number | null;
  updated_at: number;
  /**
   * The table statement for word_progress doesn't list this column, so a row may come without it;
   * rowToLocalProgress then gives 0.
   */
  is_skipped?: 0 | 1 | null;
}

export interface FavoriteRow {
  id: string;
  word_id: WordId;
  user_id: UserId;
  created_at: number;
  synced_at: number | null;
}

export interface DifficultWordRow {
  id: string;
  word_id: WordId;
  user_id: UserId;
  wrong_count: number;
  correct_count: number;
  last_wrong_at: number;
  created_at: number;
  synced_at: number | null;
}

/**
 * The word's own columns plus three figures. `id` is therefore the word's id, not that of the
 * difficult_words row.
 */
export type DifficultWordDetailRow = WordRow &
  Pick<DifficultWordRow, 'wrong_count' | 'correct_count' | 'last_wrong_at'>;

export interface VocabTestRow {
  id: string;
  user_id: UserId;
  estimated_vocabulary: number;
  total_questions: number;
  correct_count: number;
  duration: number;
  level: string;
  level_description: string;
  confidence_lower: number;
  confidence_upper: number;
  event_time: number;
  sync_status: string;
  synced_at: number | null;
}

/**
 * Stricter than WordRow: bnc_coca_level must be present and not null, so a query has to leave out
 * words without one.
 */
export type VocabTestWordRow = Pick<
  WordRow,
  'id' | 'word' | 'meaning_cn' | 'pos' | 'phonetic_us'
> & { bnc_coca_level: number };

export interface LibraryInfoRow {
  tag: string;
  word_count: number;
}

/**
 * `??` replaces null and undefined but keeps an empty string or a 0. The list columns fall back to
 * '[]', which still parses as JSON; etymology falls back to null, as its column may be NULL.
 */
export function rowToLocalWord(row: WordRow): LocalWord {
  return {
    id: row.id,
    word: row.word,
    phoneticUs: row.phonetic_us ?? null,
    phoneticUk: row.phonetic_uk ?? null,
    audioUrlUs: row.audio_url_us ?? null,
    audioUrlUk: row.audio_url_uk ?? null,
    audioAiExplanationUrl: row.audio_ai_explanation_url ?? null,
    pos: row.pos ?? null,
    meaningCn: row.meaning_cn,
    meaningEn: row.meaning_en ?? null,
    level: row.level ?? null,
    meanings: row.meanings ?? '[]',
    examples: row.examples ?? '[]',
    etymology: row.etymology ?? null,
    collocations: row.collocations ?? '[]',
    inflections: row.inflections ?? '[]',
    tags: row.tags ?? '[]',
    syncedAt: row.synced_at,
  };
}

/**
 * Keeps the undecoded record under `word`. The second argument of each call has the empty shape of
 * its field: a list, or null for the etymology.
 */
export function parseLocalWord(word: LocalWord): ParsedLocalWord {
  return {
    word,
    meanings: safeJsonParse(word.meanings, []),
    examples: safeJsonParse(word.examples, []),
    etymology: safeJsonParse(word.etymology, null),
    collocations: safeJsonParse(word.collocations, []),
    inflections: safeJsonParse(word.inflections, []),
    tags: safeJsonParse(word.tags, []),
  };
}

/**
 * `isSkipped` stays a number and doesn't become a boolean; a null or absent column counts as 0,
 * not skipped.
 */
export function rowToLocalProgress(row: ProgressRow): LocalProgress {
  return {
    id: row.id,
    wordId: row.word_id,
    userId: row.user_id,
    status: row.status,
    learnedAt: row.learned_at,
    masteredAt: row.mastered_at,
    isSkipped: row.is_skipped ?? 0,
    syncedAt: row.synced_at,
    updatedAt: row.updated_at,
  };
}

export function rowToFavorite(row: FavoriteRow): FavoriteWord {
  return {
    id: row.id,
    wordId: row.word_id,
    userId: row.user_id,
    createdAt: row.created_at,
    syncedAt: row.synced_at,
  };
}

export function rowToDifficultWord(row: DifficultWordRow): DifficultWord {
  return {
    id: row.id,
    wordId: row.word_id,
    userId: row.user_id,
    wrongCount: row.wrong_count,
    correctCount: row.correct_count,
    lastWrongAt: row.last_wrong_at,
    createdAt: row.created_at,
    syncedAt: row.synced_at,
  };
}

/**
 * `syncedAt` comes from the word's row here; the sync time of the difficult_words row isn't part
 * of the detail.
 */
export function rowToDifficultWordDetail(row: DifficultWordDetailRow): DifficultWordDetail {
  return {
    ...rowToLocalWord(row),
    wrongCount: row.wrong_count,
    correctCount: row.correct_count,
    lastWrongAt: row.last_wrong_at,
  };
}

export function rowToVocabTestRecord(row: VocabTestRow): VocabTestRecord {
  return {
    id: row.id,
    userId: row.user_id,
    estimatedVocabulary: row.estimated_vocabulary,
    totalQuestions: row.total_questions,
    correctCount: row.correct_count,
    duration: row.duration,
    level: row.level,
    levelDescription: row.level_description,
    confidenceLower: row.confidence_lower,
    confidenceUpper: row.confidence_upper,
    eventTime: row.event_time,
    syncStatus: row.sync_status,
    syncedAt: row.synced_at,
  };
}

/**
 * An empty or null `pos` or `phonetic_us` leaves the key out altogether instead of setting it to
 * null. `level` is taken from bnc_coca_level, not from the column called level: a row with pos
 * null and bnc_coca_level 3 gives { id, word, meaningCn, level: 3 } if it has no phonetics either.
 */
export function rowToVocabTestWord(row: VocabTestWordRow): VocabTestWord {
  return {
    id: row.id,
    word: row.word,
    meaningCn: row.meaning_cn,
    ...(row.pos ? { pos: row.pos } : {}),
    ...(row.phonetic_us ? { phoneticUs: row.phonetic_us } : {}),
    level: row.bnc_coca_level,
  };
}

export function rowToLibraryInfo(row: LibraryInfoRow): LibraryInfo {
  return { tag: row.tag, wordCount: row.word_count };
}
