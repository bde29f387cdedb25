/*
 * Manages the scenario conversations: creates them, lists them by latest activity with a glimpse
 * of the last message, and deletes them with their messages. Writes that touch both sessions and
 * messages run in one transaction and borrow insertMessage from the message module. updated_at
 * drives the order of the list; it is set at creation and moved by TOUCH_SESSION, here through
 * touchSession and in the message module when messages are added. Rows are mapped to ChatSession
 * for single lookups and to the leaner summary for the list.
 */
import type { UserId } from '@/ids';
import type { Execute } from '@/platform/sqlite/types';

import { insertMessage, type StoredChatMessage, TOUCH_SESSION } from './chatMessages';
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
  /**
   * The number as the database holds it; the summary turns 1 into true and any other number into
   * false.
   */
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

/**
 * Empty strings in the voice and predefined scenario columns come out as null, so readers of the
 * list have one value for "none".
 */
export function rowToSessionSummary(
  row: SessionRow & { last_message: string | null },
): ChatSessionSummary {
  // userId is taken out just to keep it from the rest. enableTips has to follow the spread below,
  // or the number would overwrite the boolean.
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

const now = () => new Date().toISOString();

export async function initDatabase(): Promise<void> {
  await getDatabase();
}

/**
 * The two times are left out because insertSession sets them itself.
 */
export type NewChatSession = Omit<ChatSession, 'createdAt' | 'updatedAt'>;

/**
 * The conflict clause goes into the SQL as text, which is why its type allows just two literals.
 * With '' a clash on a unique key is an error; with OR IGNORE the stored row stays untouched.
 */
async function insertSession(
  execute: Execute,
  session: NewChatSession,
  conflict: '' | 'OR IGNORE' = '',
): Promise<void> {
  // Both columns get the same time, so a conversation nobody has written in sorts by its creation.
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
    // On a repeat the stored conversation keeps its settings and times, while the welcome message
    // below is written again under its id. insertMessage doesn't touch updated_at, so the repeat
    // doesn't move the conversation in the list.
    await insertSession(execute, session, 'OR IGNORE');
    if (welcome) await insertMessage(execute, welcome);
  });
}

export async function getSession(sessionId: string): Promise<ChatSession | null> {
  const row = await readFirst<SessionRow>('SELECT * FROM sessions WHERE session_id = ?', [
    sessionId,
  ]);
  // A null row passes through as null, which sessionExists compares against.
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
  // The inner query cuts out the page first, so the last message is looked up just for those rows.
  // The outer ORDER BY is needed because SQL doesn't promise to keep a subquery's order. Limit 2
  // with offset 2 skips the two latest conversations. Time and then rowid, both descending, pick
  // the message that getMessages would put last; a conversation without messages gets null.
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

export async function touchSession(sessionId: string): Promise<void> {
  await runWrite(TOUCH_SESSION, [now(), sessionId]);
}

/**
 * An unknown id passes without an error, as the count is dropped.
 */
export async function deleteSession(sessionId: string): Promise<void> {
  await batchDeleteSessions([sessionId]);
}

/** Gives the number of conversations that were there to be deleted. */
export async function batchDeleteSessions(sessionIds: readonly string[]): Promise<number> {
  // Without ids there is nothing to delete, and no transaction is opened.
  if (sessionIds.length === 0) return 0;
  // Both deletes share this condition, so they cover the same conversations.
  const wanted = `WHERE session_id IN (${placeholders(sessionIds)})`;
  return runWriteTransaction(async (execute) => {
    // Messages go before their conversations, so no statement leaves messages whose conversation
    // is gone. Their voice_uri values go with them: whoever needs the recordings has to call
    // getVoiceUrisBySessionIds first.
    await execute(`DELETE FROM messages ${wanted}`, [...sessionIds]);
    // The count comes from this second delete alone. For two stored ids and one unknown it is 2,
    // however many messages went.
    return (await execute(`DELETE FROM sessions ${wanted}`, [...sessionIds])).rowsAffected;
  });
}

/**
 * Empties both tables for all users, not just one. The assistant's messages and the companion
 * threads lie in other tables and stay.
 */
export async function clearAllData(): Promise<void> {
  await runWriteTransaction(async (execute) => {
    await execute('DELETE FROM messages');
    await execute('DELETE FROM sessions');
  });
}
