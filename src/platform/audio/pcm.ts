/*
 * Converts sound between raw 16-bit PCM bytes, base64 text and float samples, and builds the
 * header that turns such bytes into a WAV file. The functions share no state.
 */
import { SAMPLE_RATE, type Samples } from './types';

export const WAV_HEADER_BYTES = 44;

export function wavHeader(dataBytes: number): Uint8Array {
  const header = new Uint8Array(WAV_HEADER_BYTES);
  const view = new DataView(header.buffer);
  const text = (at: number, characters: string) => {
    for (let i = 0; i < characters.length; i++) header[at + i] = characters.charCodeAt(i);
  };
  text(0, 'RIFF');
  // Counts what follows these first 8 bytes: 36 more header bytes and the data, so 3236 for 3200
  // data bytes.
  view.setUint32(4, 36 + dataBytes, true);
  text(8, 'WAVEfmt ');
  view.setUint32(16, 16, true);
  view.setUint16(20, 1, true); // PCM
  view.setUint16(22, 1, true); // one channel
  view.setUint32(24, SAMPLE_RATE, true);
  view.setUint32(28, SAMPLE_RATE * 2, true);
  view.setUint16(32, 2, true);
  view.setUint16(34, 16, true);
  text(36, 'data');
  view.setUint32(40, dataBytes, true);
  return header;
}

export function toBase64(bytes: Uint8Array): string {
  let characters = '';
  // In pieces: a call takes only so many arguments.
  for (let at = 0; at < bytes.length; at += 4096)
    characters += String.fromCharCode(...bytes.subarray(at, at + 4096));
  return btoa(characters);
}

/** Throws when the text is no base64. */
export function fromBase64(text: string): Uint8Array<ArrayBuffer> {
  const characters = atob(text);
  const bytes = new Uint8Array(characters.length);
  for (let i = 0; i < characters.length; i++) bytes[i] = characters.charCodeAt(i);
  return bytes;
}

export function pcmToFloat32(bytes: Uint8Array): Samples {
  // The bytes may be a part of a larger buffer; without the offset, reading would begin at that
  // buffer's start.
  const view = new DataView(bytes.buffer, bytes.byteOffset, bytes.byteLength);
  // An odd last byte is dropped: 5 bytes give 2 samples.
  const samples = new Float32Array(bytes.length >> 1);
  // Gives -1 for -32768 and just under 1 for 32767.
  for (let i = 0; i < samples.length; i++) samples[i] = view.getInt16(2 * i, true) / 32768;
  return samples;
}
