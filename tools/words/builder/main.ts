// npx tsx tools/words/builder/main.ts SOURCES: builds the dictionary table from the unpacked source packages.
import { writeTable } from '../table';
import { buildTable } from './buildTable';
import { readProjectTables } from './projectTables';
import { readCmu } from './sources/readCmu';
import { readEcdict } from './sources/readEcdict';
import { readScowl } from './sources/readScowl';
import { readWordNet } from './sources/readWordNet';

async function main(folder: string | undefined): Promise<void> {
  // Thrown inside the async function, so it reaches the catch below like a failed source.
  if (!folder) throw new Error('Which folder holds the source packages? See the README.');
  const tables = readProjectTables();
  const { primary, business, glosses, names } = tables;
  // A plain concatenation: a word that stands in several tables comes more than once.
  const ownWords = [...primary, ...business, ...glosses.keys(), ...names.keys()];
  const words = buildTable({
    tables,
    ecdict: await readEcdict(folder, ownWords),
    spellings: readScowl(folder),
    wordNet: readWordNet(folder),
    pronunciations: readCmu(folder),
  });
  // Runs only after every source has been read and the table built; an error before this point
  // means nothing is written.
  writeTable(words);
  const headwords = words.filter(({ head }) => head === null).length;
  console.log(`${words.length} words, ${headwords} headwords`);
}

main(process.argv[2]).catch((error: unknown) => {
  console.error(error);
  // Sets the code without ending the process at once, so pending error output can still be
  // written.
  process.exitCode = 1;
});
