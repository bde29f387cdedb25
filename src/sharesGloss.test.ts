/*
 * Checks that glosses match despite order, brackets and affixes.
 */
import { sharesGloss, withoutSharedGlosses } from './sharesGloss';

test.each([
  ['腐蚀；侵蚀', '侵蚀；腐蚀', true],
  ['美丽的', '美丽（书面语）；动人', true],
  ['使惊讶', '惊讶', true],
  ['苹果', '苹果树', false],
  ['的；地', '目的', false],
])('%s and %s', (meaning, other, expected) => {
  expect(sharesGloss(meaning, other)).toBe(expected);
});

test('keeps one of several meanings that are the same', () => {
  // `侵蚀` falls to the answer, `快乐；高兴` to the `高兴` kept before it.
  expect(withoutSharedGlosses('腐蚀；侵蚀', ['侵蚀', '高兴', '快乐；高兴', '山'])).toEqual([
    '高兴',
    '山',
  ]);
});
