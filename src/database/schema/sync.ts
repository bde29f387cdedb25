/*
 * Builds the SQL for a queue of operations with their attempts, and for the point each pull has
 * reached.
 */
import { table } from './table';

/**
 * AUTOINCREMENT gives rising ids and doesn't reuse deleted ones, so they show the order of
 * insertion.
 */
export const SYNC_OUTBOX = table(
  'sync_outbox',
  `id INTEGER PRIMARY KEY AUTOINCREMENT,
  op_type TEXT NOT NULL,
  payload TEXT NOT NULL,
  created_at INTEGER NOT NULL,
  attempts INTEGER NOT NULL DEFAULT 0,
  max_attempts INTEGER NOT NULL DEFAULT 5,
  last_error TEXT,
  scheduled_at INTEGER NOT NULL DEFAULT 0`,
  { idx_outbox_scheduled: 'scheduled_at' },
);

/** Where each syncer's pulls got to. */
export const SYNC_METADATA = table(
  'sync_metadata',
  `user_id TEXT NOT NULL,
  syncer_name TEXT NOT NULL,
  last_server_time INTEGER,
  updated_at INTEGER NOT NULL,
  PRIMARY KEY (user_id, syncer_name)`,
);
