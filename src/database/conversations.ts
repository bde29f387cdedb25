import type { UserId } from '@/ids';
import type { Execute, SqlValue } from '@/platform/sqlite/types';

import { getDatabase } from './databaseManager';
import {
  placeholders,
  readCount,
  readFirst,
  readRows,
  runWrite,
  runWriteTransaction,
} from './query';

/** A scenario conversation with the AI. */
export interface ChatSession {
  sessionId: string;
  userId: UserId;
  scenario: string;
  aiRole: string;
  difficultyLevel: string;
  englishVariant: string;
  conversationStyle: string;
  enableTips: number;
  voiceId: string | null;
  voiceName: string | null;
  predefinedScenarioId: string | null;
  createdAt: string;
  updatedAt: string;
}

export interface ChatSessionSummary extends Omit<ChatSession, 'userId' | 'enableTips'> {
  enableTips: boolean;
  lastMessage: string | null;
}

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

export type MessageChanges = Partial<Pick<StoredChatMessage, 'tips' | 'score'>>;

interface SessionRow {
  session_id: string;
  user_id: UserId;
  scenario: string;
  ai_role: string;
  difficulty_level: string;
  english_variant: string;
  conversation_style: string;
  enable_tips: number;
  voice_id: string | null;
  voice_name: string | null;
  predefined_scenario_id: string | null;
  created_at: string;
  updated_at: string;
}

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

export const rowToSession = (row: SessionRow): ChatSession => ({
  sessionId: row.session_id,
  userId: row.user_id,
  scenario: row.scenario,
  aiRole: row.ai_role,
  difficultyLevel: row.difficulty_level,
  englishVariant: row.english_variant,
  conversationStyle: row.conversation_style,
  enableTips: row.enable_tips,
  voiceId: row.voice_id,
  voiceName: row.voice_name,
  predefinedScenarioId: row.predefined_scenario_id,
  createdAt: row.created_at,
  updatedAt: row.updated_at,
});

export function rowToSessionSummary(
  row: SessionRow & { last_message: string | null },
): ChatSessionSummary {
  const { userId, ...session } = rowToSession(row);
  return {
    ...session,
    enableTips: row.enable_tips === 1,
    voiceId: row.voice_id || null,
    voiceName: row.voice_name || null,
    predefinedScenarioId: row.predefined_scenario_id || null,
    lastMessage: row.last_message,
  };
}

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

const now = () => new Date().toISOString();

export async function initDatabase(): Promise<void> {
  await getDatabase();
}

export type NewChatSession = Omit<ChatSession, 'createdAt' | 'updatedAt'>;

async function insertSession(
  execute: Execute,
  session: NewChatSession,
  conflict: '' | 'OR IGNORE' = '',
): Promise<void> {
  const time = now();
  await execute(
    `INSERT ${conflict} INTO sessions (session_id, user_id, scenario, ai_role, difficulty_level, english_variant,
       conversation_style, enable_tips, voice_id, voice_name, predefined_scenario_id, created_at, updated_at)
     VALUES (?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?)`,
    [
      session.sessionId,
      session.userId,
      session.scenario,
      session.aiRole,
      session.difficultyLevel,
      session.englishVariant,
      session.conversationStyle,
      session.enableTips,
      session.voiceId || null,
      session.voiceName || null,
      session.predefinedScenarioId || null,
      time,
      time,
    ],
  );
}

export async function createSession(session: NewChatSession): Promise<void> {
  await runWriteTransaction((execute) => insertSession(execute, session));
}

/** Keeps a conversation with its first message, both or neither. It may be done again. */
export async function saveNewSession(
  session: NewChatSession,
  welcome: StoredChatMessage | null,
): Promise<void> {
  await runWriteTransaction(async (execute) => {
    await insertSession(execute, session, 'OR IGNORE');
    if (welcome) await insertMessage(execute, welcome);
  });
}

export async function getSession(sessionId: string): Promise<ChatSession | null> {
  const row = await readFirst<SessionRow>('SELECT * FROM sessions WHERE session_id = ?', [
    sessionId,
  ]);
  return row && rowToSession(row);
}

export async function sessionExists(sessionId: string): Promise<boolean> {
  return (await getSession(sessionId)) !== null;
}

/** Those with the latest messages first. */
export async function getSessionList(
  userId: UserId,
  limit = 20,
  offset = 0,
): Promise<ChatSessionSummary[]> {
  const rows = await readRows<SessionRow & { last_message: string | null }>(
    `SELECT s.*, (SELECT m.text FROM messages m WHERE m.session_id = s.session_id
                  ORDER BY m.timestamp DESC, m.rowid DESC LIMIT 1) AS last_message
     FROM (SELECT * FROM sessions WHERE user_id = ? ORDER BY updated_at DESC LIMIT ? OFFSET ?) s
     ORDER BY s.updated_at DESC`,
    [userId, limit, offset],
  );
  return rows.map(rowToSessionSummary);
}

export function getSessionCount(userId: UserId): Promise<number> {
  return readCount('SELECT COUNT(*) AS count FROM sessions WHERE user_id = ?', [userId]);
}

const TOUCH = 'UPDATE sessions SET updated_at = ? WHERE session_id = ?';

export async function touchSession(sessionId: string): Promise<void> {
  await runWrite(TOUCH, [now(), sessionId]);
}

export async function deleteSession(sessionId: string): Promise<void> {
  await batchDeleteSessions([sessionId]);
}

/** Gives the number of conversations that were there to be deleted. */
export async function batchDeleteSessions(sessionIds: readonly string[]): Promise<number> {
  if (sessionIds.length === 0) return 0;
  const wanted = `WHERE session_id IN (${placeholders(sessionIds)})`;
  return runWriteTransaction(async (execute) => {
    await execute(`DELETE FROM messages ${wanted}`, [...sessionIds]);
    return (await execute(`DELETE FROM sessions ${wanted}`, [...sessionIds])).rowsAffected;
  });
}

async function insertMessage(execute: Execute, message: StoredChatMessage): Promise<void> {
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
  const [first] = messages;
  if (!first) return;
  await runWriteTransaction(async (execute) => {
    for (const message of messages) await insertMessage(execute, message);
    await execute(TOUCH, [now(), first.sessionId]);
  });
}

async function changeMessage(id: string, changes: [column: string, value: SqlValue][]) {
  if (changes.length === 0) return;
  await runWrite(
    `UPDATE messages SET ${changes.map(([column]) => `${column} = ?`).join(', ')} WHERE id = ?`,
    [...changes.map(([, value]) => value), id],
  );
}

/** The values that were handed over; null is one of them. */
const toChanges = (values: Partial<Record<'id' | 'tips' | 'score' | 'timestamp', SqlValue>>) =>
  Object.entries(values).filter(([, value]) => value !== undefined);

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
  if (sessionIds.length === 0) return [];
  const rows = await readRows<{ uri: string }>(
    `SELECT voice_uri AS uri FROM messages
     WHERE voice_uri IS NOT NULL AND session_id IN (${placeholders(sessionIds)})`,
    [...sessionIds],
  );
  return rows.map(({ uri }) => uri);
}

export async function clearAllData(): Promise<void> {
  await runWriteTransaction(async (execute) => {
    await execute('DELETE FROM messages');
    await execute('DELETE FROM sessions');
  });
}
