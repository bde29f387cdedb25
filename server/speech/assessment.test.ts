/*
 * Feeds assess with sounds written as plain text and compares the resulting words and scores. No
 * reference word carries a judgement, so the scores come from alignment and resemblance alone.
 */
import type { HeardSound } from './alignment';
import { assess, type AssessmentSettings } from './assessment';

/**
 * At 16000 per second, as rateFluency divides, this is two seconds of speech without pauses.
 */
const VOICE = { from: 0, to: 32000, voicedMs: 1500, pausesMs: [], liveliness: 5 };
const ALL: AssessmentSettings = { granularity: 'phoneme', enableProsody: true, enableMiscue: true };
/**
 * The first way is the one that sounds are aligned with. A word missing here makes read throw.
 */
const WAYS: Record<string, string[]> = {
  I: ['ay'],
  think: ['th ih ng k'],
  so: ['s ow'],
  and: ['ah n d', 'ae n d'],
  coffee: ['k aa f iy'],
};
/**
 * With word null no sound gets the alignment's bonus for its own word.
 */
const read = (text: string, heard: string, settings = ALL) =>
  assess(
    text.split(' ').map((word) => ({ text: word, ways: WAYS[word]!.map((way) => way.split(' ')) })),
    heard.split(' ').map((phone): HeardSound => ({ phone, word: null })),
    VOICE,
    settings,
  );
const summary = (text: string, heard: string) =>
  read(text, heard).words.map(({ word, accuracyScore, errorType }) =>
    [word, accuracyScore, errorType].join(' '),
  );

// For "think" heard with s, th against s gives 40 and the rest 100; the mean is 85, but rateWord
// takes the swapped sound's 40, which is below 60. For "coffee" against "m uw n", uw can match one
// vowel at 40, so the mean is at most 10, below 35: an omission. What was heard there replaces the
// word, so no insertion is listed.
test.each([
  [
    'read rightly',
    'I think so',
    'ay th ih ng k s ow',
    ['I 100 None', 'think 100 None', 'so 100 None'],
  ],
  ['another accepted way', 'and', 'ae n d', ['and 100 None']],
  ['one sound mixed up', 'think', 's ih ng k', ['think 40 Mispronunciation']],
  ['a word left out', 'I think so', 'ay s ow', ['I 100 None', 'think 0 Omission', 'so 100 None']],
  ['breath before and after', 'coffee', 'hh k aa f iy p', ['coffee 100 None']],
  ['something else', 'coffee', 'm uw n', ['coffee 0 Omission']],
])('%s', (_name, text, heard, words) => {
  expect(summary(text, heard)).toEqual(words);
});

test('names the sound that went wrong', () => {
  expect(read('think', 's ih ng k').words[0]!.phonemes).toEqual([
    { phoneme: 'th', accuracyScore: 40 },
    ...['ih', 'ng', 'k'].map((phoneme) => ({ phoneme, accuracyScore: 100 })),
  ]);
});

test('leaves out what was not asked for', () => {
  const result = read('I think', 'ay', {
    granularity: 'word',
    enableProsody: false,
    enableMiscue: false,
  });
  // Spreading false adds no key, so the score is absent rather than undefined.
  expect(result).not.toHaveProperty('prosodyScore');
  // Without enableMiscue an unsaid word falls through to the accuracy test, and 0 is below 60.
  expect(result.words[1]).toEqual({
    word: 'think',
    accuracyScore: 0,
    errorType: 'Mispronunciation',
  });
  // One of two words is right: 100 * 1 / 2.
  expect(result.completenessScore).toBe(50);
});
