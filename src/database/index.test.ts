/*
 * Checks that index exports everything wordDatabase does, with equal values.
 */
import * as database from './index';
import * as wordDatabase from './wordDatabase';

test('the database hands on all that the word database offers', () => {
  expect(database).toMatchObject(wordDatabase);
});
