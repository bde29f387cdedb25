// Written by `npm run words -- --raise-version`.

/** Installed applications import the dictionary again when this is higher than what they have. */
export const WORDS_DATA_VERSION = 49;
export const WORDS_DATA_CHECKSUM = 'd034a4b0eb12dc28';
