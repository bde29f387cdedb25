import { createMp3Encoder } from 'wasm-media-encoders';

import { runFlite } from './flite';
import type { Run } from './runs';
import { join, resample, SAMPLE_RATE } from './samples';

export interface Voice {
  /** Who was recorded: an American woman, an American man, a Scottish man. */
  speaker: 'slt' | 'rms' | 'awb';
  /** Over 1 for a smaller person than the speaker: all tones are higher. */
  size: number;
  /** Over 1 to speak higher as the same person. */
  pitch: number;
  /** 1 is the usual pace. */
  speed: number;
}

/** Who speaks British English; their voices differ clearly. */
export type BritishSpeaker = 'woman' | 'man';

const BRITISH_VOICES = { woman: 'en-gb-x-rp+f3', man: 'en-gb-x-rp' };
const BRITISH_PITCH = 50;
const CHINESE_PITCH = { slt: 70, rms: 35, awb: 45 };
const CHINESE_RATE = 165; // words a minute
const ESPEAK_HZ = 22050;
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
  speak: ({ text, language }: Run, voice: Voice): Promise<Int16Array> =>
    language === 'zh' ? speakChinese(text, voice) : speakEnglish(['-t', text], voice),

  /** Speaks sounds given in ARPAbet instead of a text. */
  speakPhones: (phones: readonly string[], voice: Voice): Promise<Int16Array> =>
    speakEnglish(['-p', ['pau', ...phones, 'pau'].join(' ')], voice),

  /** Speaks sounds in the synthesiser's own notation. */
  speakBritish: (phonemes: string, speaker: BritishSpeaker, wordsPerMinute: number) =>
    runEspeak(`[[${phonemes}]]`, {
      voice: BRITISH_VOICES[speaker],
      rate: wordsPerMinute,
      pitch: BRITISH_PITCH,
    }),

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

async function speakEnglish(what: readonly string[], { speaker, size, pitch, speed }: Voice) {
  const sound = await runFlite([
    ...['-voice', speaker, '--setf', `duration_stretch=${size / speed}`],
    ...['--setf', `f0_shift=${pitch}`, ...what],
  ]);
  // Played faster than it was made, a voice sounds like that of a smaller person.
  return size === 1 ? sound : resample(sound, SAMPLE_RATE * size);
}

const speakChinese = (text: string, { speaker, size, pitch, speed }: Voice) =>
  runEspeak(text, {
    voice: 'cmn',
    rate: Math.round(CHINESE_RATE * speed),
    pitch: Math.round(CHINESE_PITCH[speaker] * size * pitch),
  });

async function runEspeak(text: string, setup: { voice: string; rate: number; pitch: number }) {
  const synthesiser = await (espeak ??= loadEspeak());
  if (synthesiser.set_voice(setup.voice) !== 0) throw new Error(`No voice ${setup.voice}`);
  synthesiser.set_rate(setup.rate);
  synthesiser.set_pitch(setup.pitch);
  const parts: Int16Array[] = [];
  synthesiser.synthesize(text, (part) => {
    if (part?.length) parts.push(part);
  });
  return resample(join(parts), ESPEAK_HZ);
}
