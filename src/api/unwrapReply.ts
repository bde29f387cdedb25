import type { ApiResponse } from './http';

const FAILED = '请求失败';

/** The data of a reply. A reply that says no becomes a failure with the reply's message. */
export function unwrapReply<Data>({ success, data, message }: ApiResponse<Data>): Data {
  if (!success) throw new Error(message || FAILED);
  // An empty `data` may be left out of a reply, while caches and loaders know undefined as "not loaded".
  return (data ?? null) as Data;
}
