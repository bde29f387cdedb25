import { createStore } from 'zustand/vanilla';

import type { UserId } from '@/ids';
import type { ChatMessage } from '@/navigation/records';

/** The thread with one character, as this device keeps it. */
export interface StoredCompanionThread {
  id: string;
  userId: UserId;
  characterId: string;
  agnoSessionId: string;
  messageCount: number;
  lastMessageAt: string | null;
  lastMessagePreview: string | null;
  difficulty: string;
  createdAt: string;
  updatedAt: string;
}

export interface CompanionState {
  activeCharacterId: string | null;
  activeThread: StoredCompanionThread | null;
  messages: ChatMessage[];
  sendingStatus: 'idle' | 'sending' | 'error';
  isTyping: boolean;
  /** The character speaks first. */
  isNewThread: boolean;
}

/** The one companion chat that a user has open. */
export const createCompanionStore = (_userId: UserId) =>
  createStore<CompanionState>()(() => ({
    activeCharacterId: null,
    activeThread: null,
    messages: [],
    sendingStatus: 'idle',
    isTyping: false,
    isNewThread: false,
  }));
