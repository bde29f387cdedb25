/*
 * Runs practice chats with a partner whom the learner sets up by scene, level and style. Preparing
 * a chat writes the partner's description and keeps it with the learned words. Starting one builds
 * the partner from the request, takes over those words if the description matches, and stores the
 * chat with its welcome. Each message is then reviewed and answered at the same time, and both
 * results return as a pair of messages.
 */
import type { ServerChatMessage } from '@/api/conversation';
import { ENDPOINTS } from '@/api/endpoints';

import { type Chat, chatSessions, hear, speakNext } from '../chats';
import { SCENARIOS } from '../content/scenarios';
import type { Fields } from '../http/fields';
import { notFound, ok, plain } from '../http/reply';
import { route, type Route } from '../http/route';
import { describePartner, type Partner } from '../mind';
import { notePractice } from '../practices';
import { slot } from '../store';

const LEVELS = ['starter', 'elementary', 'cet4', 'cet6', 'ielts7_tem8', 'native'] as const;
const FREE_CONVERSATION = 'free_conversation';

/**
 * A known scenario brings its role and situation from the server's own list. The texts of the
 * request are read only when the id isn't known, and a free conversation needs neither, as it has
 * no scene.
 */
function readPartner(body: Fields): Partner {
  const id = body.optionalText('predefined_scenario_id') ?? undefined;
  const known = SCENARIOS.find((scenario) => scenario.id === id);
  return {
    characterId: body.optionalText('voice_id') ?? undefined,
    scene:
      id === FREE_CONVERSATION
        ? undefined
        : {
            id: known?.id,
            role: known?.role ?? body.text('ai_role'),
            situation: known?.situation ?? body.text('scenario'),
          },
    level: body.oneOf('difficulty_level', LEVELS),
    variant: body.oneOf('english_variant', ['american', 'british']),
    style: body.oneOf('conversation_style', ['formal', 'casual', 'slang']),
  };
}

/**
 * The description travels to the device and back, but only one that this server wrote is used: the device
 * can't put other orders into the partner's mouth.
 */
const prepared = slot('preparedChat', () => ({ description: '', learnedWords: [] as string[] }));

/**
 * Words beyond the first 30 are dropped before the description is written.
 */
const MOST_WORDS = 30;

export const chatSessionRoutes: readonly Route[] = [
  route('POST', ENDPOINTS.CHAT_PREPARE, ({ server, userId, body }) => {
    const learnedWords = body.has('learned_words')
      ? body.texts('learned_words').slice(0, MOST_WORDS)
      : [];
    const description = describePartner(readPartner(body), learnedWords);
    // There is one prepared chat for each learner, and the next preparation replaces it.
    // Description and words are set together, so a matching description also means matching words.
    Object.assign(server.store.ofUser(userId, prepared), { description, learnedWords });
    return plain({ success: true, system_prompt: description });
  }),
  route('POST', ENDPOINTS.CHAT_SESSIONS, async ({ server, userId, body }) => {
    const last = server.store.ofUser(userId, prepared);
    // A mismatch doesn't stop the chat. It starts without the learned words, and the partner comes
    // from the request's fields either way.
    const isPrepared = body.optionalText('prepared_system_prompt') === last.description;
    const chat: Chat = {
      partner: readPartner(body),
      lines: [],
      memory: {},
      learnedWords: isPrepared ? last.learnedWords : [],
      tips: body.boolean('enable_tips'),
    };
    const at = new Date(server.now()).toISOString();
    const welcome = await speakNext(server, chat);
    const sessionId = crypto.randomUUID();
    // Stored after the welcome has been spoken: if that fails, no chat without a first line is
    // left behind.
    server.store.ofUser(userId, chatSessions)[sessionId] = chat;
    return plain({
      session_id: sessionId,
      welcome_message: { message_id: welcome.id, content: welcome.text, timestamp: at, tips: null },
    });
  }),
  route('POST', `${ENDPOINTS.CHAT_SESSIONS}/:sessionId/messages`, async (call) => {
    const { server, userId, params, body } = call;
    // Looked up among the learner's own chats, so the id of somebody else's is simply not found.
    const chat = server.store.ofUser(userId, chatSessions)[params.sessionId];
    if (!chat) throw notFound('Conversation');
    const text = body.text('message');
    notePractice(call, 'conversation');
    // In a free talk everybody may change the subject.
    const asked = chat.partner.scene && chat.lines.findLast(({ from }) => from === 'partner')?.text;
    const heardAt = server.now();
    // Has to come after `asked` is read and before `speakNext` starts: the partner gets nothing
    // but the chat to answer from, so the learner's line must be in it.
    const heard = hear(chat, text);
    // Neither needs the other's result, so the learner waits for the slower one instead of for
    // both in turn. If one fails, the request fails.
    const [review, answer] = await Promise.all([
      server.mind.review({ text, question: asked, level: chat.partner.level }),
      speakNext(server, chat),
    ]);
    const messages: ServerChatMessage[] = [
      {
        role: 'user',
        message_id: heard.id,
        content: text,
        tips: chat.tips ? review.tips : null,
        score: review.score,
        timestamp: new Date(heardAt).toISOString(),
      },
      {
        role: 'assistant',
        message_id: answer.id,
        content: answer.text,
        tips: null,
        score: null,
        // Devices order messages by their times.
        timestamp: new Date(Math.max(server.now(), heardAt + 1)).toISOString(),
      },
    ];
    return plain({ messages });
  }),
  route('DELETE', `${ENDPOINTS.CHAT_SESSIONS}/batch`, ({ server, userId, body }) => {
    // This route stands before the one with `:sessionId`, a pattern that the word `batch` would
    // fit as well.
    const sessions = server.store.ofUser(userId, chatSessions);
    // Deleting an id that isn't there does nothing, so a repeated request also ends with ok.
    for (const id of body.texts('session_ids')) delete sessions[id];
    return ok();
  }),
  route('DELETE', `${ENDPOINTS.CHAT_SESSIONS}/:sessionId`, ({ server, userId, params }) => {
    delete server.store.ofUser(userId, chatSessions)[params.sessionId];
    return ok();
  }),
];
