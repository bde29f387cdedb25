/*
 * Keeps the state of the companion chat on screen and copies what is said into tables on the
 * device. Opening a chat reads those tables first and asks the server to start a thread when no
 * messages are stored. Sending shows the question at once, queues its copy, and adds the answer if
 * the same chat is still open and its history was not cleared. Requests outlive the chat that
 * began them, so after each wait the code checks `openings`, `histories` or the active character
 * before it touches the state. Writes to the device go through one queue, which an opening waits
 * for.
 */
import { createStore } from 'zustand/vanilla';

import { apiClient, checkReply, type CompanionMessage, getErrorMessage } from '@/api';
import * as storage from '@/database/companionThreads';
import type { UserId } from '@/ids';
import { createLatest } from '@/latest';
import { parseUTCTimestamp } from '@/localDate';
import { createLog } from '@/log';
import type { ChatMessage } from '@/navigation/records';
import { keepMessage, startThread, toStoredAnswer } from '@/services/companionService';

import { announceUnsent } from './announceUnsent';
import { createTemporaryId } from './temporaryId';

/** What a character has said already when its chat opens. */
export interface Greeting {
  id: string;
  text: string;
  translation?: string | null;
  /** The server's. */
  timestamp: string;
}

export interface CompanionState {
  activeCharacterId: string | null;
  /**
   * Null while a chat is opening, after a failed opening, or when the device has no thread for a
   * chat opened with a greeting; `sendMessage` then gives null without showing the text.
   */
  activeThread: storage.StoredCompanionThread | null;
  threadStatus: 'loading' | 'ready' | 'failed';
  /** Why the chat could not be opened. */
  threadError: unknown;
  /**
   * A question keeps its temporary id here and in the table, even once answered, so that tips and
   * translations find it in both.
   */
  messages: ChatMessage[];
  sendingStatus: 'idle' | 'sending' | 'error';
  isTyping: boolean;
  /** The character speaks first. */
  isNewThread: boolean;
  /** Opens a character's chat; never fails. */
  initThread(characterId: string, greeting?: Greeting): Promise<void>;
  /** Never fails. Gives the answer, or null when none has come into the open chat. */
  sendMessage(characterId: string, text: string): Promise<ChatMessage | null>;
  updateTranslation(messageId: string, translation: string): void;
  /** Begins anew with a character that still remembers the learner; fails when the server refuses. */
  clearHistory(characterId: string): Promise<void>;
  /** The user has signed out: what is still under way asks the server nothing more, or it would ask as the next user. */
  dispose(): void;
}

const log = createLog('CompanionStore');

/**
 * Spread over the state before a chat opens, so that nothing of the former chat shows through. The
 * empty `messages` array is shared by all openings: replace the list, don't push to it.
 */
const CLOSED: Pick<
  CompanionState,
  | 'activeThread'
  | 'threadStatus'
  | 'threadError'
  | 'messages'
  | 'sendingStatus'
  | 'isTyping'
  | 'isNewThread'
> = {
  activeThread: null,
  threadStatus: 'loading',
  threadError: null,
  messages: [],
  sendingStatus: 'idle',
  isTyping: false,
  isNewThread: false,
};

/** The one companion chat that a user has open. */
export const createCompanionStore = (userId: UserId) =>
  createStore<CompanionState>()((set, get) => {
    // Marks the newest `initThread`, so that a slower, older one cannot overwrite it.
    const openings = createLatest();
    /** By character: the question that it is answering. */
    const awaited = new Map<string, string>();
    /** By character: changes when its history is cleared. */
    const histories = new Map<string, object>();
    // Checked before a question is sent and before a thread is started; a request already on its
    // way still runs to its end.
    let isDisposed = false;

    /** The copy on this device, one change after the other. The chat goes on without it. */
    let copied: Promise<unknown> = Promise.resolve();
    // The catch sits inside the chain, so one failed write doesn't block the later ones, and the
    // promise given back doesn't reject.
    const copy = (change: () => Promise<void>) => {
      copied = copied.then(change).catch(ignore);
      return copied;
    };

    // A table that can't be read counts as having no thread.
    const findThread = async (characterId: string) => {
      const threads = (await storage.getThreads(userId).catch(ignore)) ?? [];
      return threads.find((thread) => thread.characterId === characterId) ?? null;
    };

    // Gives the fields that differ from `CLOSED`; a failure is thrown on to `initThread`, which
    // puts it into the state.
    async function open(
      characterId: string,
      greeting?: Greeting,
    ): Promise<Partial<CompanionState>> {
      // Writes still in the queue must land first, or a chat reopened right after a question would
      // be read without it.
      await copied;
      const thread = await findThread(characterId);
      // No messages are given back here, because `initThread` has put the greeting into the list
      // already.
      if (greeting) return { activeThread: thread, isNewThread: true };
      // A count of 0 means a thread that is new or was cleared: the character has to speak first
      // again, so the server is asked.
      if (thread && thread.messageCount > 0) {
        const messages = (await storage.getMessages(thread.id)).map(toChatMessage);
        return { activeThread: thread, messages };
      }
      // Asked again here, since the user may have signed out while the tables were read.
      if (isDisposed) throw new Error('signed out');
      const started = await startThread(userId, characterId);
      const { welcome } = started;
      return {
        activeThread: started.thread,
        isNewThread: welcome !== null,
        messages: welcome ? [toAnswer(welcome)] : [],
      };
    }

    return {
      activeCharacterId: null,
      ...CLOSED,
      async initThread(characterId, greeting) {
        const opening = openings.begin();
        // A question asked before the learner left this chat may still be open, so the typing sign
        // comes back with the chat.
        const isTyping = awaited.has(characterId);
        const sendingStatus = isTyping ? 'sending' : 'idle';
        const messages = greeting ? [toGreeting(greeting)] : [];
        set({ ...CLOSED, activeCharacterId: characterId, messages, isTyping, sendingStatus });
        let opened: Partial<CompanionState>;
        try {
          opened = { ...(await open(characterId, greeting)), threadStatus: 'ready' };
        } catch (error) {
          log.error('初始化线程失败:', getErrorMessage(error));
          opened = { threadStatus: 'failed', threadError: error };
        }
        // When mia is opened and then alex before mia is ready, mia's result ends here, whether it
        // succeeded or failed.
        if (!openings.isCurrent(opening)) return;
        // An answer to an earlier question may have come while the table was read.
        set(({ messages }) => ({ ...opened, messages: append(opened.messages ?? [], messages) }));
      },
      async sendMessage(characterId, text) {
        // Taken now, so a late answer is stored in the thread where its question was asked,
        // whatever chat is open by then.
        const { activeThread: thread } = get();
        if (!thread || isDisposed) return null;
        // Undefined until the first clearing. Each clearing puts in a new object, so comparing
        // identity tells whether one happened in between.
        const history = histories.get(characterId);
        const isWanted = () => histories.get(characterId) === history;
        const isOpen = () => isWanted() && get().activeCharacterId === characterId;
        const question: ChatMessage = {
          id: createTemporaryId(),
          text,
          sender: 'user',
          timestamp: new Date(),
        };
        // A second question to the same character takes the place of the first, and the typing
        // sign then waits for the second.
        awaited.set(characterId, question.id);
        const finish = (sendingStatus: 'idle' | 'error') => {
          // Another question has taken over, or the history was cleared: with A and then B asked,
          // A's answer leaves `isTyping` true until B is done.
          if (awaited.get(characterId) !== question.id) return;
          awaited.delete(characterId);
          // The entry is gone by now even if another chat is open, so this character's chat
          // reopens without the typing sign.
          if (get().activeCharacterId === characterId) set({ sendingStatus, isTyping: false });
        };
        set(({ messages }) => ({
          messages: [...messages, question],
          sendingStatus: 'sending',
          isTyping: true,
        }));
        // Queued before the request goes out, so the question's row is written ahead of the
        // answer's and of the tips that go into it.
        void copy(() =>
          keepMessage({
            ...question,
            threadId: thread.id,
            timestamp: question.timestamp.toISOString(),
          }),
        );
        try {
          const reply = await apiClient.sendCompanionMessage(characterId, text);
          const data = checkReply(reply, 'data').data!;
          // The answer belongs to a cleared history and is not stored either; `clearHistory` has
          // already reset the typing sign.
          if (!isWanted()) return null;
          const answer = toAnswer(data);
          const { tips } = data;
          // Comes before the check for the open chat: an answer is kept on the device even when
          // the learner has gone elsewhere.
          void copy(() => keepAnswer(thread.id, question.id, data));
          finish('idle');
          if (!isOpen()) return null;
          // The tips come with the answer but are about the learner's question, so they go onto
          // that message.
          set(({ messages }) => ({
            messages: append(
              messages.map((message) =>
                tips && message.id === question.id ? { ...message, tips } : message,
              ),
              [answer],
            ),
          }));
          return answer;
        } catch (error) {
          log.error('发送消息失败:', getErrorMessage(error));
          // A failure in a chat that is no longer open, or that was cleared, is just logged.
          if (isOpen()) announceUnsent(error);
          finish('error');
          return null;
        }
      },
      updateTranslation(messageId, translation) {
        set(({ messages }) => ({
          messages: messages.map((message) =>
            message.id === messageId ? { ...message, translation } : message,
          ),
        }));
        // Written even when the message is no longer in the open list.
        void copy(() => storage.updateMessageTranslation(messageId, translation));
      },
      dispose() {
        isDisposed = true;
        openings.cancel();
      },
      // The server goes first: if it refuses, the list and the tables stay as they were and the
      // caller gets the error.
      async clearHistory(characterId) {
        try {
          await apiClient.clearCompanionHistory(characterId);
        } catch (error) {
          log.error('清空聊天记录失败:', getErrorMessage(error));
          throw error;
        }
        // From here on, questions under way find a different object and drop their answers.
        histories.set(characterId, {});
        awaited.delete(characterId);
        const thread = await findThread(characterId);
        // Goes through the queue, so that a question still waiting to be written is written first
        // and then removed with the rest.
        if (thread)
          await copy(async () => {
            await storage.clearMessages(thread.id);
            // The count of 0 is what makes the next `open` ask the server for a new welcome.
            await storage.updateThreadLastMessage(thread.id, 0, '');
          });
        // The learner may have opened another chat during the waits, and that one must not be
        // emptied.
        if (get().activeCharacterId !== characterId) return;
        set({
          messages: [],
          isNewThread: false,
          sendingStatus: 'idle',
          isTyping: false,
          activeThread: thread && { ...thread, messageCount: 0, lastMessagePreview: null },
        });
      },
    };
  });

async function keepAnswer(threadId: string, questionId: string, answer: CompanionMessage) {
  await keepMessage(toStoredAnswer(threadId, answer));
  if (answer.tips) await storage.updateMessageTips(questionId, answer.tips);
}

/**
 * Gives undefined, which `findThread` turns into an empty list.
 */
function ignore(error: unknown): undefined {
  log.warn('the copy on this device is not up to date:', error);
}

/** Leaves out what the list has already. */
function append(messages: readonly ChatMessage[], more: readonly ChatMessage[]): ChatMessage[] {
  // On the same id the first list wins: a, b and then b, c give a, b, c with the first b.
  const known = new Set(messages.map(({ id }) => id));
  return [...messages, ...more.filter(({ id }) => !known.has(id))];
}

const toChatMessage = (message: storage.StoredCompanionMessage): ChatMessage => ({
  id: message.id,
  text: message.text,
  sender: message.sender,
  timestamp: parseUTCTimestamp(message.timestamp),
  voiceUri: message.voiceUri ?? undefined,
  voiceDuration: message.voiceDuration ?? undefined,
  translation: message.translation ?? undefined,
  tips: message.tips ?? undefined,
});

const toGreeting = ({ id, text, translation, timestamp }: Greeting): ChatMessage => ({
  id,
  text,
  sender: 'ai',
  timestamp: parseUTCTimestamp(timestamp),
  translation: translation || undefined,
});

/**
 * `toGreeting` picks out four fields, so the tips in the reply don't end up on the answer.
 */
const toAnswer = ({ messageId: id, content: text, ...message }: CompanionMessage): ChatMessage =>
  toGreeting({ id, text, ...message });
