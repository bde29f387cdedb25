// npx tsx tools/words/check-examples.ts [files] [--complete] [--senses]
// Checks part files of sentences, simple definitions and collocations; without files all of them.
// --complete makes missing ones an error, --senses lists the sentences whose sense a reader should look at.
import { relative, resolve } from 'node:path';
import { checkParts } from './checks/checkParts';
import { PART_FOLDERS, partFiles } from './inputs';

const LISTED = 20;

const args = process.argv.slice(2);
const isComplete = args.includes('--complete');
const given = args.filter((arg) => !arg.startsWith('--')).map((file) => resolve(file));
const all = PART_FOLDERS.flatMap(partFiles);
const strangers = given.filter((file) => !all.includes(file));
if (strangers.length) {
  console.error(
    `No part file: ${strangers.join(', ')}. They lie in tools/words/{${PART_FOLDERS.join(',')}}/*.tsv`,
  );
  process.exit(2);
}

const { faults, doubts, coverage } = checkParts(given.length ? given : all);
for (const { file, line, word, text } of args.includes('--senses') ? doubts : faults) {
  console.log(`${relative('.', file)}:${line} ${word}: ${text}`);
}
for (const { group, total, missing } of coverage) {
  const examples = missing.length
    ? `; missing ${missing.slice(0, LISTED).join(', ')}${missing.length > LISTED ? ' …' : ''}`
    : '';
  console.log(`${group}: ${total - missing.length} of ${total}${isComplete ? examples : ''}`);
}
console.log(faults.length ? `${faults.length} faults` : 'No faults');
if (faults.length || (isComplete && coverage.some(({ missing }) => missing.length)))
  process.exitCode = 1;
