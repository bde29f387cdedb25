import type { Connection } from '@/platform/sqlite/types';

/** SQLite's own words, the same on every device; its codes don't get out of the browser's worker. */
export const looksDamaged = (error: unknown): boolean =>
  error instanceof Error && /malformed|not a database/i.test(error.message);

/** Asks the database itself: the same words may speak of another file that was attached. */
export async function isDamaged(connection: Connection): Promise<boolean> {
  try {
    const { rows } = await connection.execute('PRAGMA main.quick_check(1)');
    return Object.values(rows[0] ?? {})[0] !== 'ok';
  } catch {
    return true;
  }
}

/** The same connection; `onDamage` hears when a statement fails because the file is broken. */
export function watchForDamage(connection: Connection, onDamage: () => void): Connection {
  const watched =
    <Args extends unknown[], Result>(operation: (...args: Args) => Promise<Result>) =>
    async (...args: Args): Promise<Result> => {
      try {
        return await operation(...args);
      } catch (error) {
        if (looksDamaged(error) && (await isDamaged(connection))) onDamage();
        throw error;
      }
    };
  return {
    ...connection,
    execute: watched(connection.execute) as Connection['execute'],
    transaction: watched(connection.transaction) as Connection['transaction'],
  };
}
