import { updateMessageTranslation } from '@/database/chatMessages';
import { createLog } from '@/log';
import type { ChatMessage } from '@/navigation/records';
import { translateMessage } from '@/services/chatExchanges';

import { joinTranslation } from './translations';

const log = createLog('MessageStore');

/** A translation that takes longer no longer keeps others from trying. */
const GIVE_UP_MS = 300_000;
const AT_ONCE = 3;

interface TranslatorHost {
  isTranslated(sessionId: string, messageId: string): boolean;
  onTranslated(
    sessionId: string,
    messageId: string,
    translation: string,
    data: ChatMessage['translationData'],
  ): void;
}

interface Task {
  done: Promise<void>;
  timer: ReturnType<typeof setTimeout>;
}

type Original = Pick<ChatMessage, 'id' | 'text'>;

/** Translates answers ahead of need, each of them once at a time. */
export function createTranslator({ isTranslated, onTranslated }: TranslatorHost) {
  const tasks = new Map<string, Task>();
  /** The messages of reopened conversations that are still to come. */
  const queues = new Map<string, Original[]>();
  let isDisposed = false;

  async function run(sessionId: string, { id, text }: Original): Promise<void> {
    try {
      // Nobody has asked for it yet, so nobody needs to hear that it failed.
      const data = await translateMessage(text, { skipErrorToast: true });
      const translation = joinTranslation(data.translation, data.notes);
      onTranslated(sessionId, id, translation, data);
      await updateMessageTranslation(id, translation);
    } catch (error) {
      log.warn('Prefetch translation failed:', error);
    }
  }

  function release(messageId: string, task = tasks.get(messageId)): void {
    if (!task || tasks.get(messageId) !== task) return;
    clearTimeout(task.timer);
    tasks.delete(messageId);
  }

  function translate(sessionId: string, message: Original): void {
    const { id } = message;
    if (isDisposed || isTranslated(sessionId, id) || tasks.has(id)) return;
    const task: Task = {
      done: run(sessionId, message).then(() => release(id, task)),
      timer: setTimeout(() => release(id, task), GIVE_UP_MS),
    };
    tasks.set(id, task);
  }

  const waitFor = async (messageId: string) => tasks.get(messageId)?.done;

  async function workThrough(sessionId: string, queue: Original[]): Promise<void> {
    while (queues.get(sessionId) === queue) {
      const next = queue.shift();
      if (!next) return;
      translate(sessionId, next);
      await waitFor(next.id);
    }
  }

  return {
    translate,
    waitFor,
    /** A few at a time, so that what the learner does meanwhile isn't kept waiting. */
    translateAll(sessionId: string, messages: readonly Original[]): void {
      const queue = [...messages];
      queues.set(sessionId, queue);
      for (let i = 0; i < AT_ONCE; i++) void workThrough(sessionId, queue);
    },
    forget(sessionId: string, messageIds: readonly string[]): void {
      queues.delete(sessionId);
      for (const id of messageIds) release(id);
    },
    /** For good. */
    dispose(): void {
      isDisposed = true;
      queues.clear();
      for (const id of [...tasks.keys()]) release(id);
    },
  };
}
