import { safe } from '@/async';
import type { UserId } from '@/ids';
import { createLog } from '@/log';

import { isConnected, onReturn } from './device';
import { OUTBOX_BATCH, renewAttempts } from './outbox';
import { processOutbox } from './outboxProcessor';
import { SYNCERS } from './syncers';
import type { CreateSessionSync, SessionSync, Syncer, SyncEvents } from './types';

const log = createLog('SyncManager');

const PUSH_INTERVAL_MS = 3000;
const RENEW_INTERVAL_MS = 300_000;
/** A syncer that has failed so often in a row is left out until the counts are cleared. */
const MAX_FAILED_PUSHES = 3;

interface SyncState {
  isInitializing: boolean;
  isPushing: boolean;
  /** When the last pull of every kind ended. */
  lastSyncAt: number | null;
  error: string | null;
  /** Whose last pull failed. */
  failedSyncers: string[];
}

const INITIAL_STATE: SyncState = {
  isInitializing: false,
  isPushing: false,
  lastSyncAt: null,
  error: null,
  failedSyncers: [],
};

/** Pulls every kind of learning data once, then keeps sending what changes on this device. */
export class SyncManager implements SessionSync {
  state = INITIAL_STATE;
  /** Pushes that failed in a row, by syncer. */
  readonly failCounts = new Map<string, number>();
  stopped = false;
  private readonly syncers;
  private pushIntervalTimer?: ReturnType<typeof setInterval>;
  private renewTimer?: ReturnType<typeof setInterval>;
  private stopWatching?: () => void;
  /** The running pass. */
  private pass: Promise<void> | null = null;

  constructor(
    readonly userId: UserId,
    syncers: readonly Syncer[] = SYNCERS,
    private readonly events: SyncEvents = {},
  ) {
    if (!userId) throw new Error('[SyncManager] userId is required');
    this.syncers = [...syncers].sort((first, second) => first.priority - second.priority);
  }

  start(): Promise<void> {
    return this.runInit();
  }

  stop(): void {
    if (this.stopped) return;
    this.stopped = true;
    this.stopPushLoop();
    this.failCounts.clear();
    this.state = INITIAL_STATE;
  }

  async triggerPush(): Promise<void> {
    await this.pass; // it may have begun too early for what has just been done
    await this.pushIfNeeded();
  }

  async runInit(): Promise<void> {
    if (this.state.isInitializing || this.stopped) return;
    this.change({ isInitializing: true, error: null, failedSyncers: [] });
    // A change that is delivered between a page's departure and its arrival would be undone by that page.
    this.stopPushLoop();
    await this.pass;
    await this.renewTries();
    try {
      await this.pullAll();
    } catch (error) {
      log.error('初始化同步失败:', error);
      this.change({ error: error instanceof Error ? error.message : '初始化同步失败' });
    }
    this.change({ isInitializing: false });
    if (!this.stopped) this.startPushLoop();
  }

  startPushLoop(): void {
    this.stopPushLoop();
    this.pushIntervalTimer = setInterval(() => void this.pushIfNeeded(), PUSH_INTERVAL_MS);
    this.renewTimer = setInterval(() => void this.renew(), RENEW_INTERVAL_MS);
    this.stopWatching = onReturn(() => void this.renew());
  }

  stopPushLoop(): void {
    clearInterval(this.pushIntervalTimer);
    clearInterval(this.renewTimer);
    this.stopWatching?.();
  }

  /** What has given up tries again: the server may have been out of reach for longer than all tries take. */
  private async renew(): Promise<void> {
    if (this.state.failedSyncers.length > 0 && (await isConnected())) {
      await this.runInit();
      if (!this.stopped) this.events.onLatePull?.();
      return;
    }
    await this.renewTries();
    await this.pushIfNeeded();
  }

  private async renewTries(): Promise<void> {
    this.failCounts.clear();
    await safe('SyncManager.renewAttempts', () => renewAttempts(this.userId));
  }

  /** One pass; does nothing while another one runs. */
  async pushIfNeeded(): Promise<void> {
    if (this.stopped || this.pass || this.state.isInitializing) return;
    this.pass = this.runPass(); // before the first wait, or a slow answer would let a second pass in
    await this.pass;
    this.pass = null;
  }

  private async runPass(): Promise<void> {
    try {
      if ((await isConnected()) && this.mayGoOn()) {
        this.change({ isPushing: true });
        await this.pushAll();
      }
    } catch (error) {
      log.error('推送检查失败:', error);
    }
    this.change({ isPushing: false });
  }

  private readonly mayGoOn = () => !this.stopped;

  /** After `stop` the state is the initial one for good. */
  private change(changes: Partial<SyncState>): void {
    if (!this.stopped) this.state = { ...this.state, ...changes };
  }

  private async pullAll(): Promise<void> {
    const failed: string[] = [];
    for (const { name, initSync } of this.syncers) {
      if (this.stopped) return;
      try {
        await initSync(this.userId, this.mayGoOn);
      } catch (error) {
        log.error(`${name} 初始化失败:`, error);
        failed.push(name);
      }
    }
    this.change({ failedSyncers: failed, lastSyncAt: Date.now() });
    if (failed.length === 0 || this.stopped) return;
    const names = failed.join(', ');
    this.change({ error: `${failed.length} 个同步器初始化失败: ${names}` });
    log.warn(`初始化部分失败: ${names}`);
  }

  private async pushAll(): Promise<void> {
    for (const { name, pushMode, push } of this.syncers) {
      if (this.stopped) return;
      const failures = this.failCounts.get(name) ?? 0;
      if (pushMode !== 'push-loop' || !push || failures >= MAX_FAILED_PUSHES) continue;
      try {
        await push(this.userId, this.mayGoOn);
        this.failCounts.delete(name);
      } catch (error) {
        log.error(`${name} 推送失败:`, error);
        if (!this.stopped) this.failCounts.set(name, failures + 1);
      }
    }
    if (this.stopped) return;
    try {
      let delivered: number;
      do delivered = await processOutbox(this.userId, this.mayGoOn, this.events.onDelivered);
      while (delivered === OUTBOX_BATCH && !this.stopped); // more may be waiting
    } catch (error) {
      log.error('Outbox 处理失败:', error);
    }
  }
}

export const createSync: CreateSessionSync = (userId, events) =>
  new SyncManager(userId, SYNCERS, events);
