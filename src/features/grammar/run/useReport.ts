import { useMutation } from '@tanstack/react-query';

import { isRequestCancelled, RequestCancelledError } from '@/api';
import { createLog } from '@/log';
import { tryGetSession } from '@/session';
import type { UserState } from '@/stores/userStore';
import { isWaiting } from '@/sync';

const LONGEST_WAIT_MS = 15_000;

/** Stores a result on the device, from where it is sent, also after a restart; then follows its way to the server. */
export function useReport(logTag: string) {
  const { mutate, failureCount, isSuccess } = useMutation({
    async mutationFn(report: Report) {
      const { session } = report;
      if (!session || tryGetSession() !== session) throw new RequestCancelledError('signed out');
      try {
        if (!report.isStored) await report.store(session.userStore.getState());
        report.isStored = true;
        await session.push();
        if (await isWaiting(session.userId, 'grammar')) throw new Error('The server has no result');
      } catch (error) {
        createLog(logTag).error('提交结果失败:', error);
        throw error;
      }
    },
    retry: (_, error) => !isRequestCancelled(error),
    retryDelay: (failures) => Math.min(1000 * 2 ** failures, LONGEST_WAIT_MS),
  });
  return {
    submitResult: (store: Report['store']) =>
      mutate({ session: tryGetSession(), store, isStored: false }),
    /** The last result is not on the server yet. */
    isUnsaved: failureCount > 0 && !isSuccess,
  };
}

interface Report {
  session: ReturnType<typeof tryGetSession>;
  store(learner: UserState): Promise<void>;
  isStored: boolean;
}
