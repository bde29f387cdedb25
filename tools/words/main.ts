// npm run words: makes assets/words.db unless it is up to date.
import { existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { config } from '@/config';
import { createWordsAsset } from './createWordsAsset';
import { hashInputs } from './inputs';
import { readDictionary } from './readDictionary';

const assets = join(__dirname, '../../assets');
const assetFile = join(assets, 'words.db');
const stampFile = join(assets, 'words.db.stamp');

async function main(): Promise<void> {
  const stamp = hashInputs(config.wordsKey);
  if (existsSync(assetFile) && existsSync(stampFile) && readFileSync(stampFile, 'utf8') === stamp)
    return;
  const rows = readDictionary();
  const asset = await createWordsAsset(rows, config.wordsKey);
  mkdirSync(assets, { recursive: true });
  writeFileSync(assetFile, asset);
  writeFileSync(stampFile, stamp);
  console.log(`assets/words.db: ${rows.length} words, ${(asset.length / 1e6).toFixed(1)} MB`);
}

main().catch((error: unknown) => {
  console.error(error);
  process.exitCode = 1;
});
