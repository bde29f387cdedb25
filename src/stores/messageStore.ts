import { createStore } from 'zustand/vanilla';

import type { UserId } from '@/ids';
import type { ChatMessage } from '@/navigation/records';

export interface ConversationMessages {
  messages: ChatMessage[];
  sendingStatus: 'idle' | 'sending' | 'success' | 'error';
  /** Why the last message could not be sent. */
  error?: string;
}

export interface MessageState {
  /** By the conversation's id. */
  sessions: Record<string, ConversationMessages>;
  /** Ends what the store runs in the background; the messages stay. */
  disposeAll(): void;
}

/** The messages of a user's open conversations. */
export const createMessageStore = (_userId: UserId) =>
  createStore<MessageState>()(() => ({
    sessions: {},
    disposeAll() {},
  }));
