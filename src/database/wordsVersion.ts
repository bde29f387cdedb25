// Written by `npm run words -- --raise-version`.

/** Installed applications import the dictionary again when this is higher than what they have. */
export const WORDS_DATA_VERSION = 50;
export const WORDS_DATA_CHECKSUM = '1a35a5a2dd1de77c';
