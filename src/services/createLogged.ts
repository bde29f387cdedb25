import { getErrorMessage } from '@/api';
import type { Log } from '@/log';

/** Runs requests whose failures are logged here and told to the user by their callers. */
export const createLogged =
  (log: Log) =>
  async <T>(failure: string, request: () => Promise<T>): Promise<T> => {
    try {
      return await request();
    } catch (error) {
      log.error(failure, getErrorMessage(error));
      throw error;
    }
  };
