import { createLog } from '@/log';

/** Starts side work whose failure must not fail the user's action. */
export function syncToServer(task: () => Promise<unknown>, tag: string): void {
  void (async () => {
    try {
      await task();
    } catch (error) {
      createLog(tag).warn('远程同步失败:', error instanceof Error ? error.message : error);
    }
  })();
}
