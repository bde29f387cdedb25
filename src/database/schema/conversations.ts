/*
 * Builds the SQL for sessions, companion threads, their messages, assistant messages and
 * interpretation records. Each constant is a list with the CREATE TABLE first and its indexes
 * after it, as an index needs its table; importing them runs nothing. Times are TEXT here, so
 * sorting by them is right only while they share one format.
 */
import { table } from './table';

export const SESSIONS = table(
  'sessions',
  `session_id TEXT PRIMARY KEY,
  user_id TEXT NOT NULL,
  scenario TEXT NOT NULL,
  ai_role TEXT NOT NULL,
  difficulty_level TEXT NOT NULL,
  english_variant TEXT NOT NULL,
  conversation_style TEXT NOT NULL,
  enable_tips INTEGER NOT NULL DEFAULT 1,
  voice_id TEXT,
  voice_name TEXT,
  predefined_scenario_id TEXT,
  created_at TEXT NOT NULL,
  updated_at TEXT NOT NULL`,
  { idx_sessions_updated_at: 'updated_at', idx_sessions_user_id: 'user_id' },
);

/**
 * The cascade removes a session's messages with it, but SQLite does so only on a connection where
 * foreign keys are switched on.
 */
export const MESSAGES = table(
  'messages',
  `id TEXT PRIMARY KEY,
  session_id TEXT NOT NULL REFERENCES sessions (session_id) ON DELETE CASCADE,
  text TEXT NOT NULL,
  sender TEXT NOT NULL CHECK (sender IN ('user', 'ai')),
  timestamp TEXT NOT NULL,
  tips TEXT,
  score REAL,
  voice_uri TEXT,
  voice_duration REAL,
  translation TEXT`,
  { idx_messages_session_id: 'session_id' },
);

/**
 * A user has at most one thread with a character; a second insert for the pair fails unless the
 * statement handles the conflict.
 */
export const COMPANION_THREADS = table(
  'companion_threads',
  `id TEXT PRIMARY KEY,
  user_id TEXT NOT NULL,
  character_id TEXT NOT NULL,
  agno_session_id TEXT NOT NULL,
  message_count INTEGER NOT NULL DEFAULT 0,
  last_message_at TEXT,
  last_message_preview TEXT,
  difficulty TEXT NOT NULL DEFAULT 'cet4',
  created_at TEXT NOT NULL,
  updated_at TEXT NOT NULL,
  UNIQUE (user_id, character_id)`,
);

export const COMPANION_MESSAGES = table(
  'companion_messages',
  `id TEXT PRIMARY KEY,
  thread_id TEXT NOT NULL REFERENCES companion_threads (id) ON DELETE CASCADE,
  text TEXT NOT NULL,
  sender TEXT NOT NULL CHECK (sender IN ('user', 'ai')),
  timestamp TEXT NOT NULL,
  voice_uri TEXT,
  voice_duration REAL,
  translation TEXT,
  tips TEXT,
  synced INTEGER NOT NULL DEFAULT 0`,
  { idx_companion_msg_thread: 'thread_id', idx_companion_msg_ts: 'timestamp' },
);

export const ASSISTANT_MESSAGES = table(
  'assistant_messages',
  `id TEXT PRIMARY KEY,
  role TEXT NOT NULL CHECK (role IN ('user', 'assistant')),
  content TEXT NOT NULL,
  metadata TEXT,
  created_at TEXT NOT NULL,
  synced INTEGER NOT NULL DEFAULT 0`,
  { idx_assistant_msg_created: 'created_at' },
);

/**
 * The index holds one user's records newest first, so listing them needs no sort.
 */
export const INTERPRETATION_RECORDS = table(
  'interpretation_records',
  `id TEXT PRIMARY KEY,
  user_id TEXT NOT NULL,
  source_language TEXT NOT NULL,
  target_language TEXT NOT NULL,
  mode TEXT NOT NULL,
  duration_ms INTEGER NOT NULL,
  transcript TEXT NOT NULL,
  source_audio_path TEXT,
  translation_audio_path TEXT,
  created_at TEXT NOT NULL`,
  { idx_interpretation_user_created: 'user_id, created_at DESC' },
);
