import { engineThread } from './engineThread';
import type { Voice } from './engine';
import { ipaToPhones } from './pronunciations';
import { splitIntoRuns } from './runs';
import { join, SAMPLE_RATE } from './samples';

const NOTHING_TO_SAY = new Int16Array(0.3 * SAMPLE_RATE);
const [SLOWEST, FASTEST] = [0.5, 2];

/** The clearest one; it also reads single words. */
const USUAL: Voice = { speaker: 'slt', size: 1, pitch: 1, speed: 1 };

/** One can tell the characters apart with closed eyes. */
const VOICES: Record<string, Voice> = {
  mia: { speaker: 'slt', size: 1, pitch: 1.2, speed: 1.08 },
  emma: { speaker: 'slt', size: 0.93, pitch: 0.88, speed: 1.05 },
  margaret: { speaker: 'slt', size: 0.88, pitch: 1.1, speed: 0.9 },
  sophie: { speaker: 'awb', size: 1.17, pitch: 1.25, speed: 1 },
  alex: { speaker: 'rms', size: 1, pitch: 1, speed: 1 },
  mike: { speaker: 'rms', size: 1.1, pitch: 1, speed: 1.12 },
  jack: { speaker: 'awb', size: 1.08, pitch: 1, speed: 1.08 },
  oliver: { speaker: 'awb', size: 1.04, pitch: 0.85, speed: 0.95 },
};

/** Any id is accepted; one without a voice of its own has the usual one. */
export function chooseVoice(id: string, speed = 1): Voice {
  const voice = VOICES[id] ?? USUAL;
  return { ...voice, speed: voice.speed * Math.max(SLOWEST, Math.min(FASTEST, speed)) };
}

/** A sentence at a time, each as soon as it is made. */
export async function* speak(text: string, voice: Voice): AsyncGenerator<Int16Array> {
  const runs = splitIntoRuns(text);
  if (runs.length === 0) yield NOTHING_TO_SAY; // for example a text of emoji
  for (const run of runs) yield await engineThread.speak(run, voice);
}

/** `ipa` says how to pronounce the text where its letters don't tell. */
export async function speakMp3(text: string, voice: Voice, ipa = ''): Promise<Buffer> {
  const phones = ipaToPhones(ipa);
  const sounds: Int16Array[] = [];
  if (phones.length > 0) sounds.push(await engineThread.speakPhones(phones, voice));
  else for await (const sound of speak(text, voice)) sounds.push(sound);
  return Buffer.from(await engineThread.encodeMp3(join(sounds)));
}
