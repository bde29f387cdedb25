// Written by `npm run words -- --raise-version`.

/** Installed applications import the dictionary again when this is higher than what they have. */
export const WORDS_DATA_VERSION = 12;
export const WORDS_DATA_CHECKSUM = '7b12e3c2dc080148';
