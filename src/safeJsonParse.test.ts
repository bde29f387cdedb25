import { safeJsonParse } from './safeJsonParse';

test.each([
  [null, 'fallback'],
  [undefined, 'fallback'],
  ['', 'fallback'],
  ['[1,', 'fallback'],
  ['[1]', [1]],
  ['null', null],
])('%j gives %j', (text, expected) => {
  expect(safeJsonParse<unknown>(text, 'fallback')).toEqual(expected);
});
