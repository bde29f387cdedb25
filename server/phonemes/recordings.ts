/*
 * Lists what the pronunciation training can play and makes the MP3 files from it on demand.
 * RECORDINGS is built once, on loading, and maps each path to its signs, voice and speed; getFile
 * checks a path against it before makeFile speaks, levels and encodes the sound.
 */
import { PHONEME_AUDIO_URLS, PHONEME_WORD_AUDIO_URLS, TRANSCRIPTIONS } from '@/data/phonemes';

import type { BritishSpeaker } from '../speech/engine';
import { engineThread } from '../speech/engineThread';
import { keepSounds } from '../speech/keepSounds';
import { join, SAMPLE_RATE } from '../speech/samples';
import { toSpokenSound, toSpokenWord } from './notation';

/** How something is spoken. */
interface Speech {
  phonemes: string;
  speaker: BritishSpeaker;
  wordsPerMinute: number;
}

export const FOLDER = '/quillory/audio/phonemes';

/**
 * Drops whatever comes before the folder, such as a host. The URL has to contain FOLDER, or only
 * its last character would be left.
 */
const pathOf = (url: string) => url.slice(url.indexOf(FOLDER));
const [SLOWLY, CLEARLY] = [80, 130];
const LOUDNESS = 20_000;
/**
 * As a share of the peak: with a peak of 10000, samples up to 50 count as silence.
 */
const SILENCE = 0.005;
const PAUSE = new Int16Array(0.06 * SAMPLE_RATE);

/** Every sound and word of the pronunciation training by the path of its file. */
export const RECORDINGS: ReadonlyMap<string, Speech> = new Map<string, Speech>([
  ...Object.entries(PHONEME_AUDIO_URLS).map(([symbol, url]): [string, Speech] => [
    pathOf(url),
    { phonemes: toSpokenSound(symbol), speaker: 'woman', wordsPerMinute: SLOWLY },
  ]),
  ...Object.entries(PHONEME_WORD_AUDIO_URLS).flatMap(([word, { sonia, ryan }]) => {
    // Both voices share the signs and the speed. Each word needs its transcription, or loading
    // this module fails.
    const speech = {
      phonemes: toSpokenWord(TRANSCRIPTIONS.get(word)!),
      wordsPerMinute: CLEARLY,
    };
    return [
      [pathOf(sonia), { ...speech, speaker: 'woman' }],
      [pathOf(ryan), { ...speech, speaker: 'man' }],
    ] satisfies [string, Speech][];
  }),
]);

/** All as loud as each other, however soft the sound is. */
export async function record({ phonemes, speaker, wordsPerMinute }: Speech): Promise<Int16Array> {
  const sound = await engineThread.speakBritish(phonemes, speaker, wordsPerMinute);
  // Starting from 1 keeps the division below from dividing by zero when all samples are zero.
  const peak = sound.reduce((most, sample) => Math.max(most, Math.abs(sample)), 1);
  const isHeard = (sample: number) => Math.abs(sample) > SILENCE * peak;
  // The end is exclusive, hence the 1. Where nothing is heard, both searches give -1, the range is
  // empty and only the pauses remain.
  const heard = sound.subarray(sound.findIndex(isHeard), sound.findLastIndex(isHeard) + 1);
  // With a peak of 8000, a sample of -4000 becomes -10000. The peak lands on LOUDNESS, which fits
  // into 16 bits.
  return join([PAUSE, heard.map((sample) => (sample * LOUDNESS) / peak), PAUSE]);
}

const makeFile = keepSounds(async (path) =>
  Buffer.from(await engineThread.encodeMp3(await record(RECORDINGS.get(path)!))),
);

/** Undefined where the training has no such file. */
export const getFile = (path: string): Promise<Buffer> | undefined =>
  RECORDINGS.has(path) ? makeFile(path) : undefined;
