import { AudioModule, requestRecordingPermissionsAsync } from 'expo-audio';
import { SAMPLE_RATE, type PcmSource } from './types';

export function createPcmSource(): PcmSource {
  let stream: InstanceType<typeof AudioModule.AudioStream> | null = null;
  return {
    async start(onBytes, onError) {
      if (!(await requestRecordingPermissionsAsync()).granted)
        throw new Error('microphone permission refused');
      stream = new AudioModule.AudioStream({
        sampleRate: SAMPLE_RATE,
        channels: 1,
        encoding: 'int16',
      });
      stream.addListener('audioStreamBuffer', (b) => {
        if (b.sampleRate !== SAMPLE_RATE)
          return onError(new Error(`microphone gives ${b.sampleRate} Hz`));
        onBytes(new Uint8Array(b.data));
      });
      await stream.start();
    },
    async stop() {
      const s = stream;
      stream = null;
      if (!s) return;
      s.removeAllListeners('audioStreamBuffer'); // a short last read carries bytes that were never recorded (SDK 56)
      s.stop();
      s.release();
    },
  };
}
