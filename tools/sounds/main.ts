import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

import { createMp3Encoder } from 'wasm-media-encoders';

import { play, SAMPLE_RATE } from './mallet';
import { FEEDBACK_SOUNDS } from './score';

const FOLDER = join(__dirname, '../../assets/sounds/feedback');

/** Makes the short sounds that answer the learner: `npx tsx tools/sounds/main.ts`. */
async function main() {
  mkdirSync(FOLDER, { recursive: true });
  const encoder = await createMp3Encoder();
  for (const [name, notes] of Object.entries(FEEDBACK_SOUNDS)) {
    encoder.configure({ sampleRate: SAMPLE_RATE, channels: 1, bitrate: 96 });
    const body = Buffer.from(encoder.encode([play(notes)])); // a copy: the encoder uses its memory again
    writeFileSync(join(FOLDER, `${name}.mp3`), Buffer.concat([body, encoder.finalize()]));
  }
}

void main();
