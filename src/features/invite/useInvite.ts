/*
 * Loads the invitation data and carries out the screen's three actions: copying, sharing and
 * applying a code. Applying goes through `runApply`, and success clears the field and reloads the
 * data, while failure leaves the typed code to be corrected.
 */
import { useState } from 'react';

import { isRetryableError } from '@/api';
import { apiClient } from '@/api/apiClient';
import { useFocusLoader } from '@/components/loaders/useFocusLoader';
import { useOneAtATime } from '@/components/useOneAtATime';
import { type PlainTextKey, useI18n } from '@/i18n';
import { createLog } from '@/log';
import { clipboard } from '@/platform/clipboard/clipboard';
import { share } from '@/platform/share/share';
import { toast } from '@/stores/toastStore';

const log = createLog('Invite');

/**
 * Server error codes that have a message of their own. Others fall back to the general one in
 * `apply`.
 */
const REFUSALS: Partial<Record<string, PlainTextKey>> = {
  invalid_code: 'invite.invalidCode',
  self_invite: 'invite.selfInvite',
  already_invited: 'invite.alreadyInvited',
};

/** A reply that says no leaves its part empty. */
async function loadInvitations() {
  try {
    // The requests run together, and one that throws fails the whole load. A reply without success
    // only empties its part: refused totals become null while the code and records still show.
    const [code, stats, records] = await Promise.all([
      apiClient.getInviteCode(),
      apiClient.getInvitationStats(),
      apiClient.getInvitationList(),
    ]);
    return {
      code: (code.success && code.data?.inviteCode) || '',
      stats: (stats.success && stats.data) || null,
      records: (records.success && records.data) || [],
    };
  } catch (error) {
    log.error('加载邀请数据失败:', error);
    throw error;
  }
}

export function useInvite() {
  const { t } = useI18n();
  const loader = useFocusLoader(loadInvitations);
  const [input, setInput] = useState('');
  const [isApplying, runApply] = useOneAtATime();
  const code = loader.data?.code ?? '';

  async function apply(inviteCode: string) {
    try {
      const { success, error } = await apiClient.applyInviteCode(inviteCode);
      // 'self_invite' finds its own text. An unknown or absent error finds none and gets
      // 'invite.applyFailed'.
      if (!success) return toast.bottom.error(t(REFUSALS[error ?? ''] ?? 'invite.applyFailed'));
      toast.bottom.success(t('invite.applySuccessDesc'));
      setInput('');
      void loader.reload();
    } catch (error) {
      // For the others the client has spoken.
      if (!isRetryableError(error)) toast.bottom.error(t('invite.applyFailed'));
    }
  }

  async function copy() {
    try {
      await clipboard.write(code);
      toast.bottom.success(t('invite.copiedDesc'));
    } catch (error) {
      log.warn('copying failed:', error);
    }
  }

  return {
    loader,
    input,
    setInput,
    isApplying,
    canApply: input.trim() !== '',
    handleCopyCode: () => void copy(),
    handleShare: () => void share.shareText(t('invite.shareMessage', { code })).catch(() => {}),
    handleApplyCode() {
      // Checked again here because the keyboard's submit key doesn't pass through the disabled
      // button.
      if (input.trim()) void runApply(() => apply(input.trim()));
    },
  };
}
