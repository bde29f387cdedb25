/*
 * Fails while the recorded checksum does not match the current dictionary and schema.
 */
import { WORDS_DATA_CHECKSUM } from '@/database/wordsVersion';
import { computeChecksum } from './wordsVersion';

test('a changed dictionary has a new version: npm run words -- --raise-version', () => {
  expect(computeChecksum()).toBe(WORDS_DATA_CHECKSUM);
});
