// Written by `npm run words -- --raise-version`.

/** Installed applications import the dictionary again when this is higher than what they have. */
export const WORDS_DATA_VERSION = 55;
export const WORDS_DATA_CHECKSUM = 'f0ead8f27345a8d3';
