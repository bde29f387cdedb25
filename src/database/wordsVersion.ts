// Written by `npm run words -- --raise-version`.

/** Installed applications import the dictionary again when this is higher than what they have. */
export const WORDS_DATA_VERSION = 20;
export const WORDS_DATA_CHECKSUM = '6b4215d99e74a94b';
