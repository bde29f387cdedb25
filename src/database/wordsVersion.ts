// Written by `npm run words -- --raise-version`.

/** Installed applications import the dictionary again when this is higher than what they have. */
export const WORDS_DATA_VERSION = 58;
export const WORDS_DATA_CHECKSUM = '9cc69dad613308de';
