/** All speech of the server is 16 kHz, one channel, signed 16-bit. */
export const SAMPLE_RATE = 16000;

export function join(parts: readonly Int16Array[]): Int16Array {
  const all = new Int16Array(parts.reduce((length, part) => length + part.length, 0));
  let at = 0;
  for (const part of parts) {
    all.set(part, at);
    at += part.length;
  }
  return all;
}

export const durationMs = (samples: Int16Array): number => (samples.length / SAMPLE_RATE) * 1000;

export const toBytes = (samples: Int16Array): Buffer =>
  Buffer.from(samples.buffer, samples.byteOffset, samples.byteLength);

export function fromBytes(bytes: Uint8Array): Int16Array {
  const copy = new Uint8Array(bytes.length & ~1); // a view of 16 bits must begin at an even place
  copy.set(bytes.subarray(0, copy.length));
  return new Int16Array(copy.buffer);
}

const HEADER_BYTES = 44;

export function toWav(samples: Int16Array): Buffer {
  const header = Buffer.alloc(HEADER_BYTES);
  header.write('RIFF', 0, 'latin1');
  header.writeUInt32LE(HEADER_BYTES - 8 + samples.byteLength, 4);
  header.write('WAVEfmt ', 8, 'latin1');
  header.writeUInt32LE(16, 16);
  header.writeUInt16LE(1, 20); // PCM
  header.writeUInt16LE(1, 22); // one channel
  header.writeUInt32LE(SAMPLE_RATE, 24);
  header.writeUInt32LE(SAMPLE_RATE * 2, 28);
  header.writeUInt16LE(2, 32);
  header.writeUInt16LE(16, 34);
  header.write('data', 36, 'latin1');
  header.writeUInt32LE(samples.byteLength, 40);
  return Buffer.concat([header, toBytes(samples)]);
}

/** The samples of a WAV file, or null when it is none of ours. */
export function fromWav(file: Buffer): Int16Array | null {
  if (file.length < 12 || file.toString('latin1', 0, 4) !== 'RIFF') return null;
  let isOurs = false;
  for (let at = 12; at + 8 <= file.length;) {
    const name = file.toString('latin1', at, at + 4);
    const size = file.readUInt32LE(at + 4);
    const body = file.subarray(at + 8, at + 8 + size);
    if (name === 'fmt ' && body.length >= 16)
      isOurs =
        body.readUInt16LE(2) === 1 &&
        body.readUInt32LE(4) === SAMPLE_RATE &&
        body.readUInt16LE(14) === 16;
    if (name === 'data') return isOurs ? fromBytes(body) : null;
    at += 8 + size + (size & 1);
  }
  return null;
}

const FILTER_REACH = 16;
const FILTER_STEPS = 512; // for every sample

/** One half of a windowed sinc; the other mirrors it. */
const createFilter = (cut: number) =>
  Float64Array.from({ length: FILTER_REACH * FILTER_STEPS + 1 }, (_, i) => {
    const angle = (Math.PI * i) / FILTER_STEPS;
    const sinc = i === 0 ? cut : Math.sin(angle * cut) / angle;
    return sinc * (0.5 + 0.5 * Math.cos(angle / FILTER_REACH));
  });

/** Brings sound to 16 kHz with a filter that keeps higher tones from folding back. */
export function resample(samples: Int16Array, fromRate: number): Int16Array {
  const step = fromRate / SAMPLE_RATE;
  const filter = createFilter(0.95 / Math.max(1, step));
  const result = new Int16Array(samples.length / step);
  for (let i = 0; i < result.length; i++) {
    const centre = i * step;
    const first = Math.max(0, Math.ceil(centre - FILTER_REACH));
    const end = Math.min(samples.length, centre + FILTER_REACH);
    let sum = 0;
    for (let k = first; k < end; k++)
      sum += samples[k]! * filter[Math.round(Math.abs(k - centre) * FILTER_STEPS)]!;
    result[i] = Math.max(-32768, Math.min(32767, Math.round(sum)));
  }
  return result;
}
