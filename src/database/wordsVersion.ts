// Written by `npm run words -- --raise-version`.

/** Installed applications import the dictionary again when this is higher than what they have. */
export const WORDS_DATA_VERSION = 22;
export const WORDS_DATA_CHECKSUM = '6a778a417fd1bf82';
