// Written by `npm run words -- --raise-version`.

/** Installed applications import the dictionary again when this is higher than what they have. */
export const WORDS_DATA_VERSION = 62;
export const WORDS_DATA_CHECKSUM = '599d609436ec49f4';
