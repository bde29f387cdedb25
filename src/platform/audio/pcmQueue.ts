import { AudioContext } from 'react-native-audio-api';
import { SAMPLE_RATE, type PcmQueue } from './types';

export function createPcmQueue(): PcmQueue {
  const context = new AudioContext({ sampleRate: SAMPLE_RATE });
  let source: ReturnType<typeof context.createBufferQueueSource> | null = null,
    end = 0;
  return {
    enqueue(samples) {
      if (!samples.length) return; // an empty buffer throws
      const buffer = context.createBuffer(1, samples.length, SAMPLE_RATE);
      buffer.copyToChannel(samples as Float32Array<ArrayBuffer>, 0);
      if (!source) {
        source = context.createBufferQueueSource();
        source.connect(context.destination);
        source.start(0, 0); // start() without arguments throws in 0.13.6
      }
      source.enqueueBuffer(buffer);
      end = Math.max(end, context.currentTime) + buffer.duration;
    },
    pendingMs: () => Math.max(0, end - context.currentTime) * 1000,
    stop() {
      source?.stop();
      source?.disconnect();
      source = null;
      end = 0;
    },
    async close() {
      this.stop();
      await context.close();
    },
  };
}
