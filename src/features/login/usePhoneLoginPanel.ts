import { useEffect, useRef, useState } from 'react';

import { isRetryableError } from '@/api';
import { useI18n } from '@/i18n';
import { useAuthStore } from '@/session';
import { toast } from '@/stores/toastStore';

import { toastAuthError } from './authErrors';
import { useLastLoginMethod } from './lastLoginMethod';

const PHONE = /^1[3-9]\d{9}$/;
const CODE_LENGTH = 6;
const RESEND_SECONDS = 60;

interface PhoneLoginOptions {
  agreed: boolean;
  onRequireAgreement(): void;
}

/** The sign-in with a code that is sent to the phone. */
export function usePhoneLoginPanel({ agreed, onRequireAgreement }: PhoneLoginOptions) {
  const { t } = useI18n();
  const { setMethod } = useLastLoginMethod();
  const [phone, setPhone] = useState('');
  const [code, setCode] = useState('');
  const [countdown, startCountdown] = useCountdown();
  const [isSending, sendOnce] = useOneAtATime();
  const [isSubmitting, submitOnce] = useOneAtATime();
  const isPhoneValid = PHONE.test(phone);
  const isCodeComplete = code.length === CODE_LENGTH;

  function handleSendCode() {
    if (!isPhoneValid) return toast.bottom.error(t('auth.login.validation.phoneInvalid'));
    if (countdown > 0) return;
    void sendOnce(async () => {
      try {
        await useAuthStore.getState().sendPhoneVerificationCode(phone);
        toast.bottom.success(t('auth.login.messages.codeSent'));
        startCountdown();
      } catch (error) {
        toastAuthError(error, t, toast);
      }
    });
  }

  function handleSubmit() {
    if (!agreed) return onRequireAgreement();
    if (!isPhoneValid) return toast.bottom.error(t('auth.login.validation.phoneInvalid'));
    if (!isCodeComplete) return toast.bottom.error(t('auth.login.validation.codeInvalid'));
    void submitOnce(async () => {
      try {
        await useAuthStore.getState().loginWithPhone(phone, code);
        await setMethod('phone');
      } catch (error) {
        if (isRetryableError(error)) return; // The same code may work at the next try.
        setCode('');
        toastAuthError(error, t, toast);
      }
    });
  }

  return {
    phone,
    code,
    setPhone,
    setCode,
    isSending,
    isSubmitting,
    countdown,
    canSendCode: isPhoneValid && countdown === 0 && !isSending,
    canSubmit: isPhoneValid && isCodeComplete && !isSubmitting,
    handleSendCode,
    handleSubmit,
  };
}

/** Whether an action runs, and the way to run it; the guard holds before the next drawing, too. */
function useOneAtATime() {
  const [isRunning, setIsRunning] = useState(false);
  const guard = useRef(false);
  const run = async (action: () => Promise<void>) => {
    if (guard.current) return;
    guard.current = true;
    setIsRunning(true);
    await action();
    guard.current = false;
    setIsRunning(false);
  };
  return [isRunning, run] as const;
}

/** The seconds until another code may be asked for. */
function useCountdown() {
  const [seconds, setSeconds] = useState(0);
  const isRunning = seconds > 0;
  useEffect(() => {
    if (!isRunning) return;
    const timer = setInterval(() => setSeconds((left) => Math.max(0, left - 1)), 1000);
    return () => clearInterval(timer);
  }, [isRunning]);
  return [seconds, () => setSeconds(RESEND_SECONDS)] as const;
}
