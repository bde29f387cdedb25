import { isRequestCancelled, isRetryableError } from '@/api';

/** What the learner is still to be told; null when the API client has spoken, or nobody waits any more. */
export function explainFailure(error: unknown, otherwise: string): string | null {
  if (isRetryableError(error) || isRequestCancelled(error)) return null;
  return (error instanceof Error && error.message) || otherwise;
}
