/*
 * Keeps one lasting chat between a learner and each character. Opening a thread returns a welcome,
 * sending a message returns the partner's answer with tips on what the learner wrote, and deleting
 * starts the chat over. The first two go through `threadWith`, which creates a missing thread, so
 * a message may come without an opening before it. Unlike the lines, the memory outlives a new
 * start.
 */
import type { CompanionMessage, CompanionThread as ThreadReply } from '@/api/companion';
import { ENDPOINTS } from '@/api/endpoints';
import type { UserId } from '@/ids';

import { type Chat, companionThreads, hear, speakNext } from '../chats';
import { CHARACTERS } from '../content/characters';
import type { ServerContext } from '../context';
import { notFound, ok } from '../http/reply';
import { route, type Route } from '../http/route';
import type { Memory } from '../mind';
import { notePractice } from '../practices';

/**
 * A character without the conversation role is treated like an unknown one, so its id can't open a
 * thread.
 */
function findPartner(characterId: string) {
  const character = CHARACTERS.find(
    ({ id, roles }) => id === characterId && roles.includes('conversation'),
  );
  if (!character) throw notFound('Character');
  return character;
}

/**
 * The caller passes the memory in: an empty one for a new thread, the old one when a chat starts
 * over.
 */
const startChat = (characterId: string, memory: Memory): Chat => ({
  partner: {
    characterId,
    level: 'elementary',
    variant: findPartner(characterId).variant ?? 'american',
    style: 'casual',
  },
  lines: [],
  memory,
  learnedWords: [],
  tips: true,
});

/**
 * The time is that of the reply, not of the line, so a welcome that is sent again carries a new
 * time.
 */
const toMessage = (
  server: ServerContext,
  { id, text, translation }: Chat['lines'][number],
  tips: string | null = null,
): CompanionMessage => ({
  messageId: id,
  content: text,
  translation,
  tips,
  timestamp: new Date(server.now()).toISOString(),
});

/** Begun where there is none: a device may remember a chat that this server has lost. */
function threadWith({ store }: ServerContext, userId: UserId, characterId: string) {
  const threads = store.ofUser(userId, companionThreads);
  // The character is looked up before anything is assigned, so an unknown id throws and leaves no
  // thread. The right side runs only where no thread exists; otherwise id and chat stay as they
  // are.
  return (threads[findPartner(characterId).id] ??= {
    id: crypto.randomUUID(),
    chat: startChat(characterId, {}),
  });
}

export const companionRoutes: readonly Route[] = [
  /** The partner speaks first: a device asks only when it holds nothing of the chat. */
  route('POST', ENDPOINTS.COMPANION_MEM0_THREADS, async ({ server, userId, body }) => {
    const characterId = body.text('characterId');
    const thread = threadWith(server, userId, characterId);
    // With no lines the partner speaks the welcome, with exactly one that line is repeated, and
    // with more the partner adds a new line to the running chat.
    const last = thread.chat.lines.at(-1);
    // Asked twice before the learner said a word, the welcome is the same.
    const welcome =
      thread.chat.lines.length === 1 && last ? last : await speakNext(server, thread.chat);
    const reply: ThreadReply = {
      thread: { id: thread.id, agnoSessionId: `${userId}:${characterId}` },
      welcomeMessage: toMessage(server, welcome),
    };
    return ok(reply);
  }),
  route('POST', `${ENDPOINTS.COMPANION_MEM0_THREADS}/:characterId/messages`, async (call) => {
    const { server, userId, params, body } = call;
    const { chat } = threadWith(server, userId, params.characterId);
    const text = body.text('message');
    notePractice(call, 'conversation');
    // Comes before `speakNext`, which has only the chat to answer from.
    hear(chat, text);
    const [review, answer] = await Promise.all([
      server.mind.review({ text, level: chat.partner.level }),
      speakNext(server, chat),
    ]);
    return ok(toMessage(server, answer, review.tips));
  }),
  /** A new chat with somebody who still remembers the learner. */
  route('DELETE', `${ENDPOINTS.COMPANION_MEM0_THREADS}/:characterId`, (call) => {
    const { server, userId, params } = call;
    const thread = server.store.ofUser(userId, companionThreads)[params.characterId];
    // Only the chat is replaced, so the thread keeps its id. With the lines gone, the next opening
    // brings a fresh welcome. Where no thread exists there is nothing to reset, and the reply is
    // ok all the same.
    if (thread) thread.chat = startChat(params.characterId, thread.chat.memory);
    return ok();
  }),
];
