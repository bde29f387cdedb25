import { createStore } from 'zustand/vanilla';

import type { AssistantMessage, AssistantMetadata, AssistantPush } from '@/api/companion';
import type { UserId } from '@/ids';
import { createLog } from '@/log';
import * as service from '@/services/assistantService';

import { createTemporaryId } from './temporaryId';

/** What each quick action says in the learner's name. */
export const QUICK_ACTION_PROMPTS = {
  daily_summary: '帮我总结一下今天的学习情况',
  review_remind: '我现在该复习哪些单词？',
  weak_analysis: '分析一下我的薄弱环节',
  study_advice: '给我一些学习建议',
  encourage: '鼓励鼓励我吧',
} as const;

export interface AssistantState {
  isVisible: boolean;
  unreadCount: number;
  latestPush: AssistantPush | null;
  /** The oldest first. */
  messages: AssistantMessage[];
  isLoading: boolean;
  isSending: boolean;
  /** The server has older messages than these. */
  hasMore: boolean;
  /** Asks the server when nothing is there yet, or always with `force`. Never fails. */
  loadMessages(force?: boolean): Promise<void>;
  /** Never fails. */
  loadMoreMessages(): Promise<void>;
  /** Gives the answer, or null while another message is being sent; fails when the sending does. */
  sendMessage(content: string, metadata?: AssistantMetadata): Promise<AssistantMessage | null>;
  /** One of `QUICK_ACTION_PROMPTS`; the name may come from the server, and an unknown one does nothing. */
  sendQuickAction(key: string): Promise<void>;
  /** Never fails. */
  fetchUnreadPushes(): Promise<void>;
  receivePush(push: AssistantPush): void;
  /** Never fails. */
  markPushesRead(): Promise<void>;
  setVisible(isVisible: boolean): void;
}

const log = createLog('AssistantStore');

const isSent = ({ id }: AssistantMessage) => !id.startsWith('temp_');
const idsOf = (messages: readonly AssistantMessage[]) => new Set(messages.map(({ id }) => id));

/** What the learning assistant has to say to one user. */
export const createAssistantStore = (_userId: UserId) =>
  createStore<AssistantState>()((set, get) => {
    /** Shows lists in place of each other, and behind each what was said since the replacing began. */
    function createReplacement() {
      const replaced = idsOf(get().messages.filter(isSent));
      return (messages: readonly AssistantMessage[]) => {
        const shown = idsOf(messages);
        const added = get().messages.filter(({ id }) => !replaced.has(id) && !shown.has(id));
        for (const id of shown) replaced.add(id);
        set({ messages: [...messages, ...added] });
      };
    }

    async function load(failure: string, read: () => Promise<void>): Promise<void> {
      set({ isLoading: true });
      try {
        await read();
      } catch (error) {
        log.error(failure, error);
      }
      set({ isLoading: false });
    }

    return {
      isVisible: true,
      unreadCount: 0,
      latestPush: null,
      messages: [],
      isLoading: false,
      isSending: false,
      hasMore: false,
      async loadMessages(force = false) {
        if (get().isLoading || (!force && get().messages.length > 0)) return;
        await load('loadMessages failed:', async () => {
          const show = createReplacement();
          const cached = await service.getCachedMessages();
          if (cached.length > 0) show(cached);
          const { messages, hasMore = false } = await service.getMessages();
          show(messages);
          set({ hasMore });
        });
      },
      async loadMoreMessages() {
        if (get().isLoading || !get().hasMore) return;
        await load('loadMoreMessages failed:', async () => {
          const offset = get().messages.filter(isSent).length;
          const { messages: older, hasMore = false } = await service.getMessages(
            service.PAGE_SIZE,
            offset,
          );
          set(({ messages }) => {
            const loaded = idsOf(messages);
            return {
              messages: [...older.filter(({ id }) => !loaded.has(id)), ...messages],
              hasMore,
            };
          });
        });
      },
      async sendMessage(content, metadata) {
        if (get().isSending) return null;
        const question: AssistantMessage = {
          id: createTemporaryId(),
          role: 'user',
          content,
          metadata: metadata ?? null,
          createdAt: new Date().toISOString(),
        };
        const isOther = ({ id }: AssistantMessage) => id !== question.id;
        set(({ messages }) => ({ messages: [...messages, question], isSending: true }));
        try {
          const { userMessageId, messageId, reply, ...sent } = await service.sendMessage(
            content,
            metadata,
          );
          const answer: AssistantMessage = {
            id: messageId,
            role: 'assistant',
            content: reply,
            metadata: sent.metadata ?? null,
            createdAt: new Date().toISOString(),
          };
          set(({ messages }) => {
            // A page that was loaded meanwhile may hold both already.
            const loaded = idsOf(messages);
            const rest = loaded.has(userMessageId)
              ? messages.filter(isOther)
              : messages.map((one) => (isOther(one) ? one : { ...one, id: userMessageId }));
            return { messages: loaded.has(messageId) ? rest : [...rest, answer] };
          });
          return answer;
        } catch (error) {
          set(({ messages }) => ({ messages: messages.filter(isOther) }));
          throw error;
        } finally {
          set({ isSending: false });
        }
      },
      async sendQuickAction(key) {
        const prompt = Object.entries(QUICK_ACTION_PROMPTS).find(([name]) => name === key)?.[1];
        if (prompt) await get().sendMessage(prompt, { quickAction: key });
      },
      async fetchUnreadPushes() {
        try {
          const pushes = await service.getUnreadPushes();
          set({ unreadCount: pushes.length, latestPush: pushes[0] ?? null });
        } catch {
          // The next return to the foreground asks again.
        }
      },
      receivePush: (push) =>
        set(({ unreadCount }) => ({ unreadCount: unreadCount + 1, latestPush: push })),
      async markPushesRead() {
        try {
          await service.markPushesRead();
          set({ unreadCount: 0, latestPush: null });
        } catch {
          // They are still unread.
        }
      },
      setVisible: (isVisible) => set({ isVisible }),
    };
  });
