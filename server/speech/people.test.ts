/*
 * Scores recordings of people with the real recogniser: the words that were said must score
 * clearly higher than similar wrong ones, and noise must score 0. A recording is loaded as
 * samples, brought to the common rate if need be, and assessed against a given text.
 */
import { existsSync, readFileSync } from 'node:fs';

import { chooseHearing } from './hearing';
import { assessReading } from './reading';
import { fromBytes, resample } from './samples';

// From the Debian packages alsa-utils and pocketsphinx-testdata: people's voices, not our own.
const ANNOUNCER = '/usr/share/sounds/alsa/';
const READERS = '/usr/share/pocketsphinx/test/data/';
const NOVEL = `${READERS}librivox/sense_and_sensibility_01_austen_64kb-`;

/**
 * With `false` there are no fixed rules to fall back on: without the recogniser this is null, and
 * the tests are skipped.
 */
const hearing = chooseHearing('en-US', false);
const hasVoices = hearing !== null && [ANNOUNCER, READERS].every(existsSync);
const onlyWithVoices = hasVoices ? test : test.skip;

function load(path: string): Int16Array {
  const file = readFileSync(path);
  if (path.endsWith('.raw')) return fromBytes(file);
  // Takes the header to be 44 bytes long, with the sample rate as a little-endian number at byte
  // 24. A header with further chunks would end up in the sound.
  return resample(fromBytes(file.subarray(44)), file.readUInt32LE(24));
}

const score = async (path: string, referenceText: string) =>
  (await assessReading(load(path), {
    ...{ referenceText, language: 'en-US', hearing: hearing! },
    ...{ granularity: 'word', enableProsody: false, enableMiscue: true },
  }))!.pronunciationScore;

onlyWithVoices.each([
  [`${ANNOUNCER}Front_Center.wav`, 'front center', 'rear center'],
  [`${ANNOUNCER}Rear_Left.wav`, 'rear left', 'rear lift'],
  [`${ANNOUNCER}Front_Left.wav`, 'front left', 'front light'],
  [`${ANNOUNCER}Side_Left.wav`, 'side left', 'side right'],
  [`${READERS}cards/003.wav`, 'seven of clubs', 'nine of hearts'],
  [`${READERS}cards/004.wav`, 'five five', 'four nine'],
  [`${READERS}goforward.raw`, 'go forward ten meters', 'go forward two meters'],
  [`${READERS}something.raw`, 'go somewhere and do something', 'go somewhere and do nothing'],
  [
    `${NOVEL}0880.wav`,
    'he was not an ill disposed young man',
    'she was not an old exposed young man',
  ],
  [
    `${NOVEL}0930.wav`,
    'he might even have been made amiable himself',
    'he might even have been mad and able',
  ],
])('%s: "%s" scores higher than "%s"', async (path, right, wrong) => {
  const [first, second] = await Promise.all([score(path, right), score(path, wrong)]);
  // The lead must be more than 5 points: with 75 for the wrong text, 80 fails and 81 passes.
  expect(first).toBeGreaterThan(second + 5);
});

onlyWithVoices('noise is no word', async () => {
  expect(await score(`${ANNOUNCER}Noise.wav`, 'front')).toBe(0);
});
