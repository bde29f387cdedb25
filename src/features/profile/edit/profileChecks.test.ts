/*
 * Runs checkNickname over good and bad names and compares only the tail of each message key, which
 * shows the rule that spoke.
 */
import { checkNickname } from './profileChecks';

const FORBIDDEN = [
  ...'@.#$%^&*()=+{}[]|\\:;"\'<>?,/~`!。，！？；：（）【】《》',
  ...'\t\n\v\f\r \u00a0\u1680\u2003\u2028\u2029\u202f\u205f\u3000\ufeff',
];

test('a nickname has two to ten characters of any script, no digit first, no space and no sign', () => {
  const judge = (name: string) =>
    checkNickname(name)?.replace('profileEdit.validation.nickname', '');
  // Blank names pass, and 😀 is long enough because it counts as two UTF-16 units.
  expect(['小林', 'a_b-c9', '😀', '', '  '].map(judge)).toEqual(Array(5).fill(undefined));
  expect(['a', '12345678901', '123', '1a'].map(judge)).toEqual([
    'MinLength',
    'MaxLength',
    'NoNumberStart',
    'NoNumberStart',
  ]);
  // The letter in front brings the length to two, so the sign alone decides.
  expect(FORBIDDEN.filter((sign) => judge(`a${sign}`) !== 'NoSpecialChars')).toEqual([]);
});
