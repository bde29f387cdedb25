// Written by `npm run words -- --raise-version`.

/** Installed applications import the dictionary again when this is higher than what they have. */
export const WORDS_DATA_VERSION = 47;
export const WORDS_DATA_CHECKSUM = '17944835f62214aa';
