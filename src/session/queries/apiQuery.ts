import type { ApiResponse } from '@/api/http';

const FAILED = '请求失败';

/** Gives a reply's data; a reply without success becomes a failure, as the query cache expects. */
export async function apiQuery<Data>(call: () => Promise<ApiResponse<Data>>): Promise<Data> {
  const { success, data, message } = await call();
  if (!success) throw new Error(message || FAILED);
  // The cache refuses undefined as a result, and a reply may leave an empty `data` out.
  return (data ?? null) as Data;
}

/** The text a screen shows for a failed query. */
export const getErrorMessage = (error: unknown): string =>
  error instanceof Error ? error.message || FAILED : '未知错误';
