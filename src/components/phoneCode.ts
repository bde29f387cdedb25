/*
 * Knows when a phone number is well formed, and counts the wait before a code may be sent again.
 */
import { useEffect, useState } from 'react';

const PHONE = /^1[3-9]\d{9}$/;
const RESEND_SECONDS = 60;

export const PHONE_LENGTH = 11;
export const CODE_LENGTH = 6;
export const isPhoneNumber = (text: string): boolean => PHONE.test(text);

/** The seconds until another code may be asked for. */
export function useResendCountdown() {
  const [seconds, setSeconds] = useState(0);
  const isRunning = seconds > 0;
  // Depends on running, not on the seconds, so one interval serves the whole count.
  useEffect(() => {
    if (!isRunning) return;
    const timer = setInterval(() => setSeconds((left) => Math.max(0, left - 1)), 1000);
    return () => clearInterval(timer);
  }, [isRunning]);
  return [seconds, () => setSeconds(RESEND_SECONDS)] as const;
}
