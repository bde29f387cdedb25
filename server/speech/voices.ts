import { CHARACTERS } from '../content/characters';
import { engineThread } from './engineThread';
import type { Voice } from './engine';
import { ipaToPhones } from './pronunciations';
import { splitIntoRuns } from './runs';
import { join } from './samples';

const [SLOWEST, FASTEST] = [0.5, 2];

/** Any id is accepted: that of a character speaks with its gender, all others are a woman's. */
export const chooseVoice = (id: string, speed = 1): Voice => ({
  gender: CHARACTERS.some((it) => it.id === id && it.gender === 'male') ? 'male' : 'female',
  speed: Math.max(SLOWEST, Math.min(FASTEST, speed)),
});

/** A sentence at a time, each as soon as it is made. */
export async function* speak(text: string, voice: Voice): AsyncGenerator<Int16Array> {
  for (const run of splitIntoRuns(text)) yield await engineThread.speak(run, voice);
}

/** `ipa` says how to pronounce the text where its letters don't tell. */
export async function speakMp3(text: string, voice: Voice, ipa = ''): Promise<Buffer> {
  const phones = ipaToPhones(ipa);
  const sounds: Int16Array[] = [];
  if (phones.length > 0) sounds.push(await engineThread.speakPhones(phones, voice));
  else for await (const sound of speak(text, voice)) sounds.push(sound);
  if (sounds.length === 0) return Buffer.alloc(0);
  return Buffer.from(await engineThread.encodeMp3(join(sounds)));
}
