/*
 * Builds the SQL for what a user has learned and done: progress on words, levels, roots and
 * phonemes, events and daily totals, and histories. UNIQUE constraints give most progress tables
 * one row per user and subject, while the history tables take repeated entries. Times are
 * integers, and flags are 0 or 1. Since the statements create only what is missing, a changed
 * column or CHECK doesn't reach a table that already exists; that takes a migration.
 */
import { table } from './table';

/**
 * word_id has no foreign key, so progress survives when the dictionary's rows are replaced and can
 * exist for a word that isn't there. The UNIQUE index starts with word_id and doesn't help to find
 * a user's rows, which is what the indexes starting with user_id do.
 */
export const WORD_PROGRESS = table(
  'word_progress',
  `id TEXT PRIMARY KEY,
  word_id TEXT NOT NULL,
  user_id TEXT NOT NULL,
  status TEXT NOT NULL DEFAULT 'new' CHECK (status IN ('new', 'learning', 'learned', 'mastered')),
  learned_at INTEGER,
  mastered_at INTEGER,
  synced_at INTEGER,
  updated_at INTEGER NOT NULL,
  UNIQUE (word_id, user_id)`,
  {
    idx_word_progress_user: 'user_id',
    idx_word_progress_status: 'user_id, status',
    idx_word_progress_learned: 'user_id, status, learned_at',
    idx_word_progress_synced: 'synced_at',
  },
);

/**
 * The pair of word and user can exist once, so marking a favourite twice needs a statement that
 * copes with the conflict.
 */
export const FAVORITE_WORDS = table(
  'favorite_words',
  `id TEXT PRIMARY KEY,
  word_id TEXT NOT NULL,
  user_id TEXT NOT NULL,
  created_at INTEGER NOT NULL,
  synced_at INTEGER,
  UNIQUE (word_id, user_id)`,
  { idx_favorite_words_user: 'user_id', idx_favorite_words_synced: 'synced_at' },
);

/**
 * wrong_count starts at 1: a row that is inserted without it already stands for one mistake.
 */
export const DIFFICULT_WORDS = table(
  'difficult_words',
  `id TEXT PRIMARY KEY,
  word_id TEXT NOT NULL,
  user_id TEXT NOT NULL,
  wrong_count INTEGER NOT NULL DEFAULT 1,
  correct_count INTEGER NOT NULL DEFAULT 0,
  last_wrong_at INTEGER NOT NULL,
  created_at INTEGER NOT NULL,
  synced_at INTEGER,
  UNIQUE (word_id, user_id)`,
  { idx_difficult_words_user: 'user_id', idx_difficult_words_synced: 'synced_at' },
);

/**
 * Has no user and no order, just a set of word ids in which the primary key rules out duplicates.
 */
export const LEARNING_SESSION_WORDS = table('learning_session_words', 'word_id TEXT PRIMARY KEY');

/**
 * sync_status is 'pending' when an insert leaves it out. The CHECK refuses other words but lets
 * NULL pass, as SQLite fails a CHECK only when it is false.
 */
export const VOCABULARY_TEST_RESULTS = table(
  'vocabulary_test_results',
  `id TEXT PRIMARY KEY,
  user_id TEXT NOT NULL,
  estimated_vocabulary INTEGER NOT NULL,
  total_questions INTEGER NOT NULL,
  correct_count INTEGER NOT NULL,
  duration INTEGER NOT NULL,
  level TEXT NOT NULL,
  level_description TEXT NOT NULL,
  confidence_lower INTEGER NOT NULL,
  confidence_upper INTEGER NOT NULL,
  event_time INTEGER NOT NULL,
  sync_status TEXT DEFAULT 'pending' CHECK (sync_status IN ('pending', 'synced', 'failed')),
  synced_at INTEGER`,
  { idx_vocabulary_test_user: 'user_id', idx_vocabulary_test_time: 'user_id, event_time' },
);

/** One event of a kind for an entity, whatever its day. */
export const LEARNING_EVENTS = table(
  'learning_events',
  `id TEXT PRIMARY KEY,
  user_id TEXT NOT NULL,
  event_type TEXT NOT NULL,
  entity_type TEXT,
  entity_id TEXT,
  quantity INTEGER NOT NULL DEFAULT 1,
  event_date TEXT NOT NULL,
  event_time INTEGER NOT NULL,
  sync_status TEXT DEFAULT 'pending' CHECK (sync_status IN ('pending', 'synced', 'failed')),
  synced_at INTEGER,
  UNIQUE (user_id, event_type, entity_type, entity_id)`,
  {
    idx_learning_events_user: 'user_id',
    idx_learning_events_date: 'user_id, event_date',
    idx_learning_events_time: 'event_time',
    idx_learning_events_sync: 'sync_status',
  },
);

/**
 * One row per user and day. The counters default to 0, so an insert can name just the one it
 * raises. Dates such as '2026-03-11' sort by time even as text. A day waits for upload while
 * synced_at is NULL or less than updated_at: synced at 100 and changed at 105, it waits again;
 * with both at 105 it doesn't.
 */
export const DAILY_STATS = table(
  'daily_stats',
  `id TEXT PRIMARY KEY,
  user_id TEXT NOT NULL,
  date TEXT NOT NULL,
  learned_count INTEGER DEFAULT 0,
  mastered_count INTEGER DEFAULT 0,
  reviewed_count INTEGER DEFAULT 0,
  grammar_practiced_count INTEGER DEFAULT 0,
  grammar_mastered_count INTEGER DEFAULT 0,
  phoneme_practiced_count INTEGER DEFAULT 0,
  updated_at INTEGER NOT NULL,
  synced_at INTEGER,
  UNIQUE (user_id, date)`,
  {
    idx_daily_stats_user: 'user_id',
    idx_daily_stats_date: 'user_id, date',
    idx_daily_stats_synced: 'synced_at',
  },
);

/** For the days that wait for upload: they are asked for every few seconds. */
export const DAILY_STATS_UNSYNCED = [
  `CREATE INDEX IF NOT EXISTS idx_daily_stats_unsynced ON daily_stats (user_id, date)
   WHERE synced_at IS NULL OR synced_at < updated_at`,
];

/**
 * word_ids is a JSON list, so its order is kept but SQLite can't check that the words exist.
 */
export const WORD_LEVELS = table(
  'word_levels',
  `id TEXT PRIMARY KEY,
  tag TEXT NOT NULL,
  level_index INTEGER NOT NULL,
  chapter_index INTEGER NOT NULL,
  is_boss INTEGER NOT NULL DEFAULT 0,
  word_ids TEXT NOT NULL DEFAULT '[]',
  UNIQUE (tag, level_index)`,
  { idx_word_levels_tag: 'tag', idx_word_levels_tag_index: 'tag, level_index' },
);

/**
 * One row per user, library tag and level, so playing a level again has to update the row rather
 * than add one.
 */
export const USER_LEVEL_PROGRESS = table(
  'user_level_progress',
  `id TEXT PRIMARY KEY,
  user_id TEXT NOT NULL,
  tag TEXT NOT NULL,
  level_index INTEGER NOT NULL,
  stars INTEGER NOT NULL DEFAULT 0,
  flash_correct INTEGER NOT NULL DEFAULT 0,
  flash_total INTEGER NOT NULL DEFAULT 0,
  challenge_correct INTEGER NOT NULL DEFAULT 0,
  challenge_total INTEGER NOT NULL DEFAULT 0,
  combo_max INTEGER NOT NULL DEFAULT 0,
  score INTEGER NOT NULL DEFAULT 0,
  xp_earned INTEGER NOT NULL DEFAULT 0,
  weak_word_ids TEXT NOT NULL DEFAULT '[]',
  completed_at INTEGER,
  updated_at INTEGER NOT NULL,
  UNIQUE (user_id, tag, level_index)`,
  { idx_ulp_user_tag: 'user_id, tag' },
);

/**
 * word_count must match the length of word_ids: the root's progress counts learned words from the
 * list but compares them with word_count. With three ids and a count of 3, the root is lit at the
 * third learned word. SQLite takes NULLs as different in a UNIQUE, so the constraint doesn't stop
 * a second row for a root whose tag is NULL.
 */
export const ROOT_INDEX = table(
  'root_index',
  `id TEXT PRIMARY KEY,
  tag TEXT,
  root TEXT NOT NULL,
  root_meaning TEXT,
  word_count INTEGER NOT NULL DEFAULT 0,
  word_ids TEXT NOT NULL DEFAULT '[]',
  UNIQUE (root, tag)`,
  {
    idx_root_index_tag: 'tag',
    idx_root_index_root: 'root',
    idx_root_index_count: 'tag, word_count DESC',
  },
);

/**
 * updateUserRootProgress names (user_id, root_id) in its ON CONFLICT, which SQLite accepts only
 * because of this UNIQUE. On a conflict the row keeps its first id. The counts are those of the
 * last update, not live ones.
 */
export const USER_ROOT_PROGRESS = table(
  'user_root_progress',
  `id TEXT PRIMARY KEY,
  user_id TEXT NOT NULL,
  root_id TEXT NOT NULL,
  learned_count INTEGER NOT NULL DEFAULT 0,
  total_count INTEGER NOT NULL DEFAULT 0,
  is_lit INTEGER NOT NULL DEFAULT 0,
  updated_at INTEGER NOT NULL,
  UNIQUE (user_id, root_id)`,
  { idx_urp_user: 'user_id', idx_urp_user_root: 'user_id, root_id' },
);

/**
 * Without a UNIQUE, a learner can write many sentences with one word. The scores may be NULL, for
 * a sentence that was saved without an evaluation.
 */
export const SENTENCE_CHALLENGES = table(
  'sentence_challenges',
  `id TEXT PRIMARY KEY,
  user_id TEXT NOT NULL,
  word_id TEXT NOT NULL,
  sentence TEXT NOT NULL,
  grammar_score INTEGER,
  usage_score INTEGER,
  natural_score INTEGER,
  overall_score INTEGER,
  feedback TEXT,
  improved_sentence TEXT,
  created_at INTEGER NOT NULL`,
  { idx_sc_user: 'user_id', idx_sc_word: 'word_id, user_id' },
);

/**
 * Meeting a word again adds another row, as nothing here is unique but the id.
 */
export const ENCOUNTERED_WORDS = table(
  'encountered_words',
  `id TEXT PRIMARY KEY,
  user_id TEXT NOT NULL,
  word_id TEXT NOT NULL,
  source TEXT NOT NULL,
  context_sentence TEXT,
  encountered_at INTEGER NOT NULL`,
  { idx_ew_user: 'user_id', idx_ew_word: 'user_id, word_id' },
);

/**
 * Holds running figures per user and phoneme, not the single attempts. A new mastery level has to
 * be added to the CHECK, or writing it fails.
 */
export const PHONEME_PROGRESS = table(
  'phoneme_progress',
  `id TEXT PRIMARY KEY,
  user_id TEXT NOT NULL,
  phoneme_symbol TEXT NOT NULL,
  practice_count INTEGER NOT NULL DEFAULT 0,
  total_word_count INTEGER NOT NULL DEFAULT 0,
  avg_score REAL NOT NULL DEFAULT 0,
  best_score REAL NOT NULL DEFAULT 0,
  last_score REAL NOT NULL DEFAULT 0,
  mastery_level TEXT NOT NULL DEFAULT 'none'
    CHECK (mastery_level IN ('none', 'beginner', 'intermediate', 'advanced', 'mastered')),
  listen_correct_count INTEGER NOT NULL DEFAULT 0,
  listen_total_count INTEGER NOT NULL DEFAULT 0,
  last_practiced_at INTEGER,
  updated_at INTEGER NOT NULL,
  UNIQUE (user_id, phoneme_symbol)`,
  {
    idx_phoneme_progress_user: 'user_id',
    idx_phoneme_progress_symbol: 'user_id, phoneme_symbol',
  },
);

/** The server's phoneme reference data: one row at most. */
export const PHONEME_DATA_CACHE = table(
  'phoneme_data_cache',
  `id INTEGER PRIMARY KEY CHECK (id = 1),
  version INTEGER NOT NULL DEFAULT 0,
  data_json TEXT NOT NULL,
  cached_at INTEGER NOT NULL`,
);

/**
 * AUTOINCREMENT keeps SQLite from using the id of a deleted row again.
 */
export const EXERCISE_HISTORY = table(
  'exercise_history',
  `id INTEGER PRIMARY KEY AUTOINCREMENT,
  exercise_type TEXT NOT NULL,
  question_json TEXT NOT NULL,
  is_correct INTEGER NOT NULL DEFAULT 0,
  answered_at INTEGER NOT NULL`,
  {
    idx_exercise_history_type: 'exercise_type',
    idx_exercise_history_correct: 'is_correct',
    idx_exercise_history_time: 'answered_at',
  },
);
