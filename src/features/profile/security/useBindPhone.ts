/*
 * Runs a form of two steps: a code is sent to the phone, then phone and code are bound together.
 * Each step checks its input before it calls the auth store, and both write to the same error
 * text. A success is told by a toast instead.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { CODE_LENGTH, isPhoneNumber, useResendCountdown } from '@/components/phoneCode';
import { useOneAtATime } from '@/components/useOneAtATime';
import { useI18n } from '@/i18n';
import { useAuthStore } from '@/session';
import { toast } from '@/stores/toastStore';

import { explainFailure } from '../explainFailure';

/** Binds a phone number with the code that is sent to it. */
export function useBindPhone() {
  const { t } = useI18n();
  const navigation = useNavigation();
  const [phone, setPhone] = useState('');
  const [code, setCode] = useState('');
  const [error, setError] = useState('');
  const [countdown, startCountdown] = useResendCountdown();
  const [isSending, sendOnce] = useOneAtATime();
  const [isBinding, bindOnce] = useOneAtATime();

  // Gives the message to show, or an empty string when the number will do, so callers can simply
  // test the result.
  function findPhoneError() {
    if (!phone.trim()) return t('auth.bindPhone.errors.phoneRequired');
    return isPhoneNumber(phone) ? '' : t('auth.bindPhone.errors.phoneInvalid');
  }
  const findCodeError = () =>
    code.trim() && code.length === CODE_LENGTH ? '' : t('auth.bindPhone.errors.codeInvalid');

  function handleSendCode() {
    if (countdown > 0) return;
    const wrong = findPhoneError();
    if (wrong) return setError(wrong);
    void sendOnce(async () => {
      setError('');
      try {
        await useAuthStore.getState().sendBindPhoneCode(phone);
        // Starts only once the request has gone through: after a failure the learner can try again
        // without waiting.
        startCountdown();
        toast.bottom.success(t('auth.login.messages.codeSent'));
      } catch (failure) {
        setError(explainFailure(failure, t('auth.bindPhone.errors.sendCodeFailed')) ?? '');
      }
    });
  }

  function handleBind() {
    // The phone is checked first; the code's message shows only when the number passes.
    const wrong = findPhoneError() || findCodeError();
    if (wrong) return setError(wrong);
    void bindOnce(async () => {
      setError('');
      try {
        await useAuthStore.getState().bindPhone(phone, code);
        toast.bottom.success(t('accountSecurity.bindPhone.bindSuccess'));
        // The learner may have left already: then there is nothing to leave.
        if (navigation.isFocused()) navigation.goBack();
      } catch (failure) {
        setError(explainFailure(failure, t('auth.bindPhone.errors.bindFailed')) ?? '');
      }
    });
  }

  // canSendCode asks for some text only, so a malformed number can still be sent off and gets its
  // message from handleSendCode.
  return {
    phone,
    setPhone,
    code,
    setCode,
    error,
    countdown,
    isSending,
    isBinding,
    canSendCode: countdown === 0 && !isSending && phone.trim() !== '',
    handleSendCode,
    handleBind,
  };
}
