/*
 * Makes every recording of the training and measures it, checks how transcriptions turn into the
 * synthesiser's signs, and fetches files from a running server.
 */
import { allPhonemes, PHONEME_AUDIO_URLS, PHONEME_WORD_AUDIO_URLS } from '@/data/phonemes';

import { createServer } from '../createServer';
import { durationMs } from '../speech/samples';
import { toSpokenWord } from './notation';
import { record, RECORDINGS } from './recordings';

test('every sound and every word can be heard, in two voices', async () => {
  expect(RECORDINGS.size).toBe(
    allPhonemes.length + 2 * Object.keys(PHONEME_WORD_AUDIO_URLS).length,
  );
  // Collected first, so that one failing run names every bad recording with its length and
  // loudness.
  const faults: string[] = [];
  for (const [path, speech] of RECORDINGS) {
    const sound = await record(speech);
    const power = sound.reduce((sum, sample) => sum + sample ** 2, 0) / sound.length;
    // The root of the mean square tells the loudness over the whole length, pauses included. A
    // file that is nearly silent fails by it even if its length is right.
    if (durationMs(sound) < 250 || durationMs(sound) > 1500 || Math.sqrt(power) < 1000)
      faults.push(`${path} ${durationMs(sound)} ms, ${Math.sqrt(power)}`);
  }
  expect(faults).toEqual([]);
});

test.each([
  ['ʃɪp', "S'Ip"],
  ['əˈbaʊt', "@b'aUt"],
  ['ˈæpl', "'ap@l"],
  ['ˈɡɑːdn', "g'A:d@n"],
  ['kəmˈpəʊʒə', "k@mp'oUZ@"],
])('has /%s/ spoken as it is written', (transcription, spoken) => {
  expect(toSpokenWord(transcription)).toBe(spoken);
});

test('sends the files at the addresses that the training asks for', async () => {
  const server = await createServer();
  const urls = [PHONEME_AUDIO_URLS['θ'], PHONEME_WORD_AUDIO_URLS['English']?.ryan];
  for (const url of urls) {
    const reply = await fetch(`${server.url}${url}`);
    expect(reply.headers.get('content-type')).toBe('audio/mpeg');
    expect((await reply.arrayBuffer()).byteLength).toBeGreaterThan(2000);
  }
  // A name that is not among the recordings must end in a 404, though its folder is right.
  expect((await fetch(`${server.url}/quillory/audio/phonemes/no.mp3`)).status).toBe(404);
  await server.close();
});
