// Written by `npm run words -- --raise-version`.

/** Installed applications import the dictionary again when this is higher than what they have. */
export const WORDS_DATA_VERSION = 30;
export const WORDS_DATA_CHECKSUM = 'ff735490212e171d';
