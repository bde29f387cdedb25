/*
 * Keeps one thread for a user and a character, along with its messages, in two tables.
 * getOrCreateThread finds or starts the thread, and messages are then added under the id it
 * returns. Adding messages doesn't change the thread row: its count, preview and times are set by
 * a separate call to updateThreadLastMessage, which also decides the thread's place in the list.
 * Messages are read in the order of insertion, and ones that arrive again don't overwrite those
 * already stored.
 */
import type { UserId } from '@/ids';
import { createLog } from '@/log';

import { readCount, readFirst, readRows, runWrite, runWriteEach } from './query';

/** The thread with one character, as this device keeps it. */
export interface StoredCompanionThread {
  /** The server's. */
  id: string;
  userId: UserId;
  characterId: string;
  agnoSessionId: string;
  /**
   * The number last handed to updateThreadLastMessage, not a count of the stored rows;
   * getMessageCount gives that one.
   */
  messageCount: number;
  /**
   * Null until updateThreadLastMessage is called for the first time, like the preview.
   */
  lastMessageAt: string | null;
  lastMessagePreview: string | null;
  difficulty: string;
  createdAt: string;
  updatedAt: string;
}

export interface StoredCompanionMessage {
  id: string;
  threadId: string;
  text: string;
  sender: 'user' | 'ai';
  timestamp: string;
  voiceUri: string | null;
  /** Milliseconds. */
  voiceDuration: number | null;
  translation: string | null;
  tips: string | null;
}

/**
 * The fields a new message may leave out; addMessages stores null for them.
 */
type Absent = 'voiceUri' | 'voiceDuration' | 'translation' | 'tips';
export type NewCompanionMessage = Omit<StoredCompanionMessage, Absent> &
  Partial<Pick<StoredCompanionMessage, Absent>>;

interface ThreadRow {
  id: string;
  user_id: UserId;
  character_id: string;
  agno_session_id: string;
  message_count: number | null;
  last_message_at: string | null;
  last_message_preview: string | null;
  difficulty: string | null;
  created_at: string;
  updated_at: string;
}

interface MessageRow {
  id: string;
  thread_id: string;
  text: string;
  sender: 'user' | 'ai';
  timestamp: string;
  voice_uri: string | null;
  voice_duration: number | null;
  translation: string | null;
  tips: string | null;
}

const log = createLog('CompanionThreads');
/**
 * Given to new threads, and on reading to rows whose difficulty is null.
 */
const DIFFICULTY = 'cet4';
/**
 * In UTF-16 units, as slice counts them; a shorter text is kept whole.
 */
const PREVIEW_LENGTH = 50;

const rowToThread = (row: ThreadRow): StoredCompanionThread => ({
  id: row.id,
  userId: row.user_id,
  characterId: row.character_id,
  agnoSessionId: row.agno_session_id,
  messageCount: row.message_count ?? 0,
  lastMessageAt: row.last_message_at,
  lastMessagePreview: row.last_message_preview,
  difficulty: row.difficulty ?? DIFFICULTY,
  createdAt: row.created_at,
  updatedAt: row.updated_at,
});

/**
 * ISO strings in UTC of equal length sort as text in the order of time, which the ORDER BY
 * updated_at in getThreads needs.
 */
const now = () => new Date().toISOString();

/**
 * A thread that is here keeps its own id, whatever id the server has given it since. A new one is written
 * in the background: whatever is added to it comes later in the queue.
 */
export async function getOrCreateThread(
  threadId: string,
  userId: UserId,
  characterId: string,
  agnoSessionId: string,
): Promise<StoredCompanionThread> {
  // The search goes by user and character, not by threadId. The caller must therefore go on with
  // the id of the returned thread, which may differ from the one it passed in.
  const row = await readFirst<ThreadRow>(
    'SELECT * FROM companion_threads WHERE user_id = ? AND character_id = ?',
    [userId, characterId],
  );
  if (row) return rowToThread(row);
  // One reading of the clock serves both columns and the returned object, so the object agrees
  // with the row being written.
  const time = now();
  // Not awaited, so the caller has the thread before the row is stored. If two calls both find no
  // row, OR IGNORE drops the later insert without an error when it clashes on a unique key.
  const written = runWrite(
    `INSERT OR IGNORE INTO companion_threads
       (id, user_id, character_id, agno_session_id, message_count, difficulty, created_at, updated_at)
     VALUES (?, ?, ?, ?, 0, ?, ?, ?)`,
    [threadId, userId, characterId, agnoSessionId, DIFFICULTY, time, time],
  );
  // Nobody awaits this promise, so a failure would otherwise be an unhandled rejection. It is
  // logged, and the caller keeps a thread that works in memory but has no row.
  written.catch((error: unknown) => log.warn('a new thread can not be kept:', error));
  return {
    id: threadId,
    userId,
    characterId,
    agnoSessionId,
    messageCount: 0,
    lastMessageAt: null,
    lastMessagePreview: null,
    difficulty: DIFFICULTY,
    createdAt: time,
    updatedAt: time,
  };
}

/** The one used last comes first. */
export async function getThreads(userId: UserId): Promise<StoredCompanionThread[]> {
  const rows = await readRows<ThreadRow>(
    'SELECT * FROM companion_threads WHERE user_id = ? ORDER BY updated_at DESC',
    [userId],
  );
  return rows.map(rowToThread);
}

/**
 * To be called after messages were added. The count replaces the stored one and isn't added to it,
 * so the caller passes the new total. An id without a row changes nothing and raises no error.
 */
export async function updateThreadLastMessage(
  threadId: string,
  count: number,
  text: string,
): Promise<void> {
  const time = now();
  await runWrite(
    `UPDATE companion_threads SET message_count = ?, last_message_at = ?, updated_at = ?,
       last_message_preview = ? WHERE id = ?`,
    [count, time, time, text.slice(0, PREVIEW_LENGTH), threadId],
  );
}

/** In the order in which they were added: the clocks of device and server may differ. */
export async function getMessages(threadId: string): Promise<StoredCompanionMessage[]> {
  const rows = await readRows<MessageRow>(
    'SELECT * FROM companion_messages WHERE thread_id = ? ORDER BY rowid',
    [threadId],
  );
  return rows.map((row) => ({
    id: row.id,
    threadId: row.thread_id,
    text: row.text,
    sender: row.sender,
    timestamp: row.timestamp,
    voiceUri: row.voice_uri,
    voiceDuration: row.voice_duration,
    translation: row.translation,
    tips: row.tips,
  }));
}

export function addMessage(message: NewCompanionMessage): Promise<void> {
  return addMessages([message]);
}

/** Those whose ids are here already stay as they are. */
export async function addMessages(messages: readonly NewCompanionMessage[]): Promise<void> {
  // OR IGNORE lets a history be handed over again without wiping the translation and tips that
  // were added to its messages since. Fields left out become null, while an empty string is stored
  // as it is. Every new row starts with synced = 0.
  await runWriteEach(
    `INSERT OR IGNORE INTO companion_messages (id, thread_id, text, sender, timestamp, voice_uri,
       voice_duration, translation, tips, synced) VALUES (?, ?, ?, ?, ?, ?, ?, ?, ?, 0)`,
    messages.map((message) => [
      message.id,
      message.threadId,
      message.text,
      message.sender,
      message.timestamp,
      message.voiceUri ?? null,
      message.voiceDuration ?? null,
      message.translation ?? null,
      message.tips ?? null,
    ]),
  );
}

export async function updateMessageTranslation(messageId: string, text: string): Promise<void> {
  await runWrite('UPDATE companion_messages SET translation = ? WHERE id = ?', [text, messageId]);
}

export async function updateMessageTips(messageId: string, tips: string): Promise<void> {
  await runWrite('UPDATE companion_messages SET tips = ? WHERE id = ?', [tips, messageId]);
}

export function getMessageCount(threadId: string): Promise<number> {
  return readCount('SELECT COUNT(*) AS count FROM companion_messages WHERE thread_id = ?', [
    threadId,
  ]);
}

/**
 * The thread row stays, with its count and preview as they were until updateThreadLastMessage sets
 * them.
 */
export async function clearMessages(threadId: string): Promise<void> {
  await runWrite('DELETE FROM companion_messages WHERE thread_id = ?', [threadId]);
}
