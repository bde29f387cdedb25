import { createQueue, safe } from '@/async';
import { clearMessages as clearAssistantMessages } from '@/database/assistantMessages';
import { findOperation } from '@/database/outboxOperations';
import type { UserId } from '@/ids';
import { createLog } from '@/log';
import {
  createSync,
  enqueueOutbox,
  type OutboxOpType,
  type OutboxPayloads,
  type SessionSync,
} from '@/sync';
import { createAchievementStore } from '@/stores/achievementStore';
import { createAssistantStore } from '@/stores/assistantStore';
import { useCelebrationStore } from '@/stores/celebrationStore';
import { createCompanionStore } from '@/stores/companionStore';
import { useConfirmStore } from '@/stores/confirmStore';
import { createMessageStore } from '@/stores/messageStore';
import { useToastStore } from '@/stores/toastStore';
import { createUserStore } from '@/stores/userStore';

import { getSessionHost } from './host';
import { openServerSocket } from './openServerSocket';
import { PushChannel } from './PushChannel';
import { routePush } from './pushes';
import { showUnconfirmed } from './queries/unconfirmed';
import { createQueryClient } from './queryClients';

const log = createLog('SessionContainer');

/** Everything that belongs to one user while that user is signed in. */
export class SessionContainer {
  private readonly abortController = new AbortController();
  /** The streams that features have open. */
  private readonly wsRegistry = new Set<WebSocket>();
  private _destroyed = false;

  readonly achievementStore;
  readonly assistantStore;
  readonly companionStore;
  readonly messageStore;
  readonly userStore;
  readonly queryClient;
  private readonly pushChannel: PushChannel;
  private readonly syncManager: SessionSync;
  private readonly syncInTurn = createQueue();

  constructor(readonly userId: UserId) {
    if (!userId) throw new Error('[SessionContainer] userId is required');
    const host = getSessionHost();
    const { keyValue, appState, getCurrentRouteName } = host;

    this.achievementStore = createAchievementStore(userId, {
      keyValue,
      isAtHome: () => getCurrentRouteName() === 'Reading',
    });
    this.assistantStore = createAssistantStore(userId);
    this.companionStore = createCompanionStore(userId);
    this.messageStore = createMessageStore(userId);
    this.userStore = createUserStore(userId, keyValue);
    this.queryClient = createQueryClient();
    this.pushChannel = new PushChannel({
      wsPath: '/ws/push',
      appState,
      onMessage: (message) => this.routePushMessage(message),
      onReconnect: () => {
        void this.achievementStore.getState().fetchUnread();
        void this.assistantStore.getState().fetchUnreadPushes();
      },
    });
    this.syncManager = (host.createSync ?? createSync)(userId, {
      onLatePull: () => void this.userStore.getState().reloadAfterSync(),
      onDelivered: (opType) => {
        const queryKey = findOperation(opType)?.queryKey;
        if (queryKey) void this.queryClient.invalidateQueries({ queryKey });
      },
    });

    void this.achievementStore.getState().initProcessedIds();
    void this.userStore.getState().initialize();
    this.pushChannel.start();
    void this.sync();
  }

  /** Cancels every request of this session when it ends. */
  get signal(): AbortSignal {
    return this.abortController.signal;
  }

  /** True from the start of the teardown. */
  get isDestroyed(): boolean {
    return this._destroyed;
  }

  routePushMessage(message: unknown): void {
    routePush(message, this);
  }

  /** A stream to the server. It is its caller's to close, but at the latest the session does. */
  openWebSocket(path: string): WebSocket {
    if (this._destroyed) {
      throw new Error('[SessionContainer] cannot openWebSocket after destroy');
    }
    const socket = openServerSocket(path);
    this.wsRegistry.add(socket);
    socket.addEventListener('close', () => this.wsRegistry.delete(socket));
    return socket;
  }

  async destroy(): Promise<void> {
    if (this._destroyed) return;
    this._destroyed = true;
    const steps: [name: string, step: () => unknown][] = [
      ['abort', () => this.abortController.abort()],
      ['closeBusinessWS', () => this.closeSockets()],
      ['pushChannel.stop', () => this.pushChannel.stop()],
      ['syncManager.stop', () => this.syncManager.stop()],
      ['queryClient.cleanup', () => this.clearQueries()],
      ['messageStore.disposeAll', () => this.messageStore.getState().disposeAll()],
      ['companionStore.dispose', () => this.companionStore.getState().dispose()],
      ['clearLocalData', clearAssistantMessages],
      ['celebrationStore.dismiss', () => useCelebrationStore.getState().dismiss()],
      ['toastStore.reset', () => useToastStore.getState().reset()],
      ['confirmStore.dismiss', () => useConfirmStore.getState().dismiss()],
    ];
    for (const [name, step] of steps) await safe(`SessionContainer.${name}`, step);
  }

  /**
   * Fetches what the server knows and keeps both in step from then on. Once more, when data were lost: also after a
   * run that was under way, which had fetched some of them before.
   */
  sync(): Promise<void> {
    return this.syncInTurn(async () => {
      try {
        await this.syncManager.start();
        if (!this._destroyed) await this.userStore.getState().reloadAfterSync();
      } catch (error) {
        log.error('syncManager.start failed:', error);
      }
    });
  }

  /** Shows what a learner has just done, and tells the server at once if it can be reached. */
  async push(): Promise<void> {
    await safe('SessionContainer.push', () => showUnconfirmed(this.queryClient, this.userId));
    await this.syncManager.triggerPush();
  }

  /**
   * Does what the outbox has an operation for. Resolves as soon as it is kept here; lists show it from then on, and
   * the server hears of it when it can be reached.
   */
  async record<Op extends OutboxOpType>(opType: Op, payload: OutboxPayloads[Op]): Promise<void> {
    await enqueueOutbox(this.userId, opType, payload);
    void this.push();
  }

  private closeSockets(): void {
    const sockets = [...this.wsRegistry];
    this.wsRegistry.clear();
    for (const socket of sockets) {
      // Its feature must not take the end of the session for a fault of the stream.
      socket.onmessage = socket.onclose = socket.onerror = null;
      try {
        socket.close();
      } catch {
        // The next one is closed all the same.
      }
    }
  }

  private async clearQueries(): Promise<void> {
    await this.queryClient.cancelQueries();
    this.queryClient.clear();
  }
}
