// Written by `npm run words -- --raise-version`.

/** Installed applications import the dictionary again when this is higher than what they have. */
export const WORDS_DATA_VERSION = 2;
export const WORDS_DATA_CHECKSUM = 'c32ef5d86b921ac6';
