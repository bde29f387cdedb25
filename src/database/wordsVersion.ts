// Written by `npm run words -- --raise-version`.

/** Installed applications import the dictionary again when this is higher than what they have. */
export const WORDS_DATA_VERSION = 32;
export const WORDS_DATA_CHECKSUM = '6a6859a268bf955e';
