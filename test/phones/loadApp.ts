import { join, sep } from 'node:path';

import type { App, LoadApp } from './Phone';

const APP = join(__dirname, 'app');
const SOURCES = join(__dirname, '../../src') + sep;

/** For scripts; Jest has a way of its own to forget modules. */
export const loadApp: LoadApp = () => {
  for (const file of Object.keys(require.cache))
    if (file.startsWith(SOURCES) || file.startsWith(APP)) delete require.cache[file];
  module.children = module.children.filter(({ filename }) => !filename.startsWith(APP)); // or none is ever freed
  return require(APP) as App;
};
