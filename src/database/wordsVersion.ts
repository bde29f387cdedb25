// Written by `npm run words -- --raise-version`.

/** Installed applications import the dictionary again when this is higher than what they have. */
export const WORDS_DATA_VERSION = 21;
export const WORDS_DATA_CHECKSUM = 'ba4e41ed9c111fc9';
