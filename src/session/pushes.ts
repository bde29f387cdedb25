/*
 * Sorts incoming pushes by channel: achievements and assistant messages go to the session's
 * stores, social news becomes a toast.
 */
import type { Achievement, AssistantPush } from '@/api';
import type { createAchievementStore } from '@/stores/achievementStore';
import type { createAssistantStore } from '@/stores/assistantStore';
import { toast } from '@/stores/toastStore';

/** What the server sends by itself, on one of its channels. */
export interface PushMessage {
  channel: string;
  type: string;
  payload: unknown;
}

interface PushReceivers {
  achievementStore: ReturnType<typeof createAchievementStore>;
  assistantStore: ReturnType<typeof createAssistantStore>;
}

/** Hands a push to whom it is for; what nobody knows is passed over. */
export function routePush(
  message: unknown,
  { achievementStore, assistantStore }: PushReceivers,
): void {
  // The null check is needed because typeof null is also 'object'.
  if (typeof message !== 'object' || message === null) return;
  const { channel, type, payload } = message as PushMessage;
  if (channel === 'achievement') {
    const achievement = payload as Achievement;
    // A push carries a single achievement, so it is wrapped as an event without a level-up: an
    // xpReward of 50 gives xpGained 50, a missing one 0.
    achievementStore.getState().enqueueEvent({
      xpGained: achievement.xpReward || 0,
      levelUp: false,
      newLevel: null,
      totalXp: 0,
      newAchievements: [achievement],
    });
  } else if (channel === 'assistant') {
    assistantStore.getState().receivePush(payload as AssistantPush);
  } else if (channel === 'social') {
    // A null payload or a missing or empty nickname falls back to the general wording in the
    // toasts below.
    const nickname = (payload as { nickname?: string } | null)?.nickname;
    if (type === 'new_follower') toast.info(`${nickname || '有人'} 关注了你`);
    if (type === 'mutual_follow') toast.info(`你和 ${nickname || '对方'} 成为了互关好友`);
  }
}
