import type { Character } from '@/api/speech';
import { keyValue } from '@/platform/keyValue/keyValue';
import { safeJsonParse } from '@/safeJsonParse';

const KEY = 'characters';

/** The list as the server last sent it: without a connection the chats on this device still open. */
export async function readSavedCharacters(): Promise<Character[]> {
  try {
    return safeJsonParse<Character[]>(await keyValue.get(KEY), []);
  } catch {
    return [];
  }
}

export async function saveCharacters(characters: readonly Character[]): Promise<void> {
  try {
    await keyValue.set(KEY, JSON.stringify(characters));
  } catch {
    // The next start asks the server.
  }
}
