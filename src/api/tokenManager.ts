import axios from 'axios';

import { singleflight } from '@/async';
import { config } from '@/config';
import { createLog } from '@/log';
import type { SecureStore } from '@/platform/secureStore/types';

import { ENDPOINTS } from './endpoints';
import { RequestCancelledError, toRequestError } from './errors';
import type { ApiResponse } from './http';

const log = createLog('TokenManager');

const ACCESS_TOKEN = 'access_token';
const REFRESH_TOKEN = 'refresh_token';

export interface TokenPair {
  accessToken: string;
  refreshToken: string;
}

/** `cause`: why the tokens were lost, when they could not be renewed. */
type TokenListener = (accessToken: string | null, cause?: unknown) => void;

const refuse = async (): Promise<never> => {
  throw new Error('No store is connected');
};

/** Holds the signed-in user's tokens, and renews them with one request at a time. */
export class TokenManager {
  private accessToken: string | null = null;
  private refreshTokenValue: string | null = null;
  private readonly listeners = new Set<TokenListener>();
  private readonly refreshFlight = singleflight(() => this.doRefresh());
  /** Without the client's steps: a refresh must not ask for a refresh, nor end with the session. */
  private readonly refreshApi;

  private store: SecureStore = { getMany: refuse, setMany: refuse, removeMany: refuse };
  private lastWrite: Promise<void> = Promise.resolve();

  constructor(baseUrl = config.apiUrl) {
    this.refreshApi = axios.create({
      baseURL: baseUrl,
      timeout: 15_000,
      headers: { 'Content-Type': 'application/json', 'x-app-version': '1.0.0' },
    });
  }

  /** Before this nothing outlives the application. */
  connect(device: { secureStore: SecureStore; appVersion: string; baseUrl?: string }): void {
    this.store = device.secureStore;
    this.refreshApi.defaults.headers['x-app-version'] = device.appVersion;
    if (device.baseUrl !== undefined) this.refreshApi.defaults.baseURL = device.baseUrl;
  }

  async hydrate(): Promise<void> {
    try {
      const stored = await this.store.getMany([ACCESS_TOKEN, REFRESH_TOKEN]);
      const accessToken = stored[ACCESS_TOKEN];
      const refreshToken = stored[REFRESH_TOKEN];
      if (!accessToken || !refreshToken) return;
      this.accessToken = accessToken;
      this.refreshTokenValue = refreshToken;
    } catch (error) {
      log.warn('hydrate failed:', error);
    }
  }

  async setTokens({ accessToken, refreshToken }: TokenPair): Promise<void> {
    const isChanged = accessToken !== this.accessToken;
    this.accessToken = accessToken;
    this.refreshTokenValue = refreshToken;
    await this.persist('setTokens', () =>
      this.store.setMany({ [ACCESS_TOKEN]: accessToken, [REFRESH_TOKEN]: refreshToken }),
    );
    if (isChanged) this.notify();
  }

  peek(): string | null {
    return this.accessToken;
  }

  async ensureValid(): Promise<string> {
    return this.accessToken ?? this.refresh();
  }

  /** For whoever had `tokenUsed` rejected: gives the token that has replaced it, or gets a new one. */
  async invalidate(tokenUsed: string): Promise<string> {
    if (this.accessToken !== null && this.accessToken !== tokenUsed) return this.accessToken;
    return this.refresh();
  }

  subscribe(listener: TokenListener): () => void {
    this.listeners.add(listener);
    return () => void this.listeners.delete(listener);
  }

  async clear(cause?: unknown): Promise<void> {
    const wasSignedIn = this.accessToken !== null;
    this.accessToken = null;
    this.refreshTokenValue = null;
    await this.persist('clear', () => this.store.removeMany([ACCESS_TOKEN, REFRESH_TOKEN]));
    if (wasSignedIn) this.notify(cause);
  }

  private async refresh(): Promise<string> {
    if (this.refreshTokenValue === null) throw new Error('[TokenManager] no refresh token');
    return this.refreshFlight();
  }

  private async doRefresh(): Promise<string> {
    const refreshToken = this.refreshTokenValue;
    if (refreshToken === null) {
      throw new Error('[TokenManager] no refresh token at refresh time');
    }
    // After a sign-out or another sign-in the tokens are no longer this refresh's to change.
    const isOurs = () => this.refreshTokenValue === refreshToken;
    try {
      const { data: body } = await this.refreshApi.post<ApiResponse<{ tokens?: TokenPair }>>(
        ENDPOINTS.AUTH_TOKEN_REFRESH,
        { refreshToken },
      );
      const tokens = body.success ? body.data?.tokens : undefined;
      if (!tokens) throw new Error(body.error || 'refresh failed');
      if (!isOurs()) throw new Error('Signed out');
      await this.setTokens(tokens);
      return tokens.accessToken;
    } catch (error) {
      // Whoever waits has gone, too, and must not report a failure to the sign-in screen or the next user.
      if (!isOurs()) throw new RequestCancelledError('Signed out during the refresh');
      const failure = toRequestError(error);
      await this.clear(failure);
      throw failure;
    }
  }

  /** One write after the other, or a sign-out could be undone by the tokens written before it. */
  private persist(step: string, write: () => Promise<void>): Promise<void> {
    this.lastWrite = this.lastWrite.then(write).catch((error: unknown) => {
      log.warn(`${step} persist failed:`, error);
    });
    return this.lastWrite;
  }

  private notify(cause?: unknown): void {
    for (const listener of this.listeners) {
      try {
        listener(this.accessToken, cause);
      } catch (error) {
        log.error('listener error:', error);
      }
    }
  }
}

export const tokenManager = new TokenManager();

/** Whether a stream's message says that the token it was opened with has run out. */
export const isInvalidTokenWsError = (message: unknown): boolean =>
  typeof message === 'object' &&
  message !== null &&
  (message as { code?: unknown }).code === 'INVALID_TOKEN';
