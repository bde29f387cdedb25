/*
 * Takes the binding of WeChat from the tap to the toast. The handler lets one run through at a
 * time and asks whether WeChat is installed; bind then gets a code by consent and hands it to the
 * auth store.
 */
import { useRef, useState } from 'react';

import { useI18n } from '@/i18n';
import { wechat } from '@/platform/wechat/wechat';
import { askWechatConsent, isChosenWechatEnding } from '@/services/wechatConsent';
import { useAuthStore } from '@/session';
import { toast } from '@/stores/toastStore';

import { explainFailure } from '../explainFailure';

/** Binds the learner's WeChat to the account, with their consent given in WeChat. */
export function useBindWechat() {
  const { t } = useI18n();
  const [isBinding, setIsBinding] = useState(false);
  /** Taken before anything is asked: two quick taps must not become two requests. */
  const isBusy = useRef(false);

  async function bind() {
    setIsBinding(true);
    try {
      const code = await askWechatConsent();
      // Without a code it ends with no toast, and finally still lowers isBinding.
      if (code === null) return;
      await useAuthStore.getState().bindWechat(code);
      toast.bottom.success(t('accountSecurity.bindWechat.bindSuccess'));
    } catch (error) {
      const message = explainFailure(error, t('accountSecurity.bindWechat.bindFailed'));
      if (message && !isChosenWechatEnding(error)) toast.bottom.error(message);
    } finally {
      setIsBinding(false);
    }
  }

  async function handleBindWechat() {
    if (isBusy.current) return;
    isBusy.current = true;
    const isInstalled = await wechat.isWechatInstalled().catch(() => null);
    if (isInstalled) await bind();
    // Compared with false because null means that the check itself failed, which doesn't prove
    // WeChat missing.
    if (isInstalled === false)
      toast.bottom.error(t('accountSecurity.bindWechat.wechatNotInstalled'));
    // Reached after a failed binding too, since bind catches its errors.
    isBusy.current = false;
  }

  return { isBinding, handleBindWechat: () => void handleBindWechat() };
}
