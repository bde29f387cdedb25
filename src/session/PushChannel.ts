import { isInvalidTokenWsError, tokenManager } from '@/api';
import { createLatest } from '@/latest';
import { createLog } from '@/log';
import type { AppState, AppStateName } from '@/platform/appState/types';
import { safeJsonParse } from '@/safeJsonParse';

import { openServerSocket } from './openServerSocket';

const log = createLog('PushChannel');

const PING_MS = 25_000;
const FIRST_DELAY_MS = 2000;
const LONGEST_DELAY_MS = 60_000;
/** The server closes with it when it wants no reconnect. */
const STAY_AWAY = 4001;

export interface PushChannelOptions {
  wsPath: string;
  appState: Pick<AppState, 'onChange'>;
  /** Takes one parsed message. */
  onMessage(message: unknown): void;
  /** Fetches what may have been missed while there was no connection. */
  onReconnect?(): void;
}

/** Receives what the server pushes, as long as the application is in the foreground. */
export class PushChannel {
  private ws: WebSocket | null = null;
  private connectedToken: string | null = null;
  private reconnectDelay = FIRST_DELAY_MS;
  private reconnectTimer?: ReturnType<typeof setTimeout>;
  private pingTimer?: ReturnType<typeof setInterval>;
  private readonly attempts = createLatest();
  private removers: (() => void)[] = [];
  private stopped = false;

  constructor(private readonly options: PushChannelOptions) {}

  start(): void {
    if (this.stopped) return;
    this.catchUp('启动');
    this.removers = [
      tokenManager.subscribe((token) => {
        if (token === null) this.cleanup();
        else if (token !== this.connectedToken) void this.connect();
      }),
      this.options.appState.onChange((state) => this.handleAppStateChange(state)),
    ];
    void this.connect();
  }

  /** For good. */
  stop(): void {
    this.stopped = true;
    this.removers.forEach((remove) => remove());
    this.removers = [];
    this.cleanup();
  }

  /** Replaces the connection by a new one with the token held now. */
  async connect(): Promise<void> {
    if (this.stopped) return;
    const attempt = this.attempts.begin();
    let token: string;
    try {
      token = await tokenManager.ensureValid();
    } catch {
      return; // A new token or the return to the foreground connects again.
    }
    if (!this.attempts.isCurrent(attempt)) return;

    this.dropSocket();
    const socket = openServerSocket(this.options.wsPath);
    this.ws = socket;
    this.connectedToken = token;
    let isAuthenticated = false;

    socket.onopen = () => socket.send(JSON.stringify({ type: 'auth', token }));
    socket.onmessage = ({ data }) => {
      const message = safeJsonParse<{ type?: unknown } | null>(String(data), null);
      if (message?.type === 'error') {
        if (isInvalidTokenWsError(message)) this.renewToken(socket, token);
      } else if (message?.type === 'auth_ok') {
        isAuthenticated = true;
        this.reconnectDelay = FIRST_DELAY_MS;
        this.startPings(socket);
      } else if (message && message.type !== 'pong' && isAuthenticated) {
        this.handOver(message);
      }
    };
    socket.onclose = ({ code }) => {
      clearInterval(this.pingTimer);
      if (code !== STAY_AWAY) this.scheduleReconnect();
    };
    socket.onerror = () => {
      if (socket.readyState !== socket.OPEN) this.scheduleReconnect();
    };
  }

  /** Later after each failure; one at a time. */
  private scheduleReconnect(): void {
    if (this.reconnectTimer !== undefined) return;
    this.reconnectTimer = setTimeout(() => {
      this.reconnectTimer = undefined;
      void this.connect();
    }, this.reconnectDelay);
    this.reconnectDelay = Math.min(this.reconnectDelay * 2, LONGEST_DELAY_MS);
  }

  private handleAppStateChange(state: AppStateName): void {
    if (state !== 'active') {
      this.cleanup();
      return;
    }
    this.catchUp('resume');
    this.reconnectDelay = FIRST_DELAY_MS;
    if (!this.ws || this.ws.readyState !== this.ws.OPEN) void this.connect();
  }

  /** Without a connection and without a plan for one. */
  private cleanup(): void {
    this.attempts.cancel();
    clearTimeout(this.reconnectTimer);
    this.reconnectTimer = undefined;
    this.dropSocket();
    this.connectedToken = null;
  }

  private dropSocket(): void {
    clearInterval(this.pingTimer);
    const socket = this.ws;
    if (!socket) return;
    this.ws = null;
    socket.onopen = socket.onmessage = socket.onclose = socket.onerror = null;
    socket.close();
  }

  /** The close plans a reconnect; a new token connects before it. */
  private renewToken(socket: WebSocket, token: string): void {
    socket.close();
    tokenManager.invalidate(token).catch(() => {}); // it has signed the user out
  }

  private startPings(socket: WebSocket): void {
    clearInterval(this.pingTimer);
    this.pingTimer = setInterval(() => {
      if (socket.readyState === socket.OPEN) socket.send(JSON.stringify({ type: 'ping' }));
    }, PING_MS);
  }

  private handOver(message: object): void {
    try {
      this.options.onMessage(message);
    } catch (error) {
      log.error('onMessage 抛错:', error);
    }
  }

  private catchUp(occasion: '启动' | 'resume'): void {
    try {
      this.options.onReconnect?.();
    } catch (error) {
      log.error(`onReconnect ${occasion} 失败:`, error);
    }
  }
}
