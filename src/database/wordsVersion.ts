// Written by `npm run words -- --raise-version`.

/** Installed applications import the dictionary again when this is higher than what they have. */
export const WORDS_DATA_VERSION = 44;
export const WORDS_DATA_CHECKSUM = '218a39a716ac717c';
