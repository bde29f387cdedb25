/** Under this key stands which dictionary the device has: known before the database is open. */
export const WORDS_VERSION_KEY = 'words_version';
