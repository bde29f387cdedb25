import { useMutation } from '@tanstack/react-query';

import { isRetryableError, RequestCancelledError } from '@/api';
import { recordGrammarMastered, recordGrammarPracticed } from '@/database/statistics';
import { createLog } from '@/log';
import { tryGetSession, useCurrentUser } from '@/session';
import { invalidateGrammarCache } from '@/session/queries/invalidateGrammarCache';

import type { GrammarLessonResult } from './result';

interface ReportOptions {
  logTag: string;
  pointCode: string;
  send(pointId: string, result: GrammarLessonResult): Promise<unknown>;
  isMastered(result: GrammarLessonResult): boolean;
}

const LONGEST_WAIT_MS = 15_000;

/** Sends results until the server has them; then they count in the learner's statistics, too. */
export function useReport({ logTag, pointCode, send, isMastered }: ReportOptions) {
  const userId = useCurrentUser()?.id;
  const { mutate, failureCount, isSuccess } = useMutation({
    async mutationFn({ pointId, result, session }: Report) {
      // A later try must not count for whoever has signed in meanwhile.
      if (tryGetSession() !== session) throw new RequestCancelledError('signed out');
      try {
        await send(pointId, result);
      } catch (error) {
        createLog(logTag).error('提交结果失败:', error);
        throw error;
      }
    },
    retry: (_, error) => isRetryableError(error),
    retryDelay: (failures) => Math.min(1000 * 2 ** failures, LONGEST_WAIT_MS),
    async onSuccess(_, { result }) {
      void invalidateGrammarCache();
      if (!userId) return;
      const record = isMastered(result) ? recordGrammarMastered : recordGrammarPracticed;
      await record(userId, pointCode).catch((error: unknown) =>
        createLog(logTag).error('提交结果失败:', error),
      );
    },
  });
  return {
    submitResult: (pointId: string, result: GrammarLessonResult) =>
      mutate({ pointId, result, session: tryGetSession() }),
    /** The last result is not on the server, and maybe never will be. */
    isUnsaved: failureCount > 0 && !isSuccess,
  };
}

interface Report {
  pointId: string;
  result: GrammarLessonResult;
  session: ReturnType<typeof tryGetSession>;
}
