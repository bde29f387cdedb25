import { mkdirSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import path from 'node:path';

import { subsetFont } from './subsetFont';

// Cuts the icon fonts down to the pictograms that the code names: a name has to stand there as a plain text.

const ROOT = path.join(__dirname, '../..');
const SOURCE = path.join(
  ROOT,
  'node_modules/@expo/vector-icons/build/vendor/react-native-vector-icons',
);
const TARGET = path.join(ROOT, 'assets/icons');

const sources = ['src', 'server'].flatMap((folder) =>
  readdirSync(path.join(ROOT, folder), { recursive: true, encoding: 'utf8' })
    .filter((file) => /\.(tsx?|json)$/.test(file))
    .map((file) => readFileSync(path.join(ROOT, folder, file), 'utf8')),
);

const readNames = (texts: readonly string[]) =>
  new Set(texts.flatMap((text) => text.match(/(?<=['"])[a-z0-9-]+(?=['"])/g) ?? []));

const FONTS = {
  MaterialIcons: readNames(sources),
  // Its many names are common words, so only the files that draw it count.
  MaterialCommunityIcons: readNames(sources.filter((text) => text.includes('CommunityIcon'))),
};

mkdirSync(TARGET, { recursive: true });
for (const [font, names] of Object.entries(FONTS)) {
  const glyphs = Object.entries(
    JSON.parse(readFileSync(path.join(SOURCE, `glyphmaps/${font}.json`), 'utf8')) as Record<
      string,
      number
    >,
  ).filter(([name]) => names.has(name));
  const bytes = subsetFont(
    readFileSync(path.join(SOURCE, `Fonts/${font}.ttf`)),
    glyphs.map(([, character]) => character),
  );
  writeFileSync(path.join(TARGET, `${font}.ttf`), bytes);
  writeFileSync(path.join(TARGET, `${font}.json`), JSON.stringify(Object.fromEntries(glyphs)));
}
