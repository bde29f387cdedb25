import type { AxiosRequestConfig } from 'axios';

import type { AchievementEvent } from './achievement';

/** The envelope of most replies. A reply may say no with `success` false and is then no failure. */
export interface ApiResponse<Data = unknown> {
  success: boolean;
  data?: Data;
  error?: string;
  message?: string;
  errorCode?: string;
  achievementEvent?: AchievementEvent;
}

/** What the client should keep to itself when a request fails. */
export interface RequestMetadata {
  skipErrorToast?: boolean;
  skipNetworkErrorToast?: boolean;
}

/** For exchanges that nobody waits for: what fails is tried again, and never shown. */
export const IN_BACKGROUND: AxiosRequestConfig = { metadata: { skipErrorToast: true } };

declare module 'axios' {
  interface AxiosRequestConfig {
    metadata?: RequestMetadata;
  }
  interface InternalAxiosRequestConfig {
    _tokenUsed?: string | null;
    _retry?: boolean;
  }
}

/** Sends one request and completes with the reply's body. */
export interface Http {
  get<Reply>(path: string, options?: AxiosRequestConfig): Promise<Reply>;
  post<Reply>(path: string, body?: unknown, options?: AxiosRequestConfig): Promise<Reply>;
  put<Reply>(path: string, body?: unknown, options?: AxiosRequestConfig): Promise<Reply>;
  delete<Reply>(path: string, options?: AxiosRequestConfig): Promise<Reply>;
}
