import { CanceledError, isAxiosError } from 'axios';

import type { RequestMetadata } from './http';

/** What every failed exchange rejects with, but for a cancelled one. */
export interface AppError extends Error {
  errorCode?: string;
  /** The request was sent and no reply came. */
  isNetworkError?: boolean;
  /** Present when a reply came. */
  response?: { status: number; data: unknown };
  config?: SentRequest;
  /** The HTTP layer's own failure code. */
  code?: string;
}

export interface SentRequest {
  url?: string;
  baseURL?: string;
  method?: string;
  timeout?: number;
  metadata?: RequestMetadata;
}

/** The request was called off, as a rule because its session ended. Nobody needs to be told. */
export class RequestCancelledError extends Error {
  override name = 'RequestCancelledError';
  readonly code = 'ERR_CANCELED';
}

/** The server has answered, but with a no, or without what was asked for. */
export class RefusedError extends Error {
  override name = 'RefusedError';
}

export const isRequestCancelled = (error: unknown): error is RequestCancelledError =>
  error instanceof RequestCancelledError;

/**
 * Turns a failure of the HTTP layer into one of ours; any other failure passes unchanged.
 * The HTTP layer's own error holds the request's headers and body, so whoever logged it would log
 * tokens and phone numbers. Ours leaves them behind.
 */
export function toRequestError(error: unknown): unknown {
  if (error instanceof CanceledError) return new RequestCancelledError('canceled');
  if (!isAxiosError(error)) return error;

  const { config, response, code } = error;
  const failure: AppError = new Error(error.message);
  failure.name = 'AppError';
  if (code !== undefined) failure.code = code;
  if (config) {
    const { url, baseURL, method, timeout, metadata } = config;
    failure.config = { url, baseURL, method, timeout, metadata };
  }
  if (response) {
    failure.response = { status: response.status, data: readBody(response.data) };
    describeReply(failure, failure.response.data);
  } else if (error.request) {
    failure.isNetworkError = true;
  }
  return failure;
}

/** A refused request for raw bytes brings its JSON reply as bytes, too. */
function readBody(data: unknown): unknown {
  if (!(data instanceof ArrayBuffer || data instanceof Uint8Array)) return data;
  const text = new TextDecoder().decode(data);
  try {
    return JSON.parse(text);
  } catch {
    return text; // A proxy's page or plain text.
  }
}

function describeReply(failure: AppError, body: unknown): void {
  if (typeof body === 'string' && body !== '') failure.message = body;
  if (typeof body !== 'object' || body === null) return;
  const { error, message, errorCode } = body as Partial<Record<string, unknown>>;
  failure.message = asText(error) || asText(message) || JSON.stringify(body);
  if (asText(errorCode)) failure.errorCode = asText(errorCode);
}

const asText = (value: unknown): string => (typeof value === 'string' ? value : '');

export function getErrorMessage(error: unknown): string {
  if (error instanceof Error) return error.message;
  return typeof error === 'string' ? error : '未知错误';
}

/** True for any object: read `errorCode` and `isNetworkError` only where they are present. */
export const isAppError = (value: unknown): value is AppError =>
  typeof value === 'object' && value !== null;

/** The client has already told the user about these failures; for all others the caller speaks. */
export function isRetryableError(value: unknown): boolean {
  if (!isAppError(value)) return false;
  const status = value.response?.status ?? 0;
  return value.isNetworkError === true || status === 429 || (status >= 500 && status <= 599);
}
