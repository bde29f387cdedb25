// Written by `npm run words -- --raise-version`.

/** Installed applications import the dictionary again when this is higher than what they have. */
export const WORDS_DATA_VERSION = 16;
export const WORDS_DATA_CHECKSUM = '208a3e2099c5a23d';
