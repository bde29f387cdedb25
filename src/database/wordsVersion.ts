// Written by `npm run words -- --raise-version`.

/** Installed applications import the dictionary again when this is higher than what they have. */
export const WORDS_DATA_VERSION = 27;
export const WORDS_DATA_CHECKSUM = 'e21f99c1ae6c5c20';
