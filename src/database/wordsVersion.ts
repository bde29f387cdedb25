// Written by `npm run words -- --raise-version`.

/** Installed applications import the dictionary again when this is higher than what they have. */
export const WORDS_DATA_VERSION = 18;
export const WORDS_DATA_CHECKSUM = '0b7e93e63f89b79c';
