import { AudioModule, requestRecordingPermissionsAsync } from 'expo-audio';
import { wait } from '@/async';
import { SAMPLE_RATE, type PcmSource } from './types';

/** The device hands over 100 ms at a time: what was said last comes that much later, and travels. */
const LAST_BYTES_MS = 150;

export function createPcmSource(): PcmSource {
  let stream: InstanceType<typeof AudioModule.AudioStream> | null = null;
  return {
    async start(onBytes, onError) {
      const { granted } = await requestRecordingPermissionsAsync();
      if (!granted) throw new Error('the microphone may not be used');
      const opened = new AudioModule.AudioStream({
        sampleRate: SAMPLE_RATE,
        channels: 1,
        encoding: 'int16',
      });
      opened.addListener('audioStreamBuffer', ({ data, sampleRate }) => {
        if (sampleRate === SAMPLE_RATE) onBytes(new Uint8Array(data));
        else onError(new Error(`the microphone gives ${sampleRate} Hz`));
      });
      try {
        await opened.start();
      } catch (error) {
        opened.release();
        throw error;
      }
      stream = opened;
    },
    async stop() {
      const closing = stream;
      stream = null;
      if (!closing) return;
      await wait(LAST_BYTES_MS);
      // Before the stop, because the last read can carry bytes that were never recorded.
      closing.removeAllListeners('audioStreamBuffer');
      closing.stop();
      closing.release();
    },
  };
}
