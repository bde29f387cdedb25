import { createStore } from 'zustand/vanilla';

import type { Achievement, AchievementEvent } from '@/api/achievement';
import { apiClient } from '@/api/apiClient';
import type { AchievementNotification } from '@/api/engagement';
import type { UserId } from '@/ids';
import type { KeyValue } from '@/platform/keyValue/types';
import { safeJsonParse } from '@/safeJsonParse';

const STORED_IDS_KEY = '@achievement_processed_ids';
const MOST_STORED_IDS = 500;
const NEXT_DELAY_MS = 500;

export interface AchievementState {
  /** Waiting for the dialog, oldest first. */
  pendingEvents: Achievement[];
  /** Keeps its value while the dialog closes. */
  currentAchievement: Achievement | null;
  showModal: boolean;
  lastStatsSnapshot: Record<string, unknown> | null;
  /** Every achievement that was ever queued for this user. */
  processedIds: ReadonlySet<string>;
  initProcessedIds(): Promise<void>;
  enqueueEvent(event: Partial<AchievementEvent>): void;
  /** Never fails. */
  fetchUnread(): Promise<void>;
  showNext(): void;
  dismiss(): void;
  onNavigateToHome(): void;
}

interface AchievementHost {
  keyValue: Pick<KeyValue, 'get' | 'set' | 'remove'>;
  /** Achievements are shown on the home tab alone. */
  isAtHome(): boolean;
}

/** Shows each achievement of a user once, one after the other, whichever way it arrives. */
export function createAchievementStore(userId: UserId, { keyValue, isAtHome }: AchievementHost) {
  const key = `${STORED_IDS_KEY}_${userId}`;
  let loading: Promise<void> | null = null;

  return createStore<AchievementState>()((set, get) => {
    async function load(): Promise<void> {
      keyValue.remove(STORED_IDS_KEY).catch(() => {}); // once kept for all users together
      const text = await keyValue.get(key).catch(() => null);
      const stored = safeJsonParse<unknown>(text, null);
      if (!Array.isArray(stored)) return;
      // An unlocked achievement may have come in meanwhile.
      set(({ processedIds }) => ({ processedIds: new Set([...stored, ...processedIds]) }));
    }

    async function save(): Promise<void> {
      await loading; // written before, the ids would replace the stored ones
      const ids = [...get().processedIds].slice(-MOST_STORED_IDS);
      await keyValue.set(key, JSON.stringify(ids));
    }

    /** Queues those that are new; gives their ids. */
    function queue(achievements: readonly Achievement[]): string[] {
      const processedIds = new Set(get().processedIds);
      const fresh = achievements.filter(({ id }) => !processedIds.has(id) && processedIds.add(id));
      if (fresh.length === 0) return [];
      set(({ pendingEvents }) => ({ pendingEvents: [...pendingEvents, ...fresh], processedIds }));
      save().catch(() => {}); // at worst they are shown again after a restart
      return fresh.map(({ id }) => id);
    }

    const showNextIfFree = () => {
      if (!get().showModal) get().showNext();
    };
    const markRead = (ids: readonly string[]) => {
      apiClient.markNotificationsRead(ids).catch(() => {}); // they come again and are passed over
    };

    return {
      pendingEvents: [],
      currentAchievement: null,
      showModal: false,
      lastStatsSnapshot: null,
      processedIds: new Set(),
      initProcessedIds: () => (loading ??= load()),
      enqueueEvent({ statsSnapshot, newAchievements = [] }) {
        if (statsSnapshot) set({ lastStatsSnapshot: statsSnapshot });
        const ids = queue(newAchievements);
        if (ids.length === 0) return;
        markRead(ids);
        showNextIfFree();
      },
      async fetchUnread() {
        try {
          await loading;
          const { success, data } = await apiClient.getUnreadNotifications();
          if (!success || !data?.length) return;
          if (queue(data.map(toAchievement)).length > 0) showNextIfFree();
          markRead(data.map(({ achievementId }) => achievementId));
        } catch {
          // The next return to the foreground asks again.
        }
      },
      showNext() {
        const [next, ...rest] = get().pendingEvents;
        if (!next) set({ currentAchievement: null, showModal: false });
        else if (isAtHome()) {
          set({ pendingEvents: rest, currentAchievement: next, showModal: true });
        }
      },
      dismiss() {
        set({ showModal: false });
        // Another may have opened by then; it must not be pushed out unseen.
        setTimeout(showNextIfFree, NEXT_DELAY_MS);
      },
      onNavigateToHome() {
        if (get().pendingEvents.length > 0) showNextIfFree();
      },
    };
  });
}

function toAchievement({
  achievementId,
  payload,
  createdAt,
}: AchievementNotification): Achievement {
  const { nameZh, nameEn, descriptionZh, descriptionEn, icon, category, xpReward, ...rest } =
    payload ?? {};
  return {
    ...rest,
    id: achievementId,
    name: { 'zh-CN': nameZh || '???', en: nameEn || '???' },
    description: { 'zh-CN': descriptionZh || '', en: descriptionEn || '' },
    icon: icon || 'star',
    category: category || 'learning',
    xpReward: xpReward || 0,
    unlocked: true,
    unlockedAt: createdAt,
    progress: null,
  };
}
