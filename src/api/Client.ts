import axios, { type InternalAxiosRequestConfig, isAxiosError } from 'axios';

import { config } from '@/config';
import { i18n } from '@/i18n';
import { createLog } from '@/log';

import type { AchievementEvent } from './achievement';
import { ENDPOINTS } from './endpoints';
import { type AppError, isAppError, toRequestError } from './errors';
import { createForm, type CreateForm, FORM_OPTIONS } from './form';
import type { ApiResponse, Http } from './http';
import { hideSecrets } from './hideSecrets';
import { tokenManager } from './tokenManager';

type ToastHandler = (message: string, type: 'error') => void;

/** Here a 401 speaks of the code or the account that was sent, not of an access token. */
const SIGN_IN_PATHS: readonly (string | undefined)[] = [
  ENDPOINTS.AUTH_PHONE_SEND_CODE,
  ENDPOINTS.AUTH_LOGIN_PHONE,
  ENDPOINTS.AUTH_LOGIN_WECHAT,
  ENDPOINTS.AUTH_LOGIN_CARRIER,
];

export interface RecognitionOptions {
  engine?: string;
  language?: string;
  enableWordLevelTimestamps?: boolean;
}

/** What the client takes from the device. */
export interface ClientDevice {
  appVersion: string;
  /** Makes a file's location readable for an upload. */
  toPlayable(uri: string): Promise<string>;
  /** Another server than the build's. */
  baseUrl?: string;
}

/** Every exchange with the API server: tokens, one retry after a refresh, and the toasts for all. */
export class Client {
  appVersion = '1.0.0';
  private readonly logger = createLog('ApiClient');
  private readonly instance;
  private toPlayable = async (uri: string) => uri;

  private onAchievementEvent?: (event: AchievementEvent) => void;
  private onToast?: ToastHandler;
  private requestId: string | null = null;
  private getSessionSignal?: () => AbortSignal | null | undefined;

  constructor(
    public baseUrl = config.apiUrl,
    timeout = 60_000,
  ) {
    this.instance = axios.create({
      baseURL: baseUrl,
      timeout,
      headers: { 'Content-Type': 'application/json' },
    });
    this.setupInterceptors();
  }

  /** For paths without a method of their own; they get the same treatment. */
  get api(): Http {
    // The response step hands on the body, which the HTTP layer's own types can't tell.
    return this.instance as unknown as Http;
  }

  connect({ appVersion, toPlayable, baseUrl }: ClientDevice): void {
    this.appVersion = appVersion;
    this.toPlayable = toPlayable;
    if (baseUrl === undefined) return;
    this.baseUrl = baseUrl;
    this.instance.defaults.baseURL = baseUrl;
  }

  setAchievementHandler(callback: (event: AchievementEvent) => void): void {
    this.onAchievementEvent = callback;
  }

  setToastHandler(callback: ToastHandler): void {
    this.onToast = callback;
  }

  setSessionSignalProvider(callback: () => AbortSignal | null | undefined): void {
    this.getSessionSignal = callback;
  }

  /** Marks the request that `send` starts at once: the server does nothing again when it meets the mark again. */
  deliverOnce<Reply>(requestId: string, send: () => Promise<Reply>): Promise<Reply> {
    this.requestId = requestId;
    try {
      return send();
    } finally {
      this.requestId = null;
    }
  }

  health(): Promise<{ status?: string }> {
    return this.api.get(ENDPOINTS.HEALTH);
  }

  async testConnection(): Promise<boolean> {
    return (await this.health()).status === 'healthy';
  }

  async speechRecognize(
    filePath: string,
    { engine = 'azure', language = 'en-US', enableWordLevelTimestamps }: RecognitionOptions = {},
  ): Promise<ApiResponse> {
    const form = await this.createForm({
      audio: { uri: filePath, type: 'audio/wav', name: 'recording.wav' },
      engine,
      language,
      enableWordLevelTimestamps: enableWordLevelTimestamps ? 'true' : undefined,
    });
    return this.api.post(ENDPOINTS.SPEECH_ASR, form, FORM_OPTIONS);
  }

  /** A form to upload, its files readable by the HTTP layer. */
  readonly createForm: CreateForm = (parts) => createForm(parts, this.toPlayable);

  private setupInterceptors(): void {
    // At once, while `deliverOnce` knows whose request it is.
    this.instance.interceptors.request.use((request) => this.prepare(request), null, {
      synchronous: true,
    });
    this.instance.interceptors.response.use(
      (response) => {
        this.handOverAchievements(response.data);
        return response.data;
      },
      (error: unknown) => this.recover(error),
    );
  }

  private prepare(request: InternalAxiosRequestConfig): InternalAxiosRequestConfig {
    const token = tokenManager.peek();
    // A repeated request still has the header of its first try.
    request.headers.set('Authorization', token ? `Bearer ${token}` : null);
    request._tokenUsed = token;
    request.headers.set('x-app-version', this.appVersion);
    request.headers.set('x-app-language', i18n.language);
    if (this.requestId) request.headers.set('x-request-id', this.requestId);
    request.signal ??= this.getSessionSignal?.() ?? undefined;
    return request;
  }

  private handOverAchievements(body: unknown): void {
    if (typeof body !== 'object' || body === null) return;
    const { achievementEvent } = body as { achievementEvent?: Partial<AchievementEvent> | null };
    if (Array.isArray(achievementEvent?.newAchievements)) {
      this.onAchievementEvent?.(achievementEvent as AchievementEvent);
    }
  }

  /** Repeats a request whose token had run out; tells the user what no caller can help. */
  private async recover(error: unknown): Promise<unknown> {
    if (isAxiosError(error) && error.response?.status === 401 && error.config) {
      const request = error.config;
      if (!request._retry && !SIGN_IN_PATHS.includes(request.url)) {
        request._retry = true;
        await tokenManager.invalidate(request._tokenUsed ?? '');
        return this.instance.request(request);
      }
    }

    const failure = toRequestError(error);
    if (isAppError(failure)) this.report(failure);
    throw failure;
  }

  private report(failure: AppError): void {
    const { response, config: request, isNetworkError } = failure;
    const { skipErrorToast, skipNetworkErrorToast } = request?.metadata ?? {};
    const toast = (message: string) => {
      if (!skipErrorToast) this.onToast?.(message, 'error');
    };

    if (response) {
      if (response.status === 429) {
        toast(errorTextOf(response.data) || i18n.t('common.tooManyRequests'));
      }
      const body = hideSecrets(JSON.stringify(response.data) ?? '').slice(0, 500);
      const url = hideSecrets(request?.url ?? '');
      this.logger.error('服务器返回错误:', response.status, url, body);
      if (response.status >= 500) toast(i18n.t('common.serverError'));
    } else if (isNetworkError) {
      const { url = '', baseURL, method, timeout } = request ?? {};
      const details = { url: hideSecrets(url), baseURL, method, timeout };
      this.logger.error('网络请求无响应:', details, failure.code, failure.message);
      failure.message = i18n.t('common.networkError');
      if (!skipNetworkErrorToast) toast(failure.message);
    }
  }
}

function errorTextOf(body: unknown): string {
  const error = isAppError(body) ? (body as { error?: unknown }).error : undefined;
  return typeof error === 'string' ? error : '';
}
