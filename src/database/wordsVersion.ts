// Written by `npm run words -- --raise-version`.

/** Installed applications import the dictionary again when this is higher than what they have. */
export const WORDS_DATA_VERSION = 51;
export const WORDS_DATA_CHECKSUM = 'a99a299f54f652a1';
