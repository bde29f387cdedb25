import { mkdirSync, writeFileSync } from 'node:fs';
import path from 'node:path';

import { getFile, RECORDINGS } from '../../server/phonemes/recordings';

/** Writes the sounds of the pronunciation training into a folder, to be published beside other fixed files. */
async function main(folder: string | undefined) {
  if (!folder) throw new Error('Usage: npx tsx tools/phonemes/main.ts <folder>');
  for (const name of RECORDINGS.keys()) {
    const file = path.join(folder, name);
    mkdirSync(path.dirname(file), { recursive: true });
    writeFileSync(file, (await getFile(name))!);
  }
  process.stdout.write(`${RECORDINGS.size} files in ${folder}\n`);
}

void main(process.argv[2]);
