/*
 * Reads the size of the stored files once on mounting and offers to clear them after a
 * confirmation. Failures are logged, and a failed clearing is also told by a toast.
 */
import { useEffect, useState } from 'react';

import { clearAllCache, getCacheInfo } from '@/audio';
import { useI18n } from '@/i18n';
import { createLog } from '@/log';
import { confirm } from '@/stores/confirmStore';
import { toast } from '@/stores/toastStore';

const log = createLog('AppSettings');
/**
 * Stands for a cleared cache, and also for a size that could not be read.
 */
const EMPTY = '0 B';

/** How much room the stored files take, and the way to get rid of them. */
export function useCacheSize() {
  const { t } = useI18n();
  const [cacheSizeText, setCacheSizeText] = useState<string>();
  const [isClearing, setIsClearing] = useState(false);
  useEffect(() => {
    getCacheInfo().then(
      ({ totalSizeFormatted }) => setCacheSizeText(totalSizeFormatted),
      (error: unknown) => {
        log.error('Failed to get cache info:', error);
        setCacheSizeText(EMPTY);
      },
    );
  }, []);

  async function clear() {
    setIsClearing(true);
    try {
      await clearAllCache();
      // Set without reading again, and only after the clearing succeeded: a failed one leaves the
      // old size.
      setCacheSizeText(EMPTY);
      toast.bottom.success(t('settings.cache.clearSuccess'));
    } catch (error) {
      log.error('Failed to clear cache:', error);
      toast.bottom.error(t('settings.cache.clearFailed'));
    }
    setIsClearing(false);
  }

  return {
    cacheSizeText,
    isClearing,
    // Only asks; isClearing stays false until the learner confirms.
    handleClearCache: () =>
      confirm({
        title: t('settings.cache.clearConfirmTitle'),
        message: t('settings.cache.clearConfirmMessage'),
        destructive: true,
        onConfirm: clear,
      }),
  };
}
