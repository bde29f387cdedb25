/*
 * Turns a failed sign-in into an error toast in the user's language. The code that the error
 * carries is looked up in a table of translation keys, and one general key covers whatever the
 * table lacks. The caller passes in both the translator and the toast store.
 */
import { isAppError, isRetryableError } from '@/api';
import type { PlainTextKey, Translate } from '@/i18n';
import type { toast as globalToast } from '@/stores/toastStore';

/**
 * Declared apart because it has two uses: as the text of several table entries and as the fallback
 * of the lookup.
 */
const UNKNOWN = 'auth.login.errors.unknown';

/** The server's reasons, in the learner's words. */
const AUTH_ERROR_KEYS: Partial<Record<string, PlainTextKey>> = {
  INVALID_CODE: 'auth.login.errors.codeInvalid',
  CODE_EXPIRED: 'auth.login.errors.codeExpired',
  CODE_SEND_FAILED: 'auth.login.errors.sendCodeFailed',
  PHONE_FREQ_LIMIT: 'auth.login.errors.phoneFreqLimit',
  INVALID_CREDENTIALS: 'auth.login.errors.invalidCredentials',
  USER_INACTIVE: 'auth.login.errors.userInactive',
  USER_NOT_FOUND: 'auth.login.errors.invalidCredentials',
  NO_PASSWORD_SET: 'auth.login.errors.noPasswordSet',
  EMAIL_ALREADY_REGISTERED: 'auth.login.errors.emailAlreadyRegistered',
  WEAK_PASSWORD: 'auth.login.errors.weakPassword',
  WECHAT_AUTH_FAILED: 'auth.login.errors.wechatAuthFailed',
  WECHAT_CANCELLED: 'auth.login.errors.wechatCancelled',
  WECHAT_SERVICE_UNAVAILABLE: 'auth.login.errors.wechatLoginFailed',
  CARRIER_TOKEN_INVALID: 'auth.login.errors.carrierFallback',
  CARRIER_SERVICE_UNAVAILABLE: 'auth.login.errors.carrierFallback',
  TOKEN_INVALID: UNKNOWN,
  TOKEN_EXPIRED: UNKNOWN,
  RESET_TOKEN_INVALID: UNKNOWN,
  UNKNOWN,
};

/** Null for a failure that the API client has already told the learner about. */
function mapAuthErrorToI18nKey(error: unknown): PlainTextKey | null {
  // Tested before the code is read: such an error would otherwise end at least at the general
  // text, and the user would be told twice.
  if (isRetryableError(error)) return null;
  const code = isAppError(error) ? error.errorCode : undefined;
  // An error with no code and one whose code is not in the table both end at `UNKNOWN`.
  // USER_NOT_FOUND, by contrast, is in the table and shares its text with INVALID_CREDENTIALS.
  return (code && AUTH_ERROR_KEYS[code]) || UNKNOWN;
}

export function toastAuthError(error: unknown, t: Translate, toast: typeof globalToast): void {
  const key = mapAuthErrorToI18nKey(error);
  if (key) toast.bottom.error(t(key));
}
