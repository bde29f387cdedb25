import { createMp3Encoder } from 'wasm-media-encoders';

import { runFlite } from './flite';
import type { Run } from './runs';
import { join, resample, SAMPLE_RATE } from './samples';

export interface Voice {
  gender: 'female' | 'male';
  /** 1 is the usual pace. */
  speed: number;
}

const ENGLISH_VOICES = { female: 'slt', male: 'rms' };
const CHINESE_PITCH = { female: 70, male: 35 };
const CHINESE_RATE = 165; // words a minute
const CHINESE_HZ = 22050;
const MP3_KBITS = 48;

// Under the GPL, so it stays a tool of development: nothing of the application may import it.
const loadEspeak = async () => {
  const { default: load } = await import('@echogarden/espeak-ng-emscripten');
  const { eSpeakNGWorker: ESpeak } = await load();
  return new ESpeak();
};
let espeak: ReturnType<typeof loadEspeak> | undefined;
let mp3: ReturnType<typeof createMp3Encoder> | undefined;

/** What takes long and can't wait: it runs in a thread of its own. */
export const engine = {
  async speak({ text, language }: Run, { gender, speed }: Voice): Promise<Int16Array> {
    if (language === 'zh') return speakChinese(text, gender, speed);
    return runFlite(['-voice', ENGLISH_VOICES[gender], ...stretch(speed), '-t', text]);
  },

  /** Speaks sounds given in ARPAbet instead of a text. */
  speakPhones: (phones: readonly string[], { gender, speed }: Voice): Promise<Int16Array> =>
    runFlite([
      ...['-voice', ENGLISH_VOICES[gender], ...stretch(speed)],
      ...['-p', ['pau', ...phones, 'pau'].join(' ')],
    ]),

  async encodeMp3(samples: Int16Array): Promise<Uint8Array> {
    const encoder = await (mp3 ??= createMp3Encoder());
    encoder.configure({ sampleRate: SAMPLE_RATE, channels: 1, bitrate: MP3_KBITS });
    const sound = encoder.encode([Float32Array.from(samples, (sample) => sample / 32768)]);
    const body = Buffer.from(sound); // a copy: the encoder uses its memory again
    return Buffer.concat([body, encoder.finalize()]);
  },

  /** English sounds in IPA: a list for every word. */
  async transcribe(text: string): Promise<string[][]> {
    const synthesiser = await (espeak ??= loadEspeak());
    synthesiser.set_voice('en-us');
    const { ipa } = synthesiser.synthesize_ipa(text);
    return ipa
      .split(/\s+/)
      .filter(Boolean)
      .map((word) => word.split('_'));
  },
};

const stretch = (speed: number) => ['--setf', `duration_stretch=${1 / speed}`];

async function speakChinese(text: string, gender: Voice['gender'], speed: number) {
  const synthesiser = await (espeak ??= loadEspeak());
  if (synthesiser.set_voice('cmn') !== 0) throw new Error('There is no Mandarin voice');
  synthesiser.set_rate(Math.round(CHINESE_RATE * speed));
  synthesiser.set_pitch(CHINESE_PITCH[gender]);
  const parts: Int16Array[] = [];
  synthesiser.synthesize(text, (part) => {
    if (part?.length) parts.push(part);
  });
  return resample(join(parts), CHINESE_HZ);
}
