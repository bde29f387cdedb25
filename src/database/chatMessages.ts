/*
 * Stores the messages of scenario conversations and maps between the snake_case columns and the
 * camelCase objects used elsewhere. New messages go through insertMessage, which runs inside a
 * transaction that its caller has opened, so that a message can be written together with changes
 * to its conversation. Later changes go through changeMessage, which updates just the columns it
 * is handed. Adding messages also sets the conversation's updated_at, while changing them leaves
 * it alone.
 */
import type { Execute, SqlValue } from '@/platform/sqlite/types';

import { placeholders, readCount, readRows, runWrite, runWriteTransaction } from './query';

/** A message of a scenario conversation. */
export interface StoredChatMessage {
  id: string;
  sessionId: string;
  text: string;
  sender: 'user' | 'ai';
  timestamp: string;
  tips: string | null;
  /** 0 to 10. */
  score: number | null;
  voiceUri: string | null;
  /** Milliseconds. */
  voiceDuration: number | null;
  translation: string | null;
}

/**
 * A field that is left out or undefined keeps its stored value; null overwrites it.
 */
export type MessageChanges = Partial<Pick<StoredChatMessage, 'tips' | 'score'>>;

interface MessageRow {
  id: string;
  session_id: string;
  text: string;
  sender: 'user' | 'ai';
  timestamp: string;
  tips: string | null;
  score: number | null;
  voice_uri: string | null;
  voice_duration: number | null;
  translation: string | null;
}

/**
 * A new column has to be added here, in MessageRow and in insertMessage: SELECT * would fetch it,
 * but this mapping would drop it.
 */
export const rowToMessage = (row: MessageRow): StoredChatMessage => ({
  id: row.id,
  sessionId: row.session_id,
  text: row.text,
  sender: row.sender,
  timestamp: row.timestamp,
  tips: row.tips,
  score: row.score,
  voiceUri: row.voice_uri,
  voiceDuration: row.voice_duration,
  translation: row.translation,
});

/** Moves a conversation to the top of the list; its values are the time and the conversation's id. */
export const TOUCH_SESSION = 'UPDATE sessions SET updated_at = ? WHERE session_id = ?';

/**
 * The caller's execute makes the insert part of the caller's transaction. Empty tips, voiceUri and
 * translation become null through ||, while score and voiceDuration use ??, because 0 is a real
 * value there: a score of 0 stays 0. REPLACE swaps the whole row, so a message saved again without
 * its tips loses those stored before.
 */
export async function insertMessage(execute: Execute, message: StoredChatMessage): Promise<void> {
  await execute(
    `INSERT OR REPLACE INTO messages (id, session_id, text, sender, timestamp, tips, score, voice_uri,
       voice_duration, translation) VALUES (?, ?, ?, ?, ?, ?, ?, ?, ?, ?)`,
    [
      message.id,
      message.sessionId,
      message.text,
      message.sender,
      message.timestamp,
      message.tips || null,
      message.score ?? null,
      message.voiceUri || null,
      message.voiceDuration ?? null,
      message.translation || null,
    ],
  );
}

export function addMessage(message: StoredChatMessage): Promise<void> {
  return addMessages([message]);
}

/** All of one conversation, which moves to the top of the list. */
export async function addMessages(messages: readonly StoredChatMessage[]): Promise<void> {
  // The first message names the conversation to be touched, so all messages of a call must share
  // its sessionId. An empty list leaves updated_at as it is.
  const [first] = messages;
  if (!first) return;
  // One transaction holds the messages and the new updated_at. The inserts run in list order,
  // which gives rising rowids and so settles the order of messages with equal timestamps.
  await runWriteTransaction(async (execute) => {
    for (const message of messages) await insertMessage(execute, message);
    await execute(TOUCH_SESSION, [new Date().toISOString(), first.sessionId]);
  });
}

/**
 * Column names become part of the SQL text and must come from the code, never from input; values
 * are bound. For tips 'x' and score 3 the statement has "tips = ?, score = ?" and the values are
 * ['x', 3, id], with the id last for the WHERE.
 */
async function changeMessage(id: string, changes: [column: string, value: SqlValue][]) {
  // Without columns the SET clause would be empty, which is a syntax error. updateMessage with {}
  // ends here.
  if (changes.length === 0) return;
  await runWrite(
    `UPDATE messages SET ${changes.map(([column]) => `${column} = ?`).join(', ')} WHERE id = ?`,
    [...changes.map(([, value]) => value), id],
  );
}

/** The values that were handed over; null is one of them. */
const toChanges = (values: Partial<Record<'id' | 'tips' | 'score' | 'timestamp', SqlValue>>) =>
  Object.entries(values).filter(([, value]) => value !== undefined);

/**
 * Picking the two fields by name keeps other properties of the object from turning into columns.
 */
export function updateMessage(messageId: string, { tips, score }: MessageChanges): Promise<void> {
  return changeMessage(messageId, toChanges({ tips, score }));
}

export function updateMessageTranslation(messageId: string, translation: string): Promise<void> {
  return changeMessage(messageId, [['translation', translation]]);
}

/** A message that was sent takes the id that the server gave it. */
export function replaceMessageId(
  oldId: string,
  newId: string,
  { tips, score, timestamp }: MessageChanges & { timestamp?: string } = {},
): Promise<void> {
  // The WHERE still matches the old id, although the same statement sets the new one. From then
  // on, updates have to use newId. Since the row is updated and not inserted again, it keeps its
  // rowid and its place among messages of the same time.
  return changeMessage(oldId, toChanges({ id: newId, tips, score, timestamp }));
}

/** The oldest first. */
export async function getMessages(sessionId: string): Promise<StoredChatMessage[]> {
  const rows = await readRows<MessageRow>(
    'SELECT * FROM messages WHERE session_id = ? ORDER BY timestamp, rowid',
    [sessionId],
  );
  return rows.map(rowToMessage);
}

export function getMessageCount(sessionId: string): Promise<number> {
  return readCount('SELECT COUNT(*) AS count FROM messages WHERE session_id = ?', [sessionId]);
}

export function getVoiceUris(sessionId: string): Promise<string[]> {
  return getVoiceUrisBySessionIds([sessionId]);
}

/** The recordings of all messages of these conversations. */
export async function getVoiceUrisBySessionIds(sessionIds: readonly string[]): Promise<string[]> {
  // No conversations means no recordings, so the query is skipped.
  if (sessionIds.length === 0) return [];
  // The recordings are known from the message rows alone, so this has to be asked before the
  // conversations are deleted. A uri that two messages share comes twice.
  const rows = await readRows<{ uri: string }>(
    `SELECT voice_uri AS uri FROM messages
     WHERE voice_uri IS NOT NULL AND session_id IN (${placeholders(sessionIds)})`,
    [...sessionIds],
  );
  return rows.map(({ uri }) => uri);
}
