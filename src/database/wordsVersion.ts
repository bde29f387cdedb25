// Written by `npm run words -- --raise-version`.

/** Installed applications import the dictionary again when this is higher than what they have. */
export const WORDS_DATA_VERSION = 56;
export const WORDS_DATA_CHECKSUM = 'c9a35c029b9367df';
