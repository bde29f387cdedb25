// Written by `npm run words -- --raise-version`.

/** Installed applications import the dictionary again when this is higher than what they have. */
export const WORDS_DATA_VERSION = 25;
export const WORDS_DATA_CHECKSUM = '1c67d2a7725eb239';
