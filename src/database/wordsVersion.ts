// Written by `npm run words -- --raise-version`.

/** Installed applications import the dictionary again when this is higher than what they have. */
export const WORDS_DATA_VERSION = 45;
export const WORDS_DATA_CHECKSUM = '0a0c714cf09be7f4';
