import { getErrorMessage, isRetryableError } from '@/api';
import { i18n } from '@/i18n';
import { toast } from '@/stores/toastStore';

import { setLibrary } from '../service/setLibrary';

/** Makes a library the current one. A failure is shown here; gives whether it worked. */
export async function chooseLibrary(tag: string): Promise<boolean> {
  try {
    await setLibrary(tag);
    return true;
  } catch (error) {
    if (!isRetryableError(error))
      toast.bottom.error(getErrorMessage(error) || i18n.t('librarySelect.retryLater'));
    return false;
  }
}
