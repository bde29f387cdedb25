import { isRequestCancelled, isRetryableError } from '@/api';
import { i18n } from '@/i18n';

import { toast } from './toastStore';

/** Says that a message could not be sent, unless the learner has heard so already. */
export function announceUnsent(error: unknown): void {
  if (!isRetryableError(error) && !isRequestCancelled(error))
    toast.bottom.error(i18n.t('assistant.sendFailed'));
}
