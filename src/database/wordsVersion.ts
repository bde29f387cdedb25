// Written by `npm run words -- --raise-version`.

/** Installed applications import the dictionary again when this is higher than what they have. */
export const WORDS_DATA_VERSION = 14;
export const WORDS_DATA_CHECKSUM = 'ef532a8bc99dbe31';
