// Written by `npm run words -- --raise-version`.

/** Installed applications import the dictionary again when this is higher than what they have. */
export const WORDS_DATA_VERSION = 38;
export const WORDS_DATA_CHECKSUM = '306235b7f7a3b78b';
