/*
 * Checks translation against the everyday sentences in both directions, then against free input
 * with other marks, capitals and near misses.
 */
import { EVERYDAY } from './content/everyday';
import { isKnownPhrase, translate } from './translation';

test('everyday sentences are translated as written, both ways', () => {
  const situations = Object.values(EVERYDAY);
  // Fixes the content at ten situations of twenty pairs, so adding a pair means changing this
  // line.
  expect(situations.map((pairs) => pairs.length)).toEqual(Array(10).fill(20));
  // Each sentence needs a single partner: one English text with two different Chinese ones would
  // fail here.
  for (const [en, zh] of situations.flat())
    expect([translate(en, 'zh'), translate(zh, 'en')]).toEqual([zh, en]);
});

test.each([
  ["excuse me I'm lost", 'zh', '打扰一下，我迷路了'],
  ['I AM LATE', 'zh', null], // "Sorry I'm late" is another sentence
  ['Where were you at lunch? We saved you a seat.', 'zh', '午饭时你在哪儿？我们给你留了座位。'],
  ['苹果', 'en', 'apple'],
  ['delicious!', 'zh', '美味的！'],
  ['我想订一张九人桌', 'en', null],
  ['你好！谢谢。', 'en', 'Hello! Thank you.'],
] as const)('"%s" in %s: %s', (text, to, translation) => {
  // A null in the table means that isKnownPhrase must say no; translate is then not called.
  expect(isKnownPhrase(text, to) ? translate(text, to) : null).toBe(translation);
});
