// Written by `npm run words -- --raise-version`.

/** Installed applications import the dictionary again when this is higher than what they have. */
export const WORDS_DATA_VERSION = 31;
export const WORDS_DATA_CHECKSUM = '95f6fc864cf689bc';
