// Written by `npm run words -- --raise-version`.

/** Installed applications import the dictionary again when this is higher than what they have. */
export const WORDS_DATA_VERSION = 39;
export const WORDS_DATA_CHECKSUM = 'e6e8f145a0846d07';
