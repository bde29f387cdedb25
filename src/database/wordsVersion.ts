// Written by `npm run words -- --raise-version`.

/** Installed applications import the dictionary again when this is higher than what they have. */
export const WORDS_DATA_VERSION = 46;
export const WORDS_DATA_CHECKSUM = '4356e6f1ab5d11d8';
