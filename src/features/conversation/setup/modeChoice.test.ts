/*
 * Each row changes a few fields of a complete custom draft and checks only whether `toModeChoice`
 * returns a choice or null, not what is in the choice.
 */
import { type ModeDraft, toModeChoice } from './modeChoice';

/**
 * An id and a cast are enough, since the function only tests that a situation is there.
 */
const scenario = { id: 'hotel' } as ModeDraft['scenario'];
/**
 * 'In a cafe.' has exactly 10 characters, the shortest length accepted.
 */
const draft: ModeDraft = {
  mode: 'scenario',
  scenarioType: 'custom',
  scenario: null,
  aiRole: 'Barista',
  scenarioDesc: 'In a cafe.',
};

test.each<[string, Partial<ModeDraft>, boolean]>([
  ['nothing', { mode: null }, false],
  ['free talk, whatever was typed', { mode: 'free', aiRole: '' }, true],
  ['no situation of the list', { scenarioType: 'predefined' }, false],
  ['one of the list', { scenarioType: 'predefined', scenario }, true],
  ['a description of 10 characters', {}, true],
  ['one of 9', { scenarioDesc: 'In a cafe' }, false],
  ['blanks alone', { scenarioDesc: ' '.repeat(10) }, false],
  ['blanks and a letter', { scenarioDesc: `${' '.repeat(10)}a` }, true],
  ['a blank role', { aiRole: '  ' }, false],
])('%s: can it start?', (_, changes, canStart) => {
  expect(toModeChoice({ ...draft, ...changes }) !== null).toBe(canStart);
});
