import { AudioContext, type AudioBufferQueueSourceNode } from 'react-native-audio-api';
import { createQueue } from '@/async';
import { SAMPLE_RATE, type PcmQueue } from './types';

export function createPcmQueue(): PcmQueue {
  const context = new AudioContext({ sampleRate: SAMPLE_RATE });
  let source: AudioBufferQueueSourceNode | null = null;
  let end = 0; // context time at which the queue runs dry
  let isPaused = false;
  const inTurn = createQueue(); // the context works on several calls at once, in any order

  /** The context is this queue's own: its time stands still with the sound. */
  function setPaused(next: boolean) {
    if (isPaused === next) return;
    isPaused = next;
    followPause();
  }
  function followPause() {
    inTurn(() => (isPaused ? context.suspend() : context.resume())).catch(() => {}); // it was closed
  }

  function startSource() {
    const node = context.createBufferQueueSource();
    node.connect(context.destination);
    node.start(0, 0); // without arguments it throws
    if (isPaused) followPause(); // the first source starts the context
    return node;
  }

  function stop() {
    source?.stop();
    source?.disconnect();
    source = null;
    end = 0;
    setPaused(false);
  }

  return {
    stop,
    enqueue(samples) {
      if (samples.length === 0) return; // an empty buffer throws
      const buffer = context.createBuffer(1, samples.length, SAMPLE_RATE);
      buffer.copyToChannel(samples, 0);
      source ??= startSource();
      source.enqueueBuffer(buffer);
      end = Math.max(end, context.currentTime) + buffer.duration;
    },
    pendingMs: () => Math.max(0, end - context.currentTime) * 1000,
    pause: () => setPaused(true),
    resume: () => setPaused(false),
    async close() {
      stop();
      await context.close();
    },
  };
}
