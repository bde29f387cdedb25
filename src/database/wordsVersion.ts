// Written by `npm run words -- --raise-version`.

/** Installed applications import the dictionary again when this is higher than what they have. */
export const WORDS_DATA_VERSION = 36;
export const WORDS_DATA_CHECKSUM = '1eb7a8a985aec0d7';
