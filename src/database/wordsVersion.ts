// Written by `npm run words -- --raise-version`.

/** Installed applications import the dictionary again when this is higher than what they have. */
export const WORDS_DATA_VERSION = 15;
export const WORDS_DATA_CHECKSUM = '0650b29d5286f5bf';
