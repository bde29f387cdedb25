// Written by `npm run words -- --raise-version`.

/** Installed applications import the dictionary again when this is higher than what they have. */
export const WORDS_DATA_VERSION = 42;
export const WORDS_DATA_CHECKSUM = 'd31485385452ca5e';
