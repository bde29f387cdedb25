import { existsSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { config } from '@/config';
import { createWordsAsset } from './createWordsAsset';
import { hashInputs } from './inputs';
import { readDictionary } from './readDictionary';

/**
 * A words asset like the real one with the 500 words of `test-words.txt`; gives its path, to be used as `wordsAsset`.
 * The first call makes it in half a second, later ones find it.
 */
export async function createTestWordsAsset(key = config.wordsKey): Promise<string> {
  const path = join(tmpdir(), `test-words-${hashInputs(key)}.db`);
  if (!existsSync(path)) {
    const words = new Set(
      readFileSync(join(__dirname, 'test-words.txt'), 'utf8').trim().split(/\s+/),
    );
    const asset = await createWordsAsset(readDictionary(words), key);
    // Tests run side by side: none may see half a file.
    writeFileSync(`${path}.${process.pid}`, asset);
    renameSync(`${path}.${process.pid}`, path);
  }
  return path;
}
