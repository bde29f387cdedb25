import { createStore } from 'zustand/vanilla';

import { apiClient } from '@/api/apiClient';
import type { AssistantMessage, AssistantPush } from '@/api/companion';
import type { UserId } from '@/ids';

export interface AssistantState {
  isVisible: boolean;
  unreadCount: number;
  latestPush: AssistantPush | null;
  messages: AssistantMessage[];
  isLoading: boolean;
  isSending: boolean;
  hasMore: boolean;
  /** Never fails. */
  fetchUnreadPushes(): Promise<void>;
  receivePush(push: AssistantPush): void;
}

/** What the learning assistant has to say to one user. */
export const createAssistantStore = (_userId: UserId) =>
  createStore<AssistantState>()((set) => ({
    isVisible: true,
    unreadCount: 0,
    latestPush: null,
    messages: [],
    isLoading: false,
    isSending: false,
    hasMore: false,
    async fetchUnreadPushes() {
      try {
        const { pushes = [] } = await apiClient.getAssistantPushes();
        set({ unreadCount: pushes.length, latestPush: pushes[0] ?? null });
      } catch {
        // The next return to the foreground asks again.
      }
    },
    receivePush: (push) =>
      set(({ unreadCount }) => ({ unreadCount: unreadCount + 1, latestPush: push })),
  }));
