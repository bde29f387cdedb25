import { getDatabase } from './databaseManager';
import { readRows } from './query';
import type { LibraryInfo } from './records';
import { rowToLibraryInfo, type LibraryInfoRow } from './rowMappers';

/** The word libraries, the largest first. */
export async function getAllAvailableLibraries(): Promise<LibraryInfo[]> {
  const rows = await readRows<LibraryInfoRow>(
    'SELECT tag, word_count FROM library_info ORDER BY word_count DESC',
  );
  return rows.map(rowToLibraryInfo);
}

/** Waits until the database is open. */
export async function initWordDatabase(): Promise<void> {
  await getDatabase();
}
