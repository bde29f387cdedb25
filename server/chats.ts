import type { UserId } from '@/ids';

import type { ServerContext } from './context';
import type { Memory, Partner, Turn } from './mind';
import { slot } from './store';

/** What is kept of the learner's chats: scenario conversations and those with companions. */

export interface ChatLine extends Turn {
  id: string;
  /** Of the partner's lines. */
  translation?: string;
}

export interface Chat {
  partner: Partner;
  lines: ChatLine[];
  memory: Memory;
  learnedWords: string[];
  tips: boolean;
}

/** Scenario conversations by session id. */
export const chatSessions = slot('chatSessions', (): Record<string, Chat> => ({}));

export interface CompanionThread {
  id: string;
  chat: Chat;
}

/** One for each character, by its id. */
export const companionThreads = slot(
  'companionThreads',
  (): Record<string, CompanionThread> => ({}),
);

/** Lets the partner speak next, after the learner's words if there are any. */
export async function speakNext(server: ServerContext, chat: Chat): Promise<ChatLine> {
  const { partner, lines, memory, learnedWords } = chat;
  const reply = await server.mind.chat({ partner, turns: [...lines], memory, learnedWords });
  chat.memory = reply.memory;
  const line: ChatLine = {
    id: crypto.randomUUID(),
    from: 'partner',
    text: reply.text,
    translation: reply.translation,
  };
  chat.lines.push(line);
  return line;
}

export function hear(chat: Chat, text: string): ChatLine {
  const line: ChatLine = { id: crypto.randomUUID(), from: 'learner', text };
  chat.lines.push(line);
  return line;
}

/** What a partner has said carries its translation. */
export function findSpokenTranslation(
  { store }: ServerContext,
  userId: UserId,
  text: string,
): string | null {
  const chats = [
    ...Object.values(store.ofUser(userId, companionThreads)).map(({ chat }) => chat),
    ...Object.values(store.ofUser(userId, chatSessions)),
  ];
  for (const { lines } of chats) {
    const said = lines.find((line) => line.translation && line.text === text);
    if (said?.translation) return said.translation;
  }
  return null;
}
