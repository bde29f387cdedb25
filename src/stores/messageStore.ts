/*
 * Keeps the message lists of the open conversations, each with its own sending status. A message
 * is shown and saved under a temporary id, then sent; the reply gives it the server's id and puts
 * the answers right behind it. After that the result is stored and the answers go to a translator,
 * which works in the background and hands its results back through `updateTranslation`. Replies
 * may come out of order, or after the conversation was closed or reopened, so changes look up the
 * session and message anew when they are made.
 */
import { createStore } from 'zustand/vanilla';

import { getErrorMessage } from '@/api';
import type { UserId } from '@/ids';
import { parseUTCTimestamp } from '@/localDate';
import { createLog } from '@/log';
import type { ChatMessage } from '@/navigation/records';
import {
  type ChatSendResult,
  persistSendResult,
  saveUserMessage,
  sendAndParse,
} from '@/services/chatSend';

import { announceUnsent } from './announceUnsent';
import { createTemporaryId } from './temporaryId';
import { createTranslator } from './translator';

export interface ConversationMessages {
  messages: ChatMessage[];
  sendingStatus: 'idle' | 'sending' | 'success' | 'error';
  /** Why the last message could not be sent. */
  error?: string;
}

/**
 * The recording stays on the device's side of the chat: it goes into the list and the table, while
 * `sendAndParse` gets just the text.
 */
export interface SpokenMessage {
  filePath: string;
  /** Milliseconds. */
  duration: number;
}

export interface MessageState {
  /** By the conversation's id. */
  sessions: Record<string, ConversationMessages>;
  /**
   * Replaces the list and status of a conversation that is open already.
   */
  initSession(sessionId: string, messages: ChatMessage[]): void;
  /** Never fails: the status tells how it went. `onAIMessage` gets the last answer. */
  sendMessage(
    sessionId: string,
    userId: UserId,
    text: string,
    voice?: SpokenMessage,
    onAIMessage?: (message: ChatMessage) => void,
  ): Promise<void>;
  toggleTranscript(sessionId: string, messageId: string): void;
  updateTranslation(
    sessionId: string,
    messageId: string,
    translation: string,
    translationData?: ChatMessage['translationData'],
  ): void;
  /** Translates a message in the background, unless that is done or under way. */
  prefetchTranslation(sessionId: string, messageId: string, text: string): void;
  /** Completes when the background has done with the message; never fails. */
  waitForTranslation(messageId: string): Promise<void>;
  /**
   * Closes the conversation in memory; the tables are left alone.
   */
  clearSession(sessionId: string): void;
  getMessages(sessionId: string): ChatMessage[];
  getSendingStatus(sessionId: string): ConversationMessages['sendingStatus'];
  /** The user has signed out: nothing more is sent, or it would be as the next user. The messages stay. */
  disposeAll(): void;
}

const log = createLog('MessageStore');
/**
 * Its empty list is also what `getMessages` gives for a conversation that isn't open. That is the
 * same array on each call, so a selector sees no change; it must not be modified.
 */
const NEW_SESSION: ConversationMessages = { messages: [], sendingStatus: 'idle' };

/** The messages of a user's open conversations. */
export const createMessageStore = (_userId: UserId) =>
  createStore<MessageState>()((set, get) => {
    /** Does nothing for a conversation that isn't open. */
    const change = (
      sessionId: string,
      changes: (session: ConversationMessages) => Partial<ConversationMessages>,
    ) =>
      set(({ sessions }) => {
        const session = sessions[sessionId];
        // An answer may come after `clearSession`, and it must not open the conversation again.
        if (!session) return {};
        return { sessions: { ...sessions, [sessionId]: { ...session, ...changes(session) } } };
      });
    // Messages with another id stay the same objects, so views that compare by identity need not
    // redraw them.
    const changeMessage = (
      sessionId: string,
      messageId: string,
      changes: (message: ChatMessage) => Partial<ChatMessage>,
    ) =>
      change(sessionId, ({ messages }) => ({
        messages: messages.map((message) =>
          message.id === messageId ? { ...message, ...changes(message) } : message,
        ),
      }));
    const findMessage = (sessionId: string, messageId: string) =>
      get().sessions[sessionId]?.messages.find(({ id }) => id === messageId);

    // The translator holds no messages of its own here: it asks this store what is done and gives
    // back what it has translated.
    const translator = createTranslator({
      isTranslated(sessionId, messageId) {
        const message = findMessage(sessionId, messageId);
        return Boolean(message?.translation || message?.translationData);
      },
      onTranslated: (...translated) => get().updateTranslation(...translated),
    });

    // Turns away new messages; one being sent is still finished and stored.
    let isDisposed = false;

    return {
      sessions: {},
      initSession(sessionId, messages) {
        set(({ sessions }) => ({
          sessions: { ...sessions, [sessionId]: { messages, sendingStatus: 'idle' } },
        }));
        // Fills in what an earlier visit left untranslated. The user's own messages are left out.
        translator.translateAll(
          sessionId,
          messages.filter(({ sender, translation }) => sender === 'ai' && !translation),
        );
      },
      async sendMessage(sessionId, userId, untrimmed, voice, onAIMessage) {
        const text = untrimmed.trim();
        // Blank text or a missing id ends here without a trace: no message, no status, no error.
        if (!text || !sessionId || !userId || isDisposed) return;
        const id = createTemporaryId();
        // Marks the message in the list until its reply comes; it isn't passed to the table.
        const requestId = `req_${Date.now()}_${Math.random().toString(36).slice(2, 8)}`;
        const message: ChatMessage = {
          id,
          text,
          sender: 'user',
          timestamp: new Date(),
          voiceUri: voice?.filePath,
          voiceDuration: voice?.duration,
          _requestId: requestId,
        };
        set(({ sessions }) => {
          // Unlike `change`, this opens the conversation if it isn't open yet.
          const session = sessions[sessionId] ?? NEW_SESSION;
          const messages = [...session.messages, message];
          return {
            sessions: {
              ...sessions,
              [sessionId]: { ...session, messages, sendingStatus: 'sending' },
            },
          };
        });
        // Nobody waits for the table, which may be busy: what follows is written after this.
        saveUserMessage({
          id,
          sessionId,
          text,
          voiceFilePath: voice?.filePath,
          voiceDuration: voice?.duration,
        }).catch((error: unknown) => log.error('Failed to save user message to DB:', error));

        let result: ChatSendResult;
        try {
          result = await sendAndParse(sessionId, userId, text);
        } catch (error) {
          log.error('Failed to send message:', error);
          announceUnsent(error);
          // The message stays in the list with its temporary id; only the status and the reason
          // change.
          change(sessionId, () => ({ sendingStatus: 'error', error: getErrorMessage(error) }));
          return;
        }
        const answers = result.aiMessages.map(toChatMessage);
        // Does nothing for a closed conversation, but the steps below still run, so the answer is
        // there when the chat is next read from the table.
        change(sessionId, ({ messages }) => ({
          messages: insertResult(messages, { id, requestId }, result, answers),
          sendingStatus: 'success',
        }));
        const last = answers.at(-1);
        // Called before the result is stored, so the callback can't count on finding the answer in
        // the table.
        if (last) onAIMessage?.(last);
        try {
          await persistSendResult({ sessionId, tempUserMessageId: id, result });
        } catch (error) {
          // A failed write doesn't turn the status into an error, since the answer is already on
          // the screen.
          log.error('Failed to persist send result:', error);
        }
        // Comes after the storing, so that a stored answer has its row by the time a translation
        // arrives.
        for (const answer of answers) translator.translate(sessionId, answer);
      },
      toggleTranscript: (sessionId, messageId) =>
        changeMessage(sessionId, messageId, ({ showTranscript }) => ({
          showTranscript: !showTranscript,
        })),
      updateTranslation: (sessionId, messageId, translation, translationData) =>
        changeMessage(sessionId, messageId, () => ({ translation, translationData })),
      prefetchTranslation: (sessionId, id, text) => translator.translate(sessionId, { id, text }),
      waitForTranslation: translator.waitFor,
      clearSession(sessionId) {
        // The ids must be read before the session is removed below, as the list would be empty
        // afterwards.
        translator.forget(
          sessionId,
          get()
            .getMessages(sessionId)
            .map(({ id }) => id),
        );
        set(({ sessions: { [sessionId]: _, ...sessions } }) => ({ sessions }));
      },
      getMessages: (sessionId) => get().sessions[sessionId]?.messages ?? NEW_SESSION.messages,
      getSendingStatus: (sessionId) => get().sessions[sessionId]?.sendingStatus ?? 'idle',
      disposeAll() {
        isDisposed = true;
        translator.dispose();
      },
    };
  });

const toChatMessage = ({
  id,
  content,
  timestamp,
  tips,
}: ChatSendResult['aiMessages'][number]): ChatMessage => ({
  id,
  text: content,
  sender: 'ai',
  timestamp: parseUTCTimestamp(timestamp),
  tips: tips ?? undefined,
});

/** Puts the answers behind the message they answer, which takes the server's id, tips and score. */
function insertResult(
  messages: readonly ChatMessage[],
  sent: { id: string; requestId: string },
  { userMessage }: ChatSendResult,
  answers: readonly ChatMessage[],
): ChatMessage[] {
  // Opened anew meanwhile, the list was read from the table, which knows no request ids.
  const place = Math.max(
    messages.findIndex(({ _requestId }) => _requestId === sent.requestId),
    messages.findIndex(({ id }) => id === sent.id),
  );
  // `place` is -1 when neither search finds the message, and `own` is then undefined. If one
  // search finds it at 2 and the other gives -1, the larger number is the right one.
  const own = messages[place];
  const known = new Set(messages.map(({ id }) => id));
  // An answer that the list already has is not added twice.
  const added = answers.filter(({ id }) => !known.has(id));
  // The question is no longer in the list, so the answers go to the end.
  if (!own) return [...messages, ...added];
  const { _requestId, ...settled } = own;
  // Without the server's version of the message, it keeps its temporary id.
  if (userMessage) {
    settled.id = userMessage.id;
    settled.tips = userMessage.tips ?? undefined;
    settled.score = userMessage.score ?? undefined;
  }
  // With q1 and q2 sent and q2 answered first, the list becomes q1, q2, a2; the answer to q1 then
  // finds place 0 and gives q1, a1, q2, a2.
  return [...messages.slice(0, place), settled, ...added, ...messages.slice(place + 1)];
}
