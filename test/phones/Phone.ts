import type { RunningServer } from '../../server/createServer';

import { singleflight } from '@/async';
import type { UserId } from '@/ids';
import { createMemoryDatabases, type MemoryDatabases } from '@/platform/sqlite/memoryDatabases';
import type { SyncManager } from '@/sync';

import { createFakeAppState, createFakeNetwork } from '../fakes/device';
import { createMemoryKeyValue } from '../fakes/memoryKeyValue';
import type * as app from './app';
import { deviceClock } from './clock';
import { createDevice, type Device, type Storage } from './device';

export type App = typeof app;
/** Loads the application's modules anew, so that two phones share nothing, nor do two starts of one. */
export type LoadApp = () => App;

export interface Account {
  name: string;
  phone: string;
  id: UserId;
}

/** Nobody on the other end: pushes are not what these phones are for. */
const createSilentSocket = () =>
  ({ readyState: 0, addEventListener() {}, send() {}, close() {} }) as unknown as WebSocket;

const PAGE_BYTES = 4096;

/** Real time; a good run takes milliseconds. */
const LONGEST_WORK_MS = 60_000;

const nextTurn = () => new Promise((resolve) => setImmediate(resolve));

/** A phone with the real application on it, its real database and the server's real address. */
export class Phone {
  clockAheadMs = 0;
  private readonly network = createFakeNetwork();
  /** Called before the nth statement from now on. */
  private interruption: { after: number; run: () => void } | null = null;
  private device: Device | null = null;
  private app: App | null = null;
  private managers: SyncManager[] = [];
  private isRestarting = false;
  private readonly running = new Set<Promise<unknown>>();

  private constructor(
    readonly name: string,
    private readonly storage: Storage & { databases: MemoryDatabases },
    private readonly server: RunningServer,
    private readonly loadApp: LoadApp,
  ) {}

  static async create(name: string, server: RunningServer, loadApp: LoadApp): Promise<Phone> {
    const storage = {
      databases: await createMemoryDatabases(),
      keyValue: createMemoryKeyValue(),
      secureStore: createMemoryKeyValue(),
    };
    return new Phone(name, storage, server, loadApp);
  }

  /** Opens the application; whoever was signed in still is. */
  start(): Promise<void> {
    return this.run(() => this.open());
  }

  private async open(): Promise<void> {
    const app = this.loadApp();
    const device = createDevice(this.storage, this.network, () => this.countStatement());
    this.app = app;
    this.device = device;
    this.managers = [];
    app.setDatabaseHost({
      ...device,
      wordsAsset: null,
      onRestored: () => void app.tryGetSession()?.sync(),
    });
    app.connectApi({
      secureStore: device.secureStore,
      appVersion: this.name, // by which the server's log tells the phones apart
      toPlayable: async (uri) => uri,
      baseUrl: this.server.url,
    });
    const appState = createFakeAppState();
    app.connectSync({ ...device, appState });
    app.connectSessions({
      keyValue: device.keyValue,
      appState,
      getCurrentRouteName: () => 'Words',
      loadAuthenticatedResources: async () => undefined,
      createSync: (...session) => {
        const manager = app.createSync(...session) as SyncManager;
        this.managers.push(manager);
        return manager;
      },
      createSocket: createSilentSocket,
    });
    await this.during(app.useAuthStore.getState().checkAuthStatus());
  }

  /** As the system does it: without a word, whatever is going on. */
  async kill(): Promise<void> {
    const { device } = this;
    this.app = this.device = this.interruption = null;
    this.managers = [];
    this.running.clear();
    await device?.kill();
  }

  /** Also when it is asked for twice at once. */
  readonly restart = singleflight(async () => {
    this.isRestarting = true;
    await this.kill();
    await this.start();
    this.isRestarting = false;
  });

  /** Breaks every page of the database on which the text stands. The application must not run. */
  damage(text: string): void {
    const bytes = this.storage.databases.read('quillory.db');
    const file = Buffer.from(bytes.buffer, 0, bytes.length);
    for (let at = file.indexOf(text); at >= 0; at = file.indexOf(text, at))
      file.fill(1, at - (at % PAGE_BYTES), at - (at % PAGE_BYTES) + PAGE_BYTES);
  }

  setOnline(isOnline: boolean): void {
    this.run(() => this.network.setConnected(isOnline));
  }

  private run<T>(work: () => T): T {
    return deviceClock.run(this, work);
  }

  get userId(): UserId | null {
    return this.app?.useAuthStore.getState().user?.id ?? null;
  }

  async signIn({ phone }: Account): Promise<void> {
    const { app } = this;
    if (app)
      await this.during(
        this.run(() => app.useAuthStore.getState().loginWithPhone(phone, '123456')),
      );
  }

  async signOut(): Promise<void> {
    const { app } = this;
    if (app) await this.during(this.run(() => app.useAuthStore.getState().logout()));
  }

  /** Lets the user do something, if somebody is signed in. */
  async use(act: (app: App, userId: UserId) => Promise<unknown>): Promise<void> {
    const { app, userId } = this;
    if (app && userId) await this.during(this.run(() => act(app, userId)));
  }

  interruptAfter(after: number, run: () => void): void {
    this.interruption = { after, run };
  }

  cancelInterruption(): void {
    this.interruption = null;
  }

  /** Resolves when the application has nothing left to do until its next timer. */
  async settle(): Promise<void> {
    await nextTurn();
    await this.waitWhile(() => this.isBusy());
  }

  private isBusy(): boolean {
    return (
      this.isRestarting ||
      this.running.size > 0 ||
      (this.managers.some(({ state }) => state.isInitializing || state.isPushing) &&
        !this.isKeptWaiting())
    );
  }

  /** The synchronisation asks one thing after the other, so nothing else of it goes on meanwhile. */
  private isKeptWaiting(): boolean {
    return [...this.server.faults.held].some(
      ({ headers }) => headers['x-app-version'] === this.name,
    );
  }

  /** Asks the database; the user's id is the one value to bind. */
  async read<Row>(sql: string, userId: UserId): Promise<Row[]> {
    return (await this.app?.readRows<Row>(sql, [userId])) ?? [];
  }

  /** Waits for the end of something, but not beyond the end of the application. */
  private async during(work: Promise<unknown>): Promise<void> {
    const { app } = this;
    this.running.add(work);
    const finished = work.finally(() => this.running.delete(work));
    finished.catch(() => undefined);
    await this.waitWhile(() => this.running.has(work));
    if (this.app === app) await finished;
  }

  private async waitWhile(isGoingOn: () => boolean): Promise<void> {
    const start = performance.now();
    while (isGoingOn()) {
      await nextTurn();
      if (performance.now() - start > LONGEST_WORK_MS)
        throw new Error(`The ${this.name} phone never comes to rest`);
    }
  }

  private countStatement(): void {
    const { interruption } = this;
    if (!interruption || --interruption.after > 0) return;
    this.interruption = null;
    interruption.run();
  }
}
