// npm run words: makes assets/words.db unless it is up to date. With --raise-version it first gives a changed dictionary
// its next version.
import { existsSync, mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { config } from '@/config';
import { createWordsAsset } from './createWordsAsset';
import { hashInputs } from './inputs';
import { readDictionary } from './readDictionary';
import { raiseWordsVersion } from './wordsVersion';

const assets = join(__dirname, '../../assets');
const assetFile = join(assets, 'words.db');
const stampFile = join(assets, 'words.db.stamp');

async function main(): Promise<void> {
  if (process.argv.includes('--raise-version')) raiseWordsVersion();
  const stamp = hashInputs(config.wordsKey);
  if (existsSync(assetFile) && existsSync(stampFile) && readFileSync(stampFile, 'utf8') === stamp)
    return;
  const words = readDictionary();
  const asset = await createWordsAsset(words, config.wordsKey);
  mkdirSync(assets, { recursive: true });
  // Several builds may start at once: none may see half a file.
  writeFileSync(`${assetFile}.${process.pid}`, asset);
  renameSync(`${assetFile}.${process.pid}`, assetFile);
  writeFileSync(stampFile, stamp);
  console.log(`assets/words.db: ${words.length} words, ${(asset.length / 1e6).toFixed(1)} MB`);
}

main().catch((error: unknown) => {
  console.error(error);
  process.exitCode = 1;
});
