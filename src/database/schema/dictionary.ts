/*
 * Builds the SQL for the dictionary: words, their tags, the libraries and a cache of word details.
 * A word's lists are JSON text in its row, while word_tags has one row for each word and tag,
 * which an index can find.
 */
import { table } from './table';

/**
 * The defaults of '[]' apply only when an insert leaves the column out; an explicit NULL breaks
 * the NOT NULL.
 */
export const WORDS = table(
  'words',
  `id TEXT PRIMARY KEY,
  word TEXT NOT NULL,
  phonetic_us TEXT,
  phonetic_uk TEXT,
  audio_url_us TEXT,
  audio_url_uk TEXT,
  audio_ai_explanation_url TEXT,
  pos TEXT,
  meaning_cn TEXT NOT NULL,
  meaning_en TEXT,
  level INTEGER,
  bnc_coca_level INTEGER,
  is_headword INTEGER DEFAULT 0,
  headword_id TEXT,
  meanings TEXT NOT NULL DEFAULT '[]',
  examples TEXT NOT NULL DEFAULT '[]',
  etymology TEXT,
  collocations TEXT NOT NULL DEFAULT '[]',
  inflections TEXT NOT NULL DEFAULT '[]',
  tags TEXT NOT NULL DEFAULT '[]',
  synced_at INTEGER NOT NULL`,
  {
    idx_words_word: 'word',
    // Prefix searches and look-ups ignore case.
    idx_words_word_nocase: 'word COLLATE NOCASE',
    idx_words_bnc_coca_level: 'bnc_coca_level',
    idx_words_is_headword: 'is_headword',
    idx_words_headword_level: 'is_headword, bnc_coca_level',
    idx_words_headword_id: 'headword_id',
  },
);

/** Without a row id, the index on the tag holds the word ids too. */
export const WORD_TAGS = table(
  'word_tags',
  `word_id TEXT NOT NULL REFERENCES words (id) ON DELETE CASCADE,
  tag TEXT NOT NULL,
  PRIMARY KEY (word_id, tag)`,
  { idx_word_tags_tag: 'tag', idx_word_tags_word_id: 'word_id' },
  'WITHOUT ROWID',
);

/**
 * The count is stored, not derived, so whoever changes a library's words has to write it too.
 */
export const LIBRARY_INFO = table(
  'library_info',
  'tag TEXT PRIMARY KEY, word_count INTEGER NOT NULL',
);

/** Which dictionary the tables above hold: one row, written with them. */
export const WORDS_VERSION = table('words_version', 'version INTEGER NOT NULL');

/**
 * Has no foreign key to words, so a cached row can outlive its word.
 */
export const WORD_DETAILS_CACHE = table(
  'word_details_cache',
  `word_id TEXT PRIMARY KEY,
  phonetic_us TEXT,
  phonetic_uk TEXT,
  audio_url_us TEXT,
  audio_url_uk TEXT,
  audio_ai_explanation_url TEXT,
  meanings TEXT DEFAULT '[]',
  examples TEXT DEFAULT '[]',
  etymology TEXT,
  collocations TEXT DEFAULT '[]',
  inflections TEXT DEFAULT '[]',
  tags TEXT DEFAULT '[]',
  cached_at INTEGER NOT NULL`,
);
