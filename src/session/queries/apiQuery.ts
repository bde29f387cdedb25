import type { ApiResponse } from '@/api/http';
import { unwrapReply } from '@/api/unwrapReply';

const FAILED = '请求失败';

/** Gives a reply's data; a reply without success becomes a failure, as the query cache expects. */
export const apiQuery = async <Data>(call: () => Promise<ApiResponse<Data>>): Promise<Data> =>
  unwrapReply(await call());

/** The text a screen shows for a failed query. */
export const getErrorMessage = (error: unknown): string =>
  error instanceof Error ? error.message || FAILED : '未知错误';
