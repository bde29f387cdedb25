/*
 * Describes the records that the database code hands out: dictionary words, and what a user has
 * done with them. These are types only, so nothing here runs or checks a row. LocalWord is the
 * base that other shapes extend with progress or error counts, while the user's own records point
 * to a word by its wordId.
 */
import type { SyncedVocabularyTest, WordStatus } from '@/api/sync';
import type {
  WordCollocation,
  WordEtymology,
  WordExample,
  WordInflection,
  WordMeaning,
} from '@/api/words';
import type { UserId, WordId } from '@/ids';

/**
 * Passed on so that database code such as rootIndex.ts can take these types from here along with
 * the records.
 */
export type {
  WordStatus,
  WordCollocation,
  WordEtymology,
  WordExample,
  WordInflection,
  WordMeaning,
};

/** One dictionary word; its detail fields are JSON text. */
export interface LocalWord {
  id: WordId;
  word: string;
  phoneticUs: string | null;
  phoneticUk: string | null;
  audioUrlUs: string | null;
  audioUrlUk: string | null;
  audioAiExplanationUrl: string | null;
  pos: string | null;
  meaningCn: string;
  meaningEn: string | null;
  level: number | null;
  meanings: string;
  examples: string;
  etymology: string | null;
  collocations: string;
  inflections: string;
  tags: string;
  syncedAt: number;
}

/**
 * Holds the detail fields as objects, next to the word whose own fields remain JSON text.
 */
export interface ParsedLocalWord {
  word: LocalWord;
  meanings: WordMeaning[];
  examples: WordExample[];
  etymology: WordEtymology | null;
  collocations: WordCollocation[];
  inflections: WordInflection[];
  tags: string[];
}

export interface LocalProgress {
  id: string;
  wordId: WordId;
  userId: UserId;
  status: WordStatus;
  learnedAt: number | null;
  masteredAt: number | null;
  /**
   * A number because SQLite has no boolean type; the review queries compare the column with 0.
   */
  isSkipped: 0 | 1;
  syncedAt: number | null;
  updatedAt: number;
}

export interface WordWithProgress extends LocalWord {
  progress: LocalProgress | null;
}

export interface FavoriteWord {
  id: string;
  wordId: WordId;
  userId: UserId;
  createdAt: number;
  syncedAt: number | null;
}

export interface DifficultWord {
  id: string;
  wordId: WordId;
  userId: UserId;
  wrongCount: number;
  correctCount: number;
  lastWrongAt: number;
  createdAt: number;
  syncedAt: number | null;
}

/**
 * The id is that of the word, since the id of the entry in the difficult list is not carried
 * along.
 */
export interface DifficultWordDetail extends LocalWord {
  wrongCount: number;
  correctCount: number;
  lastWrongAt: number;
}

export interface VocabTestRecord extends SyncedVocabularyTest {
  userId: UserId;
  syncStatus: string;
  syncedAt: number | null;
}

/**
 * Here a missing part of speech or phonetic spelling is left out, where LocalWord has null.
 */
export interface VocabTestWord {
  id: WordId;
  word: string;
  meaningCn: string;
  pos?: string;
  phoneticUs?: string;
  /** The word's frequency band, 1 to 25. */
  level: number;
}

export interface LibraryInfo {
  tag: string;
  wordCount: number;
}
