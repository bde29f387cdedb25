import { randomInt } from 'node:crypto';

import type { ServerContext } from './context';
import { slot } from './store';

interface SentCode {
  code: string;
  sentAt: number;
  failures: number;
}

const sentCodes = slot('loginCodes', (): Record<string, SentCode> => ({}));

const LIFETIME_MS = 5 * 60_000;
const RESEND_MS = 60_000;
const MOST_FAILURES = 5;

/** Good for every number at any time, so that tests and developers need no text message. */
const FIXED_CODE = '123456';

/** Makes a code and prints it, as this server sends no text messages. False when it is too early for one. */
export function sendCode({ store, now, production, log }: ServerContext, phone: string): boolean {
  const codes = store.shared(sentCodes);
  const last = codes[phone];
  // Only where it guards something: tests sign the same number in again and again.
  if (production && last && now() - last.sentAt < RESEND_MS) return false;
  const code = String(randomInt(1_000_000)).padStart(6, '0');
  codes[phone] = { code, sentAt: now(), failures: 0 };
  log(`Code for ${phone}: ${code}`);
  return true;
}

/** A code opens once. Too many wrong tries end it. */
export function checkCode(
  { store, now, production }: ServerContext,
  phone: string,
  code: string,
): 'right' | 'wrong' | 'expired' {
  if (!production && code === FIXED_CODE) return 'right';
  const codes = store.shared(sentCodes);
  const sent = codes[phone];
  if (!sent) return 'wrong';
  if (now() - sent.sentAt > LIFETIME_MS || sent.failures >= MOST_FAILURES) return 'expired';
  if (code !== sent.code) {
    sent.failures += 1;
    return 'wrong';
  }
  delete codes[phone];
  return 'right';
}
