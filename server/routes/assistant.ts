/*
 * Runs the learner's conversation with the assistant and delivers its unasked messages. Both live
 * in slots of the store, one list for each learner. A question goes to `server.mind` along with
 * recent turns and study progress, and is stored with its answer once that has arrived. Reading
 * goes backwards through the list page by page, while pushes are listed until they are marked as
 * read.
 */
import type { AssistantMessage } from '@/api/companion';
import { ENDPOINTS } from '@/api/endpoints';

import { ok, plain } from '../http/reply';
import { route, type Route } from '../http/route';
import { slot } from '../store';
import { getStudyProgress } from '../studyProgress';

interface AssistantPush {
  id: string;
  content: string;
  isRead: boolean;
}

/** What the assistant has told a learner unasked, the newest first. Everybody is welcomed. */
const pushes = slot('assistantPushes', (): AssistantPush[] => [
  {
    id: 'welcome',
    content: '你好，我是你的学习助手。学习上的问题，随时问我。',
    isRead: false,
  },
]);

/** The whole conversation, oldest first. */
const messages = slot('assistantMessages', (): AssistantMessage[] => []);

const PAGE_SIZE = 20;
/**
 * Counts single messages, not pairs: 20 are ten questions with their answers.
 */
const TURNS_REMEMBERED = 20;

export const assistantRoutes: readonly Route[] = [
  /** The offset counts from the newest. */
  route('GET', ENDPOINTS.ASSISTANT_MESSAGES, ({ server, userId, query }) => {
    const all = server.store.ofUser(userId, messages);
    // With 50 messages, offset 20 and no limit, `end` is 30 and `start` is 10: messages 10 to 29
    // go out, and `hasMore` is true. An offset beyond the beginning gives an empty page.
    const end = Math.max(0, all.length - (Number(query.get('offset')) || 0));
    const start = Math.max(0, end - (Number(query.get('limit')) || PAGE_SIZE));
    return plain({ messages: all.slice(start, end), hasMore: start > 0 });
  }),
  route('DELETE', ENDPOINTS.ASSISTANT_MESSAGES, ({ server, userId }) => {
    // Emptied in place, so a chat request still waiting for its answer holds the same list and
    // adds to it afterwards.
    server.store.ofUser(userId, messages).length = 0;
    return ok();
  }),
  route('POST', ENDPOINTS.ASSISTANT_CHAT, async ({ server, userId, body, language }) => {
    const message = body.text('message');
    const all = server.store.ofUser(userId, messages);
    const askedAt = server.now();
    // Nothing has been stored yet, so a failure here leaves the conversation as it was. The new
    // message isn't among `turns`; it is passed on its own.
    const answer = await server.mind.assist({
      message,
      turns: all.slice(-TURNS_REMEMBERED).map(({ role, content }) => ({
        from: role === 'user' ? 'learner' : 'partner',
        text: content,
      })),
      progress: getStudyProgress(server, userId),
      language,
    });
    const question: AssistantMessage = {
      id: crypto.randomUUID(),
      role: 'user',
      content: message,
      metadata: body.has('metadata') ? { ...body.inner('metadata').raw } : null,
      createdAt: new Date(askedAt).toISOString(),
    };
    // Dated at least one millisecond after the question, so sorting by time keeps the two in order
    // even if the clock hasn't moved.
    const reply: AssistantMessage = {
      id: crypto.randomUUID(),
      role: 'assistant',
      content: answer.text,
      metadata: answer.actions.length > 0 ? { actions: [...answer.actions] } : null,
      createdAt: new Date(Math.max(server.now(), askedAt + 1)).toISOString(),
    };
    // Added together after the wait, so a question and its answer stay side by side when two
    // requests overlap.
    all.push(question, reply);
    return plain({
      userMessageId: question.id,
      messageId: reply.id,
      reply: reply.content,
      metadata: reply.metadata,
    });
  }),
  route('GET', ENDPOINTS.ASSISTANT_PUSHES, ({ server, userId }) =>
    plain({ pushes: server.store.ofUser(userId, pushes).filter(({ isRead }) => !isRead) }),
  ),
  /** Without ids all are meant. */
  route('POST', ENDPOINTS.ASSISTANT_PUSHES_READ, ({ server, userId, body }) => {
    // Null and an empty list differ: without the field every push is marked, with an empty list
    // none.
    const ids = body.has('pushIds') ? body.texts('pushIds') : null;
    for (const push of server.store.ofUser(userId, pushes))
      push.isRead ||= ids === null || ids.includes(push.id);
    return ok();
  }),
];
