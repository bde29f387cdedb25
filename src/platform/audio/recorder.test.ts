/*
 * Runs the recorder from start to stop or cancel, with a scripted microphone in place of the PCM
 * source and a file store in memory. The chunking, the WAV header and the file handling above them
 * are the real code, so the tests compare finished bytes.
 */
import type { ScriptedMicrophone } from '../../../test/fakes/microphone';
import { files } from '../files/files';
import { fromBase64, wavHeader } from './pcm';
import { createRecorder } from './recorder';
import { completeWavFile } from './wavFile';

/**
 * Set anew by each `createRecorder`, which makes its source at once, so a test can script it
 * before the start.
 */
let mockMicrophone: ScriptedMicrophone;
// Jest lifts these calls above the imports, so the factories require what they need themselves.
jest.mock('./pcmSource', () => ({
  createPcmSource: () =>
    (mockMicrophone = jest
      .requireActual('../../../test/fakes/microphone')
      .createScriptedMicrophone()),
}));
jest.mock('../files/files', () => {
  const { createIndexedFiles } = jest.requireActual('../files/createIndexedFiles');
  const { createMemoryFileStore } = jest.requireActual('../../../test/fakes/memoryFiles');
  return { files: createIndexedFiles(createMemoryFileStore()) };
});

test('writes a WAV file that holds exactly the chunks it gave', async () => {
  const recorder = createRecorder();
  const chunks: Uint8Array[] = [];
  await recorder.start({
    fileName: 'a.wav',
    onChunk: (chunk) => chunks.push(fromBase64(chunk)),
  });
  mockMicrophone.hear(1, 2);
  const { uri, durationMs } = await recorder.stop();
  // Two chunks of 4096 bytes, at 32 bytes per millisecond.
  expect(durationMs).toBe(256);
  const data = Buffer.concat(chunks);
  const file = Buffer.from(await files.readBytes(uri));
  expect(file).toEqual(Buffer.concat([wavHeader(data.length), data]));
  // Fixed values as well, because the expected file above is itself built with `wavHeader` and
  // would share its mistakes.
  expect([file.toString('latin1', 8, 16), file.readUInt32LE(24), file.readUInt32LE(40)]).toEqual([
    'WAVEfmt ',
    16000,
    8192,
  ]);
});

test('leaves neither a file nor an open microphone when it is cancelled while it opens', async () => {
  const recorder = createRecorder();
  mockMicrophone.setHeld(true);
  const started = recorder.start({ fileName: 'b.wav', onChunk() {} });
  await Promise.resolve();
  // Not awaited here, since `cancel` waits for the opening to settle and the microphone is let go
  // only afterwards.
  const cancelled = recorder.cancel();
  mockMicrophone.setHeld(false);
  await expect(started).rejects.toThrow('cancelled');
  await cancelled;
  expect(mockMicrophone.isOpen).toBe(false);
  expect(files.exists('file:///documents/recordings/b.wav')).toBe(false);
});

test('leaves a file in the chosen folder that can be completed when the application was ended', async () => {
  const recorder = createRecorder();
  const folder = files.uriOf('cache', 'lectures');
  await recorder.start({ fileName: 'c.wav', folder, onChunk() {} });
  mockMicrophone.hear(1, 2, 3);
  // The recorder hasn't been stopped yet, so the file is as an ended application would leave it.
  completeWavFile(`${folder}/c.wav`);
  const bytes = await files.readBytes(`${folder}/c.wav`);
  expect(bytes.subarray(0, 44)).toEqual(wavHeader(3 * 4096));
  expect(bytes).toHaveLength(44 + 3 * 4096);
  // Stopping still works on a file whose header was completed in the meantime.
  expect((await recorder.stop()).uri).toBe(`${folder}/c.wav`);
});
