/*
 * Holds the phone number and code being typed and drives two requests, sending a code and signing
 * in with it. Input is checked before a request starts, and each request has a guard of its own,
 * so sending and submitting don't block each other. Outcomes come back as toasts, a countdown and
 * a cleared code field.
 */
import { useEffect, useState } from 'react';

import { isRequestCancelled, isRetryableError } from '@/api';
import { CODE_LENGTH, isPhoneNumber, useResendCountdown } from '@/components/phoneCode';
import { useOneAtATime } from '@/components/useOneAtATime';
import { useI18n } from '@/i18n';
import { useAuthStore } from '@/session';
import { toast } from '@/stores/toastStore';

import { toastAuthError } from './authErrors';
import { useLastLoginMethod } from './lastLoginMethod';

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
  const [countdown, startCountdown] = useResendCountdown();
  const [isSending, sendOnce] = useOneAtATime();
  const [isSubmitting, submitOnce] = useOneAtATime();
  // One controller serves every submit of this hook. Leaving the screen aborts it, and only the
  // login request gets its signal; a code request runs on.
  const [leaving] = useState(() => new AbortController());
  useEffect(() => () => leaving.abort(), [leaving]);
  const isPhoneValid = isPhoneNumber(phone);
  const isCodeComplete = code.length === CODE_LENGTH;

  function handleSendCode() {
    if (!isPhoneValid) return toast.bottom.error(t('auth.login.validation.phoneInvalid'));
    // Quiet, because the running countdown already tells the learner to wait.
    if (countdown > 0) return;
    void sendOnce(async () => {
      try {
        await useAuthStore.getState().sendPhoneVerificationCode(phone);
        toast.bottom.success(t('auth.login.messages.codeSent'));
        // Starts only after the request went through, so a failed one can be repeated at once.
        startCountdown();
      } catch (error) {
        toastAuthError(error, t, toast);
      }
    });
  }

  function handleSubmit() {
    // Agreement is asked for before the fields are judged.
    if (!agreed) return onRequireAgreement();
    if (!isPhoneValid) return toast.bottom.error(t('auth.login.validation.phoneInvalid'));
    if (!isCodeComplete) return toast.bottom.error(t('auth.login.validation.codeInvalid'));
    void submitOnce(async () => {
      try {
        await useAuthStore.getState().loginWithPhone(phone, code, leaving.signal);
        // Reached only when the login has succeeded, so a failed try is not remembered as the last
        // method.
        await setMethod('phone');
      } catch (error) {
        if (isRequestCancelled(error)) return;
        if (isRetryableError(error)) return; // The same code may work at the next try.
        // Any other failure empties the code but keeps the phone number, so canSubmit is false
        // until a full code is typed again.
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
