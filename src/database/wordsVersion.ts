// Written by `npm run words -- --raise-version`.

/** Installed applications import the dictionary again when this is higher than what they have. */
export const WORDS_DATA_VERSION = 41;
export const WORDS_DATA_CHECKSUM = 'b421661d78ad2b6d';
