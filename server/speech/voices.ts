import type { ContentLevel } from '@/api/reading';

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
  narrator: USUAL,
  mia: { speaker: 'slt', size: 1, pitch: 1.2, speed: 1.08 },
  emma: { speaker: 'slt', size: 0.93, pitch: 0.88, speed: 1.05 },
  margaret: { speaker: 'slt', size: 0.88, pitch: 1.1, speed: 0.9 },
  sophie: { speaker: 'awb', size: 1.17, pitch: 1.25, speed: 1 },
  alex: { speaker: 'rms', size: 1, pitch: 1, speed: 1 },
  mike: { speaker: 'rms', size: 1.1, pitch: 1, speed: 1.12 },
  jack: { speaker: 'awb', size: 1.08, pitch: 1, speed: 1.08 },
  oliver: { speaker: 'awb', size: 1.04, pitch: 0.85, speed: 0.95 },
  // Of the interpreter. Who asks for his own voice gets the usual one.
  zh_female_vv_uranus_bigtts: { speaker: 'slt', size: 1, pitch: 1.15, speed: 1.1 },
  zh_female_xiaoai_uranus_bigtts: { speaker: 'slt', size: 0.93, pitch: 0.9, speed: 1.1 },
  zh_male_jingqiangkanye_emo_mars_bigtts: { speaker: 'rms', size: 1, pitch: 1, speed: 1.15 },
  // Others in the stories, by their names as shown.
  'Mr Johnson': { speaker: 'rms', size: 0.94, pitch: 0.82, speed: 0.95 },
  Zoe: { speaker: 'slt', size: 1.08, pitch: 1.35, speed: 1.12 },
  Noah: { speaker: 'rms', size: 1.12, pitch: 1.15, speed: 0.92 },
  Leo: { speaker: 'slt', size: 1.2, pitch: 1.5, speed: 1.05 },
  'Ms Lee': { speaker: 'slt', size: 0.97, pitch: 1.02, speed: 0.92 },
  'Ms Rossi': { speaker: 'slt', size: 1.03, pitch: 0.8, speed: 1.1 },
  'Mrs Murphy': { speaker: 'slt', size: 0.85, pitch: 0.95, speed: 0.88 },
  Dan: { speaker: 'rms', size: 1.05, pitch: 0.95, speed: 1.1 },
};

/** How fast a text is read out to learners of its level. */
export const PACE: Record<ContentLevel, number> = { beginner: 0.8, intermediate: 0.9, advanced: 1 };

export const hasVoice = (id: string): boolean => Object.hasOwn(VOICES, id);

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
