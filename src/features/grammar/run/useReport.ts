import { useMutation } from '@tanstack/react-query';

import { isRequestCancelled, RequestCancelledError } from '@/api';
import { createLog } from '@/log';
import { tryGetSession } from '@/session';
import type { UserState } from '@/stores/userStore';
import { getDeliveryState } from '@/sync';

const LONGEST_WAIT_MS = 15_000;

/** Stores a result on the device, from where it is sent, also after a restart; then follows its way to the server. */
export function useReport(logTag: string) {
  const { mutate, failureCount, isSuccess } = useMutation({
    async mutationFn(report: Report) {
      const { session } = report;
      if (!session || tryGetSession() !== session) throw new RequestCancelledError('signed out');
      try {
        report.entryId ??= await report.store(session.userStore.getState());
        await session.push();
        const state = await getDeliveryState(report.entryId);
        if (state === 'refused') throw new RefusedError('The server refuses the result');
        if (state === 'waiting') throw new Error('The server has no result');
      } catch (error) {
        createLog(logTag).error('提交结果失败:', error);
        throw error;
      }
    },
    retry: (_, error) => !isRequestCancelled(error) && !(error instanceof RefusedError),
    retryDelay: (failures) => Math.min(1000 * 2 ** failures, LONGEST_WAIT_MS),
  });
  return {
    submitResult: (store: Report['store']) => mutate({ session: tryGetSession(), store }),
    /** The last result is not on the server yet. */
    isUnsaved: failureCount > 0 && !isSuccess,
  };
}

class RefusedError extends Error {}

interface Report {
  session: ReturnType<typeof tryGetSession>;
  /** Gives the outbox entry's id. */
  store(learner: UserState): Promise<number>;
  /** Once it is stored. */
  entryId?: number;
}
